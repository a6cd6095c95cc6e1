import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { AppButton } from '#/components/buttons/AppButton'
import { AppViewWithErrorAndLoading } from '#/components/feedback/AppViewWithErrorAndLoading'
import { Boundary } from '#/components/feedback/ErrorBoundary'
import { translate } from '#/i18n/translate'
import { colors, spacing } from '#/theme/tokens'

type Props = { onClose?: () => void; children: ReactNode }

/** Keeps a screen that fails from taking the others with it. */
export function ScreenBoundary({ onClose, children }: Props) {
  const failed = (drawAgain: () => void) => (
    <AppView style={styles.screen}>
      <AppViewWithErrorAndLoading errorString={translate('error_call_api')} retryPress={drawAgain} />
      {onClose && (
        <AppButton mode="quiet" onPress={onClose}>
          {translate('close')}
        </AppButton>
      )}
    </AppView>
  )
  return <Boundary failed={failed}>{children}</Boundary>
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.normal,
    backgroundColor: colors.clearBlue,
  },
})
