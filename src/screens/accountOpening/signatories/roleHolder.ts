import { asList, asRecord, maybe, maybeFlag, maybeNumber, maybeText } from '#/api/readers'
import { AppConstants } from '#/utils/constants'
import { dayjs } from '#/utils/dates'
import { asStoredFile, asStoredId } from '../saleFlowTypes'

const { keys, roleGroupCode, ROLE_QELTO_BY_LEVEL, CCCD, CU_TRU, INTER_DATE } = AppConstants

type Text = string | null

/** A picture that lies on this device. */
export type PaperPicture = {
  uri: string
  type: string
  name: string
  /** Which side of the paper it shows, a value of `ORDER_NUMBER`. */
  orderNumber?: string
}

/** Somebody who acts for the customer. Days are texts "MM/DD/YYYY". */
export const asRoleHolder = asRecord({
  /** There once the back end has stored the holder. */
  id: asStoredId,
  role: value => maybeNumber(value) ?? undefined,

  // The identity paper
  /** Whether what the paper says was read from it, and not changed by hand since. */
  isOcr: maybeFlag,
  identityPaperType: maybeText,
  /** The stored pictures: front, then back. */
  attachmentOutputs: maybe(asList(asStoredFile)),
  fullName: maybeText,
  /** A value of `SEX` */
  gender: maybeNumber,
  nationality: maybeText,
  dateOfBirth: maybeText,
  address: maybeText,
  /** A key of `RESIDENCE` */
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

  // Of those who act for somebody else
  authorizationDoc: maybeText,
  authorizationStartDate: maybeText,
  authorizationEndDate: maybeText,
})

/** A holder with what only this device knows. */
export type RoleHolder = Omit<ReturnType<typeof asRoleHolder>, 'gender'> & {
  /** "" where the paper did not tell. */
  gender?: number | '' | null
  roleName?: string
  idFront?: PaperPicture
  idBack?: PaperPicture
}

/** Holders are entered in groups, each on a page of its own. */
export type PageKind = keyof typeof roleGroupCode | ''

export const rolesOf = (page: PageKind): readonly number[] => (page ? roleGroupCode[page] : [keys.accountant])

export const pageOf = (role: number | undefined): PageKind =>
  pageKinds.find(page => rolesOf(page).some(code => code === role)) ?? ''

const pageKinds = ['pageRepresentative', 'pageChiefAccountant', 'pageAccountant'] as const

const roles: Record<string, { text: string; orderNum: number } | undefined> = AppConstants.role
const qeltoRoles: Record<string, Record<string, { text: string } | undefined>> = ROLE_QELTO_BY_LEVEL

export const roleText = (role: number | undefined) => roles[String(role)]?.text ?? ''

/** What the holder may do in the customer's e-banking, by how many levels approve there. */
export const qeltoRole = (level: number, role: number | undefined) =>
  qeltoRoles[level]?.[String(role)]?.text ?? ''

export const inOrderOfRoles = (holders: RoleHolder[]) => [...holders].sort((a, b) => orderOf(a) - orderOf(b))

const orderOf = ({ role }: RoleHolder) => roles[String(role)]?.orderNum ?? Number.POSITIVE_INFINITY

export const defaultIdentity: RoleHolder = { isOcr: true, residence: CU_TRU, identityPaperType: CCCD }

export const hasPaper = ({ idFront, attachmentOutputs }: RoleHolder) => !!(idFront || attachmentOutputs?.[0])

/** The ids of the holders that go with one: whoever a chief accountant has authorised acts for nobody else. */
export function leavingWith(holder: RoleHolder, holders: RoleHolder[]) {
  const deputies = holders.filter(({ role }) => role === keys.authorizedChiefAccountant)
  return [holder, ...(isChief(holder) ? deputies : [])].map(({ id }) => id)
}

/** Whether a holder acts in the place of another one, which takes a document. */
export const isAuthorized = ({ role }: RoleHolder) =>
  role === keys.authorizedRepresentative || role === keys.authorizedChiefAccountant

export const isChief = ({ role }: RoleHolder) => role === keys.chiefAccountant

/** A day of a holder, if there is one that can be read. */
export function dayOf(text: Text | undefined) {
  const day = dayjs(text ?? '', INTER_DATE, true)
  return day.isValid() ? day : undefined
}

/** A paper holds through its last day; one whose last day cannot be read does not. */
export function isExpired(expiryDate: Text | undefined) {
  const day = dayOf(expiryDate)
  return !!expiryDate && (!day || day.isBefore(dayjs(), 'day'))
}
