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
import { logApart, logUsage } from '#/store/usageLog'
import { useAppNavigation } from '#/utils/navigation'
import { useEffectOnce } from '#/utils/useEffectOnce'
import { useScreenBackKey } from '#/utils/useScreenBackKey'

type Props = {
  /** What the usage log calls the page. */
  code: string
  name: string
  /** The permission that the satisfaction survey rates. */
  permission: string
  /** Where the page lies today; nothing when the insurer lets nobody in. */
  findAddress: () => Promise<string>
  onMessage?: (message: string) => void
}

/** A page of the life insurer. */
export function InsurancePage({ code, name, permission, findAddress, onMessage }: Props) {
  const navigation = useAppNavigation()
  const { showDialog } = useDialog()
  const {
    data: address,
    loading,
    errorString,
    retryPress,
  } = useLoad({
    key: ['insurancePage', code],
    load: findAddress,
  })
  useUsage({ code, name, permission })
  useScreenBackKey(() => {
    navigation.goBack()
    return true
  })
  const tellError = useEffectEvent(() => showDialog(errorDialog(errorString)))
  useEffect(() => {
    if (errorString) tellError()
  }, [errorString])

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

function useUsage({ code, name, permission }: Pick<Props, 'code' | 'name' | 'permission'>) {
  const dispatch = useAppDispatch()
  const { rsId } = usePermission(permission)
  useEffectOnce(() => {
    logUsage(code, name)
    // The insurer's pages are counted apart from the chain as well.
    logApart(code, name)
    dispatch(getValueE(rsId))
  })
}

const styles = StyleSheet.create({ centre: { alignItems: 'center', flex: 1, justifyContent: 'center' } })
