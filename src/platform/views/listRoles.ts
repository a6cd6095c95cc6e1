// Not needed on Android, where TalkBack reads options and menu items without these props.
export const listBox = (_name: string) => ({})
export const menu = {}
