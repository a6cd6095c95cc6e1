/*
 * Keeps logins in memory and answers requests for tokens, staff profiles, menus and usage records.
 * A password grant creates a login with one refresh token, and a refresh grant adds a further
 * access token to that same login, so several can be valid at once. `findUserByToken` leads from
 * an access token back to the person, and revoking either kind of token removes the whole login.
 * The handlers that read `c.var.user` need it to be set before they run. A restart ends all
 * logins, because nothing is written to disk.
 */
import { randomUUID } from 'node:crypto'
import { build } from './build'
import { paginate, reject, type Sandbox } from './helpers'
import { seeded } from './random'
import { type Person, people, unitName, visibleUnits } from './staff'

const PASSWORD = 'velquin'
/**
 * Sent to the client in seconds, but multiplied by 1000 for the stored expiry because `Date.now()`
 * counts milliseconds. 1800 seconds are 30 minutes.
 */
const TOKEN_SECONDS = 1800

/** A user's login. `accessTokens` contains the expiry time of each token. */
type Login = { user: Person; refreshToken: string; accessTokens: Map<string, number> }

/**
 * A login stays here after its access tokens expire, so that its refresh token can still obtain a
 * new one.
 */
const logins = new Set<Login>()

/**
 * Adds a token without removing earlier ones, and returns the login's unchanged refresh token. A
 * token issued at 1,000,000 ms expires at 2,800,000 ms.
 */
function issueToken(login: Login) {
  const accessToken = randomUUID()
  login.accessTokens.set(accessToken, Date.now() + TOKEN_SECONDS * 1000)
  return {
    access_token: accessToken,
    token_type: 'Bearer',
    expires_in: TOKEN_SECONDS,
    refresh_token: login.refreshToken,
  }
}

/** Returns the user of an access token, or undefined if the token isn't valid. */
export function findUserByToken(accessToken: string) {
  // An unknown token counts as expiring at 0, so it fails the same comparison as an expired one. A
  // token is no longer valid at the exact millisecond of its expiry.
  return [...logins].find(login => (login.accessTokens.get(accessToken) ?? 0) > Date.now())?.user
}

const blocks = [
  { code: 'SME', name: 'Khách hàng doanh nghiệp SME' },
  { code: 'INDIV', name: 'Khách hàng cá nhân' },
  { code: 'CIB', name: 'Khách hàng doanh nghiệp CIB' },
]

const random = seeded('session')

/**
 * The ids are drawn once, in list order, while the module loads. Inserting a name in the middle
 * changes which draw each later name receives.
 */
export const permissions = [
  'Quản lý KH 360',
  'Quản lý KH tiềm năng',
  'Quản lý RM',
  'Danh bạ',
  'Dashboard',
  'Đề xuất coaching',
  'Đặt kế hoạch sau coaching',
  'Danh sách Onbroading',
  'Quản lý hạn mức khách hàng',
  'Microlending',
  'Danh sách đấu thầu',
  'Hỗ trợ khách hàng Onboarding Qelto',
  'Cảnh báo',
  'Khai báo chiến dịch (sorvan 2)',
  'Luồng mở tài khoản cho khách hàng mới',
  'KYC_TTQT',
  'Bảo hiểm ung thư',
  'Minh họa PA bảo hiểm',
  'Cơ hội bán',
  'Mục tiêu bán',
].map(rsname => ({ rsname, rsid: random.uuid() }))

/**
 * A person's `functions` are matched against the top-level names here, not against the codes or
 * the children. Renaming a top-level item therefore means changing the staff records too.
 */
