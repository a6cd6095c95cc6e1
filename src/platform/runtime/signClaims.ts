import { requestToken } from '#/utils/requestToken'
import { buildConfig } from './buildConfig'

/** Signs what the life insurer is told about a seller. */
export async function signClaims(claims: object): Promise<string> {
  return requestToken(claims, buildConfig.TOKEN_SECRET_SALE_HUB)
}
