/** What a customer is opened with and every tab is handed, each "" when nobody knows it. */
export type CustomerKeys = {
  customerCode: string
  branchCode: string
  taxCode: string
  /** Business registration number. */
  identifiedNumber: string
}

type Text = string | null

export type SegmentDescription = { description?: Text; color?: Text; textColor?: Text }

/** The customer record. Any part of it may be missing. */
export type CustomerDetailDTO = {
  customerInfo?: {
    fullName?: Text
    registrationNumber?: Text
    registrationDate?: Text
    nationality?: Text
    employeesNo?: Text
    industryDes?: Text
    mobileNumber?: Text
    email?: Text
    website?: Text
    address?: Text
    /** "DD/MM/YYYY" */
    openCodeDate?: Text
    segmentDescriptionDTO?: SegmentDescription | null
  } | null
  systemInfo?: {
    code?: Text
    branchCode?: Text
    branchName?: Text
    sectorName?: Text
    accountType?: Text
    status?: Text
  } | null
  otherInfo?: { korvelIndustry?: Text; korvelIndustryDesc?: Text } | null
  businessInfo?: { taxCode?: Text; dateofbrith?: Text } | null
  /** Its VAT serial stands in for a missing tax code. */
  remainingInfo?: { vatInvSerial?: Text } | null
  representativeInfo?: {
    legalRepresentative?: People
    chiefAccountant?: People
    contactInfo?: People
    director?: People
  } | null
}

/** Each list has its own names for a person's five fields. */
type People = Record<string, Text>[] | null

/** Import and export of a year, in USD. */
export type TurnoverDTO = {
  year: string
  totalTvrAmt?: string | number | null
  exportTvrAmt?: string | number | null
  importTvrAmt?: string | number | null
}

export type CustomerStatusDTO = { NOIDUNGTRANGTHAI?: Text }
