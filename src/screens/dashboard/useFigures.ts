import { useEffect, useRef } from 'react'
import { shallowEqual } from 'react-redux'
import type { Scope } from './scope'

/** Calls `load` as soon as `branchLv2` is set, and again each time a value in `choices` changes. */
export function useFigures({ branchLv2 }: Scope, load: () => void, choices: readonly unknown[]) {
  const loadedChoices = useRef<readonly unknown[]>([])
  useEffect(() => {
    if (branchLv2 === undefined || shallowEqual(loadedChoices.current, choices)) return
    loadedChoices.current = choices
    load()
  })
}
