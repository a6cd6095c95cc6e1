/*
 * Shows an opportunity's details in two open cards, one for the main data and one for further data
 * such as the source, the creator and the update time. Codes are translated to names through the
 * common lists, and amounts and times are formatted before they reach the cards. It keeps no state
 * of its own: the values follow from the `opportunity` prop and the common lists.
 */
import { maybeNumber } from '#/api/readers'
import { CompanyCard } from '#/company/CompanyCard'
import { DetailColumns, type DetailItem } from '#/components/cards/GeneralDetailItem'
import { useCommon } from '#/session/AppCommonProvider'
import { AppConstants } from '#/utils/constants'
import { formatMoment } from '#/utils/dates'
import { convertString } from '#/utils/empty'
import { parseNumberToString } from '#/utils/numbers'
import { withCode } from '#/utils/withCode'
import type { SalesOpportunityDetail } from './opportunityTypes'

const { COMMON_CODE } = AppConstants

/** Sections with the details of a sales opportunity. */
export function OpportunityCards({ opportunity }: { opportunity: SalesOpportunityDetail }) {
  const { listCommonByCode } = useCommon()
  const { branchCode, memberCode, source, filterStatus } = opportunity
  // `key` selects the field to compare, because the filter status is matched by an item's `value`,
  // but the status and the source by its `code`. The result is undefined if the list is missing or
  // nothing matches.
  const findCommonName = (category: string, key: 'code' | 'value', wanted: string | null | undefined) =>
    listCommonByCode(category)?.find(item => item[key] === wanted)?.name

  // Without a branch code the branch stays blank, even if there is a branch name. The handler's
  // name, in contrast, is shown without a code too: code "RM01" with name "An" gives "RM01 -  An",
  // and no code gives "An".
  const columns: DetailItem[][] = [
    [
      {
        label: 'Trạng thái',
        value: findCommonName(COMMON_CODE.STATUS_SALE_OPPORTUNITY, 'code', opportunity.status),
      },
      { label: 'Mã sản phẩm', value: opportunity.productCode },
      { label: 'Tên sản phẩm', value: opportunity.productName },
      { label: 'Giá trị', value: formatAmount(opportunity.amount) },
      { label: 'Loại tiền tệ', value: opportunity.currency },
    ],
    [
      {
        label: 'Chi nhánh ',
        value: branchCode && withCode(branchCode, opportunity.branchName),
      },
      {
        label: 'Người xử lý',
        value: (memberCode ? `${memberCode} -  ` : '') + convertString(opportunity.memberFullName),
      },
      { label: 'Hợp đồng', value: opportunity.contractCode },
      { label: 'Chiến dịch', value: opportunity.campaignId },
    ],
  ]
  // These long texts are passed to the first card as children, apart from its two columns of short
  // values.
  const texts: DetailItem[] = [
    { label: 'Mô tả', value: opportunity.description, lines: 0, isWide: true },
    { label: 'Ghi chú', value: opportunity.note, lines: 0, isWide: true },
  ]
  // An empty `source` is shown as "Tất cả", but a null or undefined one goes through the lookup
  // like a code.
  const more: DetailItem[][] = [
    [
      {
        label: 'Trạng thái sàng lọc',
        value: findCommonName(COMMON_CODE.FILTER_STATUS_SALE_OPPORTUNITY, 'value', filterStatus),
      },
      { label: 'Lãi suất dự kiến', value: formatAmount(opportunity.interestExpected) },
      { label: 'Người giới thiệu', value: opportunity.guideUsername },
      { label: 'Người tạo', value: opportunity.createdBy },
    ],
    [
      { label: 'Ngày giờ tạo', value: formatMoment(opportunity.createdDate, DATE_TIME) },
      { label: 'Ngày giờ update', value: formatMoment(opportunity.updatedDate, DATE_TIME) },
      {
        label: 'Nguồn',
        value: source === '' ? 'Tất cả' : findCommonName(COMMON_CODE.SOURCE_SALE_OPPORTUNITY, 'code', source),
      },
      { label: 'Người update', value: opportunity.updatedBy },
    ],
  ]
  return (
    <>
      <CompanyCard columns={columns} isOpen title="Thông tin cơ hội">
        <DetailColumns columns={[texts]} />
      </CompanyCard>
      <CompanyCard columns={more} isOpen title="Thông tin mở rộng" />
    </>
  )
}

const DATE_TIME = 'HH:mm - DD/MM/YYYY'

/**
 * A missing amount and a numeric 0 both give an empty text. Also used for the expected interest
 * rate.
 */
const formatAmount = (amount: SalesOpportunityDetail['amount']) =>
  amount ? parseNumberToString(maybeNumber(amount)) : ''
