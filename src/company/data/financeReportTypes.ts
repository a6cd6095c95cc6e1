import { asList, asRecord, asText, asTextOrNumber, maybe, maybeNumber } from '#/api/readers'

/** Amounts in the yearly financial statements, in đồng unless noted otherwise. */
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

/** Financial reports of a customer for one fiscal year. Only the first report in the list is used. */
export const asFinanceReportYear = asRecord({ year: asText, listFinanceReportDTO: asList(asRecord(lines)) })
export type FinanceReportYearDTO = ReturnType<typeof asFinanceReportYear>

/**
 * Financial report of a lead. Unlike a customer's report, it also contains the cash flow by the indirect
 * method.
 */
const asLeadReport = asRecord({
  ...lines,
  /** Shown above the report as "Ngày dữ liệu" (date of the data). */
  etlDt: asTextOrNumber,
  lctsxkdgt: maybeNumber,
  lctdtgt: maybeNumber,
  lcttcgt: maybeNumber,
})
export type LeadReportDTO = ReturnType<typeof asLeadReport>

/** Financial report of a lead for one fiscal year. `grow` is the company's growth rate: 3.5 means 3.5 %. */
export const asLeadFinanceReport = asRecord({ years: asText, grow: maybeNumber, data: maybe(asLeadReport) })
export type LeadFinanceReportDTO = ReturnType<typeof asLeadFinanceReport>
