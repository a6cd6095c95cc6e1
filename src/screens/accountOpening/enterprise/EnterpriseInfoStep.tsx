import { type RouteProp, useRoute } from '@react-navigation/native'
import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useState } from 'react'
import { StyleSheet } from 'react-native'
import { errorDialog } from '#/components/dialogs/errorDialog'
import { useScreenDialog } from '#/components/dialogs/useScreenDialog'
import { AppViewWithFullScreenLoading } from '#/components/feedback/AppViewWithFullScreenLoading'
import { AppScrollView } from '#/components/scrolling/AppScrollView'
import { translate } from '#/i18n/translate'
import { useAppUser } from '#/session/AppUserProvider'
import { useAppSelector } from '#/store/hooks'
import { spacing } from '#/theme/tokens'
import { type PickedAddress, type RootRoutes, useAppNavigation } from '#/utils/navigation'
import { withCode } from '#/utils/withCode'
import type { EnterpriseInfoHandle } from '../pageHandles'
import { saleApi } from '../saleApi'
import type { EnterpriseInfo, StoredId } from '../saleFlowTypes'
import { useFileCall } from '../useAccountUpdate'
import { CurrentAddress } from './CurrentAddress'
import {
  BasicEnterpriseInfo,
  EnterpriseRegistration,
  ManagementInfo,
  ProductInfo,
} from './EnterpriseSections'
import { faultOf, hasOneAddress, infoOf, registeredAsCurrent, trimmed } from './enterpriseInfo'
import { RegisterAddress } from './RegisterAddress'

/** Page 2: who the enterprise is, where it sits and who looks after it. */
export function EnterpriseInfoStep({ ref }: { ref: Ref<EnterpriseInfoHandle> }) {
  const showDialog = useScreenDialog()
  const user = useAppUser().getBasiclUserLoginInfo()
  const account = useAppSelector(state => state.saleFlowState.account)
  const [info, setInfo] = useState(() => infoOf(account, user?.code ?? ''))
  const [isOneAddress, setIsOneAddress] = useState(() => hasOneAddress(info))
  const { busy, callForFile } = useFileCall()

  const change = (patch: Partial<EnterpriseInfo>, isOne = isOneAddress) => {
    setIsOneAddress(isOne)
    setInfo(held => {
      const next = { ...held, ...patch }
      return isOne ? { ...next, ...registeredAsCurrent(next) } : next
    })
  }
  usePicked(change)

  const save = (isFinish: 0 | 1) => (id: StoredId) =>
    saleApi.saveCustomerInfo({ id, ...trimmed(info), isFinish })
  useImperativeHandle(ref, () => ({
    saveCustomerInfo(onSaved) {
      const fault = faultOf(info)
      if (fault) showDialog(errorDialog(fault))
      else callForFile({ call: save(1), onDone: answer => answer && onSaved() })
    },
    saveDraftCustomerInfo(leave) {
      showDialog({
        dialogType: 'error',
        title: translate('message'),
        message: 'Bạn có muốn lưu thông tin đang chỉnh sửa?',
        buttonCancel: { label: 'Bỏ qua', onPress: leave },
        // After a failure the page stays, with what could not be stored.
        buttonAccept: { label: 'Đồng ý', onPress: () => callForFile({ call: save(0), onDone: leave }) },
      })
    },
  }))

  const section = { info, onChange: change }
  return (
    <AppViewWithFullScreenLoading isLoading={busy}>
      <AppScrollView contentContainerStyle={styles.page}>
        <BasicEnterpriseInfo {...section} />
        <RegisterAddress {...section} />
        <CurrentAddress {...section} isOneAddress={isOneAddress} />
        <EnterpriseRegistration {...section} />
        <ManagementInfo {...section} manager={withCode(user?.code, user?.fullName, '---')} />
        <ProductInfo {...section} />
      </AppScrollView>
    </AppViewWithFullScreenLoading>
  )
}

/** Takes over what a picker has come back with. */
function usePicked(change: (patch: Partial<EnterpriseInfo>, isOneAddress?: boolean) => void) {
  const navigation = useAppNavigation()
  const { params } = useRoute<RouteProp<RootRoutes, 'SaleFlow'>>()
  const taxCode = useAppSelector(state => state.saleFlowState.taxCode)

  const take = useEffectEvent(({ RegisterAddress: registered, CurrentAddress: current, Career }: Picked) => {
    if (registered?.addressFull) {
      const { full, province, district, village } = areaOf(registered)
      change({
        registrationAddressFull: full,
        registrationAddProvince: province,
        registrationAddDistrict: district,
        registrationAddVillage: village,
      })
    } else if (current?.addressFull) {
      const { full, province, district, village } = areaOf(current)
      change(
        {
          currentAddressFull: full,
          currentAddProvince: province,
          currentAddDistrict: district,
          currentAddVillage: village,
        },
        false,
      )
    } else if (Career?.business) {
      const { parentBusiness = '', parentBusinessName = '', business, businessName } = Career
      change({ parentBusiness, parentBusinessName, business, businessName })
    } else return
    // The address names the customer again.
    navigation.replaceParams(taxCode ? { taxCode } : {})
  })
  useEffect(() => {
    if (params) take(params)
  }, [params])
}

type Picked = NonNullable<RootRoutes['SaleFlow']>

const areaOf = ({
  addressFull,
  provincePicked = '',
  districtPicked = '',
  wardPicked = '',
}: PickedAddress) => ({
  full: addressFull,
  province: provincePicked,
  district: districtPicked,
  village: wardPicked,
})

const styles = StyleSheet.create({ page: { gap: spacing.normal } })
