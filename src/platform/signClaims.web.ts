import { buildConfig } from './buildConfig'

/** A page hides no secret from whoever opens it, so the server signs. */
export async function signClaims(claims: object): Promise<string> {
  const answer = await fetch(`${buildConfig.SALES_HUB_URL}/sign`, {
    method: 'POST',
    body: JSON.stringify(claims),
  })
  return answer.text()
}
