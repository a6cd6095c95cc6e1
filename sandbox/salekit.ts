/*
 * Builds a sale kit catalogue in memory when the module loads and serves it as lists, product
 * details and downloads. `createCategories` makes the categories and gives each product its
 * attributes, and `details` flattens them into one entry per product with dates and attachments.
 * The list request reads the categories and leaves the attributes out, and the detail request
 * finds the full entry by its id. Attachment ids combine a product id and an extension, and the
 * download request splits them again to write the file on demand. All content is created once, so
 * the random values stay the same between requests.
 */
import { docx, pdf, zip } from './documents'
import { reject, type Sandbox } from './helpers'
import { seeded } from './random'

/**
 * `content` is HTML, or null for an attribute without any content. `isCompare` is false unless it
 * is set.
 */
type Attribute = { name: string; content: string | null; isCompare: boolean }

/**
 * The whole catalogue draws from this one generator, so adding or moving a product shifts the
 * values of those created after it.
 */
const random = seeded('salekit')

function attribute(name: string, content: string | null, isCompare = false): Attribute {
  return { name, content, isCompare }
}

/** Returns an HTML table that is wider than the screen, like those pasted from a spreadsheet. */
function table(...rows: string[][]) {
  // Cells are inserted as they are, without escaping, so a text with a character such as < would
  // be read as markup.
  const lines = rows.map(row => `<tr>${row.map(cell => `<td>${cell}</td>`).join('')}</tr>`)
  return `<table border="1" style="width:1900px;border-collapse:collapse">${lines.join('')}</table>`
}

/**
 * Adds 0.0 to 2.0 points in steps of 0.1, so `percent(6)` lies between 6.0 and 8.0. `toFixed`
 * keeps the decimal for whole numbers.
 */
const percent = (from: number) => `${(from + random.number(0, 20) / 10).toFixed(1)}%/năm`

/**
 * This is a function, so that each product gets its own attributes and random values. A shared
 * array would show the same figures everywhere.
 */
const product = () => [
  attribute(
    'Đối tượng khách hàng',
    `<p>Doanh nghiệp hoạt động từ <b>${random.number(1, 3)} năm</b> trở lên, không có nợ nhóm 2 trong 12 tháng gần nhất.</p>`,
    true,
  ),
  attribute(
    'Hạn mức và thời hạn',
    `<ul><li>Hạn mức đến ${random.number(5, 50)} tỷ đồng</li><li>Thời hạn đến ${random.pick([12, 36, 60])} tháng</li></ul>`,
    true,
  ),
  attribute(
    'Lãi suất',
    table(
      ['Kỳ hạn', 'Khách hàng hiện hữu', 'Khách hàng mới'],
      ...['3 tháng', '6 tháng', '12 tháng'].map(term => [term, percent(6), percent(5)]),
    ),
    true,
  ),
  attribute('Ưu đãi', null),
  attribute(
    'Hồ sơ cần thiết',
    '<ol><li>Giấy chứng nhận đăng ký doanh nghiệp</li><li>Báo cáo tài chính hai năm gần nhất</li><li>Phương án sử dụng vốn</li></ol><p>Xem thêm tại <a href="https://www.velquin.example/ho-so">trang hướng dẫn hồ sơ</a>.</p>',
  ),
]

const announcement = () => [
  attribute(
    'Nội dung',
    '<p>Áp dụng cho toàn bộ đơn vị kinh doanh từ ngày 01/12/2026 đến khi có thông báo mới.</p>',
  ),
]

/**
 * The draws are put inside fixed text: 3 gives a fee of 0,03%, and 4 gives a minimum of 40.000
 * VND.
 */
const fee = () => [
  attribute(
    'Mức phí',
    table(
      ['Dịch vụ', 'Mức phí', 'Tối thiểu', 'Tối đa'],
      ...['Tại quầy', 'Qua Qelto', 'Theo lô'].map(way => [
        way,
        `0,0${random.number(1, 5)}%`,
        `${random.number(1, 5)}0.000 VND`,
        `${random.number(1, 9)}00.000 VND`,
      ]),
    ),
  ),
  attribute('Ghi chú', '<p>Mức phí chưa gồm thuế giá trị gia tăng.</p>'),
]

