/*
 * Shows one sale together with its customer, opportunity and target, and lets the user change the
 * sale's status. The route parameters supply the codes, so the cards can load side by side without
 * waiting for the sale. Pressing the pencil first runs a rule check and then sets the edit flag in
 * the store. The picked status is kept in the store as well, where the save action reads it.
 * Saving asks for confirmation, sends the update and marks the sale list for reloading.
 */
import { type RouteProp, useRoute } from '@react-navigation/native'
import { useLoad } from '#/api/useLoad'
import { AppButton } from '#/components/buttons/AppButton'
import { translate } from '#/i18n/translate'
import { useCommon } from '#/session/AppCommonProvider'
import { usePermission } from '#/session/usePermission'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { AppConstants } from '#/utils/constants'
import { checkNullOrEmpty, convertString } from '#/utils/empty'
import type { RootRoutes } from '#/utils/navigation'
import { useEffectOnce } from '#/utils/useEffectOnce'
import { CodePicker } from './CodePicker'
import { OpportunityCard } from './OpportunityCard'
import { OpportunityCustomerCard } from './OpportunityCustomerCard'
import { RecordCard } from './RecordCard'
import { RecordButton, RecordScreen } from './RecordScreen'
import { saleOnboardingApi } from './saleOnboardingApi'
import { setEnableUpdate, setStatusUpdate } from './saleOnboardingDetailSlice'
import { saleOnboardingSlice } from './saleOnboardingSlice'
import type { SaleOnboardingDetailRecord } from './saleTypes'
import { sellTargetApi } from './sellTargetApi'
import { TargetCard } from './TargetCard'
import { codeOf } from './useBranchRm'
import { useRecordActions } from './useRecordActions'

const { COMMON_CODE, RS_NAME } = AppConstants

/** Detail screen of a sale. Only the sale's status can be edited. */
export function SaleOnboardingDetail() {
  const { params } = useRoute<RouteProp<RootRoutes, 'SaleOnboardingDetail'>>()
  // The key remounts the screen when another sale's `id` arrives, so the cleanup that ends editing
  // runs between two sales.
  return <SaleOnboarding key={params.id} {...params} />
}

function SaleOnboarding(params: RootRoutes['SaleOnboardingDetail']) {
  const { saleCode, saleStatus, customerCode, customerName, opportunityCode, targetCode } = params
  const dispatch = useAppDispatch()
  const { enableUpdate, updateStatus } = useAppSelector(state => state.saleOnboardingDetailState)
  const statuses = useCommon().listCommonByCode(COMMON_CODE.SALE_STATUS) ?? []
  const { data: sale, ...load } = useLoad({
    key: ['saleOnboarding', saleCode],
    load: () => saleOnboardingApi.fetchSaleDetail(saleCode),
  })
  // Loaded apart from the sale, so a slow or failed target affects its own card and not the sale's
  // details.
  const { data: target, ...targetLoad } = useLoad({
    key: ['sellTarget', targetCode],
    load: () => sellTargetApi.fetchTargetDetail(targetCode),
  })
  const { busy, isDone, edit, save } = useSaleActions(params, sale)
  const stopEditing = () => dispatch(setEnableUpdate(false))
  // The edit flag lives in the store and outlives the screen. Without this cleanup, the next sale
  // could open in edit mode.
  useEffectOnce(() => () => {
    stopEditing()
  })

  // `||` makes an empty `updateStatus` fall back to the saved status: with '' and a saved '1' the
  // picker shows '1', and after picking '2' it shows '2'. `update` uses the same expression, so
  // the status sent is the one displayed. Keep the two in step.
  const statusField = (
    <CodePicker
      hasNoTitle
      label={translate('customer_status')}
      onChange={code => dispatch(setStatusUpdate(code))}
      options={statuses}
      value={updateStatus || convertString(sale?.saleStatus)}
    />
  )
  // Editing needs a loaded sale, and a status of '3' in either source blocks it. The route
  // parameter comes from the list row and may be older than the loaded record: a row with '1' and
  // a record with '3' still gives a locked sale.
  const isLocked = checkNullOrEmpty(sale) || saleStatus === '3' || sale?.saleStatus === '3'
  // While editing, the header shows a general title instead of the sale code and customer name.
  // The target is copied before its `action` is blanked, so the loaded object stays unchanged.
  return (
    <RecordScreen
      actions={
        enableUpdate ? (
          <>
            <AppButton disabled={isDone} mode="quiet" onPress={stopEditing}>
              {translate('cancel_2')}
            </AppButton>
            <AppButton disabled={isDone} onPress={save}>
              {translate('save')}
            </AppButton>
          </>
        ) : (
          <RecordButton disabled={isLocked} icon="pencil" label="Chỉnh sửa" onPress={edit} />
        )
      }
      busy={busy}
      code={enableUpdate ? undefined : saleCode}
      isEditing={enableUpdate}
      record={
        <RecordCard
          {...load}
          lines={[
            ['sale_code', sale?.saleCode, 'product_sale', sale?.product],
            ['sale_branch', sale?.saleBranchName, 'sale_rm', sale?.saleRMCode],
            [
              'customer_status',
              enableUpdate ? statusField : statuses.find(({ code }) => code === sale?.saleStatus)?.name,
              'activity_type',
              '',
            ],
            ['created_date', sale?.createdDate, 'created_user', sale?.createdBy],
          ]}
          title="sale_info"
        />
      }
      title={enableUpdate ? translate('sale_onboarding_title') : customerName}
    >
      <OpportunityCustomerCard customerCode={customerCode} />
      <OpportunityCard opportunityCode={opportunityCode} />
      <TargetCard {...targetLoad} target={target && { ...target, action: '' }} />
    </RecordScreen>
  )
}

function useSaleActions(
  { id, saleCode, division }: RootRoutes['SaleOnboardingDetail'],
  sale: SaleOnboardingDetailRecord | undefined,
) {
  const dispatch = useAppDispatch()
  const { rsId } = usePermission(RS_NAME.OPPORTUNITY)
  const updateStatus = useAppSelector(state => state.saleOnboardingDetailState.updateStatus)
  const { busy, isDone, run, finish, askToConfirm } = useRecordActions()
  // The rule check and the update share this object, so both concern the same record, division and
  // scope. `as const` keeps the type of `scope` as the literal 'UPDATE' instead of `string`.
  const permission = { id, rsId, scope: 'UPDATE', division } as const

  const update = () =>
    finish({
      // Apart from the status, the values come from the loaded sale, with branch and RM passed
      // through `codeOf`. The empty fallbacks cover `sale` being undefined, a state in which the
      // edit button is disabled.
      call: () =>
        saleOnboardingApi.updateSale({
          ...permission,
          saleCode: sale?.saleCode ?? '',
          productCode: sale?.product ?? '',
          saleBranchCode: codeOf(sale?.saleBranchName),
          saleRMCode: codeOf(sale?.saleRMCode),
          saleStatus: updateStatus || convertString(sale?.saleStatus),
        }),
      // The row in the sale list still has the old status, so the list is told to reload.
      onDone: () => dispatch(saleOnboardingSlice.actions.setReload('searched')),
      toastText: translate('update_sale_success'),
    })
  return {
    busy,
    isDone,
    // Edit mode is set in the follow-up callback of the check, not directly on press.
    edit: () =>
      run(
        () => saleOnboardingApi.checkRuleUpdate(permission),
        () => dispatch(setEnableUpdate(true)),
      ),
    // The code is appended straight to the translated question, so any space between them must be
    // part of the translation.
    save: () => askToConfirm(translate('update_sale_confirm') + saleCode, 'cancel', update),
  }
}
