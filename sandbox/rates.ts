/*
 * Serves fixed exchange rates, interbank rates, margins per region and two explanatory texts. The
 * handlers only read the constants and keep no state between requests. The rates don't change, but
 * the timestamp and the month come from the current time, and the margins follow the order of
 * `regions`.
 */
import dayjs from 'dayjs'
import type { Sandbox } from './helpers'
import { regions } from './staff'

/** Exchange rates in VND. Columns: currency, buying cash, buying by transfer, selling by transfer */
const exchangeRates: [string, string | number | null, string | number, string | number][] = [
  ['USD', '26,112.00', '26,142.00', '26,382.00'],
  ['EUR', '30,214.55', '30,364.55', '31,602.18'],
  ['GBP', '34,480.20', '34,680.20', '35,912.64'],
  ['JPY', 164.2351, 165.7351, 174.6282],
  ['CNY', '-', '3,682.40', '3,801.90'],
  ['AUD', '17,048.72', '17,148.72', '17,892.30'],
  ['CAD', '18,742.10', '18,842.10', '19,560.45'],
  ['CHF', '32,418.95', '32,568.95', '33,710.28'],
  ['SGD', '20,046.38', '20,146.38', '20,884.07'],
  ['HKD', '0', '3,348.16', '3,478.52'],
  ['KRW', 15.72, 16.9, 19.84],
  ['THB', '771.46', '786.46', '840.12'],
  ['LAK', null, '0', '1.35'],
]

/**
 * Values come as numbers, as text with thousands separators, as "-" or as null, and one row has no
 * currency. They are sent unchanged, so the receiver has to cope with all of these forms.
 */
const interbank = [
  { currency: 'USD', bidValue: '26,248', offerValue: '26,266' },
  { currency: 'EUR', bidValue: 30820.4, offerValue: 30847.95 },
  { currency: 'GBP', bidValue: '35,096.72', offerValue: '35,128.1' },
  { currency: 'JPY', bidValue: 167.80125, offerValue: 167.95911 },
  { currency: 'CNY', bidValue: '3,727.6', offerValue: '3,730.9' },
  { currency: 'AUD', bidValue: 17350.98, offerValue: 17371.1 },
  { currency: 'LAK', bidValue: 0, offerValue: null },
  { currency: null, bidValue: '-', offerValue: '1.35' },
]

const concept = `<p><b>Tỷ giá liên ngân hàng (Interbank)</b> là tỷ giá mua bán ngoại tệ giữa các ngân hàng trên thị
trường liên ngân hàng.</p>
<ul><li><b>Giá ITB mua:</b> giá ngân hàng khác sẵn sàng mua.</li><li><b>Giá ITB bán:</b> giá ngân hàng khác sẵn sàng
bán.</li><li><b>Biên định hướng:</b> chênh lệch tối thiểu giữa giá chào khách hàng và giá liên ngân hàng.</li></ul>`

/**
 * The figures match the data served here: 26,266 is the USD `offerValue` in `interbank`, and 12 is
 * the `khdnUsd` of the first region. When one of them changes, the results in this table must be
 * worked out again: 26,266 + 12 = 26,278, times 100,000 is 2,627,800,000.
 */
const example = `<p>Khách hàng doanh nghiệp tại Hà Nội cần <b>mua 100,000 USD</b>. Giá ITB bán 26,266, biên định hướng
12 điểm.</p>
<table border="1" cellspacing="0"><tr><th>Khoản mục</th><th>Cách tính</th><th>Kết quả</th></tr>
<tr><td>Giá chào khách hàng</td><td>26,266 + 12</td><td>26,278</td></tr>
<tr><td>Số tiền khách hàng trả</td><td>100,000 × 26,278</td><td>2,627,800,000 VND</td></tr>
<tr><td>Thu nhập ngoại tệ</td><td>100,000 × 12</td><td>1,200,000 VND</td></tr></table>`

/**
 * The code derives from the ID: "1" gives "INTERBANK_1". IDs must therefore differ between
 * templates.
 */
const template = (id: string, subject: string, content: string) => ({
  id,
  code: `INTERBANK_${id}`,
  content,
  subject,
  type: 'COMMON',
  refType: 'INTERBANK',
  description: '',
  active: true,
})

export function addRates(app: Sandbox) {
  // The time is rounded down to the hour, so requests at 14:05 and 14:50 get the same response.
  // The tuples become objects here, and their order must match the columns of `exchangeRates`.
  app.get('/category/v1.0/quotedrates/exchange-rate', c =>
    c.json({
      datetime: dayjs().startOf('hour').toISOString(),
      exchangeRateList: exchangeRates.map(([NgoaiTe, MuaVao, ChuyenKhoanMua, ChuyenKhoanBan]) => ({
        NgoaiTe,
        MuaVao,
        ChuyenKhoanMua,
        ChuyenKhoanBan,
      })),
    }),
  )

  app.get('/category/v1.0/interbank/interbanklist', c => c.json(interbank))

  // The margins grow with the position of the region. The first one gets 12, "0.154" and 25, the
  // second 14, "0.164" and 30. The second also has null as its last value.
  app.get('/category/v1.0/interbank/directionalboundary', c =>
    c.json({
      month: dayjs().format('MM/YYYY'),
      exchangeOutputs: regions.map(({ name }, index) => ({
        area: name,
        khdnUsd: 12 + index * 2,
        khdnForeignUsd: `0.${15 + index}4`,
        khcnUsd: 25 + index * 5,
        khcnForeignUsd: index === 1 ? null : 0.3,
      })),
    }),
  )

  // Any other `refType`, or none, gives an empty list.
  app.get('/category/v1.0/template-configs', c =>
    c.json(
      c.req.query('refType') === 'INTERBANK'
        ? [template('1', 'Khái niệm', concept), template('2', 'Ví dụ minh họa', example)]
        : [],
    ),
  )
}
