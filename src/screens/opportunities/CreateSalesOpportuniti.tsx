/*
 * Shows the opportunity form for the customer that the first step has put into the slice, and
 * sends the result as a new opportunity. The form supplies the body, and the customer's codes, the
 * block and the creator are added from the form values and the logged-in user. The slice has to be
 * filled before this screen mounts, otherwise it goes back to the first step.
 */
import { StackActions } from '@react-navigation/native'
import { useState } from 'react'
import { useAppUser } from '#/session/AppUserProvider'
import { useGetState } from '#/store/hooks'
import { convertString } from '#/utils/empty'
import { useAppNavigation } from '#/utils/navigation'
import { useEffectOnce } from '#/utils/useEffectOnce'
import { OpportunityForm } from './OpportunityForm'
import { OpportunityScreen } from './OpportunityScreen'
import { createSalesOpportunitiSlice } from './opportunityFormSlices'
import { saleOpportunityApi } from './saleOpportunityApi'

/** Second step of creating an opportunity: the form for its details. */
export function CreateSalesOpportuniti() {
  const navigation = useAppNavigation()
  const getState = useGetState()
  const createdBy = convertString(useAppUser().getBasiclUserLoginInfo()?.username)
  // A URL can open this screen before the user has selected a customer.
  const [hasCustomer] = useState(() => getState().createSalesOpportunitiSlice.blockCode !== '')
  // `popTo` also works if the first step isn't in the stack yet, as after opening a URL: it then
  // takes this screen's place.
  useEffectOnce(() => {
    if (!hasCustomer) navigation.dispatch(StackActions.popTo('CreateSalesOpportunities'))
  })
  // The effect runs only after the first render, so without this the form would mount briefly with
  // no customer. `hasCustomer` is fixed at mount, so a later reset of the slice doesn't blank an
  // open form.
  if (!hasCustomer) return null
  return (
    <OpportunityScreen title="Tạo mới cơ hội bán">
      <OpportunityForm
        dialog="DiaLogCreact"
        isNew
        requiredMessages={requiredMessages}
        send={(body, form) =>
          saleOpportunityApi.postCreatOpportunity({
            ...body,
            customerCode: form.MaKHHH,
            leadCode: form.MaKHTN,
            customerType: form.LKH,
            blockCode: form.blockCode,
            guideHrsCode: form.NGT,
            createdBy,
            channel: 'CRM',
          })
        }
        slice={createSalesOpportunitiSlice}
        texts={texts}
      />
    </OpportunityScreen>
  )
}

const texts = {
  submit: 'Tạo mới',
  question: 'Bạn có muốn lưu cơ hội bán',
  saved: 'Tạo mới cơ hội bán thành công!',
  notSaved: 'Tạo mới cơ hội bán thất bại, vui lòng thử lại sau!',
}

/**
 * Keyed by the names of the empty fields. The combined key has GT before SP, so names joined in
 * another order would find no message.
 */
const requiredMessages = {
  SP: 'Sản phẩm không được để trống!',
  GT: 'Giá trị không được để trống!',
  'GT,SP': 'Giá trị và Sản phẩm không được để trống!',
}
