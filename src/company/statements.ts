import type { ReportLine } from './YearTable'

/** Rows of the yearly financial statements. Keys such as `business_result` are also translation keys. */
export const statements = {
  business_result: [
    ['Doanh thu bán hàng và cung cấp dịch vụ', 'dtbhvccdv'],
    ['Doanh thu thuần về bán hàng và cung cấp dịch vụ (doanh thu KH)', 'dttbhvccdv'],
    ['Lợi nhuận gộp (LNG)', 'lng'],
    ['Lợi nhuận thuần từ HĐKD', 'hdkd'],
    ['Lợi nhuận trước thuế (LNTT)', 'lntt'],
    ['Lợi nhuận sau thuế (LNST)', 'lnst'],
    ['Chi phí hoạt động tài chính của Khách hàng tại các TCTD', 'cphdtc'],
    ['Doanh thu HĐ Tài chính', 'dthdtc'],
    ['DS XNK (USD)', 'dsxnk'],
  ],
  asset_capital: [
    ['Tổng tài sản', 'tongTaiSan'],
    ['Tổng Tài sản ngắn hạn', 'ttsnh'],
    ['Tổng Tài sản dài hạn', 'ttsdh'],
    ['Vốn chủ sở hữu', 'vcsh'],
  ],
  cash_flow: [
    ['Lưu chuyển tiền tệ từ hoạt động sản xuất, kinh doanh', 'lctsxkdtt'],
    ['Lưu chuyển tiền tệ từ hoạt động đầu tư', 'lctdttt'],
    ['Lưu chuyển tiền tệ từ hoạt động tài chính', 'lcttctt'],
  ],
} satisfies Record<string, ReportLine[]>
