import { useRef } from 'react'
import { motion } from '#/theme/tokens'

/** Acts on the first of two quick taps: the second hits whatever has taken the place of what was meant. */
export function useFirstTap() {
  const lastTap = useRef(0)
  return (act: () => void) => {
    const time = Date.now()
    if (time - lastTap.current < motion.doubleTap) return
    lastTap.current = time
    act()
  }
}
