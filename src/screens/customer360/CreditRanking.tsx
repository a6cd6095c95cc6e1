import { useLoad } from '#/api/useLoad'
import { customerApi } from '#/company/data/customerApi'
import { setCreditRatingsCollection } from '#/company/data/customerSlice'
import { CardTitle } from '#/components/cards/CardTitle'
import { FigureTable } from '#/components/tables/FigureTable'
import { SubTabPanel } from '#/components/tabs/SubTabPanel'
import { translate } from '#/i18n/translate'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { displayData } from '#/utils/empty'

/** The customer's credit rating and the scores of their loan proposals. */
export function CreditRanking({ customerCode }: { customerCode: string }) {
  const dispatch = useAppDispatch()
  const { data, ...load } = useLoad({
    key: ['creditRatings', customerCode],
    load: () => customerApi.creditRatingsV3(customerCode),
    cached: useAppSelector(state => state.customerState.creditRatingCollection.listData[customerCode]),
    store: creditRatings => dispatch(setCreditRatingsCollection({ customerCode, creditRatings })),
  })
  const plans = data?.listLoanInfoByLoanId ?? []
  return (
    <SubTabPanel {...load} isEmpty={plans.length === 0}>
      <CardTitle title={`${translate('credit_rankV2')} ${displayData(data?.ketQuaXhtd)}`} />
      <FigureTable
        columns={columns}
        rows={plans.map(({ loanId, loaiPhuongAn, ngayTaoPhuongAn, scoreValue }) => ({
          label: translate('lending_code') + loanId,
          rows: [{ label: loanId, figures: [loaiPhuongAn, ngayTaoPhuongAn, scoreValue] }],
        }))}
      />
    </SubTabPanel>
  )
}

const columns = [
  { title: 'Mã phương án', weight: 2 },
  { title: 'Loại phương án', weight: 4, align: 'left' as const },
  { title: 'Ngày xếp hạng', weight: 3, align: 'center' as const },
  { title: 'Điểm xếp hạng', weight: 2, align: 'center' as const },
]
