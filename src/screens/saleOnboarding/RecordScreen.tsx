import { type ReactNode, useEffect, useRef } from 'react'
import { type ScrollView, StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppButton } from '#/components/buttons/AppButton'
import { AppViewWithFullScreenLoading } from '#/components/feedback/AppViewWithFullScreenLoading'
import { AppScrollView } from '#/components/scrolling/AppScrollView'
import { translate } from '#/i18n/translate'
import { colors, sizes, spacing } from '#/theme/tokens'
import { useScreenBackKey } from '#/utils/useScreenBackKey'
import { useCloseRecord } from './useRecordActions'
import { useRuleScope } from './useRuleScope'

type Props = {
  /** Stands before the title in blue. */
  code?: string
  /** After a reload there is none: an address holds no name. */
  title?: string
  /** Buttons at the end of the title's line. */
  actions?: ReactNode
  /** While true nothing can be touched. */
  busy: boolean
  /** What leads up to the record. */
  children: ReactNode
  /** The record itself. It may lie out of sight, and comes up when it is to be changed. */
  record?: ReactNode
  isChanging?: boolean
  /** How many saves were refused: each time it comes up as well, with what it lacks. */
  refusals?: number
}

/** The frame of everything that opens over the lists of sales. */
export function RecordScreen({ code, title, actions, busy, children, record, isChanging, refusals }: Props) {
  const close = useCloseRecord()
  const page = useRef<ScrollView>(null)
  const recordTop = useRef(0)
  useEffect(() => {
    if (isChanging || refusals) page.current?.scrollTo({ y: recordTop.current })
  }, [isChanging, refusals])
  useScreenBackKey(() => {
    close()
    return true
  })
  // An address opens this screen without the lists below it.
  useRuleScope()
  return (
    <AppViewWithFullScreenLoading isLoading={busy} textLoading="Đang tải">
      <AppView style={styles.screen}>
        <AppView style={styles.header}>
          <AppButton
            accessibilityLabel={translate('back')}
            icon="arrow-left"
            mode="plain"
            onPress={close}
            style={styles.back}
          />
          <AppText boldOrLight="bold" numberOfLines={1} role="heading" size="heading" style={styles.title}>
            {code && (
              <AppText boldOrLight="bold" size="heading" style={styles.code}>
                {code}
              </AppText>
            )}
            {code && title && ' - '}
            {title}
          </AppText>
          {actions}
        </AppView>
        <AppScrollView contentContainerStyle={styles.cards} ref={page}>
          {children}
          {record && (
            <AppView
              onLayout={({ nativeEvent }) => {
                recordTop.current = nativeEvent.layout.y
              }}
            >
              {record}
            </AppView>
          )}
        </AppScrollView>
      </AppView>
    </AppViewWithFullScreenLoading>
  )
}

/** A square button of the title's line. */
export function RecordButton({
  label,
  icon,
  ...button
}: {
  label: string
  icon: 'pencil' | 'swap-horizontal'
  disabled: boolean
  onPress: () => void
}) {
  return <AppButton {...button} accessibilityLabel={label} icon={icon} style={styles.action} />
}

const styles = StyleSheet.create({
  action: { backgroundColor: colors.primaryBlue },
  back: { backgroundColor: colors.white },
  cards: { gap: spacing.normal, paddingBottom: spacing.normal },
  code: { color: colors.primary },
  header: { alignItems: 'center', flexDirection: 'row', gap: spacing.sm, minHeight: sizes.touch },
  screen: {
    backgroundColor: colors.clearBlue,
    flex: 1,
    gap: spacing.normal,
    paddingHorizontal: spacing.normal,
    paddingTop: spacing.normal,
  },
  title: { flex: 1 },
})
