/**
 * Sample sales campaigns and the targets of each RM. The second campaign has a missing file, the third has
 * hardly any data, and the details of the fourth can't be loaded.
 */
import dayjs from 'dayjs'
import { docx, pdf, zip } from './documents'
import { reject } from './helpers'
import { seeded } from './random'
import { type Person, people, unitName, units, visiblePeople, visibleUnits } from './staff'
import { formatDateTime } from './times'

/**
 * Draws just the creators, one per campaign in array order, so an extra draw or a new row in the
 * middle shifts the creators after it. The targets don't depend on it, since targetsOf makes its
 * own generator.
 */
const random = seeded('campaigns')

type Indicator = { itemName: string; unitName: string; step: number }

/**
 * Campaigns take indicators from the front of this list, so the order matters: a count of 1 gives
 * just the first, a count of 3 the first three. `step` is the factor by which targetsOf multiplies
 * its draws.
 */
const indicators: Indicator[] = [
  { itemName: 'Dư nợ tăng thêm', unitName: 'Triệu VND', step: 250 },
  { itemName: 'Số khách hàng giải ngân mới', unitName: 'Khách hàng', step: 1 },
  { itemName: 'Huy động vốn bình quân', unitName: 'VND', step: 400_000_000_000 },
  { itemName: 'Phí dịch vụ', unitName: 'Triệu VND', step: 12.5 },
]

/**
 * The keys double as file extensions. toDetails lists an attachment for each key, and the download
 * route looks up the function under the same key, so a new entry shows up in both places.
 */
export const files: Record<string, (title: string) => Buffer> = {
  pdf: title => pdf(title, ['Quyết định triển khai chiến dịch']),
  docx: title => docx([title, 'Kịch bản tiếp cận khách hàng']),
  zip: title => zip({ 'Danh sách khách hàng.txt': title }),
}

export type Campaign = {
  id: number
  name: string
  status: string
  start: dayjs.Dayjs
  /** The region that takes part in the campaign. If omitted, all regions take part. */
  region?: string
  parent?: Campaign
  creator: Person
  targets: Indicator[]
}

/**
 * The cells are the name, the status, the region and the number of indicators. The outer trim
 * removes the line break at the start, which would otherwise become a row without a name.
 */
const titles = `
  Vốn lưu động mùa vụ 2026 | ACTIVATED | | 3
  Đồng hành xuất khẩu | ACTIVATED | Hà Nội | 1
  Trả lương qua tài khoản cuối năm | | | 0
  Bảo lãnh dự thầu không tài sản bảo đảm | ACTIVATED | Hà Nội | 2
  Số hóa thanh toán cùng Qelto | IN_PROGRESS | | 4
  Khách hàng ngủ đông trở lại | ACTIVATED | Miền Trung | 2`
  .trim()
  .split('\n')
  .map(line => line.split('|').map(cell => cell.trim()))

/**
 * Four themes times four quarters give 16 rows with the same cells as `titles`: no region and two
 * indicators.
 */
const expiredCampaigns = [
  'Tín dụng xanh',
  'Tài trợ chuỗi cung ứng',
  'Tiền gửi linh hoạt',
  'Ngoại tệ ưu đãi',
].flatMap(theme =>
  ['I', 'II', 'III', 'IV'].map(quarter => [`${theme} quý ${quarter}/2025`, 'EXPIRED', '', '2']),
)

export const campaigns: Campaign[] = []
// Campaigns are pushed one by one, so campaigns[0] already exists when the second one takes it as
// its parent. Ids 302, 305, 308 and so on get that parent. Each start lies 25 days before the
// previous one: 301 began 20 days ago, 302 began 45 days ago.
for (const [index, [name = '', status = '', region, count]] of [...titles, ...expiredCampaigns].entries()) {
  campaigns.push({
    id: 301 + index,
    name,
    status,
    start: dayjs().subtract(20 + index * 25, 'day'),
    region: region || undefined,
    parent: index % 3 === 1 ? campaigns[0] : undefined,
    creator: random.pick(people),
    targets: indicators.slice(0, Number(count)),
  })
}
/**
 * Taken by position and compared by identity, so reordering the rows of `titles` hands these
 * special cases to other campaigns.
 */
const [main, withoutFile, bare, broken] = campaigns

/**
 * Returns the branches and offices that take part in a campaign. `seen` lists those that a user can see, by
 * default all.
 */
export const participatingUnits = ({ region }: Campaign, seen = units) =>
  seen.filter(unit => !region || unit.region === region)

/**
 * Compares ids as text, because route parameters are strings while request bodies may hold
 * numbers: 301 and "301" find the same campaign.
 */
export function findCampaign(id: string | number) {
  const found = campaigns.find(campaign => `${campaign.id}` === `${id}`)
  if (!found) reject('Không tìm thấy chiến dịch')
  return found
}

/**
 * `code` joins the year, month and id: campaign 301 with a start in March 2026 gets CD2603301.
 */
const record = ({ id, name, status, start }: Campaign) => ({
  id,
  code: `CD${start.format('YYMM')}${id}`,
  name,
  status,
  startDate: start.format('YYYY-MM-DD'),
  endDate: formatDateTime(start.add(90, 'day')),
})

