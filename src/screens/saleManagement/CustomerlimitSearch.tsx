import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import type { SearchCriterion } from '#/components/fields/SearchField'
import { MultiSelectField } from '#/components/menus/MultiSelectField'
import { useCommon } from '#/session/AppCommonProvider'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { COLORS } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'
import { BranchField } from './BranchField'
import {
  getCacLoaiHanMuc,
  getDKKD,
  getEndApproachDate,
  getFullSearch,
  getLoaiLimit,
  getStartAllotmentDate,
  getStartApproachDate,
  getsndAllotmentDate,
  getTyLeKhaiThacHanMuc,
  getValueHanMuc,
} from './customerlimitSlice'
import { dateRangeCriterion } from './dateRangeCriterion'
import { ListSearch } from './ListSearch'
import { RmField } from './RmField'

const { COMMON_CODE } = AppConstants

export function CustomerlimitSearch() {
  const dispatch = useAppDispatch()
  const { listCommonByCode } = useCommon()
  const fullSearch = useAppSelector(state => state.customerlimitSlice.fullSearch)
  const bands = listCommonByCode(COMMON_CODE.MINING_RATE_LIMIT) ?? []

  const quick: SearchCriterion[] = [
    {
      kind: 'text',
      label: 'ĐKKD',
      maxLength: 300,
      value: state => state.customerlimitSlice.DKKD,
      onChange: text => dispatch(getDKKD(text)),
    },
    {
      kind: 'menu',
      label: 'Loại limit',
      options: [
        { text: 'Tất cả', value: '', key: 0 },
        { text: 'Mới', value: 'MOI', key: 1 },
        { text: 'Cũ', value: 'CU', key: 2 },
      ],
      value: state => state.customerlimitSlice.loaiLimit,
      onChange: value => dispatch(getLoaiLimit(value)),
    },
  ]
  const advanced: SearchCriterion[][] = [
    [
      dateRangeCriterion({
        label: 'Thời gian hết hạn active thông báo',
        start: state => state.customerlimitSlice.startAllotmentDate,
        setStart: getStartAllotmentDate,
        end: state => state.customerlimitSlice.endAllotmentDate,
        setEnd: getsndAllotmentDate,
      }),
      dateRangeCriterion({
        label: 'Thời gian hết hiệu lực hạn mức',
        start: state => state.customerlimitSlice.startApproachDate,
        setStart: getStartApproachDate,
        end: state => state.customerlimitSlice.endApproachDate,
        setEnd: getEndApproachDate,
      }),
      {
        kind: 'menu',
        label: 'Tỷ lệ khai thác hạn mức',
        options: [
          { text: 'Tất cả', value: '', key: 0 },
          ...bands.map(({ code, name, value = '' }) => ({ text: name, value, key: code })),
        ],
        value: state => state.customerlimitSlice.tyLeKhaiThacHanMuc,
        onChange: value => dispatch(getTyLeKhaiThacHanMuc(value)),
      },
    ],
    [
      { kind: 'other', label: 'Loại hạn mức', field: <LimitTypeField /> },
      { kind: 'other', label: 'Chi nhánh quản lý', field: <BranchField /> },
      { kind: 'other', label: 'Rm quản lý', field: <RmField list="customerlimitSlice" /> },
    ],
  ]
  return (
    <ListSearch
      advanced={advanced}
      collapsed={!fullSearch}
      list="customerlimitSlice"
      onToggleCollapsed={collapsed => dispatch(getFullSearch(!collapsed))}
      quick={quick}
    >
      <AppText style={styles.note}>Đvt: Triệu đồng</AppText>
    </ListSearch>
  )
}

function LimitTypeField() {
  const dispatch = useAppDispatch()
  const types = useCommon().listCommonByCode(COMMON_CODE.LIMIT_TYPE) ?? []
  return (
    <MultiSelectField
      chosen={useAppSelector(state => state.customerlimitSlice.valueHanMuc)}
      onChoose={rows => {
        dispatch(getCacLoaiHanMuc(rows.flatMap(({ hrsCode }) => hrsCode || [])))
        dispatch(getValueHanMuc(rows))
      }}
      // An empty `code` makes the picker allow only one selected option.
      options={types.map(({ name, value = null }) => ({ fullName: name, hrsCode: value, code: '' }))}
      placeholder="Chọn loại hạn mức"
      title="Loại hạn mức"
    />
  )
}

const styles = StyleSheet.create({
  note: { color: COLORS.labelTextColor, fontStyle: 'italic' },
})
