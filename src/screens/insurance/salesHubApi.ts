import axios, { isAxiosError } from 'axios'
import { appError } from '#/api/appError'
import { config } from '#/api/config'
import { signClaims } from '#/platform/runtime/signClaims'
import { AppConstants } from '#/utils/constants'
import { getValue } from '#/utils/empty'

const SALES_HUB_URL = { loginSalesHub: 'v1/merchant/session/verify' }

/** The insurer's own service: neither the bank's token nor its headers go there. */
const salesHub = axios.create({
  baseURL: config.SALES_HUB_URL,
  timeout: 10_000,
  headers: { 'Content-Type': 'application/json' },
})

type Seller = { sellerCode: string; sellerName: string }

export const salesHubApi = {
  /** The hub's token for its pages; "" where it gives none. */
  loginSalesHub: (seller: Seller) => verify(seller).then(({ data }) => textAt(data, 'loginToken'), fail),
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

/** Turns the insurer's refusal into what the user is told. */
function fail(error: unknown): never {
  const answer = isAxiosError<unknown>(error) ? error.response?.data : undefined
  throw appError(textAt(answer, 'error_data.messsage') || 'Đã có lỗi xảy ra')
}

/** An answer of any other shape than the expected one only lacks the text. */
function textAt(answer: unknown, path: string) {
  const text: unknown = getValue(answer, path, '')
  return typeof text === 'string' ? text : ''
}
