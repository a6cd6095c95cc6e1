import { Component, type ReactNode, Suspense } from 'react'
import { StyleSheet } from 'react-native'
import { AppButton } from '#/components/AppButton'
import { AppLoadingIndicator } from '#/components/AppLoadingIndicator'
import { AppView } from '#/components/AppView'
import { AppViewWithErrorAndLoading } from '#/components/AppViewWithErrorAndLoading'
import { translate } from '#/i18n/translate'
import { colors, spacing } from '#/theme/tokens'
import { forgetFailedScreens } from './lazyScreen'

type Props = { onClose?: () => void; children: ReactNode }

/** Shows that a screen's code is on its way, and keeps a screen that fails from taking the others with it. */
export class ScreenBoundary extends Component<Props, { hasFailed: boolean }> {
  state = { hasFailed: false }

  static getDerivedStateFromError() {
    return { hasFailed: true }
  }

  retry = () => {
    forgetFailedScreens()
    this.setState({ hasFailed: false })
  }

  render() {
    const { onClose, children } = this.props
    if (!this.state.hasFailed) return <Suspense fallback={<Loading />}>{children}</Suspense>
    return (
      <AppView style={styles.screen}>
        <AppViewWithErrorAndLoading errorString={translate('error_call_api')} retryPress={this.retry} />
        {onClose && (
          <AppButton mode="quiet" onPress={onClose}>
            {translate('close')}
          </AppButton>
        )}
      </AppView>
    )
  }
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
