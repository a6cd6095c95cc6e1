import { describe, expect, test } from 'vitest'
import { formToLead, leadToForm } from './leadForm'
import type { LeadDTO } from './leadTypes'

const area = {
  wardCode: '7701',
  wardNm: 'Phường 1',
  districtCode: '770',
  districtNm: 'Thành phố Vũng Tàu',
  townCityCode: '77',
  townCityNm: 'Bà Rịa - Vũng Tàu',
}
const loadAndSave = (lead: LeadDTO) => formToLead(leadToForm(lead), undefined, 'rs')

describe('loading a lead into the form and saving it keeps its values', () => {
  const end = `${area.wardNm} - ${area.districtNm}`
  test.each([
    ['12 - 14 Trần Phú', '12 - 14 Trần Phú'],
    [`12 - 14 Trần Phú - ${end}`, '12 - 14 Trần Phú'],
    [`12 - 14 Trần Phú - ${end} - ${area.townCityNm}`, '12 - 14 Trần Phú'],
    [`Chợ - ${area.wardNm}`, `Chợ - ${area.wardNm}`],
    [null, ''],
  ])('address %s', (address, street) => {
    expect(loadAndSave({ address, ...area })).toMatchObject({ address: street, ...area })
  })

  test.each<LeadDTO>([
    { vnCapAmt: 166_000_000_000, frgCapAmt: 0, totalInvestCapAmt: 999_999_999_999_999 },
    { createdDate: '02/01/2020' },
    { branchCode: 'VN0010001', rmCode: 'RM00412' },
  ])('%o', lead => {
    expect(loadAndSave(lead)).toMatchObject(lead)
  })

  test('the registration day is saved as midnight in Vietnam', () => {
    const { dateOfBirth } = loadAndSave({ dateOfBirth: '16/10/2018' })
    expect(dateOfBirth).toBe('2018-10-15T17:00:00.000Z')
    expect(loadAndSave({ dateOfBirth: null }).dateOfBirth).toBeNull()
  })
})
