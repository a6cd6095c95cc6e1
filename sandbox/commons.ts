/*
 * Keeps the lookup lists as short tuples and serves them over HTTP as uniform records. When the
 * module loads, the tuples in `categories` are expanded into the flat array `items`; each request
 * then filters that array by category and cuts out a page. `nameFromCategory` skips the expanded
 * records and reads the tuples directly, so names that other modules look up come from the same
 * table as the API's. Nothing here changes after loading.
 */
import { paginate, type Sandbox } from './helpers'

/**
 * An entry of a lookup list, such as the customer statuses. A missing value or description is sent as null.
 */
type Row = [code: string, name: string, value?: string, description?: string[] | { color: string }]

/**
 * Several blocks share one comma-separated string because a row has room for a single value. In
 * `SOURCE_SALE_OPPORTUNITY` it stands beside rows with just "SME" or "CIB", so a reader of these
 * values has to look for a block inside the text, not compare the whole text.
 */
const bothBlocks = 'SME,CIB'

/**
 * The meaning of a row's third element depends on the category. In `SEGMENT_CUSTOMER_CONFIG` it is
 * a block, in `CONFIG_UPLOAD_FILE` a number written as text, and in `HINT_NOTE_CAMPAIGN` a code
 * from `CAMPAIGN_APPROACHING_RESULT`. Codes must be unique within their category, because a lookup
 * stops at the first match, but may recur in others, as "NEW" does. Companies and contacts are
 * generated with codes from these lists, such as "VUA", "DORMANT" and "DIR", so renaming a code
 * here means renaming it in companies.ts too. Rows are sent in the order in which they are
 * written.
 */
