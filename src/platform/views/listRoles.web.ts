/** Props for a list whose elements have the role `option`. */
export const listBox = (name: string) => ({ 'aria-label': name, role: 'listbox' as const })

/** Props for a list whose elements have the role `menuitem`. */
export const menu = { role: 'menu' as const }
