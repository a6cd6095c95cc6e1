type Text = string | null

/** A tender in which the business took part. */
export type BiddingRecord = {
  soTBMT?: Text
  tenChuDauTu?: Text
  tenMoiThau?: Text
  tenGoiThau?: Text
  /** In đồng. */
  giatriGoiThau?: Text | number
  thoiDiemDangTai?: Text
  thoiGianThucHien?: Text
  /** "FULL" marks a tender that was won. */
  loaiDanhSach?: Text
}
