import { StyleSheet } from 'react-native'
import { RowContactMenu } from '#/activity/RowContactMenu'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppCollapsible } from '#/components/layout/AppCollapsible'
import { type TableColumn, TableRow } from '#/components/tables/TableRow'
import { colors, radii, spacing } from '#/theme/tokens'
import { displayData } from '#/utils/empty'
import { parseNumberToString } from '#/utils/numbers'
import { showTime } from '#/utils/showTime'
import { CollapseButton } from './CollapseButton'
import type { CustomerLimit, LimitFigures } from './customerLimit'
import type { CustomerLimitItemDTO } from './customerlimitApi'

type Props = {
  limit: CustomerLimit
  index: number
  isCollapsed: boolean
  onToggleCollapsed: () => void
  onPress: (customer: CustomerLimitItemDTO) => void
}

/** A customer's total credit limit, and below it a row for each kind of limit. */
export function LimitRow({ limit, index, isCollapsed, onToggleCollapsed, onPress }: Props) {
  const open = () => onPress(limit.customer)
  const collapseButton = (
    <CollapseButton
      isCollapsed={isCollapsed}
      name={limit.customer.customerName}
      onPress={onToggleCollapsed}
    />
  )
  return (
    <AppView>
      <TableRow
        columns={[{ ...collapseColumn, cell: () => collapseButton }, ...columns]}
        index={index}
        onPress={open}
        row={limit}
      />
      <AppCollapsible collapsed={isCollapsed}>
        {limit.parts.map((part, partIndex) => (
          <TableRow
            key={part.kind}
            columns={partColumns}
            index={partIndex}
            onPress={open}
            row={part}
            style={styles.part}
          />
        ))}
      </AppCollapsible>
    </AppView>
  )
}

const amount = (value: LimitFigures['value']) => parseNumberToString(value ?? 0, 2)

const figureColumns: TableColumn<LimitFigures>[] = [
  { title: 'Loại hạn mức', width: 100, cell: line => line.kind },
  { title: 'Giá trị HM', width: 130, align: 'right', cell: line => amount(line.value) },
  { title: 'Dư nghĩa vụ', width: 130, align: 'right', cell: line => amount(line.obligation) },
  { title: 'Giá trị HM còn lại', width: 130, align: 'right', cell: line => amount(line.remaining) },
  {
    title: 'TL khai thác',
    width: 100,
    align: 'center',
    cell: ({ usedPercent }) => (usedPercent ? `${parseNumberToString(usedPercent, 2)} %` : '---'),
  },
]

const columnsBefore: TableColumn<CustomerLimit>[] = [
  { title: 'STT', width: 50, cell: (_, index) => index + 1 },
  {
    title: 'Mã KH',
    width: 100,
    cell: ({ customer: { customerCode } }) => (
      <AppText style={!!customerCode && styles.code}>{displayData(customerCode)}</AppText>
    ),
  },
  { title: 'Tên khách hàng', width: 200, cell: ({ customer }) => customer.customerName, bold: true },
  { title: 'Loại Limit', width: 100, cell: ({ customer }) => customer.loaiLimit },
]

const columnsAfter: TableColumn<CustomerLimit>[] = [
  {
    title: 'Hết hiệu lực HM',
    width: 130,
    align: 'center',
    cell: ({ customer }) => showTime(customer.thoiGianHetHieuLucHM, 'DD/MM/YYYY'),
  },
  {
    title: 'Hết hiệu lực Active TB',
    width: 180,
    align: 'center',
    cell: ({ customer }) => showTime(customer.thoiGianHetHieuLucActiveTB, 'DD/MM/YYYY'),
  },
  { title: 'RM quản lý', width: 150, cell: ({ customer }) => displayData(customer.rm) },
  { title: 'CN quản lý', width: 130, cell: ({ customer }) => displayData(customer.branchName) },
  {
    title: 'Trạng thái HM',
    width: 100,
    cell: ({ customer: { trangThaiHM } }) => (
      <AppText
        boldOrLight="bold"
        numberOfLines={1}
        size="note"
        style={[styles.status, trangThaiHM === 'ACTIVE' && styles.active]}
      >
        {displayData(trangThaiHM)}
      </AppText>
    ),
  },
  {
    title: '',
    width: 60,
    cell: ({ customer: { customerCode, customerName } }) =>
      customerCode && <RowContactMenu logsPerson name={customerName} owner={{ customerCode }} />,
  },
]

const columns = [...columnsBefore, ...figureColumns, ...columnsAfter]

const blank = ({ width }: TableColumn<never>) => ({ title: '', width, cell: () => '' })
const collapseColumn = { title: '', width: 60, cell: () => '' }

export const limitColumns = [collapseColumn, ...columns]

const partColumns: TableColumn<LimitFigures>[] = [
  ...[collapseColumn, ...columnsBefore].map(blank),
  ...figureColumns,
  ...columnsAfter.map(blank),
]

const styles = StyleSheet.create({
  active: { backgroundColor: '#E9F7F0', color: '#1FB266' },
  code: { color: colors.codeLink, textDecorationLine: 'underline' },
  part: { height: 45 },
  status: {
    backgroundColor: '#EEEEEE',
    borderRadius: radii.badge,
    color: '#979797',
    lineHeight: 30,
    overflow: 'hidden',
    paddingHorizontal: spacing.xs,
    textAlign: 'center',
  },
})
