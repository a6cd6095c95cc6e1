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
  /** Shown to the left of the title, for example the opportunity code. */
  code?: string
  /** Title of the screen. Undefined after a browser reload if the title is the customer's name. */
  title?: string
  /** Buttons to the right of the title. */
  actions?: ReactNode
  /** If true, a loading layer covers the screen. */
  busy: boolean
  /** Content above `record`, such as the customer's details. */
  children: ReactNode
  /** Main content, such as the opportunity's details. Scrolls into view when editing starts. */
  record?: ReactNode
  isEditing?: boolean
  /**
   * Number of saves that failed because a required field was empty. Each time it increases, the screen
   * scrolls to `record`.
   */
  failedSaves?: number
}

/** Layout of the screens for a single opportunity, target or sale. */
export function RecordScreen({
  code,
  title,
  actions,
  busy,
  children,
  record,
  isEditing,
  failedSaves,
}: Props) {
  const close = useCloseRecord()
  const page = useRef<ScrollView>(null)
  const recordTop = useRef(0)
  useEffect(() => {
    // If `isEditing` is omitted, the record is always editable, and the screen scrolls to it only if saving
    // fails.
    if (isEditing ?? failedSaves) page.current?.scrollTo({ y: recordTop.current })
  }, [isEditing, failedSaves])
  useScreenBackKey(() => {
    close()
    return true
  })
  // Load the branches and RMs, because the store is empty after a browser reload.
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

/** Icon button in the header of a `RecordScreen`, such as the pencil for editing. */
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