const functionMenu = [
  { code: 'DASHBOARD', name: 'Dashboard' },
  { code: 'PHONE_BOOK', name: 'Danh bạ' },
  { code: 'CUSTOMER', name: 'Khách hàng' },
  { code: 'SALE_MANAGER', name: 'Quản lý bán' },
  { code: 'CAMPAIGN', name: 'Chiến dịch' },
  { code: 'LEADS', name: 'Tiềm năng' },
  { code: 'SALE_KIT', name: 'Tiện ích' },
  { code: 'SALE', name: 'Bán hàng' },
  { code: 'WARNING', name: 'Cảnh báo' },
  { code: 'KYC', name: 'KYC_TTQT' },
  { code: 'COACHING', name: 'Coaching' },
  {
    code: 'OPPORTUNITY_MANAGEMENT',
    name: 'Quản lý cơ hội',
    children: [
      { code: 'OPPORTUNITY', name: 'Cơ hội bán' },
      { code: 'MICROLENDING', name: 'Danh sách Microlending' },
      { code: 'ONBOARDING', name: 'Danh sách Onbroading' },
      { code: 'BIDDING', name: 'Danh sách đấu thầu' },
      { code: 'LIMIT', name: 'Quản lý hạn mức khách hàng' },
      { code: 'ONBOARDING_SUPPORT', name: 'Hỗ trợ khách hàng Onboarding Qelto' },
      { code: 'ONBOARDING_APPROVAL', name: 'Phê duyệt hỗ trợ khách hàng onboarding QELTO' },
    ],
  },
  {
    code: 'SALE_SUPPORT',
    name: 'Hỗ trợ bán',
    children: [
      { code: 'CANCER_INSURANCE', name: 'Bảo hiểm ung thư' },
      { code: 'INSURANCE_ILLUSTRATION', name: 'Minh họa PA bảo hiểm' },
    ],
  },
]

