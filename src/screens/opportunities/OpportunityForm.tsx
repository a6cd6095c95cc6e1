/*
 * Edits the values of an opportunity in a Redux slice and sends them after the user confirms. The
 * caller supplies the slice, the texts and the `send` function, so the same form serves creating
 * and editing. Pressing the submit button only validates and opens a dialog; the dialog raises
 * `creatButtom` in the slice, and this form, still mounted behind it, reacts by saving. A
 * successful save asks the opportunity list to reload and leaves the form, while a failure shows
 * its message in the same dialog route.
 */
import { StyleSheet } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { AppButton } from '#/components/buttons/AppButton'
import { FormCard } from '#/components/cards/FormCard'
import { LoadingCalendar } from '#/components/feedback/LoadingCalendar'
import { useSave } from '#/components/feedback/useSave'
import { AppTextInput } from '#/components/fields/AppTextInput'
import { AppScrollView } from '#/components/scrolling/AppScrollView'
import { useAppUser } from '#/session/AppUserProvider'
import { usePermission } from '#/session/usePermission'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { useFlagEffect } from '#/store/useFlagEffect'
import { sizes, spacing } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'
import { convertString } from '#/utils/empty'
import { useAppNavigation } from '#/utils/navigation'
import { useEffectOnce } from '#/utils/useEffectOnce'
import { usePreventLeaving } from '#/utils/usePreventLeaving'
import { AmountField } from './AmountField'
import { CustomerCard } from './CustomerCard'
import { formToRequestBody } from './formValues'
import type { OpportunityFormSlice, OpportunityValues } from './opportunityFormSlices'
import type { SalesOpportunityUpdateBody } from './opportunityTypes'
import { PickerField } from './PickerField'
import { getSale } from './saleOpportunityFilterSlice'
import { throwUnlessDone } from './throwUnlessDone'
import { TRADE_FINANCE, useOpportunityOptions } from './useOpportunityOptions'

/**
 * These names are fields of the form values and also make up the keys of `requiredMessages`, so a
 * rename must cover both.
 */
type RequiredField = 'NXL' | 'GT' | 'SP'

type Props = {
  isNew?: boolean
  slice: OpportunityFormSlice
  /** Route of the dialog that either shows an error or asks whether to save. */
  dialog: 'DiaLogCreact' | 'DiaLogUpdate'
  /** If true, the user can't change the status, the branch or the responsible RM. */
  isClosed?: boolean
  /**
   * Error messages for empty fields, by field name. The key "GT,SP" is for when both the amount (GT) and the
   * product (SP) are empty.
   */
  requiredMessages: Record<string, string>
  texts: { submit: string; question: string; saved: string; notSaved: string }
  /**
   * Gets the request body and also the raw form values. Resolving to false counts as a failure and
   * is reported with `texts.notSaved`.
   */
  send: (body: SalesOpportunityUpdateBody, form: OpportunityValues) => Promise<boolean>
}