/**
 * Both columns are drawn separately. The first year starts from 6 and later years from 8, so the
 * later rate is never below the first one.
 */
const lendingRate = () => [
  attribute(
    'Lãi suất cho vay',
    table(
      ['Thời hạn vay', 'Năm đầu', 'Từ năm thứ hai'],
      ...['Đến 6 tháng', 'Đến 12 tháng', 'Trên 12 tháng'].map(term => [term, percent(6), percent(8)]),
    ),
  ),
]

/**
 * Categories and products share this counter. The catalogue uses 43 ids, 26001 to 26043, which
 * stays below the fixed id 26162 of `luckyNumbers`. About 120 more entries would reach it.
 */
let lastId = 26000

/** Returns the product categories for one sale kit type and one division ("SME" or "CIB"). */
function createCategories(
  saleKitType: string,
  bizLine: string,
  createAttributes: () => Attribute[],
  categories: Record<string, string[]>,
) {
  // A category takes its id before its products do: the first one is 26001, its five products are
  // 26002 to 26006, and the next category is 26007.
  return Object.entries(categories).map(([name, products]) => ({
    saleKitType,
    bizLine,
    id: ++lastId,
    name,
    products: products.map(shortName => ({
      id: ++lastId,
      shortName,
      name: `${shortName} dành cho khách hàng ${bizLine}`,
      attributes: createAttributes(),
    })),
  }))
}

/** Requests for the details of this product fail on purpose. */
const FAILING_PRODUCT = 'Thấu chi doanh nghiệp'

/**
 * Names can repeat between types, as 'Vay vốn lưu động' does, so products are looked up by id. One
 * category is empty on purpose, which the list request turns into null.
 */
const categories = [
  ...createCategories('SALE_KIT_PRODUCT', 'SME', product, {
    'Tín dụng': [
      'Vay vốn lưu động',
      'Vay đầu tư tài sản',
      FAILING_PRODUCT,
      'Tài trợ chuỗi cung ứng',
      'Vay tín chấp theo dòng tiền qua hóa đơn điện tử',
    ],
    'Tiền gửi': ['Tiền gửi có kỳ hạn', 'Tiền gửi trả lãi định kỳ', 'Đầu tư số'],
    'Bảo lãnh': ['Bảo lãnh dự thầu', 'Bảo lãnh thực hiện hợp đồng'],
    'Thanh toán quốc tế': ['L/C nhập khẩu'],
    'Ngân hàng số': [],
  }),
  ...createCategories('SALE_KIT_POLICY', 'SME', product, {
    'Chính sách tín dụng': ['Phê duyệt nhanh dưới 5 tỷ', 'Tài sản bảo đảm là kho hàng'],
  }),
  ...createCategories('SALE_KIT_NOTIFY', 'SME', announcement, {
    'Thông báo trong tháng': ['Chương trình thi đua quý', 'Thay đổi biểu mẫu hồ sơ vay'],
  }),
  ...createCategories('SALE_KIT_PRODUCT', 'CIB', product, {
    'Tín dụng doanh nghiệp lớn': ['Cho vay hợp vốn', 'Tài trợ dự án', 'Hạn mức ngoại tệ'],
    'Thị trường vốn': ['Trái phiếu doanh nghiệp', 'Phái sinh tỷ giá'],
  }),
  ...createCategories('SERVICE_FEE', 'SME', fee, {
    'Tài khoản': ['Phí quản lý tài khoản', 'Phí sao kê và xác nhận số dư'],
    'Chuyển tiền': ['Chuyển tiền trong nước', 'Chuyển tiền quốc tế'],
    'Ngân quỹ': ['Thu chi tiền mặt tại chỗ'],
  }),
  ...createCategories('INTEREST_RATE', 'SME', lendingRate, {
    'Ngắn hạn': ['Vay vốn lưu động', 'Thấu chi'],
    'Trung dài hạn': ['Vay mua ô tô', 'Vay đầu tư nhà xưởng'],
  }),
]

