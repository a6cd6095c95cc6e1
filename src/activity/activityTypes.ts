export type ActivityKind = 'CALL' | 'SMS' | 'EMAIL' | 'CALENDAR' | 'NOTE'

/** One logged activity of a customer or a lead. */
export type CustomerActivityLog = {
  id: string
  type: ActivityKind
  content?: string | null
  createdDate?: string | null
  calStartDate?: string | null
  calEndDate?: string | null
  createdBy?: string | null
  rmBranchName?: string | null
}

export type ActivityPage = {
  content: CustomerActivityLog[]
  pageable: { pageNumber: number }
  totalPages: number
}

/** Whose activity it is: a customer's or a lead's. */
export type ActivityOwner = { customerCode: string } | { leadCode: string }

/** A contact person's number and address; `position` is a code of the contact positions. */
export type CustomerContactPoint = {
  position?: string | null
  phone?: string | null
  mail?: string | null
  customerCode?: string | null
  leadCode?: string | null
}
