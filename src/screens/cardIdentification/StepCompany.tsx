/*
 * Edits the campaign and two fee waivers, and combines them with data on the customer, the user
 * and the permission. `submit` chooses the path: a request without an id and code goes to
 * `create`, which waits for the server before it changes the step, while an existing one changes
 * the step at once and is saved as a draft. `create` puts the new id and code in the store, which
 * is what turns later submits into edits.
 */
import { useState } from 'react'
import { CompWrapper } from '#/components/cards/CompWrapper'
import { FormCard } from '#/components/cards/FormCard'
import { LabelledValues } from '#/components/cards/LabelledValues'
import { AppViewWithFullScreenLoading } from '#/components/feedback/AppViewWithFullScreenLoading'
import { useSave } from '#/components/feedback/useSave'
import { AppTextInput } from '#/components/fields/AppTextInput'
import { FieldRow } from '#/components/fields/FieldRow'
import { useAppUser } from '#/session/AppUserProvider'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { formatMoment } from '#/utils/dates'
import { convertString } from '#/utils/empty'
import { withCode } from '#/utils/withCode'
import { StatusAction } from './StatusAction'
import { StepPage, type StepProps } from './StepPage'
import { upgradeCardApi } from './upgradeCardApi'
import { setSavedInfo } from './upgradeCardSlice'
import type { CardRequestFields } from './upgradeCardTypes'
import { useCardPermission } from './useCardPermission'
import { useSaveDraft, useShowSaved } from './useSaveDraft'
import { isWaiverPercent, validateWaiver } from './waiver'

/**
 * First step of the wizard: company data and fee waivers. Saving this step for the first time creates the
 * card-linking request.
 */
