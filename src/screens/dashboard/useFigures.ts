import { useEffect, useRef } from 'react'
import { shallowEqual } from 'react-redux'
import type { Scope } from './scope'

/**
 * Loads the figures when the filter is ready, and again when `choices` change. A new object counts as a
 * change, even if its content is the same.
 */
export function useFigures({ branchLv2 }: Scope, load: () => void, choices: readonly unknown[]) {
  const loadedChoices = useRef<readonly unknown[]>([])
  useEffect(() => {
    if (branchLv2 === undefined || shallowEqual(loadedChoices.current, choices)) return
    loadedChoices.current = choices
    load()
  })
}
