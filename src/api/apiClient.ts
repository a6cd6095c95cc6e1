import axios, { type AxiosRequestConfig } from 'axios'
import { translate } from '#/i18n/translate'
import { IDLE_TIME_OUT } from '#/platform/files/downloadSignal'
import { uuid } from '#/platform/runtime/random'
import { type AppError, appError, invalidResponseError } from './appError'
import { apiServiceConfig, config } from './config'
import { createAppError, toAppError } from './createAppError'
import { reportSessionExpired } from './sessionExpiry'

export type Token = { access_token: string; token_type: string; expires_in: number; refresh_token: string }
export type Query = Record<string, unknown>
export type RequestOptions = Pick<AxiosRequestConfig, 'headers' | 'params' | 'signal' | 'timeout'>
/** URL path of a request. If it is undefined, the request fails without being sent. */
type Path = string | undefined
export type RawResponse = { status: number; body: string }

const never = new Promise<never>(() => {})

/**
 * Sends requests to the server and stores the access token. Responses that arrive after the end of the
 * session are ignored.
 */
export class ApiClient {
  private token: Token | undefined
  private refresh: (refreshToken: string) => Promise<Token> = () => never
  private refreshAt = 0
  private expiresAt = 0
  private checkedAt = 0
  private rejections = 0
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

  /** Also resolves if the server responds with an error status, so the caller must check `status`. */
  async postFormData(path: string, form: FormData): Promise<RawResponse> {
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

  /** Returns the value of the `Authorization` header, or a single space if the user isn't logged in. */
  getToken() {
    return `${this.token?.token_type ?? ''} ${this.token?.access_token ?? ''}`
  }

  getAccessToken() {
    return this.token?.access_token
  }

  /** Returns the headers for a request. An expired token is renewed first. */
  async getHeaders() {
    if (this.token) await this.replaceExpiredToken()
    return { Authorization: this.getToken(), clientMessageId: uuid() }
  }

  /** Returns the headers for a download. Fails if an expired token isn't renewed within five seconds. */
  getDownloadHeaders() {
    return withTimeOut(this.getHeaders(), IDLE_TIME_OUT)
  }

  setAuthorization(token: Token) {
    this.token = token
    this.rejections = 0
    this.checkedAt = Date.now()
    this.expiresAt = this.checkedAt + token.expires_in * 1000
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

  /** Stops the timer that renews the token. */
  appBecomeBackground() {
    this.stopActionRefreshToken()
  }

  appBecomeForeGround() {
    this.stopActionRefreshToken()
    if (!this.token) return
    this.loop = setInterval(() => this.refreshWhenDue(), 1000)
    this.refreshWhenDue()
  }

  /** Deletes the token. The responses to all pending requests are ignored. */
  endSession() {
    this.session += 1
    this.stopActionRefreshToken()
    this.token = undefined
    this.refreshing = undefined
  }

  private refreshWhenDue() {
    const now = Date.now()
    if (now < this.checkedAt) {
      // The clock was set back. Refresh now, because the time since the previous check is unknown.
      this.expiresAt += now - this.checkedAt
      this.refreshAt = now
    }
    this.checkedAt = now
    if (now >= this.refreshAt) this.refreshNow()
  }

  /** Resolves to true if a new token was received. Concurrent calls share one request. */
  private refreshNow() {
    if (this.token) this.refreshing ??= this.refreshToken(this.token)
    return this.refreshing
  }

  private async refreshToken({ refresh_token, expires_in }: Token) {
    try {
      this.setAuthorization(await this.refresh(refresh_token))
      return true
    } catch (error) {
      // The session ends when the server has refused several times to renew the token. Refusals within 20
      // seconds count as one.
      if (Date.now() >= this.refreshAt) {
        if (isTokenRejected(toAppError(error))) this.rejections += 1
        this.refreshAt = Date.now() + Math.min(20, expires_in / 30) * 1000
        if (this.rejections >= apiServiceConfig.NUMBER_RETRY_REFRESH_TOKEN) reportSessionExpired()
      }
      return false
    } finally {
      this.refreshing = undefined
    }
  }

  /**
   * Renews the token if it has expired, for example while the app was in the background. Sending an expired
   * token would end the session.
   */
  private async replaceExpiredToken() {
    if (Date.now() < this.expiresAt) return
    // Try twice: the network may not be ready when the app returns to the foreground.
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
    if (request.url === undefined) throw invalidResponseError()
    const answer = await this.exchange<Body>(request)
    // A proxy can replace the response with an HTML page of its own and still report success.
    if (answer.status < 300 && /^text\/html/i.test(`${answer.headers['content-type']}`))
      throw invalidResponseError()
    return answer
  }

  private async exchange<Body>({ url, timeout, headers, ...request }: AxiosRequestConfig) {
    const { session } = this
    try {
      // Login, token renewal and logout set their own `Authorization` header.
      const common = headers?.Authorization ? { clientMessageId: uuid() } : await this.getHeaders()
      const call = axios.request<Body>({
        ...request,
        url: `${config.BASE_URL}${url}`,
        responseType: 'text',
        // The server doesn't need an XSRF cookie. Looking for one would delay the request.
        withXSRFToken: false,
        headers: { ...common, ...headers },
      })
      const answer = await withTimeOut(call, timeout || apiServiceConfig.TIME_OUT)
      return session === this.session ? answer : await never
    } catch (failure) {
      const error = session === this.session && createAppError('API_ERROR', failure)
      // `createAppError` may have ended the session because the server rejected the token. Don't report
      // errors of an ended session.
      if (error && session === this.session) throw error
      return never
    }
  }
}

/**
 * Whether the server has rejected the token. A time-out (408) or too many requests (429) say nothing about
 * the token.
 */
const isTokenRejected = ({ code }: AppError) => code >= 400 && code < 500 && code !== 408 && code !== 429

/**
 * Parses the response body if it is JSON. A body that is just one long number stays text, because JavaScript
 * would round it.
 */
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

/** Rejects if `call` takes too long. The request itself continues, but its response is ignored. */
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
