/** Sales campaigns, and the customers and leads that each campaign targets. */
import dayjs from 'dayjs'
import {
  type Campaign,
  campaigns,
  files,
  findCampaign,
  participatingUnits,
  targetsByRm,
  targetsByUnit,
  toDetails,
  toListRow,
  totalTargets,
} from './campaignRecords'
import { type Company, customers, FAILING, isLead, isVisibleTo, leadCompanies, RICH } from './companies'
import { paginate, reject, type Sandbox } from './helpers'
import { notify } from './notifications'
import { seeded } from './random'
import { type Person, people, unitName, units, visibleUnits } from './staff'
import { formatDateTime } from './times'

/**
 * One generator serves the whole loop below, so the samples depend on the order of the companies
 * and on the number of draws made for each.
 */
const random = seeded('campaign customers')
const [main] = campaigns

type Assignment = {
  /**
   * Unique because entries are added but not removed. The update route finds an entry by this
   * number.
   */
  id: number
  campaign: Campaign
  company: Company
  /**
   * The customer's answer: "1" agreed, "2" considering, "3" paused, "4" declined. Empty if nobody has
   * approached the customer yet.
   */
  result: string
  note: string | null
  /**
   * Undefined until somebody approaches the customer, in which case the JSON response leaves the
   * field out.
   */
  approached?: string
}

/**
 * Filled once when the module loads. The update route then changes entries in place, so results
 * last as long as the process.
 */
const assignments: Assignment[] = []

function assignCompany(campaign: Campaign, company: Company) {
  const isApproached = random.chance(45)
  // Drawn for every company but kept just for those approached, so that a customer without a
  // result has no note either.
  const note = random.pick([
    null,
    '',
    'Hẹn gặp kế toán trưởng vào tuần sau để trao đổi về hạn mức và lãi suất.',
  ])
  assignments.push({
    id: 71_000 + assignments.length,
    campaign,
    company,
    result: isApproached ? random.pick(['1', '2', '3', '4']) : '',
    note: isApproached ? note : null,
    approached: isApproached ? formatDateTime(dayjs().subtract(random.number(1, 400), 'hour')) : undefined,
  })
}

for (const company of [...customers, ...leadCompanies]) {
  // These two companies go into the first campaign without a draw, so it is known where to find
  // them.
  const isSpecialCase = company.code === RICH || company.code === FAILING
  // The first six campaigns are the rows of `titles`, so the expired ones get no customers. Of the
  // six, those whose region includes the company's branch remain.
  const open = campaigns
    .slice(0, 6)
    .filter(campaign => participatingUnits(campaign).some(({ code }) => code === company.branch))
  // Of the ordinary companies, about 25% go to the first campaign by the first draw. Of the other
  // 75%, 60% go to a random open campaign, which is 45% of the total and may again be the first.
  // The remaining 30% or so get none.
  const campaign =
    isSpecialCase || random.chance(25) ? main : random.chance(60) ? random.pick(open) : undefined
  if (campaign) assignCompany(campaign, company)
}

/**
 * Returns the stored entries rather than copies, which the update route relies on. An unknown
 * campaign is rejected, while companies that the user can't see are silently left out.
 */
const findAssignments = (id: string, user: Person) => {
  const campaign = findCampaign(id)
  const isSeen = isVisibleTo(user)
  return assignments.filter(entry => entry.campaign === campaign && isSeen(entry.company))
}

function toCustomerRow({ id, company, result, note, approached }: Assignment) {
  // Some staff have an empty code. Without the first check, a company without an RM would be
  // matched to one of them.
  const rm = people.find(({ code }) => code !== '' && code === company.rm)
  return {
    id,
    taxCode: company.taxCode || null,
    ...(isLead(company)
      ? { leadCode: company.code }
      : { customerCode: company.code, segment: company.segment }),
    customerName: company.name,
    businessRegistrationNumber: company.registrationNumber,
    approachingTime: approached,
    approachingResult: result,
    note,
    rmCode: rm?.code ?? null,
    rmName: rm?.fullName ?? null,
    rmBranchName: unitName(company.branch),
  }
}

type FiguresQuery = { page: number; size: number; branchCodes: string[]; isRm: boolean }

/**
 * Groups the entries by RM or by branch, depending on `isRm`, and counts each group. An empty
 * `branchCodes` means no filter.
 */
