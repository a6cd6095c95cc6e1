import { asRecord, asText } from '#/api/readers'

/** A tender in which a company has taken part. */
export const asBiddingRecord = asRecord({
  soTBMT: asText,
  tenChuDauTu: asText,
  tenMoiThau: asText,
  tenGoiThau: asText,
  /** Value of the tender in đồng. */
  giatriGoiThau: asText,
  thoiDiemDangTai: asText,
  thoiGianThucHien: asText,
  /** "FULL" if the company has won the tender. */
  loaiDanhSach: asText,
})
export type BiddingRecord = ReturnType<typeof asBiddingRecord>
