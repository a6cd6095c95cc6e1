import { expect, test } from 'vitest'
import type { LeadForm } from './leadChanges'
import type { LeadDTO, LeadRecord } from './leadTypes'
import { mergeLead } from './mergeLead'
import { potentialCustomerReducer, setUpdateInfo } from './potentialCustomerSlice'

const an = { id: '7', name: 'An', phone: '1' }
const last = { id: 8, year: '2025', revenues: 10, profitBeforeTax: 1 }
const lead: LeadDTO = {
  leadCode: 1,
  phone: '1',
  vnCapAmt: 5,
  dateOfBirth: '20/03/2010',
  wardNm: 'Phường 1',
  districtNm: 'Quận 1',
  leadCorpContacts: [an],
  leadBusinessInfoDTOS: [last],
}
const opened = potentialCustomerReducer(undefined, setUpdateInfo(lead))
const withChange = (change: LeadRecord): LeadForm => ({
  ...opened,
  potentialGeneralInfo: { ...opened.potentialGeneralInfo, ...change },
})

const binh = { id: 'temp1', name: 'Bình', phone: '2' }
const added = { id: 'temp2', year: '2024', revenues: '5', profitBeforeTax: '0' }
const withBinh = { ...opened, leadCorpContacts: [an, binh] }
const storedBinh = { leadCorpContacts: [an, { ...binh, id: '9' }] }

test.each<[string, { form: Partial<LeadForm>; stored: LeadDTO; sent?: LeadForm; merged: object }]>([
  [
    'changes to different fields of a row are both kept',
    {
      form: { leadCorpContacts: [{ ...an, phone: '2' }], businessInfoDTOS: [{ ...last, revenues: '20' }] },
      stored: {
        leadCorpContacts: [{ ...an, name: 'Ân' }],
        leadBusinessInfoDTOS: [{ ...last, profitBeforeTax: 2 }],
      },
      merged: {
        leadCorpContacts: [{ id: '7', name: 'Ân', phone: '2' }],
        businessInfoDTOS: [{ ...last, revenues: '20', profitBeforeTax: 2 }],
      },
    },
  ],
  [
    "a ward is never combined with a colleague's district",
    {
      form: {
        ...withChange({ areaAddress: 'Phường 2 - Quận 1' }),
        codeAddress: { wardNm: 'Phường 2', districtNm: 'Quận 1' },
      },
      stored: { wardNm: 'Phường 3', districtNm: 'Quận 3' },
      merged: { codeAddress: { wardNm: 'Phường 2', districtNm: 'Quận 1' } },
    },
  ],
  [
    'a ward that had no code gets one if the user selects it again',
    {
      form: { codeAddress: { ...opened.codeAddress, wardCode: '26734' } },
      stored: {},
      merged: { codeAddress: { wardCode: '26734', wardNm: 'Phường 1' } },
    },
  ],
  [
    "selecting the original ward again doesn't undo a colleague's change",
    {
      form: { codeAddress: { ...opened.codeAddress, wardCode: '26734' } },
      stored: { wardNm: 'Phường 3' },
      merged: { codeAddress: { wardNm: 'Phường 3' } },
    },
  ],
  [
    'a value that the user restores after a failed save is not mistaken for a change by a colleague',
    {
      form: {},
      stored: { phone: '2', vnCapAmt: 0, dateOfBirth: '15/03/2010' },
      sent: withChange({ phone: '2 ', vnCapAmtV2: '0', dateOfBirth: new Date(2010, 2, 15).toISOString() }),
      merged: {
        potentialGeneralInfo: {
          phone: '1',
          vnCapAmtV2: '5',
          dateOfBirth: new Date(2010, 2, 20).toISOString(),
        },
      },
    },
  ],
  [
    'a contact that a failed save has created can still be changed',
    {
      form: { leadCorpContacts: [an, { ...binh, phone: '3' }] },
      stored: storedBinh,
      sent: withBinh,
      merged: { leadCorpContacts: [an, { id: '9', name: 'Bình', phone: '3' }] },
    },
  ],
  [
    'a contact that is deleted and added again after a failed save is not lost',
    {
      form: {
        leadCorpContacts: [an, { ...binh, action: 'DELETE' }, { ...binh, id: 'temp3' }],
      },
      stored: storedBinh,
      sent: withBinh,
      merged: { leadCorpContacts: [an, { id: '9', action: 'DELETE' }, { id: 'temp3' }] },
    },
  ],
  [
    'a year that a colleague has added too is not created twice',
    {
      form: { businessInfoDTOS: [last, added] },
      stored: { leadBusinessInfoDTOS: [last, { ...added, id: 9, revenues: 6 }] },
      merged: { businessInfoDTOS: [last, { ...added, id: 9 }] },
    },
  ],
  [
    "a new year that the user has removed after a failed save doesn't delete a colleague's",
    {
      form: { removeBusinessInfo: [added] },
      stored: { leadBusinessInfoDTOS: [last, { ...added, id: 9, revenues: 6 }] },
      sent: { ...opened, businessInfoDTOS: [last, added] },
      merged: { businessInfoDTOS: [last], removeBusinessInfo: [{ id: 'temp2' }] },
    },
  ],
])('%s', (_, { form, stored, sent, merged }) => {
  // Two saves failed in the app, but the server has stored the first one.
  const sentForms = sent && [sent, opened]
  expect(mergeLead({ ...opened, ...form }, { ...lead, ...stored }, sentForms).merged).toMatchObject(merged)
})
