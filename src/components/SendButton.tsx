import { type ComponentProps, useEffect, useState } from 'react'
import { motion } from '#/theme/tokens'
import { AppButton } from './AppButton'

/**
 * Sends what several pages have gathered. It stands where the button to the next page has stood: the second half of a
 * double tap there is not meant for it.
 */
export function SendButton({ disabled, style, ...button }: ComponentProps<typeof AppButton>) {
  const [isNew, setIsNew] = useState(true)
  useEffect(() => {
    const timer = setTimeout(() => setIsNew(false), motion.doubleTap)
    return () => clearTimeout(timer)
  }, [])
  return <AppButton {...button} disabled={disabled || isNew} style={[style, !disabled && { opacity: 1 }]} />
}
