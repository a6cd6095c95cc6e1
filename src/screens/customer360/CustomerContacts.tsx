import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { ContactPanel } from '#/company/ContactPanel'
import { getloadingNLH } from '#/company/data/furtherMiningInformationSlice'
import { AppButton } from '#/components/buttons/AppButton'
import { AppViewWithErrorAndLoading } from '#/components/feedback/AppViewWithErrorAndLoading'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { useFlagEffect } from '#/store/useFlagEffect'
import { colors, radii } from '#/theme/tokens'
import { useAppNavigation } from '#/utils/navigation'
import { useContacts } from './useContacts'

type Props = { customerCode: string; taxCode: string; style?: StyleProp<ViewStyle> }

/** The customer's contact details, with buttons to add and edit contact persons. */
export function CustomerContacts({ customerCode, taxCode, style }: Props) {
  const navigation = useAppNavigation()
  const dispatch = useAppDispatch()
  const { contacts, ...load } = useContacts(taxCode)
  const mustReload = useAppSelector(state => state.furtherMiningInformationSlice.loadingNLH)
  useFlagEffect(mustReload, () => dispatch(getloadingNLH(false)), load.retryPress)
  const company = useAppSelector(state => state.customerState.customerDetail.customerInfo)

  const box = [styles.box, style]
  return (
    <AppViewWithErrorAndLoading {...load} style={style} styleLoading={box} styleError={box}>
      <ContactPanel
        company={company ? { ...company, phone: company.mobileNumber } : undefined}
        contacts={contacts ?? []}
        onRefresh={load.retryPress}
        owner={{ customerCode }}
        style={styles.panel}
      >
        {contacts && (
          <AppButton
            accessibilityLabel="Thêm người liên hệ"
            icon="plus-circle-outline"
            mode="plain"
            onPress={() => navigation.navigate('IndexContactInfo', { taxCode })}
          />
        )}
        {contacts && contacts.length > 0 && (
          <AppButton
            accessibilityLabel="Chỉnh sửa người liên hệ"
            icon="square-edit-outline"
            mode="plain"
            onPress={() => navigation.navigate('EditIndexContactInfo', { taxCode })}
          />
        )}
      </ContactPanel>
    </AppViewWithErrorAndLoading>
  )
}

const styles = StyleSheet.create({
  box: { backgroundColor: colors.white, borderRadius: radii.card },
  panel: { flex: 1 },
})
