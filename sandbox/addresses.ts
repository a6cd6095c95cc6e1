/** Vietnam's provinces, districts and wards before July 2025, and the units that have replaced them. */
import type { Sandbox } from './helpers'
import { seeded } from './random'

/**
 * A province, district or ward from before July 2025. `newName` is the province or ward that has replaced it.
 */
type AdministrativeUnit = { key: string; value: string; newName: string }

/** Columns: present-day province | old province's code | old province's name | some of its districts */
const provinces = `
  Hà Nội | 01 | Hà Nội | Quận Ba Đình, Quận Hoàn Kiếm, Quận Đống Đa, Quận Cầu Giấy, Quận Hai Bà Trưng, Quận Thanh Xuân, Quận Hà Đông, Thị xã Sơn Tây, Huyện Đông Anh, Huyện Gia Lâm
  Tuyên Quang | 08 | Tuyên Quang | Thành phố Tuyên Quang, Huyện Na Hang, Huyện Sơn Dương
  Tuyên Quang | 02 | Hà Giang | Thành phố Hà Giang, Huyện Đồng Văn, Huyện Mèo Vạc
  Cao Bằng | 04 | Cao Bằng | Thành phố Cao Bằng, Huyện Trùng Khánh, Huyện Hòa An
  Thái Nguyên | 19 | Thái Nguyên | Thành phố Thái Nguyên, Thành phố Sông Công, Huyện Đại Từ
  Thái Nguyên | 06 | Bắc Kạn | Thành phố Bắc Kạn, Huyện Ba Bể, Huyện Chợ Đồn
  Lào Cai | 10 | Lào Cai | Thành phố Lào Cai, Thị xã Sa Pa, Huyện Bắc Hà
  Lào Cai | 15 | Yên Bái | Thành phố Yên Bái, Thị xã Nghĩa Lộ, Huyện Mù Cang Chải
  Điện Biên | 11 | Điện Biên | Thành phố Điện Biên Phủ, Thị xã Mường Lay, Huyện Tuần Giáo
  Lai Châu | 12 | Lai Châu | Thành phố Lai Châu, Huyện Tam Đường, Huyện Than Uyên
  Sơn La | 14 | Sơn La | Thành phố Sơn La, Thị xã Mộc Châu, Huyện Mai Sơn
  Lạng Sơn | 20 | Lạng Sơn | Thành phố Lạng Sơn, Huyện Cao Lộc, Huyện Hữu Lũng
  Quảng Ninh | 22 | Quảng Ninh | Thành phố Hạ Long, Thành phố Cẩm Phả, Thành phố Móng Cái
  Phú Thọ | 25 | Phú Thọ | Thành phố Việt Trì, Thị xã Phú Thọ, Huyện Lâm Thao
  Phú Thọ | 17 | Hòa Bình | Thành phố Hòa Bình, Huyện Lương Sơn, Huyện Mai Châu
  Phú Thọ | 26 | Vĩnh Phúc | Thành phố Vĩnh Yên, Thành phố Phúc Yên, Huyện Tam Đảo
  Bắc Ninh | 27 | Bắc Ninh | Thành phố Bắc Ninh, Thành phố Từ Sơn, Huyện Yên Phong
  Bắc Ninh | 24 | Bắc Giang | Thành phố Bắc Giang, Thị xã Việt Yên, Huyện Lục Ngạn
  Hải Phòng | 31 | Hải Phòng | Quận Hồng Bàng, Quận Ngô Quyền, Thành phố Thủy Nguyên, Huyện An Lão
  Hải Phòng | 30 | Hải Dương | Thành phố Hải Dương, Thành phố Chí Linh, Thị xã Kinh Môn
  Hưng Yên | 33 | Hưng Yên | Thành phố Hưng Yên, Thị xã Mỹ Hào, Huyện Văn Lâm
  Hưng Yên | 34 | Thái Bình | Thành phố Thái Bình, Huyện Tiền Hải, Huyện Đông Hưng
  Ninh Bình | 37 | Ninh Bình | Thành phố Hoa Lư, Thành phố Tam Điệp, Huyện Kim Sơn
  Ninh Bình | 35 | Hà Nam | Thành phố Phủ Lý, Thị xã Duy Tiên, Huyện Lý Nhân
  Ninh Bình | 36 | Nam Định | Thành phố Nam Định, Huyện Ý Yên, Huyện Hải Hậu
  Thanh Hóa | 38 | Thanh Hóa | Thành phố Thanh Hóa, Thành phố Sầm Sơn, Thị xã Nghi Sơn
  Nghệ An | 40 | Nghệ An | Thành phố Vinh, Thị xã Thái Hòa, Huyện Diễn Châu
  Hà Tĩnh | 42 | Hà Tĩnh | Thành phố Hà Tĩnh, Thị xã Kỳ Anh, Huyện Cẩm Xuyên
  Quảng Trị | 45 | Quảng Trị | Thành phố Đông Hà, Thị xã Quảng Trị, Huyện Hướng Hóa
  Quảng Trị | 44 | Quảng Bình | Thành phố Đồng Hới, Thị xã Ba Đồn, Huyện Bố Trạch
  Huế | 46 | Thừa Thiên Huế | Quận Thuận Hóa, Quận Phú Xuân, Thị xã Hương Thủy
  Đà Nẵng | 48 | Đà Nẵng | Quận Hải Châu, Quận Thanh Khê, Quận Sơn Trà, Quận Liên Chiểu, Huyện Hòa Vang
  Đà Nẵng | 49 | Quảng Nam | Thành phố Tam Kỳ, Thành phố Hội An, Thị xã Điện Bàn
  Quảng Ngãi | 51 | Quảng Ngãi | Thành phố Quảng Ngãi, Thị xã Đức Phổ, Huyện Lý Sơn
  Quảng Ngãi | 62 | Kon Tum | Thành phố Kon Tum, Huyện Đắk Hà, Huyện Kon Plông
  Gia Lai | 64 | Gia Lai | Thành phố Pleiku, Thị xã An Khê, Huyện Chư Sê
  Gia Lai | 52 | Bình Định | Thành phố Quy Nhơn, Thị xã An Nhơn, Huyện Tuy Phước
  Đắk Lắk | 66 | Đắk Lắk | Thành phố Buôn Ma Thuột, Thị xã Buôn Hồ, Huyện Krông Pắc
  Đắk Lắk | 54 | Phú Yên | Thành phố Tuy Hòa, Thị xã Sông Cầu, Huyện Tuy An
  Khánh Hòa | 56 | Khánh Hòa | Thành phố Nha Trang, Thành phố Cam Ranh, Thị xã Ninh Hòa
  Khánh Hòa | 58 | Ninh Thuận | Thành phố Phan Rang - Tháp Chàm, Huyện Ninh Hải, Huyện Thuận Nam
  Lâm Đồng | 68 | Lâm Đồng | Thành phố Đà Lạt, Thành phố Bảo Lộc, Huyện Đức Trọng
  Lâm Đồng | 60 | Bình Thuận | Thành phố Phan Thiết, Thị xã La Gi, Huyện Tuy Phong
  Lâm Đồng | 67 | Đắk Nông | Thành phố Gia Nghĩa, Huyện Đắk Mil, Huyện Cư Jút
  Đồng Nai | 75 | Đồng Nai | Thành phố Biên Hòa, Thành phố Long Khánh, Huyện Long Thành
  Đồng Nai | 70 | Bình Phước | Thành phố Đồng Xoài, Thị xã Phước Long, Huyện Lộc Ninh
  Tây Ninh | 72 | Tây Ninh | Thành phố Tây Ninh, Thị xã Trảng Bàng, Huyện Gò Dầu
  Tây Ninh | 80 | Long An | Thành phố Tân An, Thị xã Kiến Tường, Huyện Đức Hòa
  TP Hồ Chí Minh | 79 | TP Hồ Chí Minh | Quận 1, Quận 3, Quận 7, Quận Tân Bình, Quận Bình Thạnh, Quận Phú Nhuận, Thành phố Thủ Đức, Huyện Bình Chánh, Huyện Củ Chi
  TP Hồ Chí Minh | 74 | Bình Dương | Thành phố Thủ Dầu Một, Thành phố Dĩ An, Thành phố Thuận An
  TP Hồ Chí Minh | 77 | Bà Rịa - Vũng Tàu | Thành phố Vũng Tàu, Thành phố Bà Rịa, Thành phố Phú Mỹ
  Đồng Tháp | 87 | Đồng Tháp | Thành phố Cao Lãnh, Thành phố Sa Đéc, Thành phố Hồng Ngự
  Đồng Tháp | 82 | Tiền Giang | Thành phố Mỹ Tho, Thành phố Gò Công, Huyện Cái Bè
  Vĩnh Long | 86 | Vĩnh Long | Thành phố Vĩnh Long, Thị xã Bình Minh, Huyện Long Hồ
  Vĩnh Long | 83 | Bến Tre | Thành phố Bến Tre, Huyện Ba Tri, Huyện Mỏ Cày Nam
  Vĩnh Long | 84 | Trà Vinh | Thành phố Trà Vinh, Thị xã Duyên Hải, Huyện Càng Long
  An Giang | 89 | An Giang | Thành phố Long Xuyên, Thành phố Châu Đốc, Thị xã Tân Châu
  An Giang | 91 | Kiên Giang | Thành phố Rạch Giá, Thành phố Hà Tiên, Thành phố Phú Quốc
  Cần Thơ | 92 | Cần Thơ | Quận Ninh Kiều, Quận Bình Thủy, Quận Cái Răng, Huyện Phong Điền
  Cần Thơ | 93 | Hậu Giang | Thành phố Vị Thanh, Thành phố Ngã Bảy, Thị xã Long Mỹ
  Cần Thơ | 94 | Sóc Trăng | Thành phố Sóc Trăng, Thị xã Vĩnh Châu, Huyện Kế Sách
  Cà Mau | 96 | Cà Mau | Thành phố Cà Mau, Huyện Năm Căn, Huyện Trần Văn Thời
  Cà Mau | 95 | Bạc Liêu | Thành phố Bạc Liêu, Thị xã Giá Rai, Huyện Đông Hải`
  .trim()
  .split('\n')
  .map(line => {
    // The names on the left must stay in the order of the table's columns. Trimming each cell
    // removes the indentation of the rows and the spaces around the bars, without which a key
    // would be " 01 " and match no request.
    const [newName = '', key = '', value = '', districts = ''] = line.split('|').map(cell => cell.trim())
    // Splits on a comma plus a space, so "Thành phố Phan Rang - Tháp Chàm" stays one name. The
    // position of a district in its row decides its code, so add new districts at the end of the
    // row. Inserting one earlier would shift the codes of those after it.
    return { key, value, newName, districts: districts.split(', ') }
  })

