type Amount = number | string | null

/** The lines of the yearly statements, in đồng but for `dsxnk`. */
export type FinanceReportDTO = {
  dtbhvccdv?: Amount
  dttbhvccdv?: Amount
  lng?: Amount
  hdkd?: Amount
  lntt?: Amount
  lnst?: Amount
  cphdtc?: Amount
  dthdtc?: Amount
  /** Export and import turnover in USD. */
  dsxnk?: Amount

  tongTaiSan?: Amount
  ttsnh?: Amount
  ttsdh?: Amount
  vcsh?: Amount

  lctsxkdtt?: Amount
  lctdttt?: Amount
  lcttctt?: Amount
}

/** A customer's fiscal year; only the first report counts. */
export type FinanceReportYearDTO = {
  year: number | string
  listFinanceReportDTO?: FinanceReportDTO[] | null
}

/** A lead's fiscal year; `grow` in percent. */
export type LeadFinanceReportDTO = {
  years: number | string
  grow?: number | null
  data?: LeadReportDTO | null
}

/** Has the cash flow by the indirect method as well. */
export type LeadReportDTO = FinanceReportDTO & {
  /** The date of the data. */
  etlDt?: string | null
  lctsxkdgt?: Amount
  lctdtgt?: Amount
  lcttcgt?: Amount
}
