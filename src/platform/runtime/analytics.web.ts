// There is no analytics service in the browser.
export const logEvent = (_name: string, _parameters: Record<string, string>): void => {}
