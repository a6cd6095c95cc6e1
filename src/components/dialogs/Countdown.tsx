import { useEffect, useEffectEvent, useState } from 'react'
import { AppText } from '#/components/basics/AppText'
import { COLORS } from '#/theme/tokens'

/** Shows the remaining time as "m:ss" and calls `onEnd` when it is over. */
export function Countdown({ seconds, onEnd }: { seconds: number; onEnd: () => void }) {
  const [left, setLeft] = useState(seconds)
  const end = useEffectEvent(onEnd)

  useEffect(() => {
    const deadline = Date.now() + seconds * 1000
    const timer = setInterval(() => {
      const rest = Math.ceil((deadline - Date.now()) / 1000)
      setLeft(Math.max(rest, 0))
      if (rest <= 0) end()
    }, 1000)
    return () => clearInterval(timer)
  }, [seconds])

  return (
    <AppText role="timer" style={{ color: COLORS.labelTextColor, textAlign: 'center' }}>
      {`${Math.floor(left / 60)}:${String(left % 60).padStart(2, '0')}`}
    </AppText>
  )
}
