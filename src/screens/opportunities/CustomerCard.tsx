import { CompanyCard } from '#/company/CompanyCard'
import { translate } from '#/i18n/translate'
import type { OpportunityValues } from './opportunityFormSlices'

type Field = keyof ReturnType<typeof labelsOf>

type Props = {
  customer: Pick<OpportunityValues, Field>
  /** The fields of the right column, in their order. */
  right?: Field[]
}

/** The customer or lead of an opportunity. */
export function CustomerCard({
  customer,
  right = ['MaKHHH', 'TENKH', 'LHDN', 'address', 'resBranchCode'],
}: Props) {
  const labels = labelsOf()
  const rows = (fields: Field[]) =>
    fields.map(field => ({ label: labels[field], value: customer[field], lines: 2 }))
  return <CompanyCard columns={[rows(left), rows(right)]} isOpen title="Thông tin khách hàng" />
}

const left: Field[] = ['LKH', 'SDKKD', 'MaKHTN', 'SLD', 'PK', 'resRMCode']

const labelsOf = () => ({
  LKH: 'Loại khách hàng',
  SDKKD: translate('business_registration_code'),
  MaKHTN: 'Mã KHTN',
  SLD: 'Số lao động',
  PK: 'Phân khúc',
  resRMCode: 'RM quản lý',
  MaKHHH: 'Mã KHHH',
  TENKH: translate('customer_fullname'),
  LHDN: 'Loại hình doanh nghiệp',
  address: 'Địa chỉ',
  resBranchCode: 'Chi nhánh mở code',
})
