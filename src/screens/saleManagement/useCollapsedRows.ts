import { useState } from 'react'

/**
 * Keeps track of a table's collapsed rows. The rows can't do this, since they unmount when scrolled out of
 * view.
 */
export function useCollapsedRows<Row>() {
  const [collapsed, setCollapsed] = useState<Row[]>([])
  const toggleCollapsed = (row: Row) =>
    setCollapsed(collapsed.includes(row) ? collapsed.filter(other => other !== row) : [...collapsed, row])
  return { collapsed, toggleCollapsed }
}
