/*
 * Chooses between two confirmation dialogs by the `Evaluate` route parameter. Extending a lead
 * sends a request through `useLeadSave`, while the rating dialog only navigates back and sets a
 * flag in the store. They are separate components, so opening one doesn't run the hooks of the
 * other.
 */
import { type RouteProp, useRoute } from '@react-navigation/native'
import { StyleSheet } from 'react-native'
import { asCount } from '#/api/readers'
import { AppText } from '#/components/basics/AppText'
import { translate } from '#/i18n/translate'
import { getReloading } from '#/session/evaluateSlice'
import { useAppDispatch } from '#/store/hooks'
import { colors } from '#/theme/tokens'
import { type RootRoutes, useAppNavigation } from '#/utils/navigation'
import { withCode } from '#/utils/withCode'
import { ConfirmDialog } from './ConfirmDialog'
import { potentialCustomerApi } from './potentialCustomerApi'
import { useLeadSave } from './useLeadSave'

/**
 * Used only to work out the remaining number shown in the dialog: after 1 extension, 3 - 1 = 2 are
 * left. The request doesn't include it.
 */
const MAX_EXTENSIONS = 3

/** Two unrelated dialogs: one extends a lead's time limit, the other asks the user to rate a feature. */
export function ExtendSLA() {
  const { params = {} } = useRoute<RouteProp<RootRoutes, 'ExtendSLA'>>()
  return params.Evaluate ? <RateAnotherFeature /> : <ExtendLead {...params} />
}

/**
 * The defaults cover parameters that are left out, not null. `id` and `leadCode` go to the server
 * exactly as received.
 */
function ExtendLead({ leadCode = '', fullName = '', retryExtendTime = '', id = '' }: ExtensionKeys) {
  const { busy, save } = useLeadSave()
  // `save` gets a function, so the request starts when the user confirms and not during rendering.
  return (
    <ConfirmDialog
      busy={busy}
      message={`Bạn có chắc chắn muốn gia hạn SLA KH ${withCode(leadCode, fullName)} ?`}
      onConfirm={() =>
        save(() => potentialCustomerApi.postExtendTime(id, leadCode), translate('successful_extension'))
      }
      title={translate('extend_SLA')}
    >
      <AppText size="heading" style={styles.left}>
        Số lượt gia hạn còn lại (
        <AppText boldOrLight="bold" size="heading" style={styles.count}>
          {MAX_EXTENSIONS - asCount(retryExtendTime)}
        </AppText>
        )
      </AppText>
    </ConfirmDialog>
  )
}

/**
 * Everything the route accepts except the switch between the dialogs. `NonNullable` is needed
 * because the route may have no parameters.
 */
type ExtensionKeys = Omit<NonNullable<RootRoutes['ExtendSLA']>, 'Evaluate'>

function RateAnotherFeature() {
  const navigation = useAppNavigation()
  const dispatch = useAppDispatch()
  return (
    <ConfirmDialog
      confirmLabel="Tiếp tục đánh giá"
      message="Cám ơn bạn đã đóng góp ý kiến cho CRM! Bạn có muốn tiếp tục đánh giá tính năng khác?"
      onConfirm={() => {
        navigation.goBack()
        dispatch(getReloading(true))
      }}
      title={translate('message')}
    />
  )
}

const styles = StyleSheet.create({
  count: { color: colors.primaryBlue },
  left: { textAlign: 'center' },
})
