import axios from 'axios'
import { config } from '#/api/config'
import { signClaims } from '#/platform/signClaims'
import { AppConstants } from '#/utils/constants'

const SALES_HUB_URL = { loginSalesHub: 'v1/merchant/session/verify' }

/** The insurer's own service: neither the bank's token nor its headers go there. */
const salesHub = axios.create({
  baseURL: config.SALES_HUB_URL,
  timeout: 10_000,
  headers: { 'Content-Type': 'application/json' },
})

type Seller = { sellerCode: string; sellerName: string }

export const salesHubApi = {
  async loginSalesHub({ sellerCode, sellerName }: Seller) {
    const requestToken = await signClaims({
      merchantCode: AppConstants.MERCHANT_CODE,
      sellerCode,
      sellerName,
      merchantToken: null,
      tokenCreatedTime: Date.now(),
      mapping: '{}',
    })
    return salesHub.post<{ loginToken?: string }>(SALES_HUB_URL.loginSalesHub, { requestToken })
  },
}
