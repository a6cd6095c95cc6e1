import axios from 'axios'
import { config } from '#/api/config'
import { AppConstants } from '#/utils/constants'
import { requestToken } from './requestToken'

const SALES_HUB_URL = { loginSalesHub: 'v1/merchant/session/verify' }

/** The insurer's own service: neither the bank's token nor its headers go there. */
const salesHub = axios.create({
  baseURL: config.SALES_HUB_URL,
  timeout: 10_000,
  headers: { 'Content-Type': 'application/json' },
})

type Seller = { sellerCode: string; sellerName: string }

export const salesHubApi = {
  loginSalesHub({ sellerCode, sellerName }: Seller) {
    const claims = {
      merchantCode: AppConstants.MERCHANT_CODE,
      sellerCode,
      sellerName,
      merchantToken: null,
      tokenCreatedTime: Date.now(),
      mapping: '{}',
    }
    return salesHub.post<{ loginToken?: string }>(SALES_HUB_URL.loginSalesHub, {
      requestToken: requestToken(claims, config.TOKEN_SECRET_SALE_HUB),
    })
  },
}
