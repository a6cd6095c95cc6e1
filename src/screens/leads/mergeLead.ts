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
    // Compare with the typed values and with the sent ones, because `formToLead` changes some of them, for
    // example by removing spaces.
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

/** Groups of linked fields. The user edits the first field of a group, and the app updates the others. */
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
    // Selecting the same ward or industry again can add a missing code, so compare the codes, too. If a colleague
    // has changed the ward or industry, only compare the names, so that their change is kept.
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
 * Merges the form's rows with the stored rows by ID. New rows have no stored ID yet. They match a stored row
 * with the same `key` fields, or with the `texts` that a failed save has sent for them.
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
