import axios from 'axios'
import { buildConfig } from './buildConfig'

/** Lets the stand-in server sign the login data, because a web page can't keep the signing key secret. */
export async function signClaims(claims: object): Promise<string> {
  const { data } = await axios.post<unknown>(`${buildConfig.SALES_HUB_URL}/sign`, claims, { timeout: 10_000 })
  if (typeof data !== 'string' || !/^[\w-]+\.[\w-]+\.[\w-]+$/.test(data))
    throw new Error('Not a signed token')
  return data
}
