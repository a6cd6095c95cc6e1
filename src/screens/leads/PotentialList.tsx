import type { ComponentProps } from 'react'
import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { DataTable } from '#/components/tables/DataTable'
import type { TableColumn } from '#/components/tables/TableRow'
import { useAppSelector } from '#/store/hooks'
import { COLORS, spacing } from '#/theme/tokens'
import { convertString, displayData } from '#/utils/empty'
import { useAppNavigation } from '#/utils/navigation'
import { withCode } from '#/utils/withCode'
import { LeadCheckBox } from './LeadCheckBox'
import { LeadMenu } from './LeadMenu'
import type { LeadDTO } from './leadTypes'
import { PotentialStatus } from './PotentialStatus'
import { SegmentBadge, SlaBadge } from './TintedBadge'

type Props = Omit<ComponentProps<typeof DataTable<LeadDTO>>, 'columns' | 'onPressRow' | 'scrollsHorizontally'>

/** Table of leads. Tapping a row opens the lead. */
export function PotentialList(list: Props) {
  const navigation = useAppNavigation()
  const open = (lead: LeadDTO) =>
    navigation.navigate('PotentialCustomerDetail', {
      action: 'VIEW',
      leadCode: convertString(lead.leadCode),
      businessRegistrationNumber: convertString(lead.businessRegistrationNumber),
    })
  return <DataTable {...list} columns={columns} onPressRow={open} scrollsHorizontally />
}

/** Only leads of this branch can be added to the user's own list. */
const ASSIGNABLE_BRANCH = 'VN0010001'

const columns: TableColumn<LeadDTO>[] = [
  {
    title: '',
    width: 60,
    cell: ({ branchCode, leadCode }) =>
      branchCode === ASSIGNABLE_BRANCH ? <LeadCheckBox leadCode={convertString(leadCode)} /> : '',
  },
  { title: 'Thông tin khách hàng', width: 400, cell: lead => <Customer lead={lead} /> },
  { title: 'Mã số thuế', width: 120, cell: ({ taxCode }) => displayData(taxCode) },
  { title: 'Ngành nghề', width: 200, cell: ({ industry }) => <Industry industry={industry} /> },
  { title: 'Sàng lọc', width: 200, cell: ({ filters }) => <Screening result={filters} /> },
  { title: 'RM quản lý', width: 200, cell: ({ rmCode }) => displayData(rmCode), lines: 1 },
  { title: 'Chi nhánh quản lý', width: 200, cell: ({ branchName }) => displayData(branchName) },
  { title: 'Nguồn khách hàng', width: 200, cell: ({ sourceLead }) => displayData(sourceLead) },
  {
    title: 'Trạng thái',
    width: 160,
    // The key gives each lead its own state. Without it, one lead could show the loading icon of another.
    cell: lead => <PotentialStatus key={lead.leadCode} lead={lead} />,
  },
  { title: 'SLA RM', width: 100, align: 'center', cell: ({ slaRm }) => <SlaBadge days={slaRm} /> },
  {
    title: 'SLA Chi nhánh',
    width: 120,
    align: 'center',
    cell: ({ sla, slaRm }) => <SlaBadge days={sla} hasGreyBackground={!!slaRm && sla !== 0} />,
  },
  { title: '', width: 60, cell: lead => <LeadMenu lead={lead} /> },
]

function Customer({ lead: { leadCode, fullName, segment } }: { lead: LeadDTO }) {
  return (
    <AppView style={styles.customer}>
      <AppText boldOrLight="bold" numberOfLines={1}>
        {withCode(leadCode, fullName)}
      </AppText>
      {!!segment && <SegmentBadge segment={segment} />}
    </AppView>
  )
}

function Industry({ industry }: Pick<LeadDTO, 'industry'>) {
  const name = useAppSelector(
    state => state.potentialCustomerState.industries.data.find(({ key }) => key === industry)?.value,
  )
  return <AppText numberOfLines={1}>{displayData(name ?? industry)}</AppText>
}

function Screening({ result }: { result: LeadDTO['filters'] }) {
  const color = result === 'Thỏa mãn' ? COLORS.primaryGreen : COLORS.primaryRed
  return (
    <AppText numberOfLines={2} style={!!result && { color }}>
      {displayData(result)}
    </AppText>
  )
}

const styles = StyleSheet.create({
  customer: { alignItems: 'flex-start', gap: spacing.xs },
})
