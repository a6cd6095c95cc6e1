/*
 * Loads one opportunity by the code in the route, copies it into the update form's slice and then
 * shows the form. Data flows from `useOpportunity` through `opportunityToFormValues` into the
 * store, where the form works on it through the slice it is given. On saving, the form hands its
 * request body to `send`, which adds the registration number and sends the change. Until both the
 * data and the filled slice are there, the loading and error view stands in for the form.
 */
import { type RouteProp, useRoute } from '@react-navigation/native'
import { useEffect } from 'react'
import { StyleSheet } from 'react-native'
import { AppViewWithErrorAndLoading } from '#/components/feedback/AppViewWithErrorAndLoading'
import { useCommon } from '#/session/AppCommonProvider'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { AppConstants } from '#/utils/constants'
import { convertString } from '#/utils/empty'
import type { RootRoutes } from '#/utils/navigation'
import { opportunityToFormValues } from './formValues'
import { OpportunityForm } from './OpportunityForm'
import { OpportunityScreen } from './OpportunityScreen'
import { updateSalesOpportunitiesSlice } from './opportunityFormSlices'
import { saleOpportunityApi } from './saleOpportunityApi'
import { useOpportunity } from './useOpportunity'

const { actions, selectSlice } = updateSalesOpportunitiesSlice

/** Screen that edits an opportunity. */
export function UpdateSalesOpportunities() {
  // Without a code in the route, `code` is empty, and `useOpportunity` has its load disabled.
  const { code = '' } = useRoute<RouteProp<RootRoutes, 'UpdateSalesOpportunities'>>().params
  const dispatch = useAppDispatch()
  const { data, ...load } = useOpportunity(code)
  // The division comes from the filter of the opportunity list, not from the loaded opportunity.
  const blockCode = useAppSelector(state => state.saleOpportunitySliceV2.customerTypeMerge)
  // The slice outlives the screen and may still hold another opportunity. Comparing codes keeps
  // the form hidden until the effect below has written this one.
  const isFormFilled = useAppSelector(state => selectSlice(state).code === code)
  useEffect(() => {
    // If the user confirmed a save before the opportunity had loaded, `creatButtom` is still set. Clear it,
    // so that the form isn't sent now.
    if (data)
      dispatch(
        actions.getAllCreate({ ...opportunityToFormValues(data), code, blockCode, creatButtom: false }),
      )
  }, [dispatch, data, code, blockCode])

  // The server's list translates the status code into its display name, and `isClosed` compares
  // that name. If no entry matches, the name is undefined and the form is not marked as closed.
  const statuses = useCommon().listCommonByCode(AppConstants.COMMON_CODE.STATUS_SALE_OPPORTUNITY)
  const status = statuses?.find(item => item.code === data?.status)?.name
  return (
    <OpportunityScreen title="Chỉnh sửa cơ hội bán">
      {data && isFormFilled ? (
        <OpportunityForm
          dialog="DiaLogUpdate"
          isClosed={status === 'Thành công' || status === 'Không thành công'}
          requiredMessages={requiredMessages}
          send={body => {
            // Spread after `body`, this number replaces the one from the form, which came from the
            // opportunity itself and not from its `customerInfo`.
            const businessRegistrationNumber = convertString(data.customerInfo?.businessRegistrationNumber)
            return saleOpportunityApi.putUpdateOpportunity({ ...body, businessRegistrationNumber }, code)
          }}
          slice={updateSalesOpportunitiesSlice}
          texts={texts}
        />
      ) : (
        <AppViewWithErrorAndLoading
          {...load}
          loading={load.loading || !!data}
          styleError={styles.box}
          styleLoading={styles.box}
        />
      )}
    </OpportunityScreen>
  )
}

const texts = {
  submit: 'Cập nhật',
  question: 'Bạn có muốn cập nhật cơ hội bán',
  saved: 'Cập nhật cơ hội bán thành công!',
  notSaved: 'Chỉnh sửa cơ hội bán thất bại, vui lòng thử lại sau!',
}

/**
 * Each key lists the empty fields by their form names, joined with commas in the order NXL, GT,
 * SP. All seven combinations have a text, so a new required field needs new combinations too.
 */
const requiredMessages = {
  NXL: 'Người xử lý không được để trống!',
  GT: 'Giá trị không được để trống!',
  SP: 'Sản phẩm không được để trống!',
  'NXL,GT,SP': 'Giá trị và Người xử và Sản phẩm lý không được để trống!',
  'NXL,GT': 'Giá trị và Người xử lý không được để trống!',
  'GT,SP': 'Giá trị và sản phẩm không được để trống!',
  'NXL,SP': 'Người xử lý và sản phẩm không được để trống!',
}

const styles = StyleSheet.create({ box: { flex: 1 } })
