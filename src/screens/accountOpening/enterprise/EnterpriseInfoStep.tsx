import { type RouteProp, useRoute } from '@react-navigation/native'
import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useState } from 'react'
import { StyleSheet } from 'react-native'
import { toAppError } from '#/api/createAppError'
import { AppScrollView } from '#/components/AppScrollView'
import { AppViewWithFullScreenLoading } from '#/components/AppViewWithFullScreenLoading'
import { errorDialog } from '#/components/errorDialog'
import { useScreenDialog } from '#/components/useScreenDialog'
import { translate } from '#/i18n/translate'
import { useAppUser } from '#/session/AppUserProvider'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { spacing } from '#/theme/tokens'
import { type PickedAddress, type RootRoutes, useAppNavigation } from '#/utils/navigation'
import { saleApi } from '../saleApi'
import { setAccount } from '../saleFlowSlice'
import type { EnterpriseInfo } from '../saleFlowTypes'
import type { EnterpriseInfoHandle } from '../wizardPages'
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
  const dispatch = useAppDispatch()
  const navigation = useAppNavigation()
  const showDialog = useScreenDialog()
  const user = useAppUser().getBasiclUserLoginInfo()
  const account = useAppSelector(state => state.saleFlowState.account)
  const [info, setInfo] = useState(() => infoOf(account, user?.code ?? ''))
  const [isOneAddress, setIsOneAddress] = useState(() => hasOneAddress(info))
  const [isSaving, setIsSaving] = useState(false)

  const change = (patch: Partial<EnterpriseInfo>, isOne = isOneAddress) => {
    setIsOneAddress(isOne)
    setInfo(held => {
      const next = { ...held, ...patch }
      return isOne ? { ...next, ...registeredAsCurrent(next) } : next
    })
  }
  usePicked(change)

  const save = async (isFinish: 0 | 1) => {
    setIsSaving(true)
    try {
      return await saleApi.saveCustomerInfo({ id: account.id, ...trimmed(info), isFinish })
    } catch (error) {
      showDialog(errorDialog(toAppError(error).message))
    } finally {
      setIsSaving(false)
    }
  }
  const saveDraft = async () => {
    // What could not be stored is still here.
    if ((await save(0)) !== undefined) navigation.goBack()
  }
  useImperativeHandle(ref, () => ({
    async saveCustomerInfo() {
      const fault = faultOf(info)
      if (fault) {
        showDialog(errorDialog(fault))
        return false
      }
      const answer = await save(1)
      if (answer) dispatch(setAccount(answer))
      return !!answer
    },
    saveDraftCustomerInfo() {
      showDialog({
        dialogType: 'error',
        title: translate('message'),
        message: 'Bạn có muốn lưu thông tin đang chỉnh sửa?',
        buttonCancel: { label: 'Bỏ qua', onPress: navigation.goBack },
        buttonAccept: { label: 'Đồng ý', onPress: saveDraft },
      })
    },
  }))

  const section = { info, onChange: change }
  return (
    <AppViewWithFullScreenLoading isLoading={isSaving}>
      <AppScrollView contentContainerStyle={styles.page}>
        <BasicEnterpriseInfo {...section} />
        <RegisterAddress {...section} />
        <CurrentAddress {...section} isOneAddress={isOneAddress} />
        <EnterpriseRegistration {...section} />
        <ManagementInfo {...section} manager={`${user?.code || '---'} - ${user?.fullName || '---'}`} />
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
