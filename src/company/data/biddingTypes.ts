import { asRecord, asText } from '#/api/readers'

/** A tender in which the business took part. */
export const asBiddingRecord = asRecord({
  soTBMT: asText,
  tenChuDauTu: asText,
  tenMoiThau: asText,
  tenGoiThau: asText,
  /** In đồng. */
  giatriGoiThau: asText,
  thoiDiemDangTai: asText,
  thoiGianThucHien: asText,
  /** "FULL" marks a tender that was won. */
  loaiDanhSach: asText,
})
export type BiddingRecord = ReturnType<typeof asBiddingRecord>