function approachStatistics(entries: Assignment[], { branchCodes, isRm }: FiguresQuery) {
  const wanted = entries.filter(
    ({ company }) => branchCodes.length === 0 || branchCodes.includes(company.branch),
  )
  const codeOf = ({ company }: Assignment) => (isRm ? company.rm : company.branch)
  // The codes come from the entries themselves, so each group has at least one entry and the
  // percentage below never divides by zero.
  return [...new Set(wanted.map(codeOf))].map(code => {
    const group = wanted.filter(entry => codeOf(entry) === code)
    const leads = group.filter(({ company }) => isLead(company)).length
    const approached = group.filter(({ result }) => result !== '').length
    // The region comes from the branch of the group's first entry, also when the group belongs to
    // an RM.
    const unit = units.find(unit => unit.code === group[0]?.company.branch)
    const row = isRm
      ? { rmCode: code || null, rmName: people.find(rm => code !== '' && rm.code === code)?.fullName }
      : { branchCode: code, branchName: unitName(code) }
    // Multiplying by 10,000 before rounding and dividing by 100 after it keeps two decimals: 1 of
    // 3 approached gives 3333 and then 33.33.
    return {
      ...row,
      region: unit?.region,
      countCustomerNotCode: leads,
      countCustomerHadCode: group.length - leads,
      totalCustomerAssigned: group.length,
      countCustomerNotApproached: group.length - approached,
      countCustomerApproached: approached,
      percentApproaching: Math.round((approached / group.length) * 10_000) / 100,
    }
  })
}

export function addCampaigns(app: Sandbox) {
  for (const user of people.slice(0, 2)) {
    const notification = {
      notificationType: 'NOTIFICATION_CAMPAIGN_APPROACH_CUSTOMER',
      title: 'Chiến dịch',
      content: `Bạn có khách hàng cần tiếp cận trong chiến dịch ${main?.name}.`,
      campaignId: String(main?.id),
    }
    notify(user.username, notification, { sent: dayjs().subtract(40, 'minute') })
  }

  app.get('/sale/v1.0/sme-campaign', c => {
    const { page: pageNumber, size } = c.req.query()
    // A campaign is listed if at least one of its participating units is visible to the user.
    const seen = campaigns.filter(
      campaign => participatingUnits(campaign, visibleUnits(c.var.user)).length > 0,
    )
    return c.json(paginate(seen.map(toListRow), pageNumber, size))
  })

  app.get('/sale/v1.0/sme-campaign/findById/:id', c => c.json(toDetails(findCampaign(c.req.param('id')))))

  app.get('/sale/v1.0/sme-campaign/view/item/header/:id', c =>
    c.json(findCampaign(c.req.param('id')).targets.map(({ itemName, unitName }) => ({ itemName, unitName }))),
  )

  app.post('/sale/v1.0/sme-campaign/view/item/allocation', async c => {
    const { page: pageNumber, size } = c.req.query()
    const { campaignId, type } = await c.req.json<{ campaignId: string | number; type: number }>()
    // Type 2 asks for figures by unit, and any other value gives figures by RM.
    const targets = type === 2 ? targetsByUnit : targetsByRm
    return c.json(paginate<object>(targets(findCampaign(campaignId), c.var.user), pageNumber, size))
  })

  app.post('/sale/v1.0/sme-campaign/view/item/sum', async c => {
    const { campaignId } = await c.req.json<{ campaignId: string | number }>()
    // The totals are wrapped in an array, as a single row with one value for each indicator, in
    // the order of the header route.
    return c.json([totalTargets(findCampaign(campaignId), c.var.user)])
  })

  app.post('/customer-org/v1.0/sme-campaign/:id/customer-assignment', async c => {
    const { page: pageNumber, size } = await c.req.json<{ page: number; size: number }>()
    return c.json(
      paginate(findAssignments(c.req.param('id'), c.var.user).map(toCustomerRow), pageNumber, size),
    )
  })

  app.post('/customer-org/v1.0/sme-campaign/:id/approaching-result', async c => {
    const query = await c.req.json<FiguresQuery>()
    return c.json(
      paginate(
        approachStatistics(findAssignments(c.req.param('id'), c.var.user), query),
        query.page,
        query.size,
      ),
    )
  })

  app.put('/customer-org/v1.0/sme-campaign/:id/update-customer-assignment', async c => {
    type Update = { id: unknown; approachingResult: string; note?: string | null }
    const { id, approachingResult, note = null } = await c.req.json<Update>()
    // The comparison is strict, so the id must arrive as a number: "71000" would not match 71000.
    // Searching the visible entries also keeps users from updating customers they can't see.
    const found = findAssignments(c.req.param('id'), c.var.user).find(entry => entry.id === id)
    if (!found) reject('Khách hàng không còn trong chiến dịch')
    // Must come before the assignment, so that a failed save leaves the old result in place.
    if (found.company.code === FAILING) reject('Không lưu được kết quả tiếp cận. Vui lòng thử lại sau.')
    Object.assign(found, { result: approachingResult, note, approached: formatDateTime(dayjs()) })
    return c.json({})
  })

  app.get('/rm-profile/v1.0/files/download/:fileId{campaign-.+}', c => {
    // The digits end at the first dot and the rest is the extension: campaign-301.pdf gives "301"
    // and "pdf". An id that doesn't fit leaves both empty, and the check of `write` then answers
    // 404 before findCampaign is reached.
    const [, id = '', extension = ''] = c.req.param('fileId').match(/^campaign-(\d+)\.(.+)$/) ?? []
    const write = files[extension]
    if (!write) reject('Không tìm thấy tệp', 404)
    return c.body(new Uint8Array(write(findCampaign(id).name)), 200, {
      'Content-Type': 'application/octet-stream',
    })
  })
}
