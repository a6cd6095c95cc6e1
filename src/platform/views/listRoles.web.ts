/** For the list around elements with the role `option`. */
export const listBox = (name: string) => ({ 'aria-label': name, role: 'listbox' as const })

/** For the list around elements with the role `menuitem`. */
export const menu = { role: 'menu' as const }
