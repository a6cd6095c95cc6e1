import { createHmac, randomUUID } from 'node:crypto'
import { requestToken } from '../src/utils/requestToken'
import { build } from './build'
import type { Sandbox } from './helpers'
import { findUserByToken } from './session'
import { people } from './staff'

/** Maps each login token to the name of the user who logged in. */
const sellers = new Map<string, string>()

/** Returns the seller named in a request token, or undefined if the token's signature is invalid. */
function findSeller(token: string) {
  const [head, claims = '', signature] = token.split('.')
  const hmac = createHmac('sha256', build.TOKEN_SECRET_SALE_HUB).update(`${head}.${claims}`)
  if (hmac.digest('base64url') !== signature) return undefined
  const { sellerCode } = JSON.parse(Buffer.from(claims, 'base64url').toString())
  return people.find(({ hrsCode }) => hrsCode === sellerCode)
}

function htmlPage(title: string, content: string) {
  return `<!doctype html><html lang="vi"><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>${title}</title><style>body { font: 16px/1.5 sans-serif; margin: 96px auto; max-width: 640px; padding: 0 24px }
button { background: #0B7069; border: 0; border-radius: 8px; color: #fff; font: inherit; padding: 12px 24px }</style>
<h1>${title}</h1>${content}</html>`
}

/** Simulates the service and the web pages of the life insurer, which is not part of the bank. */
export function addInsurance(app: Sandbox) {
  // The browser must not know the signing key, so this server signs the tokens.
  app.post('/sales-hub/sign', async c =>
    c.text(requestToken(await c.req.json<object>(), build.TOKEN_SECRET_SALE_HUB)),
  )

  app.post('/sales-hub/v1/merchant/session/verify', async c => {
    const { requestToken } = await c.req.json<{ requestToken: string }>()
    const seller = findSeller(requestToken)
    const messsage = seller
      ? 'Chỉ chuyên viên quan hệ khách hàng mới được bán bảo hiểm'
      : 'Phiên đăng nhập không hợp lệ'
    if (!seller || seller.manages.length > 0) return c.json({ error_data: { messsage } }, 403)
    const loginToken = randomUUID()
    sellers.set(loginToken, seller.fullName)
    return c.json({ loginToken })
  })

  // The login token follows the "#" in the URL, so only a script in the page can read it.
  app.get('/sales-hub/view/merchant/sell-insurance/cancer', c =>
    c.html(
      htmlPage(
        'Bảo hiểm ung thư',
        `<p>Người bán: <b id="seller"></b></p><button>Tạo hợp đồng</button><script>
fetch('/sales-hub/seller/' + location.hash.split('=')[1]).then(answer => answer.text()).then(name => seller.textContent = name)
</script>`,
      ),
    ),
  )
  app.get('/sales-hub/seller/:token', c => c.text(sellers.get(c.req.param('token')) ?? ''))

  app.get('/bancas/home', c => {
    const user = findUserByToken(c.req.query('loginToken') ?? '')
    if (!user) return c.html(htmlPage('Phiên đăng nhập không hợp lệ', ''), 401)
    return c.html(
      htmlPage(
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
