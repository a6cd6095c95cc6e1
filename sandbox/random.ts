/*
 * Produces repeatable sample data, such as names, tax codes, phone numbers and addresses, from
 * fixed word lists. `seeded` turns its name into a 32-bit state, and every random value comes from
 * `next`, which moves that state on. A result therefore depends on the name and on all earlier
 * draws: adding, removing or reordering calls changes the values after them. Each generator has
 * its own state and its own set of used texts.
 */
import dayjs from 'dayjs'

const list = (text: string) => text.split(', ')

const families = list('Nguyễn, Trần, Lê, Phạm, Hoàng, Vũ, Đặng, Bùi, Đỗ, Hồ, Ngô, Dương, Lý, Phan')
const men = list(
  'Minh Anh, Quốc Việt, Đức Long, Văn Hùng, Tuấn Kiệt, Hữu Phước, Thành Đạt, Công Sơn, Hải Nam',
)
const women = list('Thu Trang, Ngọc Mai, Thị Hạnh, Phương Thảo, Bích Ngọc, Thanh Tâm, Khánh Linh, Hồng Vân')

const companyForms = list('Công ty TNHH, Công ty Cổ phần, Công ty TNHH MTV')
const trades = [
  ...list('Thực phẩm, Cơ khí Chính xác, Dệt may, Xuất nhập khẩu Nông sản, Kỹ thuật Điện lạnh, Bao bì, In ấn'),
  ...list('Xây dựng và Hạ tầng, Dược phẩm, Vật liệu Xây dựng, Vận tải, Thiết bị Y tế, Nội thất, Thủy sản'),
  ...list(
    'Nhựa Kỹ thuật, Thương mại Dịch vụ, Công nghệ, Hóa chất, Da giày, Năng lượng, Chế biến Gỗ, Sắt thép',
  ),
]
const brandHeads = list(
  'An, Bảo, Bình, Cát, Đại, Đông, Gia, Hải, Hoàng, Hồng, Hưng, Kim, Minh, Nam, Ngọc, Nhật, Phú, Sông, Tân, Thiên, Việt',
)
const brandTails = list(
  'Châu, Dương, Đạt, Đức, Hà, Hòa, Khang, Khánh, Lâm, Lộc, Long, Phát, Phong, Quang, Sơn, Thành, Thịnh, Tiến, Vinh, Xanh',
)

const places = [
  { city: 'Hà Nội', wards: ['Đống Đa', 'Hoàn Kiếm', 'Cầu Giấy'], streets: ['Láng Hạ', 'Thái Hà', 'Duy Tân'] },
  { city: 'Đà Nẵng', wards: ['Hải Châu', 'Thanh Khê'], streets: ['Bạch Đằng', 'Nguyễn Văn Linh'] },
  { city: 'TP Hồ Chí Minh', wards: ['Bến Thành', 'Thủ Đức'], streets: ['Lê Lợi', 'Võ Văn Ngân'] },
]

/** Returns a generator of random data. The same `name` always produces the same data. */
export function seeded(name: string) {
  // Hashes the name into the start state, and `| 0` keeps it within 32 bits. For "ab" it goes from
  // 0 to 97, then to 97 * 31 + 98 = 3105.
  let state = 0
  for (const letter of name) state = (Math.imul(state, 31) + letter.charCodeAt(0)) | 0

  /** Returns a number from 0 up to, but not including, 1. Uses the algorithm "mulberry32". */
  function next() {
    state = (state + 0x6d2b79f5) | 0
    let mix = Math.imul(state ^ (state >>> 15), state | 1)
    mix ^= mix + Math.imul(mix ^ (mix >>> 7), mix | 61)
    // `>>> 0` makes the number unsigned. Without it, negative values would give results below 0.
    return ((mix ^ (mix >>> 14)) >>> 0) / 2 ** 32
  }

  // The + 1 makes `to` reachable. For `number(4, 40)`, a draw of 0.5 gives 4 + floor(0.5 * 37) =
  // 22.
  const number = (from: number, to: number) => from + Math.floor(next() * (to - from + 1))
  const digits = (count: number) => Array.from({ length: count }, () => number(0, 9)).join('')

  // For an empty list the index is 0, which holds nothing, so the check below throws.
  function pick<Item>(items: Item[]): Item {
    const item = items[number(0, items.length - 1)]
    if (item === undefined) throw new Error("Can't pick from an empty list")
    return item
  }

  // Company names and tax codes are unique within one generator only. Two generators can still
  // return the same text.
  const usedTexts = new Set<string>()
  function unique(make: () => string) {
    let text = make()
    // Draws until the text is new, so `make` must still have unused texts to offer. Company names
    // have 3 * 22 * 21 * 20 = 27,720 combinations.
    while (usedTexts.has(text)) text = make()
    usedTexts.add(text)
    return text
  }

  return {
    /** Returns a random integer between two limits, both included. */
    number,
    digits,
    pick,
    /** Returns true in `percent` of 100 calls, on average. */
    chance: (percent: number) => next() * 100 < percent,
    /** Returns a random day as "YYYY-MM-DD". `date(2020, 2021)` returns a day in 2020 or 2021. */
    date: (from: number, to: number) =>
      dayjs(`${from}-01-01`)
        .add(number(0, (to - from + 1) * 365 - 1), 'day')
        .format('YYYY-MM-DD'),
    uuid: () => 'xxxxxxxx-xxxx-4xxx-8xxx-xxxxxxxxxxxx'.replace(/x/g, () => number(0, 15).toString(16)),
    // Leaving out `gender` costs one more draw, which shifts the values that follow.
    personName: (gender: string = pick(['Nam', 'Nữ'])) =>
      `${pick(families)} ${pick(gender === 'Nam' ? men : women)}`,
    companyName: () =>
      unique(() => `${pick(companyForms)} ${pick(trades)} ${pick(brandHeads)} ${pick(brandTails)}`),
    taxCode: () => unique(() => `${pick(['01', '03', '04'])}${digits(8)}`),
    mobile: () => `${pick(['090', '091', '093', '098', '035', '077'])}${digits(7)}`,
    landline: () => `${pick(['024', '028'])}3${digits(7)}`,
    // The place is picked first, so the street and the ward belong to the same city.
    address() {
      const { city, wards, streets } = pick(places)
      return `Số ${number(1, 199)} ${pick(streets)}, phường ${pick(wards)}, ${city}`
    },
  }
}
