// Lists need an accessibility role in the browser, but not on Android.
export const listBox = (_name: string) => ({})
export const menu = {}
