import { type ComponentProps, useEffect, useState } from 'react'
import { motion } from '#/theme/tokens'
import { AppButton } from './AppButton'

/**
 * Sends or approves what there is to read beside it. It comes up where the finger may still be from the way here: the
 * second half of a double tap is not meant for it.
 */
export function SendButton({ disabled, style, ...button }: ComponentProps<typeof AppButton>) {
  const [isNew, setIsNew] = useState(true)
  useEffect(() => {
    const timer = setTimeout(() => setIsNew(false), motion.doubleTap)
    return () => clearTimeout(timer)
  }, [])
  return <AppButton {...button} disabled={disabled || isNew} style={[style, !disabled && { opacity: 1 }]} />
}
