import { StyleSheet } from 'react-native'
import type { TurnoverDTO } from '#/company/data/customerDetailTypes'
import { withUnit } from '#/company/withUnit'
import { AppView } from '#/components/basics/AppView'
import { CollapsibleCard } from '#/components/cards/CollapsibleCard'
import { DetailColumns } from '#/components/cards/GeneralDetailItem'
import { translate } from '#/i18n/translate'
import { spacing } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'
import { timeDiff } from '#/utils/dates'

type Props = { openCodeDate?: string | null; turnover?: TurnoverDTO }

/** Card with the customer's business data. Rows without a `value` always show "---". */
export function GeneralBusinessInfo({ openCodeDate, turnover }: Props) {
  return (
    <CollapsibleCard title={translate('customer_business_info')}>
      <AppView style={styles.content}>
        <DetailColumns
          columns={[
            [
              { label: translate('credit_rating') },
              { label: translate('cic_max_debt') },
              { label: translate('debt_group_count') },
              { label: 'Doanh số XNK (TCHQ)', value: dollars(turnover?.totalTvrAmt) },
              { label: 'Doanh số xuất khẩu', value: dollars(turnover?.exportTvrAmt) },
            ],
            [
              {
                label: translate('time_in_contact_with_korvel'),
                value: timeSince(openCodeDate),
              },
              { label: translate('cic_check_time') },
              { label: translate('value_for_korvel') },
              { label: translate('closet_toi_value') },
              { label: 'Doanh số nhập khẩu', value: dollars(turnover?.importTvrAmt) },
            ],
          ]}
        />
      </AppView>
    </CollapsibleCard>
  )
}

const dollars = (amount: number | null | undefined) => withUnit(amount, 'USD', 10)

/** Returns how long ago a date was: in full years, or in months if it was less than a year ago. */
function timeSince(date: string | null | undefined) {
  const count = (unit: 'years' | 'months') =>
    timeDiff(new Date().toISOString(), date ?? '', AppConstants.FORMAT_DATE_TIME.DD_MM_YYYY, unit) || 0
  const years = count('years')
  return years > 0 ? `${years} ${translate('year')}` : `${count('months')} ${translate('month')}`
}

const styles = StyleSheet.create({ content: { paddingVertical: spacing.normal } })