const categories: Record<string, Row[]> = {
  WATERMARK_CRM_APP: [
    ['TURN_ON', 'Bật watermark', 'true'],
    ['FIRST_PARAM', 'Thông tin người dùng', 'username'],
    ['SECOND_PARAM', 'Nội dung', 'Tài liệu nội bộ'],
  ],
  CONFIG_UPLOAD_FILE: [['LIMIT_FILE_UPLOAD', 'Dung lượng tối đa (MB)', '8']],

  // Customers and their contacts
  CONTACT_POSITION: [
    ['DIR', 'Giám đốc'],
    ['CHIEF', 'Kế toán trưởng'],
    ['TRADER', 'Người liên hệ'],
    ['COMPANY', 'Công ty'],
    ['REP', 'Người đại diện PL'],
  ],
  STATUS_CUSTOMER_CONFIG: [
    ['ACTIVE', 'Hoạt động'],
    ['INACTIVE', 'Không hoạt động'],
    ['DORMANT', 'Ngủ đông'],
    ['NEW', 'Mới mở'],
  ],
  SEGMENT_CUSTOMER_CONFIG: [
    ['VUA', 'Vừa', 'SME', { color: '#4A6290' }],
    ['NHO', 'Nhỏ', 'SME', { color: '#FFA95A' }],
    ['SIEUNHO', 'Siêu nhỏ', 'SME', { color: '#5E81F4' }],
    ['SME_NOT_YET_RATE', 'Chưa phân hạng', 'SME', { color: '#737373' }],
    ['CIB', 'Doanh nghiệp lớn', 'CIB', { color: '#4A6290' }],
  ],
  CUSTOMER_OBJECT_CONFIG: [
    ['PRIVATE', 'Private', 'PRIVATE', { color: '#5E81F4' }],
    ['VIP', 'VIP', 'VIP', { color: '#737373' }],
    ['THONG_THUONG', 'Thông thường', 'THONG_THUONG,CHUAXACDINH', { color: '#58CF8D' }],
    ['CHUAXACDINH', 'Chưa xác định', 'CHUAXACDINH', { color: '#FFA95A' }],
    ['TIN_DUNG', 'Tín dụng', 'TIN_DUNG'],
    ['TIEN_GUI', 'Tiền gửi', 'TIEN_GUI'],
    ['TTTM', 'Tài trợ thương mại', 'TTTM'],
    ['BAO_LANH', 'Bảo lãnh', 'BAO_LANH'],
  ],
  ASSET_GROUP: [
    ['BDS', 'Bất động sản'],
    ['PTVT', 'Phương tiện vận tải'],
    ['MMTB', 'Máy móc thiết bị'],
    ['GTCG', 'Giấy tờ có giá'],
  ],
  ASSET_TYPE: [
    ['QSDD', 'Quyền sử dụng đất'],
    ['CHCC', 'Căn hộ chung cư'],
    ['OTO', 'Ô tô'],
    ['DCSX', 'Dây chuyền sản xuất'],
    ['TTK', 'Thẻ tiết kiệm'],
  ],
  LIMIT_TYPE: [
    ['TOTAL', 'Hạn mức tổng', '0'],
    ['LOAN', 'Hạn mức vay', '1'],
    ['GUARANTEE', 'Hạn mức bảo lãnh', '2'],
    ['LC', 'Hạn mức L/C', '3'],
  ],
  MINING_RATE_LIMIT: [
    ['RATE_0', '0 - 30%', '0'],
    ['RATE_1', '30 - 50%', '1'],
    ['RATE_2', '50 - 80%', '2'],
    ['RATE_3', 'Trên 80%', '3'],
  ],

  // Leads (potential customers)
  LEAD_STATUS: [
    ['NEW', 'Mới'],
    ['APPROACHED', 'Đã tiếp cận'],
    ['POTENTIAL', 'Có nhu cầu'],
    ['OPENED', 'Đã mở code'],
    ['REFUSED', 'Từ chối'],
  ],
  LEAD_SOURCE: [
    ['RM', 'RM tự khai thác'],
    ['TAX', 'Doanh nghiệp mới thành lập'],
    ['EVENT', 'Hội thảo, sự kiện'],
    ['REFERRAL', 'Khách hàng giới thiệu'],
  ],
  REVENUE_CUSTOMER_SEGMENT: [
    ['SME-MEDIUM', 'Vừa'],
    ['SME-SMALL', 'Nhỏ'],
    ['SME-MICRO', 'Siêu nhỏ'],
  ],
  LIMIT_CUSTOMER_KHTN: [['LIMIT', 'Số KHTN tối đa vào danh mục', '10']],
  LEAD_ORG_TYPE: [
    ['1', 'Công ty TNHH'],
    ['2', 'Công ty Cổ phần'],
    ['3', 'Doanh nghiệp tư nhân'],
    ['4', 'Công ty hợp danh'],
  ],

  // Sales opportunities
  STATUS_SALE_OPPORTUNITY: [
    ['NEW', 'Chưa tiếp cận'],
    ['WORKING', 'Đang tiếp cận'],
    ['CLOSING_SALES', 'Đang chốt bán'],
    ['HANDLING_RECORDS', 'Đang xử lý hồ sơ'],
    ['WON', 'Thành công'],
    ['LOST', 'Không thành công'],
    ['CANCELED', 'Đã hủy'],
  ],
  SOURCE_SALE_OPPORTUNITY: [
    ['RM', 'Tự khai thác', bothBlocks],
    ['CAMPAIGN', 'Chiến dịch', bothBlocks],
    ['TTTM', 'TTTM', bothBlocks],
    ['ZORI', 'Zori', 'SME'],
    ['PRE_APPROVE', 'Phê duyệt trước', 'SME'],
    ['SCF_PRE', 'Tài trợ chuỗi', 'SME'],
    ['HOA_DON_QELTO', 'Hóa đơn Qelto', 'SME'],
    ['SYNDICATE', 'Đồng tài trợ', 'CIB'],
  ],
  OPPORTUNITY_QUESTIONS_STATUS: [
    ['UNRECEIVED', 'Chưa tiếp nhận'],
    ['DRAFT', 'Lưu nháp'],
    ['UNAPPROVED', 'Chờ phê duyệt'],
    ['INCOMPLETE', 'Yêu cầu bổ sung'],
    ['QUALIFY', 'Đáp ứng'],
    ['UNQUALIFY', 'Không đáp ứng'],
  ],
  // From status "5" on, the customer has agreed to the loan, so the RM can submit the lending questionnaire.
  FILTER_STATUS_SALE_OPPORTUNITY: [
    ['1', 'Mới tiếp nhận', '1'],
    ['3', 'Chưa đồng ý vay', '3'],
    ['5', 'Đồng ý vay', '5'],
    ['8', 'Đã thu thập hồ sơ', '8'],
    ['11', 'Đang thẩm định', '11'],
    ['12', 'Đã phê duyệt', '12'],
    ['14', 'Đã giải ngân', '14'],
  ],
  OPP_STATUS: [
    ['1', 'Đang khai thác'],
    ['2', 'Không thành công'],
    ['3', 'Đã chuyển mục tiêu bán'],
  ],
  TARGET_STATUS: [
    ['1', 'Đang thực hiện'],
    ['2', 'Không thành công'],
    ['3', 'Đã chuyển sale'],
  ],
  SALE_STATUS: [
    ['1', 'Thành công'],
    ['2', 'Đang thực hiện'],
    ['3', 'Không thành công'],
  ],

  // Types of calendar activities, some with suggested descriptions
  CALENDAR_CONFIG: [
    [
      'MEETING',
      'Gặp khách hàng',
      'Gặp khách hàng',
      ['Khách hàng quan tâm, hẹn gặp lại', 'Khách hàng chưa có nhu cầu'],
    ],
    ['COACHING', 'Coaching', 'Coaching', ['Đã thống nhất kế hoạch hành động', 'Cần theo dõi thêm']],
    ['CALL', 'Gọi điện', 'Gọi điện', ['Không liên lạc được', 'Khách hàng hẹn gọi lại']],
    ['INTERNAL', 'Họp nội bộ', 'Họp nội bộ'],
  ],

  // Dashboards
  DASHBOARD_CUSTOMER_STATUS: [
    ['ACTIVE', 'Hoạt động', 'ACTIVE', { color: '#58CF8D' }],
    ['INACTIVE', 'Không hoạt động', 'INACTIVE', { color: '#EBEBEC' }],
    ['DORMANT', 'Ngủ đông', 'DORMANT', { color: '#FFA95A' }],
    ['NOT_YET_RATE', 'Chưa xếp loại', 'NOT_YET_RATE', { color: '#737373' }],
  ],
  BUSINESS_SME_PRODUCT: [
    ['ALL', 'Tất cả', 'ALL'],
    ['1', 'Vay vốn lưu động', 'VLD'],
    ['2', 'Vay đầu tư tài sản', 'DTTS'],
    ['3', 'Thấu chi', 'TC'],
  ],
  BUSINESS_SME_PERIOD: [
    ['ALL', 'Tất cả', 'ALL'],
    ['1', 'Ngắn hạn', 'NH'],
    ['2', 'Trung hạn', 'TH'],
    ['3', 'Dài hạn', 'DH'],
  ],
  BUSINESS_SME_DEBT_GROUP: [
    ['ALL', 'Tất cả', 'ALL'],
    ['1', 'Nhóm 1'],
    ['2', 'Nhóm 2'],
    ['3', 'Nhóm 3'],
    ['4', 'Nhóm 4'],
    ['5', 'Nhóm 5'],
  ],
  BUSINESS_SME_PERIOD_HDV: [
    ['ALL', 'Tất cả', 'ALL'],
    ['KKH', 'Không kỳ hạn'],
    ['CKH', 'Có kỳ hạn'],
  ],
  BUSINESS_SME_PRODUCT_GUARANTEE_V2: [
    ['ALL', 'Tất cả', 'ALL'],
    ['BLDT', 'Bảo lãnh dự thầu'],
    ['BLTH', 'Bảo lãnh thực hiện hợp đồng'],
    ['BLTU', 'Bảo lãnh tạm ứng'],
    ['BLTT', 'Bảo lãnh thanh toán'],
  ],

  // Warnings about due dates, such as the day on which a loan must be repaid
  WARNING_TYPE_LIST: [
    ['1', 'Bảo lãnh', 'BL'],
    ['2', 'Tín dụng', 'TD'],
    ['3', 'Tiết kiệm', 'TK'],
    ['4', 'TTTM', 'TTTM'],
    ['5', 'Tái tục bảo hiểm', 'TTBH'],
    ['6', 'Định giá lại tài sản', 'DGTS'],
    ['7', 'Bảo hiểm', 'BH'],
  ],
  DUE_DATE_WARNING: [
    ['1', '1-3 ngày', '1'],
    ['2', '3-5 ngày', '2'],
    ['3', '5-7 ngày', '3'],
    ['4', 'Trên 7 ngày', '4'],
  ],

  // Campaigns: results of contacting a customer, and suggested notes
  CAMPAIGN_APPROACHING_RESULT: [
    ['CAR_DONG_Y', 'Đồng ý', '1'],
    ['CAR_CAN_NHAC', 'Đang cân nhắc', '2'],
    ['CAR_TAM_DUNG', 'Tạm dừng', '3'],
    ['CAR_TU_CHOI', 'Từ chối', '4'],
  ],
  HINT_NOTE_CAMPAIGN: [
    ['1', 'Khách hàng đi công tác', 'CAR_TAM_DUNG'],
    ['2', 'Chờ quyết toán năm', 'CAR_TAM_DUNG'],
    ['3', 'Chưa có nhu cầu', 'CAR_TU_CHOI'],
    ['4', 'Đang dùng ngân hàng khác', 'CAR_TU_CHOI'],
  ],

  // Interest rates: products and currencies to choose from
  INTEREST_RATE_CONFIG_SME: [
    ['TKDN', 'Tiền gửi có kỳ hạn doanh nghiệp', '[04,LTTSME.]'],
    ['TKDK', 'Tiền gửi trả lãi định kỳ', '[41,42,43,44]'],
    ['DTS', 'Đầu tư số', '[45,46,47,48,EB.LD6.,62,63]'],
    ['TGTT', 'Tiền gửi thanh toán', '[01]'],
  ],
  CURRENCY: [
    ['VND', 'VND', 'VND'],
    ['USD', 'USD', 'USD'],
    ['EUR', 'EUR', 'EUR'],
  ],

  // Onboarding support, which helps customers to register for online banking
  STEP_QELTO: [
    ['01', 'OCR giấy ĐKKD'],
    ['02', 'Ekyc người đại diện'],
    ['03', 'Tạo Code khách hàng'],
    ['04', 'Tạo tài khoản thanh toán'],
    ['05', 'Tạo Corp QELTO'],
    ['06', 'Tạo User QELTO'],
    ['07', 'Ký CA hợp đồng sử dụng dịch vụ'],
  ],
  STATUS_QELTO: [
    ['01', 'Đang chờ xử lý'],
    ['02', 'Đang chờ phê duyệt'],
    ['03', 'Từ chối phê duyệt'],
    ['04', 'Đã phê duyệt'],
    ['05', 'Hoàn thành'],
  ],
  ERROR_QELTO: [
    ['01', 'Không đọc được giấy ĐKKD'],
    ['02', 'Số ĐKKD không tồn tại'],
    ['03', 'Tên doanh nghiệp không khớp'],
  ],
  SECTOR_QELTO: [
    ['1901', 'Doanh nghiệp tư nhân'],
    ['1903', 'Công ty TNHH'],
    ['1904', 'Công ty Cổ phần'],
    ['1906', 'Chưa định danh'],
    ['1907', 'Định danh một phần'],
  ],
  TITLE_QELTO: [
    ['1', 'Giám đốc', 'GD'],
    ['2', 'Tổng giám đốc', 'TGD'],
    ['3', 'Chủ tịch Hội đồng quản trị', 'CTHDQT'],
  ],
  TURNOVER_QELTO: [
    ['1', '< 20 tỷ'],
    ['2', '20 đến dưới 100 tỷ'],
    ['3', '100 đến dưới 500 tỷ'],
    ['4', '500 đến dưới 1000 tỷ'],
    ['5', '>= 1000 tỷ'],
  ],
  CAUSES_QELTO: [
    ['01', 'Hồ sơ không hợp lệ'],
    ['02', 'Thông tin không khớp'],
  ],
  PACKAGE_SERVICE_QELTO: [
    ['BASIC', 'Gói cơ bản'],
    ['PLUS', 'Gói nâng cao'],
  ],
}

