import { type KeyboardTypeOptions, StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppLoadingIndicator } from '#/components/feedback/AppLoadingIndicator'
import { AppTextInput } from '#/components/fields/AppTextInput'
import { Table } from '#/components/tables/Table'
import { type TableColumn, TableHeader, TableRow } from '#/components/tables/TableRow'
import { useCommon } from '#/session/AppCommonProvider'
import { useAppSelector } from '#/store/hooks'
import { COLORS, spacing } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'
import { formatTypedDay } from '#/utils/typedDay'
import { CollapsibleInfoCard } from '../CollapsibleInfoCard'
import type { Corrections, OnboardSupportRequest } from '../onboardSupportTypes'
import { codeName } from '../supportCodes'
import { ImageOCR } from './ImageOCR'
import type { useCorrections } from './useCorrections'

type ReadText = (request: OnboardSupportRequest) => string | null | undefined

type Item = {
  field: keyof Corrections
  label: string
  fromOcr: ReadText
  fromRegister: ReadText
  fromRm: ReadText
  maxLength: number
  keyboardType?: KeyboardTypeOptions
}

const items: Item[] = [
  {
    field: 'mst',
    label: 'Số ĐKKD',
    fromOcr: request => request.mstOcr,
    fromRegister: request => request.mstKhdt,
    fromRm: request => request.updateMst,
    maxLength: 10,
    keyboardType: 'numeric',
  },
  {
    field: 'name',
    label: 'Họ và tên NĐD',
    fromOcr: request => request.nameOcr,
    fromRegister: request => request.nameKhdt,
    fromRm: request => request.updateName,
    maxLength: 65,
  },
  {
    field: 'gttt',
    label: 'Số GTTT',
    fromOcr: request => request.gtttOcr,
    fromRegister: request => request.gtttKhdt,
    fromRm: request => request.updateGttt,
    maxLength: 20,
  },
  {
    field: 'date',
    label: 'Ngày tháng năm sinh NĐD',
    fromOcr: request => request.dateOcr,
    fromRegister: request => request.dateKhdt,
    fromRm: request => request.updateDateNdd,
    maxLength: 10,
    keyboardType: 'numeric',
  },
]

/**
 * Shows the registration documents and a table of their data. Pass `corrections` to make the last column
 * editable.
 */
export function RegisterInfo({ corrections }: { corrections?: ReturnType<typeof useCorrections> }) {
  const { listCommonByCode } = useCommon()
  const request = useAppSelector(state => state.onboardSupportState.requestSupportInfo)
  const errors = listCommonByCode(AppConstants.ONBOARDING_QELTO.ERROR_QELTO)

  const correction = (item: Item) => {
    if (!corrections) return item.fromRm(request) ?? ''
    const { texts, isChecking, type, endTyping } = corrections
    const { field, label, maxLength, keyboardType } = item
    return (
      <AppTextInput
        accessibilityLabel={label}
        autoCorrect={false}
        filter={field === 'date' ? text => formatTypedDay(text, texts.date) : undefined}
        keyboardType={keyboardType}
        maxLength={maxLength}
        onChangeText={text => type(field, text)}
        onEndEditing={() => endTyping(field)}
        placeholder="Nhập chỉnh sửa"
        right={field === 'mst' && isChecking ? <AppLoadingIndicator size="small" /> : undefined}
        style={styles.field}
        value={texts[field]}
      />
    )
  }
  const columns: TableColumn<Item>[] = [
    { title: 'Loại thông tin', width: 180, cell: item => item.label, bold: true },
    { title: 'OCR đọc', width: 200, cell: item => item.fromOcr(request) ?? '' },
    { title: 'Thông tin từ sở KHĐT', width: 200, cell: item => item.fromRegister(request) ?? '' },
    { title: 'RM chỉnh sửa', width: 292, cell: correction },
  ]
  return (
    <CollapsibleInfoCard title="Thông tin OCR đăng ký kinh doanh">
      <AppView style={styles.row}>
        <ImageOCR id={request.id ?? 0} />
        <AppView style={styles.check}>
          <AppText>
            Lỗi khởi tạo: <AppText boldOrLight="bold">{codeName(errors, request.errorDKKD)}</AppText>
          </AppText>
          <Table columns={columns} scrollsHorizontally>
            <TableHeader columns={columns} />
            {items.map((item, index) => (
              <TableRow columns={columns} index={index} key={item.field} row={item} />
            ))}
          </Table>
          <AppText size="note" style={styles.note}>
            *Lưu ý: Yêu cầu kiểm tra và nhập chính xác thông tin dựa trên ảnh chụp/scan ĐKKD bản gốc KH cung
            cấp và thông tin từ sở KHĐT
          </AppText>
        </AppView>
      </AppView>
    </CollapsibleInfoCard>
  )
}

const styles = StyleSheet.create({
  check: { flex: 1, gap: spacing.sm },
  field: { width: '100%' },
  note: { color: COLORS.labelTextColor },
  row: { flexDirection: 'row', gap: spacing.lg },
})
