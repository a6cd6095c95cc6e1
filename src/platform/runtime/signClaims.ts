import { requestToken } from '#/utils/requestToken'
import { buildConfig } from './buildConfig'

/** Signs the data that identifies the user to the life insurer. */
export async function signClaims(claims: object): Promise<string> {
  return requestToken(claims, buildConfig.TOKEN_SECRET_SALE_HUB)
}