export function StepCompany({ tabIndex, changeTab, edits }: StepProps) {
  const dispatch = useAppDispatch()
  const permission = useCardPermission()
  const user = useAppUser().getBasiclUserLoginInfo()
  const { customerInfo, saveInfo } = useAppSelector(state => state.upgradeCardSlice)
  // The three inputs take their starting text from the store on mount only, so later changes to
  // `saveInfo` don't overwrite what the user types. They stay text until `submit` converts the
  // waivers to numbers.
  const [campaign, setCampaign] = useState(() => convertString(saveInfo.campaign))
  const [issuing, setIssuing] = useState(() => convertString(saveInfo.issuingFree))
  const [annual, setAnnual] = useState(() => convertString(saveInfo.annualFree))
  // Set when editing of a field ends, so no message changes in mid-typing. The buttons don't
  // depend on it: `isDisable` checks the current text on each render.
  const [errors, setErrors] = useState<{ feePH?: string; feeTN?: string }>({})
  const { busy, save } = useSave()
  const saveDraft = useSaveDraft(edits)
  const showSaved = useShowSaved()

  // `nextStep` is undefined if the user pressed save, and the target step if they pressed next.
  const create = (fields: CardRequestFields, nextStep?: number) =>
    save({
      call: () => upgradeCardApi.createIdentification(fields),
      // Only a plain save reports failure through `showSaved`. After a failed press on next, the
      // user stays on this step, because `changeTab` is called only in `next`.
      onError: () => nextStep === undefined && showSaved(false),
      next: ({ id, code }) => {
        // Must come before the step changes. Without the id and code in the store, the next submit
        // would create a second request.
        dispatch(setSavedInfo({ ...fields, id, code }))
        if (nextStep === undefined) showSaved(true)
        else changeTab(nextStep)
      },
    })

  // The bar calls this with the target step, here 1 from step 0, or without an argument to save
  // and stay.
  const submit = (nextStep?: number) => {
    // `Number` ignores spaces around the text, so " 12.5 " gives 12.5, but an empty text gives 0.
    // The bar disables both buttons while either waiver fails `isWaiverPercent`. `permission` is
    // spread last and wins over fields of the same name.
    const fields: CardRequestFields = {
      issuingFree: Number(issuing),
      annualFree: Number(annual),
      campaign: campaign.trim(),
      taxcode: customerInfo.registrationNumber ?? '',
      customercode: customerInfo.customerCode ?? '',
      customerName: customerInfo.customerName ?? '',
      rmCode: user?.code ?? '',
      rmName: user?.fullName ?? '',
      branchCode: user?.branch ?? '',
      branchName: user?.branchName ?? '',
      lineOfCredit: 0,
      ...permission,
    }
    // Either an id or a code is enough to treat the request as existing.
    if (!saveInfo.id && !saveInfo.code) return create(fields, nextStep)
    // Unlike `create`, this doesn't wait for the server, so the user moves on even if saving the
    // draft fails later.
    if (nextStep !== undefined) changeTab(nextStep)
    // `saveInfo` supplies the id, the code and whatever else is already stored, and `fields` goes
    // last so that the new values win. The second argument is true only if the user pressed save.
    saveDraft({ ...saveInfo, ...fields }, nextStep === undefined)
  }

  // `busy` belongs to the `save` that `create` uses, so the full-screen loading state covers
  // creation.
  return (
    <AppViewWithFullScreenLoading isLoading={busy}>
      <StepPage
        bar={
          <StatusAction
            isDisable={!isWaiverPercent(issuing) || !isWaiverPercent(annual)}
            nextTab={submit}
            onSave={() => submit()}
            status={customerInfo.status}
            tabIndex={tabIndex}
          />
        }
      >
        <CompWrapper title="Thông tin doanh nghiệp">
          <LabelledValues
            columns={3}
            facts={{
              'Mã khách hàng': customerInfo.customerCode,
              'Tên doanh nghiệp': customerInfo.customerName,
              'Số giấy phép': customerInfo.registrationNumber,
              'Ngày cấp': formatMoment(customerInfo.registrationIssuedDate, 'DD/MM/YYYY'),
              'Nơi cấp': customerInfo.registrationIssuedAddress,
              'Chi nhánh phát hành': withCode(user?.branch, user?.branchName),
            }}
          />
        </CompWrapper>
        <FormCard title="Thông tin đăng ký">
          <LabelledValues
            columns={3}
            facts={{ 'RM bán chính': withCode(user?.code, user?.fullName), 'Hạn mức tín dụng': 0 }}
          />
          <FieldRow>
            <AppTextInput
              label="Chương trình kinh doanh"
              maxLength={100}
              onChangeText={setCampaign}
              onEndEditing={() => setCampaign(campaign.trim())}
              placeholder="Nhập chương trình kinh doanh"
              value={campaign}
            />
            <AppTextInput
              errorText={errors.feePH}
              keyboardType="number-pad"
              label="Miễn phí phát hành (%)"
              maxLength={6}
              onChangeText={setIssuing}
              onEndEditing={() => {
                // `issuing` keeps its old text until the next render, so the check below trims it
                // again instead of relying on this call.
                setIssuing(issuing.trim())
                // Spreading `errors` keeps the message of the other waiver.
                setErrors({ ...errors, feePH: validateWaiver('Miễn phí phát hành', issuing.trim()) })
              }}
              placeholder="Nhập miễn phí phát hành"
              value={issuing}
            />
            <AppTextInput
              errorText={errors.feeTN}
              keyboardType="numeric"
              label="Miễn phí thường niên (%)"
              maxLength={6}
              onChangeText={setAnnual}
              onEndEditing={() => {
                // Same order as for the issuing fee: the trimmed text is stored, then trimmed
                // again for the check.
                setAnnual(annual.trim())
                setErrors({ ...errors, feeTN: validateWaiver('Miễn phí thường niên', annual.trim()) })
              }}
              placeholder="Nhập miễn phí thường niên"
              value={annual}
            />
          </FieldRow>
        </FormCard>
      </StepPage>
    </AppViewWithFullScreenLoading>
  )
}
