/*
 * Holds the enterprise form as local state and saves it through the handle that the wizard calls.
 * The sections get `info` and `change`, and send back patches instead of setting state themselves.
 * Addresses and industries are picked on other routes, so they return as route parameters, which
 * `useApplyPicked` feeds through the same `change`.
 */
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
import { errorMessageMaxLength } from '#/utils/text'
import { withCode } from '#/utils/withCode'
import type { EnterpriseInfoHandle } from '../pageHandles'
import { saleApi } from '../saleApi'
import type { EnterpriseInfo, StoredId } from '../saleFlowTypes'
import { useAccountUpdate } from '../useAccountUpdate'
import { CurrentAddress } from './CurrentAddress'
import {
  BasicEnterpriseInfo,
  EnterpriseRegistration,
  ManagementInfo,
  ProductInfo,
} from './EnterpriseSections'
import {
  copyRegisteredAddress,
  hasSameAddress,
  MAX_EMAIL_LENGTH,
  toEnterpriseInfo,
  trimTexts,
  validateEnterpriseInfo,
} from './enterpriseInfo'
import { RegisterAddress } from './RegisterAddress'

/** Page 2 of the wizard: the form for the enterprise's data. */
export function EnterpriseInfoStep({ ref }: { ref: Ref<EnterpriseInfoHandle> }) {
  const showDialog = useScreenDialog()
  const user = useAppUser().getBasiclUserLoginInfo()
  const account = useAppSelector(state => state.saleFlowState.account)
  // The initializer runs on mount only. Later changes to the account in the store therefore don't
  // overwrite what the user has typed.
  const [info, setInfo] = useState(() => toEnterpriseInfo(account, user?.code ?? ''))
  const [isSameAddress, setIsSameAddress] = useState(() => hasSameAddress(info))
  const { busy, updateAccount } = useAccountUpdate()

  // Without a second argument the checkbox keeps its state. While it is ticked, each patch is
  // followed by a copy of the registered address, so editing the registered street also updates
  // the current one.
  const change = (patch: Partial<EnterpriseInfo>, isSame = isSameAddress) => {
    setIsSameAddress(isSame)
    // The updater form builds on the latest state, so two patches in a row don't lose each other's
    // fields. The patch goes in before the copy, because the copy has to see the new registered
    // address.
    setInfo(held => {
      const next = { ...held, ...patch }
      return isSame ? { ...next, ...copyRegisteredAddress(next) } : next
    })
  }
  useApplyPicked(change)

  // 1 saves the finished page, 0 a draft. Texts are trimmed only in the request, so the spaces in
  // the form stay while the user types.
  const save = (isFinish: 0 | 1) => (id: StoredId) =>
    saleApi.saveCustomerInfo({ id, ...trimTexts(info), isFinish })
  // There is no dependency list, so the handle is rebuilt on every render. With an empty list, its
  // methods would keep saving the `info` of the first render.
  useImperativeHandle(ref, () => ({
    saveCustomerInfo(onSaved) {
      // The first step is local: an error message stops the save before a request is sent.
      // `onSaved` then runs only if the answer is truthy.
      const error = validateEnterpriseInfo(info)
      if (error) showDialog(errorDialog(error))
      else updateAccount({ call: save(1), onDone: answer => answer && onSaved() })
    },
    // `leave` runs at once if the user declines to save; otherwise it is passed on as `onDone` of
    // the save.
    saveDraftCustomerInfo(leave) {
      showDialog({
        dialogType: 'error',
        title: translate('message'),
        message: 'Bạn có muốn lưu thông tin đang chỉnh sửa?',
        buttonCancel: { label: 'Bỏ qua', onPress: leave },
        // If saving fails, the wizard stays open and keeps the input.
        buttonAccept: {
          label: 'Đồng ý',
          // A draft may be incomplete, so `validateEnterpriseInfo` isn't called. Only the email
          // length is checked, and an email of exactly `MAX_EMAIL_LENGTH` characters passes.
          onPress: () =>
            info.email.length > MAX_EMAIL_LENGTH
              ? showDialog(errorDialog(errorMessageMaxLength('Email', MAX_EMAIL_LENGTH)))
              : updateAccount({ call: save(0), onDone: leave }),
        },
      })
    },
  }))

  const section = { info, onChange: change }
  return (
    <AppViewWithFullScreenLoading isLoading={busy}>
      <AppScrollView contentContainerStyle={styles.page}>
        <BasicEnterpriseInfo {...section} />
        <RegisterAddress {...section} />
        <CurrentAddress {...section} isSameAddress={isSameAddress} />
        <EnterpriseRegistration {...section} />
        <ManagementInfo {...section} manager={withCode(user?.code, user?.fullName, '---')} />
        <ProductInfo {...section} />
      </AppScrollView>
    </AppViewWithFullScreenLoading>
  )
}

/** Copies the picked address or industry from the dialog into the form. */
function useApplyPicked(change: (patch: Partial<EnterpriseInfo>, isSameAddress?: boolean) => void) {
  const navigation = useAppNavigation()
  const { params } = useRoute<RouteProp<RootRoutes, 'SaleFlow'>>()
  const taxCode = useAppSelector(state => state.saleFlowState.taxCode)

  // As an effect event, this sees the latest `change` and `taxCode` without making the effect
  // depend on them. It applies one pick per run.
  const apply = useEffectEvent(({ RegisterAddress: registered, CurrentAddress: current, Career }: Picked) => {
    if (registered?.addressFull) {
      const { full, province, district, village } = areaOf(registered)
      // No flag is passed, so a ticked checkbox makes the current address follow the new area.
      change({
        registrationAddressFull: full,
        registrationAddProvince: province,
        registrationAddDistrict: district,
        registrationAddVillage: village,
      })
    } else if (current?.addressFull) {
      const { full, province, district, village } = areaOf(current)
      // False unticks the checkbox; otherwise the copy in `change` would overwrite the area just
      // picked.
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
    // The form now contains the picked value, so remove the value from the route parameters.
    navigation.replaceParams(taxCode ? { taxCode } : {})
  })
  // Clearing the parameters triggers this effect once more. That run finds no pick and returns
  // before `replaceParams`, which ends the cycle.
  useEffect(() => {
    if (params) apply(params)
  }, [params])
}

type Picked = NonNullable<RootRoutes['SaleFlow']>

/**
 * A part that the dialog left out becomes an empty string, so it replaces the part of the previous
 * area. A pick without `wardPicked`, for instance, clears the village.
 */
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
