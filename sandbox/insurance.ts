import { createHmac, randomUUID } from 'node:crypto'
import { requestToken } from '../src/utils/requestToken'
import { build } from './build'
import type { Sandbox } from './helpers'
import { userOf } from './session'
import { people } from './staff'

/** Who sells, by the token that the hub has given out. */
const sellers = new Map<string, string>()

/** The seller that a request token names, when it is signed with the secret that both sides know. */
function verify(token: string) {
  const [head, claims = '', signature] = token.split('.')
  const hmac = createHmac('sha256', build.TOKEN_SECRET_SALE_HUB).update(`${head}.${claims}`)
  if (hmac.digest('base64url') !== signature) return undefined
  const { sellerCode } = JSON.parse(Buffer.from(claims, 'base64url').toString())
  return people.find(({ hrsCode }) => hrsCode === sellerCode)
}

function pageOf(title: string, content: string) {
  return `<!doctype html><html lang="vi"><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>${title}</title><style>body { font: 16px/1.5 sans-serif; margin: 96px auto; max-width: 640px; padding: 0 24px }
button { background: #0B7069; border: 0; border-radius: 8px; color: #fff; font: inherit; padding: 12px 24px }</style>
<h1>${title}</h1>${content}</html>`
}

/** The life insurer: a service and pages of its own, outside the bank. */
export function addInsurance(app: Sandbox) {
  // For the browser, which holds no secret of its own.
  app.post('/sales-hub/sign', async c =>
    c.text(requestToken(await c.req.json<object>(), build.TOKEN_SECRET_SALE_HUB)),
  )

  app.post('/sales-hub/v1/merchant/session/verify', async c => {
    const { requestToken } = await c.req.json<{ requestToken: string }>()
    const seller = verify(requestToken)
    const messsage = seller
      ? 'Chỉ chuyên viên quan hệ khách hàng mới được bán bảo hiểm'
      : 'Phiên đăng nhập không hợp lệ'
    if (!seller || seller.manages.length > 0) return c.json({ error_data: { messsage } }, 403)
    const loginToken = randomUUID()
    sellers.set(loginToken, seller.fullName)
    return c.json({ loginToken })
  })

  // The token stands behind the "#", which never reaches a server, so the page asks for its seller itself.
  app.get('/sales-hub/view/merchant/sell-insurance/cancer', c =>
    c.html(
      pageOf(
        'Bảo hiểm ung thư',
        `<p>Người bán: <b id="seller"></b></p><button>Tạo hợp đồng</button><script>
fetch('/sales-hub/seller/' + location.hash.split('=')[1]).then(answer => answer.text()).then(name => seller.textContent = name)
</script>`,
      ),
    ),
  )
  app.get('/sales-hub/seller/:token', c => c.text(sellers.get(c.req.param('token')) ?? ''))

  app.get('/bancas/home', c => {
    const user = userOf(c.req.query('loginToken') ?? '')
    if (!user) return c.html(pageOf('Phiên đăng nhập không hợp lệ', ''), 401)
    return c.html(
      pageOf(
        'Minh hoạ quyền lợi bảo hiểm',
        `<p>Tư vấn viên: <b>${user.fullName}</b></p><button onclick="leave()">Về trang chính</button><script>
function leave() {
  (window.ReactNativeWebView ?? parent).postMessage(JSON.stringify({ type: 'BACK_HOME' }), '*')
}
</script>`,
      ),
    )
  })
}
