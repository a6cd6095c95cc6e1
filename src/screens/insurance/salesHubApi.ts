import axios, { isAxiosError } from 'axios'
import { appError } from '#/api/appError'
import { config } from '#/api/config'
import { signClaims } from '#/platform/runtime/signClaims'
import { AppConstants } from '#/utils/constants'
import { getValue } from '#/utils/empty'

const SALES_HUB_URL = { loginSalesHub: 'v1/merchant/session/verify' }

/**
 * Client for the insurer's server. Separate from `apiClient`, so that the bank's token and headers aren't
 * sent to the insurer.
 */
const salesHub = axios.create({
  baseURL: config.SALES_HUB_URL,
  timeout: 10_000,
  headers: { 'Content-Type': 'application/json' },
})

type Seller = { sellerCode: string; sellerName: string }

export const salesHubApi = {
  /** Returns the login token for the insurer's sales page, or "" if the response has none. */
  loginSalesHub: (seller: Seller) =>
    verify(seller).then(({ data }) => textAt(data, 'loginToken'), throwInsurerError),
}

async function verify({ sellerCode, sellerName }: Seller) {
  const requestToken = await signClaims({
    merchantCode: AppConstants.MERCHANT_CODE,
    sellerCode,
    sellerName,
    merchantToken: null,
    tokenCreatedTime: Date.now(),
    mapping: '{}',
  })
  return salesHub.post<unknown>(SALES_HUB_URL.loginSalesHub, { requestToken })
}

/** Throws an error with the insurer's message, or with a general one if the response has none. */
function throwInsurerError(error: unknown): never {
  const response = isAxiosError<unknown>(error) ? error.response?.data : undefined
  throw appError(textAt(response, 'error_data.messsage') || 'Đã có lỗi xảy ra')
}

/** Returns the text at `path` in the response, or "" if there is none. */
function textAt(response: unknown, path: string) {
  const text: unknown = getValue(response, path, '')
  return typeof text === 'string' ? text : ''
}