/** Wards of some districts. The other districts get wards from `commonWards`. */
const knownWards: Record<string, string> = {
  'Quận Ba Đình': 'Cống Vị, Điện Biên, Giảng Võ, Kim Mã, Ngọc Hà',
  'Quận Hoàn Kiếm': 'Cửa Nam, Hàng Bài, Hàng Trống, Tràng Tiền',
  'Quận Đống Đa': 'Láng Hạ, Láng Thượng, Ô Chợ Dừa, Trung Liệt, Văn Miếu - Quốc Tử Giám',
  'Quận Cầu Giấy': 'Dịch Vọng, Dịch Vọng Hậu, Nghĩa Đô, Trung Hòa, Yên Hòa',
  'Quận Hải Châu': 'Hải Châu, Hòa Cường, Thạch Thang, Thuận Phước',
  'Quận Thanh Khê': 'An Khê, Chính Gián, Thanh Khê Đông, Vĩnh Trung',
  'Quận 1': 'Bến Nghé, Bến Thành, Đa Kao, Tân Định',
  'Quận 3': 'Võ Thị Sáu, 9, 11, 14',
  'Thành phố Thủ Đức': 'An Khánh, Hiệp Phú, Linh Trung, Thảo Điền, Trường Thọ',
}

/**
 * Twelve names, from which `wardsOf` cuts a run of neighbours. If this list gets shorter or is
 * reordered, the wards and ward codes of all districts without an entry in `knownWards` change.
 */
