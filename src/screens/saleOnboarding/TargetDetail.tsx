/*
 * Shows a sales target with cards for its customer and opportunity, and lets the user edit it or
 * convert it into a sale. The loaded detail is overlaid with `targetInfo` from the store, which
 * carries the values of a successful save. Editing begins when a permission check passes and
 * `updateRequest` is filled in the store; saving sends that request. A save also tells the target
 * list to load again, while a conversion closes the record and selects the sales tab.
 */
import { type RouteProp, useRoute } from '@react-navigation/native'
import { useState } from 'react'
import { useLoad } from '#/api/useLoad'
import { AppButton } from '#/components/buttons/AppButton'
import { translate } from '#/i18n/translate'
import { usePermission } from '#/session/usePermission'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { AppConstants } from '#/utils/constants'
import { convertString } from '#/utils/empty'
import type { RootRoutes } from '#/utils/navigation'
import { useEffectOnce } from '#/utils/useEffectOnce'
import type { CodeOption } from './CodePicker'
import { OpportunityCard } from './OpportunityCard'
import { branchOf, useSegment } from './OpportunityCustomerCard'
import { RecordCard } from './RecordCard'
import { RecordButton, RecordScreen } from './RecordScreen'
import { saleOpportunityApi } from './saleOpportunityApi'
import { saleTabs, setSaleManageTab } from './saleOpportunitySlice'
import type { SellTargetDetail, TargetUpdateRequest } from './saleTypes'
import { sellTargetApi } from './sellTargetApi'
import { closeTarget, saveTarget, setCheckSearch, setUpdateRequest } from './sellTargetSlice'
import { TargetCard } from './TargetCard'
import { codeOf, useBranchRm } from './useBranchRm'
import { showSuccessToast, useCloseRecord, useRecordActions } from './useRecordActions'
import { useTargetFields } from './useTargetFields'

const { TARGET_ONBOARDING } = AppConstants.RS_NAME

/**
 * Detail screen of a sales target (a planned sale). The user can edit the target or convert it into a sale.
 */
export function TargetDetail() {
  const { params } = useRoute<RouteProp<RootRoutes, 'TargetDetail'>>()
  // A different id mounts a new `Target`, so the failed-save count and the cleanup belong to one
  // record.
  return <Target key={params.id} {...params} />
}

function Target(params: RootRoutes['TargetDetail']) {
  const { targetCode, targetStatus, customerCode, customerName, opportunityCode } = params
  const dispatch = useAppDispatch()
  const targetInfo = useAppSelector(state => state.sellTargetState.targetInfo)
  const { data, ...load } = useLoad({
    key: ['sellTarget', targetCode],
    load: () => sellTargetApi.fetchTargetDetail(targetCode),
  })
  // `targetInfo` is spread last, so saved values win over loaded ones: with a loaded status '1'
  // and a saved status '2', the screen shows '2' without another load. A key that is present with
  // the value undefined wins too. Until the data arrives, `target` stays undefined, whatever the
  // store holds.
  const target = data && { ...data, ...targetInfo }
  const { busy, failedSaves, edit, convert, save } = useTargetActions(params, target)
  // `fields` is set only during editing, and its presence switches the buttons, the card and the
  // screen's editing state. The count never goes down, so the argument stays true after the first
  // failed save.
  const fields = useTargetFields(failedSaves > 0)
  // `targetInfo` and `updateRequest` are in the store and outlive the screen. The cleanup on
  // unmount keeps them from being applied to the next target.
  useEffectOnce(() => () => {
    dispatch(closeTarget())
  })

  // Both statuses are needed. The route's status is fixed while the screen is open, whereas the
  // merged one is undefined during loading and changes after a save. A target opened with '1' and
  // saved with '2' is therefore locked at once.
  const isLocked = targetStatus !== '1' || target?.targetStatus !== '1'
  return (
    <RecordScreen
      actions={
        fields ? (
          <AppButton onPress={save}>{translate('save')}</AppButton>
        ) : (
          <>
            <RecordButton
              disabled={isLocked}
              icon="swap-horizontal"
              label="Chuyển sang sale"
              onPress={convert}
            />
            <RecordButton disabled={isLocked} icon="pencil" label="Chỉnh sửa" onPress={edit} />
          </>
        )
      }
      busy={busy}
      code={customerCode}
      isEditing={!!fields}
      record={<TargetCard {...load} emptyText="---" fields={fields} target={target} />}
      failedSaves={failedSaves}
      title={customerName}
    >
      <TargetCustomerCard customerCode={customerCode} />
      <OpportunityCard branchLabel="Tên chi nhánh" emptyText="---" opportunityCode={opportunityCode} />
    </RecordScreen>
  )
}

