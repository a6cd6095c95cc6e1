// TalkBack needs no role around options and menu items, and would stop at a list with a name.
export const listBox = (_name: string) => ({})
export const menu = {}
