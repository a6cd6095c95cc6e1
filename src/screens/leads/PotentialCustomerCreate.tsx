/*
 * Creates a lead from the form in the store. Pressing save validates the form, builds the lead
 * from the current state and sends it behind a loading dialog. Success clears the form and opens
 * the new lead, while failure shows the server's message and leaves the form as it was. Closing
 * the screen clears the form too, so the next lead doesn't start with this one's values.
 */
import { StackActions } from '@react-navigation/native'
import { StyleSheet } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { AppButton } from '#/components/buttons/AppButton'
import { useDialog } from '#/components/dialogs/AppDialogProvider'
import { errorDialog } from '#/components/dialogs/errorDialog'
import { useSave } from '#/components/feedback/useSave'
import { SharedFormStyles } from '#/components/fields/SharedFormStyles'
import { DetailHeader } from '#/components/headers/DetailHeader'
import { AppScrollView } from '#/components/scrolling/AppScrollView'
import { translate } from '#/i18n/translate'
import { useAppUser } from '#/session/AppUserProvider'
import { usePermission } from '#/session/usePermission'
import { useAppDispatch, useGetState } from '#/store/hooks'
import { spacing } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'
import { useAppNavigation } from '#/utils/navigation'
import { usePreventLeaving } from '#/utils/usePreventLeaving'
import { LeadGeneralInfoForm } from './LeadGeneralInfoForm'
import { formToLead } from './leadForm'
import { checkEmpty } from './leadFormActions'
import { potentialCustomerApi } from './potentialCustomerApi'
import { clearPotentialState, load_KHTN } from './potentialCustomerSlice'
import { SystemInfo } from './SystemInfo'

/** Form to create a lead. */
export function PotentialCustomerCreate() {
  const navigation = useAppNavigation()
  const dispatch = useAppDispatch()
  const { busy, create } = useCreate()
  // Guards against leaving while the request is running, since its result still has to navigate
  // from this screen.
  usePreventLeaving(busy)
  const close = () => {
    dispatch(clearPotentialState())
    navigation.goBack()
  }
  return (
    <AppView style={SharedFormStyles.container}>
      <DetailHeader callBack={close} title="Khách hàng tiềm năng / Thêm mới thông tin">
        <AppButton loading={busy} onPress={create}>
          {translate('save')}
        </AppButton>
      </DetailHeader>
      <AppScrollView contentContainerStyle={styles.form}>
        <LeadGeneralInfoForm />
        <SystemInfo />
      </AppScrollView>
    </AppView>
  )
}

function useCreate() {
  const navigation = useAppNavigation()
  const dispatch = useAppDispatch()
  const { showDialog, hideDialog } = useDialog()
  const { busy, save } = useSave()
  const { rsId } = usePermission(AppConstants.RS_NAME.LEADS)
  // The state is read when the user presses save. Selecting it instead would render the screen
  // again on each keystroke.
  const getState = useGetState()
  const user = useAppUser().getBasiclUserLoginInfo()

  const create = () => {
    // Must come first: a failed check ends here, before a dialog is shown or a request is sent.
    if (!checkEmpty()) return
    const lead = formToLead(getState().potentialCustomerState, user, rsId)
    const { taxCode, businessRegistrationNumber } = lead
    save({
      call: () => {
        showDialog({
          dialogType: 'loading',
          title: translate('message'),
          message: 'Hệ thống đang thực hiện sàng lọc khách hàng \n Vui lòng chờ trong giây lát',
        })
        return potentialCustomerApi.createPotentialCustomer(lead)
      },
      toast: translate('create_potential_complete'),
      // "mã số thuế %s" with tax code 0123 becomes "mã số thuế 0123". The replacements are
      // functions because `replace` gives "$" a special meaning in replacement text, and these
      // values are typed by the user.
      onError: message =>
        showDialog(
          errorDialog(
            // The server's message can contain "%s" instead of the tax code or registration number.
            message
              .replace('mã số thuế %s', () => `mã số thuế ${taxCode}`)
              .replace('mã số ĐKKD %s', () => `mã số ĐKKD ${businessRegistrationNumber}`),
          ),
        ),
      // `businessRegistrationNumber` was taken from `lead` before the request, so clearing the
      // store here doesn't affect the parameters below.
      next: leadCode => {
        hideDialog()
        dispatch(load_KHTN({ loadKHTN: true }))
        dispatch(clearPotentialState())
        // Without a code there is no lead to open, so the user returns to the previous screen.
        if (!leadCode) {
          navigation.goBack()
          return
        }
        const params = { action: 'VIEW', leadCode, businessRegistrationNumber }
        // Replaces the form instead of adding a screen, so going back from the new lead doesn't
        // lead to the emptied form.
        navigation.dispatch(StackActions.replace('PotentialCustomerDetail', params))
      },
    })
  }
  return { busy, create }
}

const styles = StyleSheet.create({
  form: { gap: spacing.normal, paddingBottom: spacing.normal },
})
