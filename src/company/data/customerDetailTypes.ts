import { asList, asRecord, asText, maybe, maybeFlag, maybeNumber, maybeText, orEmpty } from '#/api/readers'

/** A customer's codes. Unknown codes are "". */
export type CustomerKeys = {
  customerCode: string
  branchCode: string
  taxCode: string
  /** Business registration number. */
  identifiedNumber: string
}

const asSegment = asRecord({ description: maybeText, color: maybeText, textColor: maybeText })
export type SegmentDescription = ReturnType<typeof asSegment>

/**
 * Reads a list of persons from a server response. `fields` contains the names of a person's fields, such as
 * "repName".
 */
const asPeople = (...fields: string[]) =>
  asList(asRecord(Object.fromEntries(fields.map(field => [field, asText]))))

/** The customer record. Each of its parts can be missing. */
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
        /** Date on which the company got its customer code, as "DD/MM/YYYY". */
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
    /** `vatInvSerial` contains the tax code if `businessInfo.taxCode` is empty. */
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
    /** Whether the user manages this customer. Only used in the phone book. */
    isManager: maybeFlag,
  }),
)
export type CustomerDetailDTO = ReturnType<typeof asCustomerDetail>

/** Import and export turnover of one year, in USD. */
export const asTurnover = asRecord({
  year: asText,
  totalTvrAmt: maybeNumber,
  exportTvrAmt: maybeNumber,
  importTvrAmt: maybeNumber,
})
export type TurnoverDTO = ReturnType<typeof asTurnover>

/** A company's status at the tax office, as a Vietnamese text. */
export const asTaxStatus = asRecord({ NOIDUNGTRANGTHAI: asText })
