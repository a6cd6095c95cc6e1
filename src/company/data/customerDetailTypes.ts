import { asList, asRecord, asText, maybe, maybeFlag, maybeNumber, maybeText, orEmpty } from '#/api/readers'

/** What a customer is opened with and every tab is handed, each "" when nobody knows it. */
export type CustomerKeys = {
  customerCode: string
  branchCode: string
  taxCode: string
  /** Business registration number. */
  identifiedNumber: string
}

const asSegment = asRecord({ description: maybeText, color: maybeText, textColor: maybeText })
export type SegmentDescription = ReturnType<typeof asSegment>

/** Each list has its own names for a person's five fields. */
const asPeople = (...fields: string[]) =>
  asList(asRecord(Object.fromEntries(fields.map(field => [field, asText]))))

/** The customer record. Any part of it may be missing. */
export const asCustomerDetail = orEmpty(
  asRecord({
    customerInfo: maybe(
      asRecord({
        fullName: maybeText,
        registrationNumber: maybeText,
        registrationDate: maybeText,
        nationality: maybeText,
        employeesNo: maybeText,
        industryDes: maybeText,
        mobileNumber: maybeText,
        email: maybeText,
        website: maybeText,
        address: maybeText,
        /** "DD/MM/YYYY" */
        openCodeDate: maybeText,
        segmentDescriptionDTO: maybe(asSegment),
      }),
    ),
    systemInfo: maybe(
      asRecord({
        code: maybeText,
        branchCode: maybeText,
        branchName: maybeText,
        sectorName: maybeText,
        accountType: maybeText,
        status: maybeText,
      }),
    ),
    otherInfo: maybe(asRecord({ korvelIndustry: maybeText, korvelIndustryDesc: maybeText })),
    businessInfo: maybe(asRecord({ taxCode: maybeText, dateofbrith: maybeText })),
    /** Its VAT serial stands in for a missing tax code. */
    remainingInfo: maybe(asRecord({ vatInvSerial: maybeText })),
    representativeInfo: maybe(
      asRecord({
        legalRepresentative: asPeople('repName', 'repBirthDay', 'repEmail', 'repPhone', 'repIdNum'),
        chiefAccountant: asPeople(
          'chiefAccName',
          'chiefAccBirth',
          'chiefAccMail',
          'chiefAccPhone',
          'chiefAccIdNum',
        ),
        contactInfo: asPeople('traderName', 'traderBirthDay', 'traderEmail', 'traderPhone', 'traderIdNum'),
        director: asPeople('directorName', 'directorBirth', 'directorMail', 'directorPhone', 'directorIdNum'),
      }),
    ),
    /** Whether the user looks after this customer; only the phone book is told. */
    isManager: maybeFlag,
  }),
)
export type CustomerDetailDTO = ReturnType<typeof asCustomerDetail>

/** Import and export of a year, in USD. */
export const asTurnover = asRecord({
  year: asText,
  totalTvrAmt: maybeNumber,
  exportTvrAmt: maybeNumber,
  importTvrAmt: maybeNumber,
})
export type TurnoverDTO = ReturnType<typeof asTurnover>

/** Where a company stands with the tax office. */
export const asTaxStatus = asRecord({ NOIDUNGTRANGTHAI: asText })
