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
import type { Choice } from './CodePicker'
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
import { tellDone, useCloseRecord, useRecordActions } from './useRecordActions'
import { useTargetFields } from './useTargetFields'

const { TARGET_ONBOARDING } = AppConstants.RS_NAME

/** One target: to read, to change, or to turn into a sale. */
export function TargetDetail() {
  const { params } = useRoute<RouteProp<RootRoutes, 'TargetDetail'>>()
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
  const target = data && { ...data, ...targetInfo }
  const { busy, refusals, edit, convert, save } = useTargetActions(params, target)
  const fields = useTargetFields(refusals > 0)
  useEffectOnce(() => () => {
    dispatch(closeTarget())
  })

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
      isChanging={!!fields}
      record={<TargetCard {...load} emptyText="---" fields={fields} target={target} />}
      refusals={refusals}
      title={customerName}
    >
      <TargetCustomerCard customerCode={customerCode} />
      <OpportunityCard branchLabel="Tên chi nhánh" emptyText="---" opportunityCode={opportunityCode} />
    </RecordScreen>
  )
}

/** The customer as the targets name it. */
function TargetCustomerCard({ customerCode }: { customerCode: string }) {
  const { data: customer, ...load } = useLoad({
    key: ['targetCustomer', customerCode],
    load: () => saleOpportunityApi.customerDetail(customerCode),
  })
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

/** The "code - name" of what was saved. What was left as it was may be no option, such as an RM on leave. */
const textOf = (saved: string, options: Choice[], before: string | null | undefined) =>
  options.find(({ code }) => code === saved)?.name ?? (codeOf(before) === saved ? before : undefined)

function useTargetActions(
  { id, targetCode, division = '' }: RootRoutes['TargetDetail'],
  target: SellTargetDetail | undefined,
) {
  const dispatch = useAppDispatch()
  const close = useCloseRecord()
  const { rsId } = usePermission(TARGET_ONBOARDING)
  const updateRequest = useAppSelector(state => state.sellTargetState.updateRequest)
  const { branches, rms } = useBranchRm()
  const { busy, run, ask } = useRecordActions()
  const [refusals, setRefusals] = useState(0)

  const toSale = () =>
    run(
      () => sellTargetApi.convertTargetOnboarding(id, rsId, 'UPDATE'),
      () => {
        close()
        dispatch(setSaleManageTab(saleTabs.sales))
        tellDone(translate('swap_target_success'))
      },
    )
  const update = (request: TargetUpdateRequest) =>
    run(
      () => sellTargetApi.updateTargetOnboarding({ ...request, rsId, scope: 'UPDATE', division }),
      () => {
        dispatch(
          saveTarget({
            targetBranchName: textOf(request.targetBranchCode, branches, target?.targetBranchName),
            targetRMCode: textOf(request.targetRMCode, rms, target?.targetRMCode),
            targetStatus: request.targetStatus,
          }),
        )
        dispatch(setCheckSearch(true))
        tellDone(translate('update_target_success'))
      },
    )

  return {
    busy,
    refusals,

    convert: () =>
      run(
        () => sellTargetApi.checkUpdateTarget({ division, id, rsId, scope: 'VIEW', isUpdate: false }),
        () => ask(`Chuyển mục tiêu bán ${targetCode} sang sale ?`, 'close', toSale),
      ),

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
      if (!updateRequest) return
      // Another branch may have nobody who could take it over.
      if (!updateRequest.targetRMCode && codeOf(target?.targetRMCode)) return setRefusals(refusals + 1)
      ask(`Bạn có chắc cập nhật bản ghi cho mục tiêu bán ${targetCode} ?`, 'close', () =>
        update(updateRequest),
      )
    },
  }
}
