import axios, { type AxiosRequestConfig } from 'axios'
import { translate } from '#/i18n/translate'
import { uuid } from '#/platform/runtime/random'
import { type AppError, appError, unusableAnswer } from './appError'
import { apiServiceConfig, config } from './config'
import { createAppError, toAppError } from './createAppError'
import { raiseSessionExpired } from './sessionExpiry'

export type Token = { access_token: string; token_type: string; expires_in: number; refresh_token: string }
export type Query = Record<string, unknown>
export type RequestOptions = Pick<AxiosRequestConfig, 'headers' | 'params' | 'signal' | 'timeout'>
/** None where a code was refused as a part of it: nothing is sent then. */
type Path = string | undefined
export type RawAnswer = { status: number; body: string }

const never = new Promise<never>(() => {})

/**
 * The one way to the back end. The token lives here and nowhere else. What was asked in a session that has
 * ended since reaches nobody: neither its answer nor its failure can meet the next user.
 */
export class ApiClient {
  private token: Token | undefined
  private refresh: (refreshToken: string) => Promise<Token> = () => never
  private refreshAt = 0
  private expiresAt = 0
  private refusals = 0
  private refreshing: Promise<boolean> | undefined
  private loop: ReturnType<typeof setInterval> | undefined
  private session = 0

  get(path: Path, params?: Query, options?: RequestOptions) {
    return this.request({ ...options, method: 'GET', url: path, params })
  }

  delete(path: Path, params?: Query, options?: RequestOptions) {
    return this.request({ ...options, method: 'DELETE', url: path, params })
  }

  post(path: Path, body?: unknown, options?: RequestOptions) {
    return this.request({ ...options, method: 'POST', url: path, data: body })
  }

  put(path: Path, body?: unknown, options?: RequestOptions) {
    return this.request({ ...options, method: 'PUT', url: path, data: body })
  }

  /** Settles with the raw answer whatever its status; fails only when the request itself fails. */
  async postFormData(path: string, form: FormData): Promise<RawAnswer> {
    const { status, data } = await this.send<string>({
      method: 'POST',
      url: path,
      data: form,
      headers: { 'Content-Type': 'multipart/form-data', Accept: 'application/json, text/plain, */*' },
      validateStatus: () => true,
      transformResponse: body => body,
    })
    return { status, body: data }
  }

  /** The text of the authorisation header; one blank before login. */
  getToken() {
    return `${this.token?.token_type ?? ''} ${this.token?.access_token ?? ''}`
  }

  getAccessToken() {
    return this.token?.access_token
  }

  /** Returns the headers that authorise a request. Replaces an expired token first. */
  async getHeaders() {
    if (this.token) await this.replaceExpiredToken()
    return { Authorization: this.getToken(), clientMessageId: uuid() }
  }

  setAuthorization(token: Token) {
    this.token = token
    this.refusals = 0
    this.expiresAt = Date.now() + token.expires_in * 1000
    this.refreshAt = this.expiresAt - Math.min(60, token.expires_in / 10) * 1000
  }

  startActionRefreshToken(refresh: (refreshToken: string) => Promise<Token>) {
    this.refresh = refresh
    this.appBecomeForeGround()
  }

  stopActionRefreshToken() {
    clearInterval(this.loop)
    this.loop = undefined
  }

  /** The clock goes on while the application rests, so only the ticking stops. */
  appBecomeBackground() {
    this.stopActionRefreshToken()
  }

  appBecomeForeGround() {
    this.stopActionRefreshToken()
    if (!this.token) return
    this.loop = setInterval(() => this.refreshWhenDue(), 1000)
    this.refreshWhenDue()
  }

  /** Forgets the token and everything still under way. */
  endSession() {
    this.session += 1
    this.stopActionRefreshToken()
    this.token = undefined
    this.refreshing = undefined
  }

  private refreshWhenDue() {
    if (Date.now() >= this.refreshAt) this.refreshNow()
  }

  /** Tells whether there is a new token. All who ask meanwhile share one try. */
  private refreshNow() {
    if (this.token) this.refreshing ??= this.refreshToken(this.token)
    return this.refreshing
  }

  private async refreshToken({ refresh_token, expires_in }: Token) {
    try {
      this.setAuthorization(await this.refresh(refresh_token))
      return true
    } catch (error) {
      // What a request tries ahead of time brings the session's end no nearer.
      if (Date.now() >= this.refreshAt) {
        if (isRefusal(toAppError(error))) this.refusals += 1
        this.refreshAt = Date.now() + Math.min(20, expires_in / 30) * 1000
        if (this.refusals >= apiServiceConfig.NUMBER_RETRY_REFRESH_TOKEN) raiseSessionExpired()
      }
      return false
    } finally {
      this.refreshing = undefined
    }
  }

  /** A token can run out while the application rests. Sent all the same, it would end the session. */
  private async replaceExpiredToken() {
    if (Date.now() < this.expiresAt) return
    // The first may have failed because the network wakes up later than the application.
    const hasToken = (await this.refreshNow()) || (await this.refreshNow())
    if (!hasToken) throw new Error('Network Error')
  }

  private async request(request: AxiosRequestConfig) {
    const { data } = await this.send<unknown>({
      ...request,
      transformResponse: (body, headers) => decode(body, `${headers['content-type']}`),
    })
    return data
  }

  private async send<Body>(request: AxiosRequestConfig) {
    if (request.url === undefined) throw unusableAnswer()
    const answer = await this.exchange<Body>(request)
    // A proxy on the way puts a page of its own in place of the answer, with the status of a success.
    if (answer.status < 300 && /^text\/html/i.test(`${answer.headers['content-type']}`))
      throw unusableAnswer()
    return answer
  }

  private async exchange<Body>({ url, timeout, headers, ...request }: AxiosRequestConfig) {
    const { session } = this
    try {
      // Calls about tokens bring their own authorisation.
      const common = headers?.Authorization ? { clientMessageId: uuid() } : await this.getHeaders()
      const call = axios.request<Body>({
        ...request,
        url: `${config.BASE_URL}${url}`,
        responseType: 'text',
        // The token is the only credential. Asking the browser for a cookie first would hold every request back.
        withXSRFToken: false,
        headers: { ...common, ...headers },
      })
      const answer = await withTimeOut(call, timeout || apiServiceConfig.TIME_OUT)
      return session === this.session ? answer : await never
    } catch (failure) {
      const error = session === this.session && createAppError('API_ERROR', failure)
      // An expired token ends the session while its error record is being made.
      if (error && session === this.session) throw error
      return never
    }
  }
}

/** Whether the server has read the token and says no. It hasn't with a time-out (408) or a full queue (429). */
const isRefusal = ({ code }: AppError) => code >= 400 && code < 500 && code !== 408 && code !== 429

/** JSON where the body is JSON, whatever it is called. Digits that are a text, or too many for a number, stay a text. */
function decode(body: string | undefined, type: string): unknown {
  if (!body) return undefined
  try {
    const value: unknown = JSON.parse(body)
    const isText = typeof value === 'number' && (!type.includes('json') || `${value}` !== body.trim())
    return isText ? body : value
  } catch {
    return body
  }
}

/** The call itself goes on; an answer that comes later is ignored. */
async function withTimeOut<Answer>(call: Promise<Answer>, milliseconds: number) {
  let timer: ReturnType<typeof setTimeout> | undefined
  const timeOut = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(appError(translate('request_timeout'))), milliseconds)
  })
  try {
    return await Promise.race([call, timeOut])
  } finally {
    clearTimeout(timer)
  }
}

export const apiClient = new ApiClient()
