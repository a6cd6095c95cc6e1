import { asList, asRecord, asSent, asText, maybe, maybeNumber } from '#/api/readers'

/** The lines of the yearly statements, in đồng but for `dsxnk`. */
const lines = {
  dtbhvccdv: maybeNumber,
  dttbhvccdv: maybeNumber,
  lng: maybeNumber,
  hdkd: maybeNumber,
  lntt: maybeNumber,
  lnst: maybeNumber,
  cphdtc: maybeNumber,
  dthdtc: maybeNumber,
  /** Export and import turnover in USD. */
  dsxnk: maybeNumber,

  tongTaiSan: maybeNumber,
  ttsnh: maybeNumber,
  ttsdh: maybeNumber,
  vcsh: maybeNumber,

  lctsxkdtt: maybeNumber,
  lctdttt: maybeNumber,
  lcttctt: maybeNumber,
}

/** A customer's fiscal year; only the first report counts. */
export const asFinanceReportYear = asRecord({ year: asText, listFinanceReportDTO: asList(asRecord(lines)) })
export type FinanceReportYearDTO = ReturnType<typeof asFinanceReportYear>

/** Has the cash flow by the indirect method as well. */
const asLeadReport = asRecord({
  ...lines,
  /** The date of the data. */
  etlDt: asSent,
  lctsxkdgt: maybeNumber,
  lctdtgt: maybeNumber,
  lcttcgt: maybeNumber,
})
export type LeadReportDTO = ReturnType<typeof asLeadReport>

/** A lead's fiscal year; `grow` in percent. */
export const asLeadFinanceReport = asRecord({ years: asText, grow: maybeNumber, data: maybe(asLeadReport) })
export type LeadFinanceReportDTO = ReturnType<typeof asLeadFinanceReport>
