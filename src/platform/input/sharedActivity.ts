/** Not needed on Android, where the app has only one window. */
export function shareActivity(_userName: string, _time: number) {}

export const getSharedActivity = (_userName: string): number => 0
