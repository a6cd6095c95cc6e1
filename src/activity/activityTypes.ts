import { asRecord, asText, asTextOrNumber, maybeText } from '#/api/readers'

export type ActivityKind = 'CALL' | 'SMS' | 'EMAIL' | 'CALENDAR' | 'NOTE'

/** An entry in the activity log of a customer or a lead. */
export const asActivity = asRecord({
  /** Entries without an id can't be edited. */
  id: asText,
  leadCode: asText,
  /** An `ActivityKind`, or an activity type that the app doesn't know. */
  type: asText,
  content: asText,
  createdDate: asTextOrNumber,
  calStartDate: asTextOrNumber,
  calEndDate: asTextOrNumber,
  createdBy: asText,
  rmBranchName: asText,
})
export type CustomerActivityLog = ReturnType<typeof asActivity>

/** The customer or lead that an activity belongs to. */
export type ActivityOwner = { customerCode: string } | { leadCode: string }

/** Phone number and e-mail address of a contact person. `position` is the code of their position. */
export const asContactPoint = asRecord({
  position: asText,
  phone: maybeText,
  mail: maybeText,
  customerCode: asText,
  leadCode: asText,
})
export type CustomerContactPoint = ReturnType<typeof asContactPoint>
