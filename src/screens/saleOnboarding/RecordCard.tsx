import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { CollapsibleCard } from '#/components/cards/CollapsibleCard'
import { AppViewWithErrorAndLoading } from '#/components/feedback/AppViewWithErrorAndLoading'
import { translate } from '#/i18n/translate'
import { colors, sizes, spacing } from '#/theme/tokens'

/** A line of a `RecordCard`: one or two labels with their values. A value can also be an input field. */
export type RecordLine = [label: string, value: ReactNode, label?: string, value?: ReactNode]

type Props = {
  /** A text or a translation key. */
  title: string
  loading?: boolean
  errorString?: string
  retryPress?: () => void
  lines?: RecordLine[]
  /** Shown in place of a missing value. */
  emptyText?: string
  /** Content below the `lines`. */
  children?: ReactNode
}

/** Card with labelled values, such as the data of a customer. Also shows a loading indicator or an error. */
export function RecordCard({ title, lines, emptyText = '', children, ...load }: Props) {
  return (
    <CollapsibleCard pointsDown title={translate(title)}>
      <AppViewWithErrorAndLoading
        {...load}
        style={styles.content}
        styleError={styles.box}
        styleLoading={styles.box}
      >
        {lines?.map(([left, leftValue, right, rightValue]) => (
          <AppView key={left} style={styles.line}>
            <Pair isWide={right === undefined} label={left} value={leftValue || emptyText} />
            {right !== undefined && <Pair label={right} value={rightValue || emptyText} />}
          </AppView>
        ))}
        {children}
      </AppViewWithErrorAndLoading>
    </CollapsibleCard>
  )
}

/** Label with its value. A long value is cut to one line, unless `isWide` is true. */
function Pair({ label, value, isWide }: { label: string; value: ReactNode; isWide?: boolean }) {
  const isText = typeof value !== 'object'
  return (
    <AppView style={styles.pair}>
      <AppText boldOrLight="light" style={[styles.label, isWide ? styles.quarter : styles.half]}>
        {translate(label)}
      </AppText>
      {isText ? (
        <AppText boldOrLight="bold" numberOfLines={isWide ? 0 : 1} style={isWide ? styles.rest : styles.half}>
          {value}
        </AppText>
      ) : (
        <AppView style={[styles.half, styles.field]}>{value}</AppView>
      )}
    </AppView>
  )
}

const styles = StyleSheet.create({
  box: { height: 200 },
  content: { paddingVertical: spacing.sm },
  field: { paddingVertical: spacing.xs },
  half: { flex: 1, paddingRight: spacing.sm },
  label: { color: colors.label },
  line: { flexDirection: 'row', minHeight: sizes.touch, paddingHorizontal: spacing.normal },
  pair: { alignItems: 'center', flex: 1, flexDirection: 'row' },
  quarter: { width: '25%' },
  rest: { flex: 1 },
})