/** Form that creates or edits an opportunity. */
export function OpportunityForm({
  isNew = false,
  slice,
  dialog,
  isClosed,
  requiredMessages,
  texts,
  send,
}: Props) {
  const navigation = useAppNavigation()
  const dispatch = useAppDispatch()
  const { rsId } = usePermission(AppConstants.RS_NAME.SALE_OPPORTUNITY_APP)
  const user = useAppUser().getBasiclUserLoginInfo()
  const form = useAppSelector(slice.selectSlice)
  // The options depend on the current form values, so a change in one field can change what
  // another field offers.
  const options = useOpportunityOptions(form, isNew)
  const { busy, save } = useSave()
  // While a save runs, `busy` also puts the submit button in its loading state and shows the
  // loading overlay.
  usePreventLeaving(busy)
  // Clear the data when this form closes, so that the next form doesn't show it.
  useEffectOnce(() => () => {
    dispatch(slice.actions.getReset())
  })

  // Takes just the changed fields. Pass fields that belong together in one call, as `chooseBranch`
  // does, so that the store doesn't hold a mismatched pair in between.
  const change = (part: Partial<OpportunityValues>) => dispatch(slice.actions.getAllCreate(part))
  // Ignore the selected product if it isn't among the current options.
  const product = options.products.options.some(({ value }) => value === form.SP) ? form.SP : ''
  // Choosing a branch clears the selected RM, who belongs to the previous branch.
  const chooseBranch = (BranchCode: string) => change({ BranchCode, NXL: '' })
  // Trade finance makes the current user both the handler and the referrer, in the user's own
  // branch. For other sources `ownValues` is false, and spreading false adds nothing, so those
  // three fields keep their values. Writing `product` back to `SP` also drops a selection that is
  // no longer among the options.
  const chooseSource = (source: string) => {
    const ownKey = convertString(user?.hrsCode)
    const ownValues = source === TRADE_FINANCE && {
      BranchCode: convertString(user?.branch),
      NXL: ownKey,
      NGT: ownKey,
    }
    change({ source, SP: product, ...ownValues })
  }

  const showMessage = (tile: string) => navigation.navigate(dialog, { tile, textButom: 'close' })
  const submit = () => {
    // A new opportunity may be saved without a handler, so `NXL` counts as filled when `isNew` is
    // true. Using `product` instead of `form.SP` makes a selection that is no longer offered count
    // as empty.
    const values = { NXL: isNew || form.NXL, GT: form.GT, SP: product }
    const missing = requiredFields.filter(name => !values[name])
    // The missing names are joined with commas in the order of `requiredFields`. If an edited
    // opportunity has a handler but no amount and no product, `missing` is ['GT', 'SP'] and the
    // key is "GT,SP". A combination without a message goes on to the question, so
    // `requiredMessages` needs an entry for each combination that must stop the user.
    const errorText = requiredMessages[missing.join()]
    if (errorText) showMessage(errorText)
    else navigation.navigate(dialog, { tile: texts.question, textButom: 'skip', creat: true })
  }
  // The dialog sets `creatButtom` when the user confirms. Only then is the form sent.
  const clearSaveFlag = () => dispatch(slice.actions.getCreatButtom(false))
  // The flag is cleared so that the user can confirm again after a failed save. `form` still holds
  // the entered values then, because a failure doesn't navigate away from the form.
  useFlagEffect(form.creatButtom, clearSaveFlag, () =>
    save({
      // `throwUnlessDone` turns a false result into an error, so that a refused save takes the
      // same `onError` path as a failed request.
      call: async () => throwUnlessDone(await send(formToRequestBody(form, rsId), form), texts.notSaved),
      toast: texts.saved,
      onError: showMessage,
      // Raises the flag that the opportunity list watches, so that it loads again and shows the
      // saved data.
      onSaved: () => dispatch(getSale(true)),
      next: () => navigation.navigate('AppTab'),
    }),
  )

  // Props after a spread replace those from the options. That is why the branch and handler
  // pickers combine `disabled` from their options with `isClosed`: passing `isClosed` alone would
  // enable a picker that the options had disabled. The empty cell in the second row fills the
  // third column, so that the fields line up with the rows of three.
  return (
    <>
      <AppScrollView contentContainerStyle={styles.page}>
        <CustomerCard customer={form} />
        <FormCard title="Thông tin cơ hội">
          <AppView style={styles.row}>
            <PickerField
              {...options.products}
              label="Sản phẩm  *"
              onChange={SP => change({ SP })}
              value={form.SP}
            />
            <PickerField
              {...options.statuses}
              disabled={isClosed}
              label="Trạng thái"
              onChange={status => change({ status })}
              value={form.status}
            />
            <PickerField
              {...options.branches}
              disabled={options.branches.disabled || isClosed}
              label="Chi nhánh cơ hội"
              onChange={chooseBranch}
              value={form.BranchCode}
            />
          </AppView>
          <AppView style={styles.row}>
            <PickerField
              {...options.handlers}
              disabled={options.handlers.disabled || isClosed}
              label={isNew ? 'Người xử lý' : 'Người xử lý  *'}
              onChange={NXL => change({ NXL })}
              value={form.NXL}
            />
            <PickerField {...options.sources} label="Nguồn" onChange={chooseSource} value={form.source} />
            <AppView style={styles.cell} />
          </AppView>
          <AppTextInput
            label="Mô tả"
            maxLength={5000}
            multiline
            onChangeText={describe => change({ describe })}
            placeholder="Nhập nội dung"
            style={styles.description}
            value={form.describe}
          />
          <AppView style={styles.row}>
            <PickerField
              label="Loại tiền tệ"
              onChange={LTT => change({ LTT })}
              options={currencies}
              value={form.LTT}
            />
            <AmountField
              label={isNew ? 'Giá trị *' : 'Giá trị  *'}
              onChange={GT => change({ GT })}
              value={form.GT}
            />
            <PickerField
              {...options.referrers}
              label="Người giới thiệu"
              onChange={NGT => change({ NGT })}
              value={form.NGT}
            />
          </AppView>
          <AppTextInput
            label="Ghi chú"
            maxLength={500}
            multiline
            onChangeText={notes => change({ notes })}
            placeholder="Nhập nội dung"
            style={styles.notes}
            value={form.notes}
          />
          <AppButton loading={busy} onPress={submit} style={styles.submit}>
            {texts.submit}
          </AppButton>
        </FormCard>
      </AppScrollView>
      {busy && <LoadingCalendar />}
    </>
  )
}

/**
 * The order matters: it fixes the order of names in the `requiredMessages` keys. With 'SP' before
 * 'GT', the key "GT,SP" would no longer be found.
 */
const requiredFields: RequiredField[] = ['NXL', 'GT', 'SP']

const currencies = ['VND', 'USD'].map(code => ({ text: code, value: code, key: code }))

const styles = StyleSheet.create({
  cell: { flex: 1 },
  description: { height: 150 },
  notes: { height: 100 },
  page: { gap: spacing.normal, paddingBottom: spacing.normal },
  row: { flexDirection: 'row', gap: spacing.normal },
  submit: { alignSelf: 'flex-end', minWidth: 3 * sizes.touch },
})
