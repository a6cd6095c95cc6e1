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

const MOST_EXTENSIONS = 3

/** Asks whether a lead is to get more time; after a survey, whether another function is to be rated. */
export function ExtendSLA() {
  const { params = {} } = useRoute<RouteProp<RootRoutes, 'ExtendSLA'>>()
  return params.Evaluate ? <AnotherRating /> : <Extension {...params} />
}

function Extension({ leadCode = '', fullName = '', retryExtendTime = '', id = '' }: ExtensionKeys) {
  const { busy, save } = useLeadSave()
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
          {MOST_EXTENSIONS - asCount(retryExtendTime)}
        </AppText>
        )
      </AppText>
    </ConfirmDialog>
  )
}

type ExtensionKeys = Omit<NonNullable<RootRoutes['ExtendSLA']>, 'Evaluate'>

function AnotherRating() {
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