const commonWards =
  'An Bình, Bình Minh, Đông Sơn, Hòa Bình, Lê Lợi, Minh Khai, Phú Xuân, Quang Trung, Tân Lập, Tân Thành, Trần Phú, Vĩnh Sơn'

/** Numbered districts, such as "Quận 1", and the wards that have replaced them. */
const newNames: Record<string, string> = {
  'Quận 1': 'Phường Bến Thành',
  'Quận 3': 'Phường Bàn Cờ',
  'Quận 7': 'Phường Tân Hưng',
}

/**
 * Turns a position that counts from 0 into a code that counts from 01: index 0 gives "01", and
 * index 9, the tenth district of Hà Nội, gives "10". Index 99 would give three digits, so a parent
 * can have at most 99 children before the codes lose their fixed length.
 */
const twoDigits = (index: number) => String(index + 1).padStart(2, '0')

/** Districts from before July 2025. `newName` is the ward that has replaced the district. */
const districts = provinces.flatMap(({ key, districts }) =>
  districts.map((value, index) => ({
    key: key + twoDigits(index),
    value,
    newName: newNames[value] ?? value.replace(/^Huyện/, 'Xã').replace(/^(Quận|Thành phố|Thị xã)/, 'Phường'),
  })),
)

/**
 * Finds children by the start of their code, which works because all province codes have two
 * digits: "01" finds "0101" to "0110". An unknown code gives an empty list, while an empty text is
 * the start of every code and so gives all districts.
 */
const districtsOf = (province: string) => districts.filter(({ key }) => key.startsWith(province))

/**
 * Makes the wards of a district on demand instead of storing them. The code extends the district's
 * code, so the first ward of "Quận Ba Đình" (0101) is 010101, "Phường Cống Vị". Wards take over
 * `newName` from their district, so all wards of that district now belong to "Phường Ba Đình".
 */
