/*
 * Turns the form values of an opportunity into the two columns of a `CompanyCard`. The left column
 * is fixed, while screens can choose the fields and order of the right one.
 */
import { CompanyCard } from '#/company/CompanyCard'
import { translate } from '#/i18n/translate'
import type { OpportunityValues } from './opportunityFormSlices'

/**
 * Derived from the labels, so a column can't name a field that has no label.
 */
type Field = keyof ReturnType<typeof createLabels>

type Props = {
  customer: Pick<OpportunityValues, Field>
  /** Fields in the right column, from top to bottom. */
  rightFields?: Field[]
}

/** Card with the data of the opportunity's customer or lead. */
export function CustomerCard({
  customer,
  rightFields = ['MaKHHH', 'TENKH', 'LHDN', 'address', 'resBranchCode'],
}: Props) {
  const labels = createLabels()
  const rows = (fields: Field[]) =>
    fields.map(field => ({ label: labels[field], value: customer[field], lines: 2 }))
  return <CompanyCard columns={[rows(leftFields), rows(rightFields)]} isOpen title="Thông tin khách hàng" />
}

const leftFields: Field[] = ['LKH', 'SDKKD', 'MaKHTN', 'SLD', 'PK', 'resRMCode']

/**
 * A function, so that `translate` runs when the card renders and not once when the module loads.
 */
const createLabels = () => ({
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
