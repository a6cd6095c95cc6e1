import { Component, type ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { translate } from '#/i18n/translate'
import { AppViewWithErrorAndLoading } from './AppViewWithErrorAndLoading'

type Props = {
  children: ReactNode
  /** Renders the fallback after an error. Defaults to the general error message with a retry button. */
  renderError?: (retry: () => void) => ReactNode
}

/** Shows an error message if its children can't be rendered. */
export class ErrorBoundary extends Component<Props, { hasFailed: boolean }> {
  state = { hasFailed: false }

  static getDerivedStateFromError() {
    return { hasFailed: true }
  }

  retry = () => this.setState({ hasFailed: false })

  render() {
    const { children, renderError = generalError } = this.props
    return this.state.hasFailed ? renderError(this.retry) : children
  }
}

const generalError = (retry: () => void) => (
  <AppViewWithErrorAndLoading
    errorString={translate('error_call_api')}
    retryPress={retry}
    styleError={styles.box}
  />
)

const styles = StyleSheet.create({
  box: { flexGrow: 1 },
})