/** Card with the customer's data. Some labels and their order differ from `OpportunityCustomerCard`. */
function TargetCustomerCard({ customerCode }: { customerCode: string }) {
  const { data: customer, ...load } = useLoad({
    key: ['targetCustomer', customerCode],
    load: () => saleOpportunityApi.customerDetail(customerCode),
  })
  // The fallback to an empty object allows destructuring before the customer is loaded; the lines
  // below then contain undefined values.
  const { customerInfo, systemInfo } = customer ?? {}
  const segment = useSegment(customer, customerCode)
  return (
    <RecordCard
      {...load}
      emptyText="---"
      lines={[
        ['Tên khách hàng đầy đủ', customerInfo?.fullName, 'Quốc gia', customerInfo?.nationality],
        ['Mã Khách hàng', systemInfo?.code, 'Ngày ĐK TLDN', customerInfo?.registrationDate],
        ['Loại Khách hàng', systemInfo?.accountType, 'Điện thoại công ty', customerInfo?.mobileNumber],
        [
          'Số đăng ký kinh doanh',
          customerInfo?.registrationNumber,
          'Loại hình doanh nghiệp',
          systemInfo?.sectorName,
        ],
        ['Ngành nghề lĩnh vực', customerInfo?.industryDes, 'Phân khúc khách hàng', segment],
        ['Số lao động', convertString(customerInfo?.employeesNo), 'Chi nhánh mở code', branchOf(customer)],
        ['Địa chỉ', customerInfo?.address],
      ]}
      title="individual_infomation"
    />
  )
}

/**
 * Returns the label of a saved branch or RM, such as "code - name". Inactive RMs are missing from `options`.
 * For them, the function returns the previous label, `before`.
 */
const labelOf = (saved: string, options: CodeOption[], before: string | null | undefined) =>
  options.find(({ code }) => code === saved)?.name ?? (codeOf(before) === saved ? before : undefined)

/**
 * `target` is the merged version with the saved values, so a second edit starts from the last save
 * and not from the first load.
 */
function useTargetActions(
  { id, targetCode, division = '' }: RootRoutes['TargetDetail'],
  target: SellTargetDetail | undefined,
) {
  const dispatch = useAppDispatch()
  const close = useCloseRecord()
  const { rsId } = usePermission(TARGET_ONBOARDING)
  const updateRequest = useAppSelector(state => state.sellTargetState.updateRequest)
  const { branches, rms } = useBranchRm()
  const { busy, run, askToConfirm } = useRecordActions()
  // Counts attempts to save that were stopped because the RM was removed. It doesn't count
  // requests that the server rejected.
  const [failedSaves, setFailedSaves] = useState(0)

  // Converts without asking, so it must be reached through `convert`, which checks the permission
  // and asks the user first. The record is closed in the second callback, which leaves it open if
  // the conversion fails.
  const convertToSale = () =>
    run(
      () => sellTargetApi.convertTargetOnboarding(id, rsId, 'UPDATE'),
      () => {
        close()
        dispatch(setSaleManageTab(saleTabs.sales))
        showSuccessToast(translate('swap_target_success'))
      },
    )
  // The request is spread first, so the permission id, scope and division set here take precedence
  // over fields of the same name.
  const update = (request: TargetUpdateRequest) =>
    run(
      () => sellTargetApi.updateTargetOnboarding({ ...request, rsId, scope: 'UPDATE', division }),
      () => {
        // The server receives codes, but the card shows labels, so the labels are looked up before
        // they are stored. If a code is neither in the options nor the previous one, its label is
        // undefined and the card has no text for it.
        dispatch(
          saveTarget({
            targetBranchName: labelOf(request.targetBranchCode, branches, target?.targetBranchName),
            targetRMCode: labelOf(request.targetRMCode, rms, target?.targetRMCode),
            targetStatus: request.targetStatus,
          }),
        )
        // `TargetList` watches this flag, repeats its last request and sets the flag back to
        // false.
        dispatch(setCheckSearch(true))
        showSuccessToast(translate('update_target_success'))
      },
    )

  return {
    busy,
    failedSaves,

    // The check comes before the question, so the user isn't asked to confirm something that is
    // not permitted. It uses the 'VIEW' scope with `isUpdate` false, unlike the check in `edit`.
    convert: () =>
      run(
        () => sellTargetApi.checkUpdateTarget({ division, id, rsId, scope: 'VIEW', isUpdate: false }),
        () => askToConfirm(`Chuyển mục tiêu bán ${targetCode} sang sale ?`, 'close', convertToSale),
      ),

    // Filling `updateRequest` is what opens the input fields, so it happens only after the check.
    // The branch and RM are reduced from labels to codes, the form in which `update` sends them.
    edit: () =>
      run(
        () => sellTargetApi.checkUpdateTarget({ division, id, rsId, scope: 'UPDATE', isUpdate: true }),
        () =>
          dispatch(
            setUpdateRequest({
              id,
              targetRMCode: codeOf(target?.targetRMCode),
              targetBranchCode: codeOf(target?.targetBranchName),
              targetStatus: convertString(target?.targetStatus),
            }),
          ),
      ),

    save: () => {
      // Without a request, the target isn't being edited and there is nothing to send. The check
      // also tells TypeScript that the request exists in the callback below.
      if (!updateRequest) return
      // The user can change the sales target's RM, but can't remove the RM.
      if (!updateRequest.targetRMCode && codeOf(target?.targetRMCode)) return setFailedSaves(failedSaves + 1)
      // The callback keeps the request as it was when the user pressed the button, so exactly
      // those values are sent after confirmation.
      askToConfirm(`Bạn có chắc cập nhật bản ghi cho mục tiêu bán ${targetCode} ?`, 'close', () =>
        update(updateRequest),
      )
    },
  }
}
