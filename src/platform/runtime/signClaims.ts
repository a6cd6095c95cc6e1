import { requestToken } from '#/utils/requestToken'
import { buildConfig } from './buildConfig'

/** Signs the login data for the life insurer's sales page. */
export async function signClaims(claims: object): Promise<string> {
  return requestToken(claims, buildConfig.TOKEN_SECRET_SALE_HUB)
}
