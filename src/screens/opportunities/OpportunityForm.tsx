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
import { useStayWhile } from '#/utils/usePreventLeaving'
import { AmountField } from './AmountField'
import { CustomerCard } from './CustomerCard'
import { bodyOf } from './formValues'
import type { OpportunityFormSlice, OpportunityValues } from './opportunityFormSlices'
import type { SalesOpportunityUpdateBody } from './opportunityTypes'
import { PickerField } from './PickerField'
import { getSale } from './saleOpportunityFilterSlice'
import { expectDone } from './throwUnlessDone'
import { TTTM, useOpportunityOptions } from './useOpportunityOptions'

type Required = 'NXL' | 'GT' | 'SP'

type Props = {
  isNew?: boolean
  slice: OpportunityFormSlice
  /** Shows the messages of the form, and asks before it is sent. */
  dialog: 'DiaLogCreact' | 'DiaLogUpdate'
  /** An opportunity that has come to its end stays with its branch and handler. */
  isClosed?: boolean
  /** What is said when some of these are missing, named in this order. */
  refusals: Record<string, string>
  texts: { submit: string; question: string; saved: string; notSaved: string }
  send: (body: SalesOpportunityUpdateBody, form: OpportunityValues) => Promise<boolean>
}

/** The customer and the opportunity that is created for it or changed. */
export function OpportunityForm({ isNew = false, slice, dialog, isClosed, refusals, texts, send }: Props) {
  const navigation = useAppNavigation()
  const dispatch = useAppDispatch()
  const { rsId } = usePermission(AppConstants.RS_NAME.SALE_OPPORTUNITY_APP)
  const user = useAppUser().getBasiclUserLoginInfo()
  const form = useAppSelector(slice.selectSlice)
  const options = useOpportunityOptions(form, isNew)
  const { busy, save } = useSave()
  useStayWhile(busy)
  // However the form is left, the next one starts empty.
  useEffectOnce(() => () => {
    dispatch(slice.actions.getReset())
  })

  const change = (part: Partial<OpportunityValues>) => dispatch(slice.actions.getAllCreate(part))
  // Another source may offer other products; one that is not among them counts as none.
  const product = options.products.options.some(({ value }) => value === form.SP) ? form.SP : ''
  // The handler belongs to the branch.
  const chooseBranch = (BranchCode: string) => change({ BranchCode, NXL: '' })
  const chooseSource = (source: string) => {
    const ownKey = convertString(user?.hrsCode)
    const own = source === TTTM && { BranchCode: convertString(user?.branch), NXL: ownKey, NGT: ownKey }
    change({ source, SP: product, ...own })
  }

  const say = (tile: string) => navigation.navigate(dialog, { tile, textButom: 'close' })
  const submit = () => {
    const given = { NXL: isNew || form.NXL, GT: form.GT, SP: product }
    const missing = required.filter(name => !given[name])
    const refusal = refusals[missing.join()]
    if (refusal) say(refusal)
    else navigation.navigate(dialog, { tile: texts.question, textButom: 'skip', creat: true })
  }
  // The dialog above has the last word.
  const clear = () => dispatch(slice.actions.getCreatButtom(false))
  useFlagEffect(form.creatButtom, clear, () =>
    save({
      call: async () => expectDone(await send(bodyOf(form, rsId), form), texts.notSaved),
      toast: texts.saved,
      failure: say,
      onSaved: () => dispatch(getSale(true)),
      next: () => navigation.navigate('AppTab'),
    }),
  )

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

const required: Required[] = ['NXL', 'GT', 'SP']

const currencies = ['VND', 'USD'].map(code => ({ text: code, value: code, key: code }))

const styles = StyleSheet.create({
  cell: { flex: 1 },
  description: { height: 150 },
  notes: { height: 100 },
  page: { gap: spacing.normal, paddingBottom: spacing.normal },
  row: { flexDirection: 'row', gap: spacing.normal },
  submit: { alignSelf: 'flex-end', minWidth: 3 * sizes.touch },
})
