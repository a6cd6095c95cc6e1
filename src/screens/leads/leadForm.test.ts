import { describe, expect, test } from 'vitest'
import { formOfLead, leadOfForm } from './leadForm'
import type { LeadDTO } from './leadTypes'

const area = {
  wardCode: '7701',
  wardNm: 'Phường 1',
  districtCode: '770',
  districtNm: 'Thành phố Vũng Tàu',
  townCityCode: '77',
  townCityNm: 'Bà Rịa - Vũng Tàu',
}
const saved = (lead: LeadDTO) => leadOfForm(formOfLead(lead), undefined, 'rs')

describe('a lead that is loaded and saved stays the same', () => {
  const end = `${area.wardNm} - ${area.districtNm}`
  test.each([
    ['12 - 14 Trần Phú', '12 - 14 Trần Phú'],
    [`12 - 14 Trần Phú - ${end}`, '12 - 14 Trần Phú'],
    [`12 - 14 Trần Phú - ${end} - ${area.townCityNm}`, '12 - 14 Trần Phú'],
    [`Chợ - ${area.wardNm}`, `Chợ - ${area.wardNm}`],
    [null, ''],
  ])('address %s', (address, street) => {
    expect(saved({ address, ...area })).toMatchObject({ address: street, ...area })
  })

  test.each<LeadDTO>([
    { vnCapAmt: 166_000_000_000, frgCapAmt: 0, totalInvestCapAmt: 999_999_999_999_999 },
    { createdDate: '02/01/2020' },
    { branchCode: 'VN0010001', rmCode: 'RM00412' },
  ])('%o', lead => {
    expect(saved(lead)).toMatchObject(lead)
  })

  test('founding day', () => {
    const { dateOfBirth } = saved({ dateOfBirth: '16/10/2018' })
    expect(dateOfBirth).toBe('2018-10-15T17:00:00.000Z')
    expect(saved({ dateOfBirth: null }).dateOfBirth).toBeNull()
  })
})
