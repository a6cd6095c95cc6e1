/*
 * Shows the remaining time, updated each second and red when it gets urgent. A completed request
 * returns before `Countdown` is mounted, so no clock runs for it.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { COLORS, colors } from '#/theme/tokens'
import { useNow } from '#/utils/useNow'
import type { OnboardSupportRequest } from '../onboardSupportTypes'
import { deadlineOf, timeLeft } from './sla'

type Props = Pick<OnboardSupportRequest, 'sla' | 'status'>

/** Countdown of the time left to handle a support request. Shows "00 : 00" once the request is completed. */
export function CountSLA({ sla, status }: Props) {
  if (status === '05') return <Time text="00 : 00" />
  return <Countdown sla={sla} />
}

function Countdown({ sla }: Pick<Props, 'sla'>) {
  // Computed once on mount. For an `sla` in the future, the deadline depends on the current time,
  // so computing it on each render would keep pushing it back.
  const [deadline] = useState(() => deadlineOf(sla, Date.now()))
  return <Time {...timeLeft(deadline, useNow(1000, { end: deadline }).getTime())} />
}

function Time({ text, isUrgent }: { text: string; isUrgent?: boolean }) {
  return (
    <AppText boldOrLight="bold" style={[styles.time, { color: isUrgent ? COLORS.primaryRed : colors.black }]}>
      {text}
    </AppText>
  )
}

/**
 * Digits of equal width keep the text from shifting as it counts down.
 */
const styles = StyleSheet.create({ time: { fontVariant: ['tabular-nums'] } })
