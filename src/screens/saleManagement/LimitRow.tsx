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
import { FoldButton } from './CollapseButton'
import type { CustomerLimit, LimitLine } from './customerLimit'
import type { CustomerLimitItemDTO } from './customerlimitApi'

type Props = {
  limit: CustomerLimit
  index: number
  isFolded: boolean
  onFold: () => void
  onPress: (customer: CustomerLimitItemDTO) => void
}

/** A customer's limits together, over a line for each kind of them. */
export function LimitRow({ limit, index, isFolded, onFold, onPress }: Props) {
  const open = () => onPress(limit.customer)
  const fold = <FoldButton isFolded={isFolded} name={limit.customer.customerName} onPress={onFold} />
  return (
    <AppView>
      <TableRow
        columns={[{ ...foldColumn, cell: () => fold }, ...columns]}
        index={index}
        onPress={open}
        row={limit}
      />
      <AppCollapsible collapsed={isFolded}>
        {limit.parts.map((part, place) => (
          <TableRow
            key={part.kind}
            columns={partColumns}
            index={place}
            onPress={open}
            row={part}
            style={styles.part}
          />
        ))}
      </AppCollapsible>
    </AppView>
  )
}

const amount = (value: LimitLine['value']) => parseNumberToString(value ?? 0, 2)

const figures: TableColumn<LimitLine>[] = [
  { title: 'Loại hạn mức', width: 100, cell: line => line.kind },
  { title: 'Giá trị HM', width: 130, align: 'right', cell: line => amount(line.value) },
  { title: 'Dư nghĩa vụ', width: 130, align: 'right', cell: line => amount(line.obligation) },
  { title: 'Giá trị HM còn lại', width: 130, align: 'right', cell: line => amount(line.left) },
  {
    title: 'TL khai thác',
    width: 100,
    align: 'center',
    cell: ({ share }) => (share ? `${parseNumberToString(share, 2)} %` : '---'),
  },
]

const before: TableColumn<CustomerLimit>[] = [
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

const after: TableColumn<CustomerLimit>[] = [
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

const columns = [...before, ...figures, ...after]

const blank = ({ width }: TableColumn<never>) => ({ title: '', width, cell: () => '' })
const foldColumn = { title: '', width: 60, cell: () => '' }

export const limitColumns = [foldColumn, ...columns]

const partColumns: TableColumn<LimitLine>[] = [
  ...[foldColumn, ...before].map(blank),
  ...figures,
  ...after.map(blank),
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