/**
 * In these categories the first row is marked as the default, which makes their row order matter:
 * at present the defaults are "TKDN" and "VND". Putting another row on top changes the default
 * without any other edit. Rows of all other categories are sent with `isDefault` set to false.
 */
const categoriesWithDefault = ['INTEREST_RATE_CONFIG_SME', 'CURRENCY']

/**
 * Turns each tuple into a record that carries its category, so that one flat list can serve all
 * categories. `['KKH', 'Không kỳ hạn']` gets null for both value and description. A description is
 * sent as JSON text, so a colour becomes the string `{"color":"#4A6290"}` and suggested notes
 * become the text of an array; clients have to parse it. The `&&` keeps a missing description as a
 * real null, where `JSON.stringify` alone would give the text "null". `index` starts again at 0 in
 * each category, which the default flag relies on.
 */
const items = Object.entries(categories).flatMap(([commonCategoryCode, rows]) =>
  rows.map(([code, name, value = null, description = null], index) => ({
    commonCategoryCode,
    code,
    name,
    value,
    description: description && JSON.stringify(description),
    isDefault: categoriesWithDefault.includes(commonCategoryCode) && index === 0,
  })),
)

/** For example, `nameFromCategory('CONTACT_POSITION', 'DIR')` returns "Giám đốc". */
export function nameFromCategory(category: string, code: string) {
  // Scans the rows of one category and returns the second element of the first row with this code.
  // An unknown category and an unknown code both give undefined instead of an error, so callers
  // must cope with a missing name. `corpContactsOf` passes it on as an optional `positionName`.
  return categories[category]?.find(row => row[0] === code)?.[1]
}

export function addCommons(app: Sandbox) {
  app.get('/category/v1.0/commons', c => {
    // Query values arrive as text or are undefined. The page number and size are handed to
    // `paginate` unconverted.
    const { commonCategoryCode: requestedCategory, page: pageNumber, size } = c.req.query()
    // A missing or empty category selects the records of all categories, in the order of the
    // table. Otherwise the name must match exactly, including case: "CURRENCY" finds three
    // records, while "currency" finds none and leads to an empty list, not an error.
    const found = items.filter(
      ({ commonCategoryCode }) => !requestedCategory || commonCategoryCode === requestedCategory,
    )
    // Filtering comes before paging, so that pages are cut from the requested category alone. The
    // other way round, a page could miss records that lie further on in the full list.
    return c.json(paginate(found, pageNumber, size))
  })
}
