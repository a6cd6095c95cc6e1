import axios from 'axios'
import { buildConfig } from './buildConfig'

/** A page hides no secret from whoever opens it, so the stand-in signs; with a real insurer this fails. */
export async function signClaims(claims: object): Promise<string> {
  const { data } = await axios.post<unknown>(`${buildConfig.SALES_HUB_URL}/sign`, claims, { timeout: 10_000 })
  if (typeof data !== 'string' || !/^[\w-]+\.[\w-]+\.[\w-]+$/.test(data))
    throw new Error('Not a signed token')
  return data
}
