import { Component, type ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { translate } from '#/i18n/translate'
import { AppViewWithErrorAndLoading } from './AppViewWithErrorAndLoading'

type Props = {
  children: ReactNode
  /** What stands in for the children; the general error with a retry unless given. */
  failed?: (drawAgain: () => void) => ReactNode
}

/** Keeps a failure while drawing where it happened: in its screen, tab, panel or row. */
export class Boundary extends Component<Props, { hasFailed: boolean }> {
  state = { hasFailed: false }

  static getDerivedStateFromError() {
    return { hasFailed: true }
  }

  drawAgain = () => this.setState({ hasFailed: false })

  render() {
    const { children, failed = generalError } = this.props
    return this.state.hasFailed ? failed(this.drawAgain) : children
  }
}

const generalError = (drawAgain: () => void) => (
  <AppViewWithErrorAndLoading
    errorString={translate('error_call_api')}
    retryPress={drawAgain}
    styleError={styles.box}
  />
)

const styles = StyleSheet.create({
  box: { flexGrow: 1 },
})
