/*
 * Loads the address of an insurer's page and shows that page, with a spinner while loading and a
 * retry button if there is no address. `useLoad` drives these three states, and a failure also
 * opens an error dialog. Usage is logged apart from the loading, so a visit counts even if the
 * page never appears.
 */
import { useEffect, useEffectEvent } from 'react'
import { StyleSheet } from 'react-native'
import { useLoad } from '#/api/useLoad'
import { AppView } from '#/components/basics/AppView'
import { AppButton } from '#/components/buttons/AppButton'
import { useDialog } from '#/components/dialogs/AppDialogProvider'
import { errorDialog } from '#/components/dialogs/errorDialog'
import { AppLoadingIndicator } from '#/components/feedback/AppLoadingIndicator'
import { translate } from '#/i18n/translate'
import { WebPage } from '#/platform/views/webPage'
import { getValueE } from '#/session/evaluateSlice'
import { usePermission } from '#/session/usePermission'
import { useAppDispatch } from '#/store/hooks'
import { logStandaloneUsage, logUsage } from '#/store/usageLog'
import { useAppNavigation } from '#/utils/navigation'
import { useEffectOnce } from '#/utils/useEffectOnce'
import { useScreenBackKey } from '#/utils/useScreenBackKey'

type Props = {
  /** `code` and `name` identify the screen in the usage log. */
  code: string
  name: string
  /** Name of the screen's permission, one of `AppConstants.RS_NAME`. */
  permission: string
  /** Returns the URL of the insurer's page, or "" if the insurer's server sent no login token. */
  getAddress: () => Promise<string>
  /**
   * Handed to the web page unchanged; screens that expect no messages can omit it.
   */
  onMessage?: (message: string) => void
}

export function InsurancePage({ code, name, permission, getAddress, onMessage }: Props) {
  const navigation = useAppNavigation()
  const { showDialog } = useDialog()
  const {
    data: address,
    loading,
    errorString,
    retryPress,
  } = useLoad({
    key: ['insurancePage', code],
    load: getAddress,
  })
  useUsage({ code, name, permission })
  // Leaves the screen, whatever page the web view has reached. In React Native's back handling,
  // true marks the key press as handled.
  useScreenBackKey(() => {
    navigation.goBack()
    return true
  })
  // As an effect event, this can use the current `showDialog` without being a dependency. The
  // dialog therefore opens when the error text changes, not on other renders.
  const showError = useEffectEvent(() => showDialog(errorDialog(errorString)))
  useEffect(() => {
    if (errorString) showError()
  }, [errorString])

  // During a reload the spinner is shown even if an address is already there. An empty address is
  // no error, so it leads to the retry button without a dialog.
  if (address && !loading) return <WebPage address={address} onMessage={onMessage} />
  return (
    <AppView style={styles.centre}>
      {loading ? (
        <AppLoadingIndicator size="large" />
      ) : (
        <AppButton icon="undo" mode="quiet" onPress={retryPress}>
          {translate('retry')}
        </AppButton>
      )}
    </AppView>
  )
}

/**
 * Called before the page's early return, since hooks must run in the same order in each render.
 */
function useUsage({ code, name, permission }: Pick<Props, 'code' | 'name' | 'permission'>) {
  const dispatch = useAppDispatch()
  const { rsId } = usePermission(permission)
  useEffectOnce(() => {
    logUsage(code, name)
    // Each visit to this screen is logged twice on purpose.
    logStandaloneUsage(code, name)
    dispatch(getValueE(rsId))
  })
}

const styles = StyleSheet.create({ centre: { alignItems: 'center', flex: 1, justifyContent: 'center' } })
