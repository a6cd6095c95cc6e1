import { asList, asRecord, maybe, maybeFlag, maybeNumber, maybeText } from '#/api/readers'
import { AppConstants } from '#/utils/constants'
import { dayjs } from '#/utils/dates'
import { asStoredFile, asStoredId } from '../saleFlowTypes'

const { keys, roleGroupCode, ROLE_QELTO_BY_LEVEL, CCCD, CU_TRU, INTER_DATE } = AppConstants

type Text = string | null

/** A photo that is stored on this device. */
export type DocumentPhoto = {
  uri: string
  type: string
  name: string
  /** Which side of the document the photo shows: a value of `ORDER_NUMBER`. */
  orderNumber?: string
}

/** A signatory of the customer. Dates are strings such as "12/31/2025". */
export const asRoleHolder = asRecord({
  /** Undefined until the signatory is saved. */
  id: asStoredId,
  role: value => maybeNumber(value) ?? undefined,

  // Identity document
  /** Whether the checkbox for reading the document with OCR is ticked. */
  isOcr: maybeFlag,
  identityPaperType: maybeText,
  /** Uploaded photos of the identity document: front, then back. */
  attachmentOutputs: maybe(asList(asStoredFile)),
  fullName: maybeText,
  /** A value of `SEX`. */
  gender: maybeNumber,
  nationality: maybeText,
  dateOfBirth: maybeText,
  address: maybeText,
  /** A key of `RESIDENCE`, such as "0" for a resident. */
  residence: maybeText,
  identityPaperNumber: maybeText,
  issuedAddress: maybeText,
  issuedDate: maybeText,
  expiryDate: maybeText,
  isErrorExpiryDate: maybeFlag,
  isoCodeOfCountry: maybeText,

  // E-banking
  email: maybeText,
  phone: maybeText,
  qeltoUser: maybeText,
  isCheckUSB: maybeFlag,
  usbCASerial: maybeText,
  isCheckOTP: maybeFlag,
  digitalOTPPhone: maybeText,

  // These fields are only for signatories who are authorised by someone else.
  authorizationDoc: maybeText,
  authorizationStartDate: maybeText,
  authorizationEndDate: maybeText,
})

/** A signatory as the app stores it. */
export type RoleHolder = Omit<ReturnType<typeof asRoleHolder>, 'gender'> & {
  /** An empty string means that OCR couldn't read the gender. */
  gender?: number | '' | null
  roleName?: string
  idFront?: DocumentPhoto
  idBack?: DocumentPhoto
}

/** Name of a form for signatories. For example, "pageAccountant" is the form for an accountant. */
export type PageKind = keyof typeof roleGroupCode | ''

export const rolesOf = (page: PageKind): readonly number[] => (page ? roleGroupCode[page] : [keys.accountant])

export const pageOf = (role: number | undefined): PageKind =>
  pageKinds.find(page => rolesOf(page).some(code => code === role)) ?? ''

const pageKinds = ['pageRepresentative', 'pageChiefAccountant', 'pageAccountant'] as const

const roles: Record<string, { text: string; orderNum: number } | undefined> = AppConstants.role
const qeltoRoles: Record<string, Record<string, { text: string } | undefined>> = ROLE_QELTO_BY_LEVEL

export const roleText = (role: number | undefined) => roles[String(role)]?.text ?? ''

/**
 * Returns the signatory's role in the customer's e-banking, such as "Approver". `level` is the number of
 * people who must approve a transaction.
 */
export const qeltoRole = (level: number, role: number | undefined) =>
  qeltoRoles[level]?.[String(role)]?.text ?? ''

export const sortByRole = (holders: RoleHolder[]) => [...holders].sort((a, b) => orderOf(a) - orderOf(b))

const orderOf = ({ role }: RoleHolder) => roles[String(role)]?.orderNum ?? Number.POSITIVE_INFINITY

export const defaultIdentity: RoleHolder = { isOcr: true, residence: CU_TRU, identityPaperType: CCCD }

export const hasIdentityDocument = ({ idFront, attachmentOutputs }: RoleHolder) =>
  !!(idFront || attachmentOutputs?.[0])

/** Deleting the chief accountant also deletes their deputy. */
export function idsDeletedWith(holder: RoleHolder, holders: RoleHolder[]) {
  const deputies = holders.filter(({ role }) => role === keys.authorizedChiefAccountant)
  return [holder, ...(isChiefAccountant(holder) ? deputies : [])].map(({ id }) => id)
}

/** Whether the signatory acts for someone else, which requires an authorisation document. */
export const isAuthorized = ({ role }: RoleHolder) =>
  role === keys.authorizedRepresentative || role === keys.authorizedChiefAccountant

export const isChiefAccountant = ({ role }: RoleHolder) => role === keys.chiefAccountant

/** Parses a date such as "12/31/2025". Returns undefined if it is missing or invalid. */
export function parseHolderDate(text: Text | undefined) {
  const day = dayjs(text ?? '', INTER_DATE, true)
  return day.isValid() ? day : undefined
}

/**
 * Whether an identity document has expired. The document is still valid on its expiry date. An invalid date
 * counts as expired.
 */
export function isExpired(expiryDate: Text | undefined) {
  const day = parseHolderDate(expiryDate)
  return !!expiryDate && (!day || day.isBefore(dayjs(), 'day'))
}
