// A browser has no analytics service.
export const logEvent = (_name: string, _parameters: Record<string, string>): void => {}