export const toListRow = (campaign: Campaign) => {
  if (campaign === bare) return { id: campaign.id, name: campaign.name, status: null, createdFullName: '' }
  const { parent, creator } = campaign
  return {
    ...record(campaign),
    parentCampaignName: parent?.name ?? null,
    branchName: unitName(creator.branch),
    createdRMCode: creator.code,
    createdFullName: creator.fullName,
  }
}

export function toDetails(campaign: Campaign) {
  const { id, name, region, parent, creator, targets } = campaign
  if (campaign === bare) {
    const lists = {
      campaignRmLevels: null,
      campaignItemAllocations: [{}],
      campaignAttachments: [{ fileId: 9, fileName: null }],
    }
    return { id, name, code: id, status: null, content: null, ...lists }
  }
  if (campaign === broken) reject('Không lấy được thông tin chiến dịch. Vui lòng thử lại sau.')
  // The extra extension has no entry in `files`. The download route reads campaign-302.lost.pdf as
  // id 302 with extension "lost.pdf", finds no function for it and answers 404.
  const extensions = [...Object.keys(files), ...(campaign === withoutFile ? ['lost.pdf'] : [])]
  return {
    ...record(campaign),
    parentCampaign: parent?.name,
    rmCode: creator.code,
    fullName: creator.fullName,
    branchCode: creator.branch,
    branchName: unitName(creator.branch),
    scope: region ? 'CHI_NHANH' : 'TOAN_HANG',
    areaCode: region ?? null,
    slaManager: 3,
    slaRm: campaign === main ? 10 : 0,
    itemName: targets.map(({ itemName }) => itemName).join(', '),
    campaignRmLevels: [{ rmLevelName: 'RM1' }, { rmLevelName: null }, { rmLevelName: 'RM2' }],
    campaignBranchCodes: region
      ? participatingUnits(campaign)
          .filter(({ code, branch }) => code === branch)
          .map(({ code }) => ({ branchCode: code }))
      : [],
    campaignItemAllocations: targets.map(({ itemName, unitName }, index) => ({
      itemName,
      unitName,
      entrustValue: sumTargets(campaign, people)[index],
    })),
    content: `<p>Tiếp cận <b>khách hàng doanh nghiệp</b> có nhu cầu vốn trong quý và giới thiệu gói ưu đãi:</p>
      <ul><li>Giảm 0,5%/năm lãi suất trong ba tháng đầu</li><li>Miễn phí chuyển tiền trong nước</li>
      <li>Phê duyệt trong 48 giờ với hồ sơ đầy đủ</li></ul>
      <table border="1"><tr><td>Doanh thu</td><td>Hạn mức đến</td></tr>
      <tr><td>Dưới 100 tỷ</td><td>10 tỷ</td></tr><tr><td>Từ 100 tỷ</td><td>50 tỷ</td></tr></table>`,
    campaignAttachments: extensions.map(extension => ({
      fileId: `campaign-${id}.${extension}`,
      fileName: `${name.replace('/', '-')}.${extension}`,
    })),
  }
}

// Sales targets

const targetsOf = ({ id, targets }: Campaign, rm: Person) => {
  // Seeding with the campaign and the RM makes every call repeat the same numbers. Without that,
  // the unit, RM and total figures, which are computed separately, would not add up. With a step
  // of 250, a draw of 8 gives 2000.
  const random = seeded(`${id} ${rm.hrsCode}`)
  return targets.map(({ step }) => (random.chance(10) ? 0 : random.number(1, 40) * step))
}

/**
 * Adds up each indicator separately: RMs with [500, 3] and [250, 0] give [750, 3]. Without RMs,
 * each sum is 0.
 */
const sumTargets = (campaign: Campaign, rms: Person[]) =>
  campaign.targets.map((_, index) => rms.reduce((sum, rm) => sum + (targetsOf(campaign, rm)[index] ?? 0), 0))

/** Returns a campaign's units with their RMs. Units and RMs that the user can't see are omitted. */
const teams = (campaign: Campaign, user: Person) =>
  participatingUnits(campaign, visibleUnits(user)).map(unit => ({
    unit,
    rms: visiblePeople(user).filter(({ code, branch }) => code !== '' && branch === unit.code),
  }))

/**
 * A unit without visible RMs still gets a row here, filled with zeros, whereas targetsByRm has no
 * row for it.
 */
export const targetsByUnit = (campaign: Campaign, user: Person) =>
  teams(campaign, user).map(({ unit, rms }) => ({
    branchCode: unit.code,
    branchName: unit.name,
    parentBranchName: unitName(unit.branch),
    region: unit.region,
    value: sumTargets(campaign, rms),
  }))

export const targetsByRm = (campaign: Campaign, user: Person) =>
  teams(campaign, user).flatMap(({ unit, rms }) =>
    rms.map(rm => ({
      rmCode: rm.code,
      rmName: rm.fullName,
      branchCode: unit.code,
      branchName: unit.name,
      value: targetsOf(campaign, rm),
    })),
  )

/**
 * Uses the same teams as targetsByUnit and targetsByRm, so the totals match the sum of their rows
 * for the same user.
 */
export const totalTargets = (campaign: Campaign, user: Person) =>
  sumTargets(
    campaign,
    teams(campaign, user).flatMap(({ rms }) => rms),
  )
