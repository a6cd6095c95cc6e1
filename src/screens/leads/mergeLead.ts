import { contactTexts, hasSameFields } from '#/company/sameFields'
import { convertString } from '#/utils/empty'
import type { LeadForm } from './leadChanges'
import { formToLead, leadToForm } from './leadForm'
import type { LeadBusinessInfoDTO, LeadDTO } from './leadTypes'

/**
 * Returns the form with the changes that colleagues have made to its fields and rows since it was opened. If
 * the user has changed the same field, the user's value is kept. Rows that colleagues have added are left out,
 * because the form only saves its own rows. `lost` names the rows that the user has changed, but a colleague
 * has deleted.
 *
 * `lead` is the lead on the server. `sentForms` are the forms sent by failed saves. The server may have stored
 * them anyway.
 */
export function mergeLead(form: LeadForm, lead: LeadDTO, sentForms: LeadForm[] = []) {
  const opened = form.openedLead
  const general = mergeFields(
    generalFields(form),
    // `formToLead` changes some values, such as codes with spaces. Compare with the form before and after that.
    sentForms.flatMap(sent => [sent, leadToForm(formToLead(sent, undefined, ''))].map(generalFields)),
    generalFields(leadToForm(opened)),
    generalFields(leadToForm(lead)),
  )
  const contacts = mergeRows(
    form.leadCorpContacts,
    sentForms.flatMap(({ leadCorpContacts }) => leadCorpContacts),
    opened.leadCorpContacts ?? [],
    lead.leadCorpContacts ?? [],
    contactTexts,
  )
  const years = mergeRows<LeadBusinessInfoDTO>(
    yearRows(form),
    sentForms.flatMap(yearRows),
    opened.leadBusinessInfoDTOS ?? [],
    lead.leadBusinessInfoDTOS ?? [],
    ['year', 'revenues', 'profitBeforeTax'],
    ['year'],
  )
  const merged: LeadForm = {
    ...form,
    potentialGeneralInfo: general,
    codeAddress: general,
    leadCorpContacts: contacts.rows,
    businessInfoDTOS: years.rows.filter(({ action }) => action !== 'DELETE'),
    removeBusinessInfo: years.rows.filter(({ action }) => action === 'DELETE'),
  }
  const lost = [
    ...contacts.lost.map(({ name }) => `người liên hệ ${convertString(name)}`),
    ...years.lost.map(({ year }) => `thông tin kinh doanh năm ${convertString(year)}`),
  ]
  return { merged, lost }
}

const generalFields = ({ potentialGeneralInfo, codeAddress }: ReturnType<typeof leadToForm>) => ({
  ...potentialGeneralInfo,
  ...codeAddress,
})

const yearRows = ({ businessInfoDTOS, removeBusinessInfo }: LeadForm): LeadBusinessInfoDTO[] => [
  ...businessInfoDTOS,
  ...removeBusinessInfo.map(row => ({ ...row, action: 'DELETE' as const })),
]

/** The user edits the first field of each list. The other fields change with it. */
const relatedFields = [
  ['areaAddress', 'wardCode', 'wardNm', 'districtCode', 'districtNm', 'townCityCode', 'townCityNm'],
  ['industry', 'industryCode'],
  ['position', 'positionName'],
]

/** Returns the `stored` record with the user's changes. */
function mergeFields<Fields extends object>(form: Fields, sent: Fields[], opened: Fields, stored: Fields) {
  const isFromUser = (field: string) => {
    const related = (relatedFields.find(fields => fields.includes(field)) ?? [field]) as (keyof Fields)[]
    const edited = related.slice(0, 1)
    // Selecting the original value again can add its missing code, but doesn't undo a colleague's change.
    const compared = hasSameFields(stored, opened, edited) ? related : edited
    // A field with its original value can still be a change: a failed save may have stored another value, and
    // the user has changed it back since.
    return (
      !hasSameFields(form, opened, compared) || sent.some(fields => hasSameFields(stored, fields, edited))
    )
  }
  return { ...stored, ...Object.fromEntries(Object.entries(form).filter(([field]) => isFromUser(field))) }
}

/**
 * Merges rows with the same ID. The server doesn't know the temporary ID of a new row, so a new row matches a
 * stored one if the fields in `key` are equal, or if a failed save has sent it with the stored row's `texts`.
 */
function mergeRows<Row extends { id?: unknown; action?: string }>(
  form: Row[],
  sent: Row[],
  opened: Row[],
  stored: Row[],
  texts: readonly (keyof Row)[],
  key = texts,
) {
  const rows: Row[] = []
  const lost: Row[] = []
  const added = stored.filter(row => !opened.some(({ id }) => id === row.id))
  for (const row of form) {
    const hasSameId = ({ id }: Row) => id === row.id
    const sentRows = sent.filter(hasSameId)
    const openedRow = opened.find(hasSameId)
    if (openedRow) {
      const storedRow = stored.find(hasSameId)
      if (storedRow) rows.push(mergeFields(row, sentRows, openedRow, storedRow))
      else if (row.action !== 'DELETE' && !isSame(row, openedRow)) lost.push(row)
    } else {
      // Don't create a row twice if a failed save has stored it, or if a colleague has added the same one.
      const isCreatedAs = (version: Row, other: Row, fields: typeof texts) =>
        version.action !== 'DELETE' && hasSameFields(version, other, fields)
      const storedRow = added.find(
        other => isCreatedAs(row, other, key) || sentRows.some(sentRow => isCreatedAs(sentRow, other, texts)),
      )
      if (storedRow) added.splice(added.indexOf(storedRow), 1)
      const changed = storedRow ? { ...row, id: storedRow.id } : row
      if (!storedRow || !isSame(changed, storedRow)) rows.push(changed)
    }
  }
  return { rows, lost }
}

const isSame = <Row extends object>(row: Row, other: Row) =>
  hasSameFields(row, other, Object.keys(row) as (keyof Row)[])