/** Login, logout, data about users, the usage log and the ratings of app features. */
export function addSession(app: Sandbox) {
  app.post('/auth/v1.0/oauth/token', async c => {
    // HTTP Basic authentication sends the name and password joined by a colon in base64. The whole
    // header is compared as one string.
    const gateway = Buffer.from(`${build.APIGEE_USERNAME}:${build.APIGEE_PASSWORD}`).toString('base64')
    const form = await c.req.parseBody()
    const isKnownClient =
      c.req.header('Authorization') === `Basic ${gateway}` &&
      form.client_id === build.CLIENT_ID &&
      form.client_secret === build.CLIENT_SECRET
    if (!isKnownClient) return c.json({ error: 'invalid_client' }, 401)

    // This branch comes first because a refresh request needs no username or password.
    if (form.grant_type === 'refresh_token') {
      const login = [...logins].find(({ refreshToken }) => refreshToken === form.refresh_token)
      return login ? c.json(issueToken(login)) : c.json({ error: 'invalid_grant' }, 401)
    }
    // `String` turns a missing username into the text "undefined", which matches nobody, where
    // calling `trim` on it directly would throw. " HA.NT " finds `ha.nt`.
    const user = people.find(({ username }) => username === String(form.username).trim().toLowerCase())
    // An unsupported grant type, an unknown user and a wrong password all get the same answer.
    if (form.grant_type !== 'password' || !user || form.password !== PASSWORD) {
      return c.json({ error: 'invalid_grant' }, 401)
    }
    // Each password grant creates a separate login, so one person can have several and revoking
    // one leaves the others working.
    const login = { user, refreshToken: randomUUID(), accessTokens: new Map() }
    logins.add(login)
    return c.json(issueToken(login))
  })

  app.post('/auth/v1.0/oauth/revoke', async c => {
    const { token } = await c.req.parseBody()
    // JavaScript allows deleting from a set while looping over it. The reply is the same whether
    // or not a login matched.
    for (const login of logins) {
      if (login.refreshToken === token || login.accessTokens.has(String(token))) logins.delete(login)
    }
    return c.body(null)
  })

  app.post('/auth/v1.0/oauth/permissions', c => c.json(permissions))

  app.get('/rm-profile/v1.0/employees/current', c => {
    const { username, fullName, code, hrsCode, branch, gender } = c.var.user
    return c.json({ username, fullName, code, hrsCode, branch, branchName: unitName(branch), gender })
  })

  app.get('/rm-profile/v1.0/employees/by-hrs-code/:hrsCode', c => {
    const found = people.find(({ hrsCode }) => hrsCode === c.req.param('hrsCode'))
    // `reject` doesn't return, so `found` is defined in the lines below.
    if (!found) reject('Không tìm thấy nhân viên', 404)
    // Takes `manages` and `functions` out so that `detail` is sent without them.
    const { manages, functions, ...detail } = found
    const email = `${found.username}@velquin.example`
    return c.json({ ...detail, branchName: unitName(found.branch), email })
  })

  app.get('/rm-profile/v1.0/employees/current/blocks', c =>
    c.json(blocks.filter(({ code }) => c.var.user.blocks.includes(code))),
  )

  app.get('/rm-profile/v1.0/employees/current/titles', c => {
    // The flag describes the person, so it is the same for every block they hold.
    const manager = c.var.user.manages.length > 0
    const held = blocks.filter(({ code }) => c.var.user.blocks.includes(code))
    return c.json({
      listTitle: held.map(({ code, name }) => ({ division: code, divisionName: name, manager })),
    })
  })

  app.get('/rm-profile/v1.0/employee-account-types', c => {
    // An unknown HR code gives an empty page instead of an error. Hà gets one entry with `SME_RM2`
    // and group 7, while Lan, who has no RM code, gets three entries with null and group 3.
    const found = people.find(({ hrsCode }) => hrsCode === c.req.query('hrsCode'))
    const types = (found?.blocks ?? []).map((blockCode, index) => ({
      id: index + 1,
      hrsCode: found?.hrsCode,
      blockCode,
      levelRMCode: found?.code ? `${blockCode}_${found.level}` : null,
      titleGroupId: found?.code ? 7 : 3,
      isActive: true,
    }))
    return c.json(paginate(types, c.req.query('page'), c.req.query('size')))
  })

  app.post('/sale/v1.0/opportunities_onboarding/getTitle', async c => {
    const requested = await c.req.json<{ divisionCode: string }[]>()
    // Other divisions are dropped, so a request for SME and CIB returns one entry. Its inner
    // `division` lists the user's own blocks, for example "SME,INDIV,CIB" for Lan.
    const titles = requested.filter(({ divisionCode }) => divisionCode === 'SME')
    return c.json(
      titles.map(({ divisionCode }) => ({
        division: divisionCode,
        ruleDivision: {
          division: c.var.user.blocks.join(','),
          branch: visibleUnits(c.var.user).map(({ code }) => code),
          ruleAssign: ['SME_RM1', 'SME_RM2', 'SME_RM3', 'SME_RMTS'],
          view: ['ASSIGN', 'BRANCH'],
        },
      })),
    )
  })

  app.get('/admin/v1.0/functions/menu', c => {
    const { functions } = c.var.user
    // Omitted `functions` show the full menu, whereas an empty array would hide all of it. A group
    // is kept or dropped together with its children.
    return c.json(functionMenu.filter(({ name }) => !functions || functions.includes(name)))
  })

  app.get('/category/v1.0/blocks', c => c.json(paginate(blocks, c.req.query('page'), c.req.query('size'))))

  let lastRecord = 0
  app.post('/category/v1.0/rating-feature/crm/add', c => c.json({}))

  app.post('/category/v1.0/device/save-user-tracing', async c => {
    const records = await c.req.json<{ id?: number; endTime?: number }[]>()
    // Records that already have an id keep it, and the others are numbered from 1. Only the
    // counter survives between requests.
    const stored = records.map(record => ({ ...record, id: record.id ?? ++lastRecord }))
    // Puts records without an end time first. The sort is stable, so end times of 5, none and 7
    // come back as none, 5 and 7.
    return c.json(stored.sort((a, b) => Number(Boolean(a.endTime)) - Number(Boolean(b.endTime))))
  })
}