function wardsOf({ key, value, newName }: AdministrativeUnit): AdministrativeUnit[] {
  // Seeding with the district's name gives the same wards at each call. The ward codes from
  // `findFormerWard` therefore agree with the list that the endpoint returns later.
  const random = seeded(value)
  // The first draw is the start of the run and the second its end, so swapping them would change
  // the lists. Draws of 4 and 8 leave the shortest run, the four names from "Lê Lợi" to "Quang
  // Trung". Draws of 0 and 12 keep all twelve.
  const some = commonWards.split(', ').slice(random.number(0, 4), random.number(8, 12))
  // Rural districts ("Huyện") consist of communes ("Xã"). The wards of all other districts are
  // called "Phường".
  const kind = value.startsWith('Huyện') ? 'Xã' : 'Phường'
  // Known wards take precedence over the drawn ones. The index counts within the chosen list, so
  // codes start at 01 even if the run begins later: with a start of 2, "Đông Sơn" gets 01.
  // Numbered wards work the same way, so "9" in "Quận 3" becomes "Phường 9".
  return (knownWards[value]?.split(', ') ?? some).map((name, index) => ({
    key: key + twoDigits(index),
    value: `${kind} ${name}`,
    newName,
  }))
}

/** Finds a former ward that is now part of `wardOfToday`. If there is none, picks any former ward. */
export function findFormerWard(wardOfToday: string, pick: <Item>(items: Item[]) => Item) {
  // Ignores upper and lower case, but the kind of unit is part of the name: "phường ba đình"
  // matches "Phường Ba Đình", whereas "Ba Đình" alone does not.
  const isMeant = ({ newName }: AdministrativeUnit) => newName.toLowerCase() === wardOfToday.toLowerCase()
  // The search is by district because all wards of a district share its `newName`. The caller
  // supplies `pick` and so controls how the choice is made, here and for the ward.
  const district = districts.find(isMeant) ?? pick(districts)
  // Picking from this district's own wards keeps the three levels of the result consistent with
  // each other.
  const ward = pick(wardsOf(district))
  // A district's code starts with its province's code, and no two provinces share a code, so at
  // most one fits: "0101" leads to "01", Hà Nội.
  const province = provinces.find(({ key }) => district.key.startsWith(key))
  return {
    wardCode: ward.key,
    wardNm: ward.value,
    districtCode: district.key,
    districtNm: district.value,
    townCityCode: province?.key ?? '',
    townCityNm: province?.value ?? '',
  }
}

/**
 * Prepares both lists of provinces once, when the app is created. `map` makes a new array, so
 * `sort` leaves `provinces` in the order of the table. `twoLevels` relies on that order, since the
 * first row of a new province represents it: Tuyên Quang keeps code 08, although 02 (Hà Giang)
 * sorts before it.
 */
export function addAddresses(app: Sandbox) {
  const threeLevels = provinces
    .map(({ key, value, newName }) => ({ key, value, newName }))
    .sort((a, b) => a.key.localeCompare(b.key))
  // Lists each new province once, even if it has replaced several former ones.
  const twoLevels = threeLevels.filter(
    ({ key, newName }) => provinces.find(province => province.newName === newName)?.key === key,
  )

  // One path serves all levels. `locationCode` is "VN" for the provinces, a province's code for
  // its districts, or a district's code together with `isWard=true` for its wards. With
  // `addressTypeNum=1` there are only two levels, and `isWard` has no effect.
  app.get('/sale/v1.0/onboarding-account/town-district', c => {
    const { locationCode = '', isWard, addressTypeNum } = c.req.query()
    const isTwoLevel = addressTypeNum === '1'
    if (locationCode === 'VN') return c.json(isTwoLevel ? twoLevels : threeLevels)
    if (isTwoLevel) {
      // Collects the districts of all former provinces that were merged into the same new one.
      // Code 08 leads to "Tuyên Quang" and so to the districts of both 08 and 02, and code 02
      // gives the same result. An unknown code leaves `name` undefined, which matches no province,
      // so the list is empty.
      const name = provinces.find(({ key }) => key === locationCode)?.newName
      return c.json(
        provinces.filter(({ newName }) => newName === name).flatMap(({ key }) => districtsOf(key)),
      )
    }
    // Query parameters are texts, so only the exact text "true" asks for wards. Without it the
    // code is taken as that of a province.
    if (isWard !== 'true') return c.json(districtsOf(locationCode))
    // Needs the full code of a district, unlike the search by prefix in `districtsOf`. A
    // province's code finds nothing here and gives an empty list.
    const district = districts.find(({ key }) => key === locationCode)
    return c.json(district ? wardsOf(district) : [])
  })
}
