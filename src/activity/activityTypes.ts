import { asRecord, asSent, asText, maybeText } from '#/api/readers'

export type ActivityKind = 'CALL' | 'SMS' | 'EMAIL' | 'CALENDAR' | 'NOTE'

/** One logged activity of a customer or a lead. */
export const asActivity = asRecord({
  /** An entry without one cannot be changed. */
  id: asText,
  leadCode: asText,
  /** An `ActivityKind`, or a kind that only the server knows. */
  type: asText,
  content: asText,
  createdDate: asSent,
  calStartDate: asSent,
  calEndDate: asSent,
  createdBy: asText,
  rmBranchName: asText,
})
export type CustomerActivityLog = ReturnType<typeof asActivity>

/** Whose activity it is: a customer's or a lead's. */
export type ActivityOwner = { customerCode: string } | { leadCode: string }

/** A contact person's number and address, as far as they are kept; `position` is a code of the contact positions. */
export const asContactPoint = asRecord({
  position: asText,
  phone: maybeText,
  mail: maybeText,
  customerCode: asText,
  leadCode: asText,
})
export type CustomerContactPoint = ReturnType<typeof asContactPoint>