/**
 * The keys are both the extensions in the attachment list and the way to find the writer for a
 * download, so a new entry here is enough to offer another file type.
 */
const files: Record<string, (title: string) => Buffer> = {
  pdf: title => pdf(title, ['Tài liệu nội bộ của Ngân hàng Velquin']),
  docx: title => docx([title, 'Tài liệu nội bộ của Ngân hàng Velquin']),
  zip: title => zip({ 'Đọc trước.txt': title, 'Biểu mẫu/Đề nghị vay vốn.txt': 'Kính gửi Ngân hàng Velquin' }),
}

/**
 * Policies have null instead of a list of attachments, and notices have no effective date. The
 * slash is removed from file names, so 'L/C nhập khẩu' becomes 'LC nhập khẩu.pdf'. `replace` with
 * a text removes only the first slash.
 */
const details = categories.flatMap(category =>
  category.products.map(found => ({
    ...found,
    categoryId: category.id,
    upDatedDate: '14/11/2026',
    effectiveDate: category.saleKitType === 'SALE_KIT_NOTIFY' ? null : '01/12/2026',
    attachments:
      category.saleKitType === 'SALE_KIT_POLICY'
        ? null
        : Object.keys(files).map(extension => ({
            fileId: `${found.id}.${extension}`,
            name: `${extension === 'docx' ? '[CRM] ' : ''}${found.shortName.replace('/', '')}.${extension}`,
          })),
  })),
)

/** The price list for vanity account numbers. The app always requests it by this id. */
const luckyNumbers = {
  id: 26162,
  name: 'Số tài khoản đẹp',
  shortName: 'Số đẹp',
  upDatedDate: '',
  effectiveDate: '',
  attributes: [
    attribute(
      'Bảng giá',
      table(['Loại số', 'Giá (VND)'], ['Lộc phát', '5.000.000'], ['Tứ quý', '20.000.000']),
    ),
  ],
  attachments: [],
}

/** The catalogue of products, fees and lending rates, with files to download. */
export function addSalekit(app: Sandbox) {
  // Only three types are listed here. Fees and lending rates are served by the next request under
  // their own types.
  app.get('/sale/v1.0/sale-kit/functions', c =>
    c.json({
      functions: [
        { name: 'Sản phẩm', type: 'SALE_KIT_PRODUCT' },
        { name: 'Chính sách', type: 'SALE_KIT_POLICY' },
        { name: 'Thông báo', type: 'SALE_KIT_NOTIFY' },
      ],
    }),
  )

  app.get('/sale/v1.0/sale-kit/categories-products', c => {
    const { saleKitType, bizLine } = c.req.query()
    // Both values must match exactly, so a request without a division finds nothing.
    const found = categories.filter(
      category => category.saleKitType === saleKitType && category.bizLine === bizLine,
    )
    return c.json({
      categories: found.map(({ id, name, products }) => ({
        id,
        name,
        functionId: saleKitType,
        products: products.length > 0 ? products.map(({ attributes, ...entry }) => entry) : null,
      })),
    })
  })

  app.get('/sale/v1.0/sale-kit/product-detail', c => {
    // `luckyNumbers` belongs to no category and is added only for this lookup. Ids are numbers
    // here but text in the query, so they are compared as text.
    const found = [...details, luckyNumbers].find(({ id }) => `${id}` === c.req.query('productId'))
    if (!found || found.shortName === FAILING_PRODUCT)
      reject('Sản phẩm đang được cập nhật, vui lòng quay lại sau')
    return c.json(found)
  })

  app.get('/rm-profile/v1.0/files/download/:fileId', c => {
    // '26002.pdf' gives the id 26002 and the extension 'pdf'. Without a dot the extension is
    // empty, no writer is found and the answer is 404.
    const [id, extension = ''] = c.req.param('fileId').split('.')
    const found = details.find(detail => `${detail.id}` === id)
    const write = files[extension]
    if (!found || !write) reject('Không tìm thấy tệp', 404)
    // The file is written anew for each request, with the product's full name as its title. All
    // types are sent with the same general content type.
    return c.body(new Uint8Array(write(found.name)), 200, { 'Content-Type': 'application/octet-stream' })
  })
}
