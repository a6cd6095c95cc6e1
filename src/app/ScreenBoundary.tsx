import { type ReactNode, Suspense } from 'react'
import { StyleSheet } from 'react-native'
import { AppButton } from '#/components/AppButton'
import { AppLoadingIndicator } from '#/components/AppLoadingIndicator'
import { AppView } from '#/components/AppView'
import { AppViewWithErrorAndLoading } from '#/components/AppViewWithErrorAndLoading'
import { Boundary } from '#/components/Boundary'
import { translate } from '#/i18n/translate'
import { colors, spacing } from '#/theme/tokens'
import { forgetFailedScreens } from './lazyScreen'

type Props = { onClose?: () => void; children: ReactNode }

/** Shows that a screen's code is on its way, and keeps a screen that fails from taking the others with it. */
export function ScreenBoundary({ onClose, children }: Props) {
  const failed = (drawAgain: () => void) => (
    <AppView style={styles.screen}>
      <AppViewWithErrorAndLoading
        errorString={translate('error_call_api')}
        retryPress={() => {
          forgetFailedScreens()
          drawAgain()
        }}
      />
      {onClose && (
        <AppButton mode="quiet" onPress={onClose}>
          {translate('close')}
        </AppButton>
      )}
    </AppView>
  )
  return (
    <Boundary failed={failed}>
      <Suspense fallback={<Loading />}>{children}</Suspense>
    </Boundary>
  )
}

function Loading() {
  return (
    <AppView style={styles.screen}>
      <AppLoadingIndicator />
    </AppView>
  )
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
