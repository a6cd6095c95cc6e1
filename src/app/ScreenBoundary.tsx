/*
 * Replaces its children with an error view when one of them throws during rendering.
 * `ErrorBoundary` passes a retry function to `failed`, which hands it to the retry button. As with
 * every React error boundary, errors in event handlers and promises don't end up here.
 */
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { AppButton } from '#/components/buttons/AppButton'
import { AppViewWithErrorAndLoading } from '#/components/feedback/AppViewWithErrorAndLoading'
import { ErrorBoundary } from '#/components/feedback/ErrorBoundary'
import { translate } from '#/i18n/translate'
import { colors, spacing } from '#/theme/tokens'

type Props = { onClose?: () => void; children: ReactNode }

/** Error boundary that shows an error with a retry button, and a close button if `onClose` is given. */
export function ScreenBoundary({ onClose, children }: Props) {
  // The text is the same for every error, so the user doesn't see the details of the exception.
  const failed = (retry: () => void) => (
    <AppView style={styles.screen}>
      <AppViewWithErrorAndLoading errorString={translate('error_call_api')} retryPress={retry} />
      {onClose && (
        <AppButton mode="quiet" onPress={onClose}>
          {translate('close')}
        </AppButton>
      )}
    </AppView>
  )
  return <ErrorBoundary renderError={failed}>{children}</ErrorBoundary>
}

/**
 * Fills the space of the failed children and centres the message in it.
 */
const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.normal,
    backgroundColor: colors.clearBlue,
  },
})
