import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import type { SearchCriterion } from '#/components/fields/SearchField'
import { SearchPanel } from '#/components/fields/SearchPanel'
import { MultiSelectField } from '#/components/menus/MultiSelectField'
import type { RmRow } from '#/components/menus/RmMultiPickerV2'
import { useCommon } from '#/session/AppCommonProvider'
import type { FilterOption } from '#/store/createListFilterSlice'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { COLORS } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'
import { convertString } from '#/utils/empty'
import { commonOptions } from './commonOptions'
import { useDueDate } from './useDueDate'
import { useWarningOptions } from './useWarningOptions'
import {
  getBranch,
  getCheckSLA,
  getCustomerCode,
  getCustomerName,
  getEvaluate,
  getListResOnboard,
  getRmCode,
  getStatus,
  getValueBranch,
  getValueRmCode,
  trimSearchText,
  warningMode,
} from './warningSliceV2'

const { COMMON_CODE, QUICK_STATUS_WARNING } = AppConstants

export function WarningSearch() {
  const dispatch = useAppDispatch()
  const { listCommonByCode } = useCommon()
  const mode = useAppSelector(state => warningMode(state.warningSliceV2))
  const dueDate = useDueDate()
  useWarningOptions()

  const quick: SearchCriterion[] = [
    {
      kind: 'text',
      label: 'Tìm kiếm nhanh',
      placeholder: 'Code KH, Tên KH, ...',
      maxLength: 200,
      value: state => state.warningSliceV2.searchAdvanced,
      onChange: text => dispatch(getCustomerName(text)),
    },
    {
      kind: 'menu',
      label: 'Cảnh báo',
      notifiesOnReselect: true,
      options: categories,
      value: state => String(state.warningSliceV2.checkSLA.value),
      onChange: (value, { text }) => {
        dispatch(getCheckSLA({ label: text, value: Number(value) }))
        dispatch(getCustomerCode(''))
        dispatch(getStatus(value === '1' ? '' : null))
      },
    },
    {
      kind: 'menu',
      label: 'Loại cảnh báo',
      options:
        mode === 'products'
          ? commonOptions(listCommonByCode(COMMON_CODE.WARNING_TYPE_LIST))
          : managementTypes,
      value: state => state.warningSliceV2.typeWarning,
      onChange: value => dispatch(getCustomerCode(value)),
    },
    mode === 'commitments'
      ? {
          kind: 'menu',
          label: 'Đánh giá',
          options: evaluations,
          value: state => state.warningSliceV2.evaluate,
          onChange: value => dispatch(getEvaluate(value)),
        }
      : {
          kind: 'menu',
          label: 'Trạng thái',
          notifiesOnReselect: true,
          options: mode === 'products' ? statuses : slaStatuses,
          value: state => convertString(state.warningSliceV2.status),
          onChange: (_, { value }) => dispatch(getStatus(value)),
        },
  ]
  const advanced: SearchCriterion[][] = [
    [
      ...dueDate,
      { kind: 'other', label: 'Chi nhánh quản lý', field: <BranchField /> },
      { kind: 'other', label: 'RM Quản lý', field: <RmField /> },
    ],
  ]
  return (
    <SearchPanel
      advanced={advanced}
      onSearch={() => dispatch(getListResOnboard(true))}
      onSubmit={() => dispatch(trimSearchText())}
      quick={quick}
    >
      {mode === 'products' && <AppText style={styles.note}>Đvt: VNĐ</AppText>}
    </SearchPanel>
  )
}

const categories: FilterOption[] = [
  { text: 'Cảnh báo quản trị', value: '1', key: 1 },
  { text: 'Cảnh báo SPDV', value: '2', key: 2 },
]
const managementTypes: FilterOption[] = [
  { text: 'SLA toàn trình', value: '', key: 0 },
  { text: 'Cam kết chuyển DT', value: '1', key: 1 },
]
const statuses: FilterOption[] = [
  { text: 'Tất cả', value: QUICK_STATUS_WARNING.ALL, key: 0 },
  { text: 'Sắp đến hạn', value: QUICK_STATUS_WARNING.SAPDENHAN, key: 1 },
  { text: 'Đến hạn', value: QUICK_STATUS_WARNING.DENHAN, key: 2 },
  { text: 'Quá hạn', value: QUICK_STATUS_WARNING.QUAHAN, key: 3 },
]
const slaStatuses: FilterOption[] = [{ text: 'Sắp đến hạn', value: '', key: 0 }]
const evaluations: FilterOption[] = [
  { text: 'Chưa đạt', value: '02', key: 2 },
  { text: 'Đạt', value: '01', key: 1 },
]

/** Branch filter. Selecting a branch clears the RM filter, because each branch has its own RMs. */
function BranchField() {
  const dispatch = useAppDispatch()
  return (
    <MultiSelectField
      chosen={useAppSelector(state => state.warningSliceV2.valueBranchCode)}
      onChoose={branches => {
        dispatch(getBranch(codesOf(branches)))
        dispatch(getValueBranch(branches))
        dispatch(getRmCode([]))
        dispatch(getValueRmCode([]))
      }}
      options={useAppSelector(state => state.warningSliceV2.DataBranch)}
      title="Chi nhánh quản lý"
    />
  )
}

function RmField() {
  const dispatch = useAppDispatch()
  return (
    <MultiSelectField
      chosen={useAppSelector(state => state.warningSliceV2.valueRmCode)}
      onChoose={rms => {
        dispatch(getRmCode(codesOf(rms)))
        dispatch(getValueRmCode(rms))
      }}
      options={useAppSelector(state => state.warningSliceV2.DataRM)}
      title="RM quản lý"
    />
  )
}

/** Returns the codes of the selected options. The option "all" has no code. */
const codesOf = (rows: RmRow[]) => rows.flatMap(({ hrsCode }) => hrsCode || [])

const styles = StyleSheet.create({ note: { color: COLORS.labelTextColor, fontStyle: 'italic' } })
