import { createHmac } from 'node:crypto'
import { expect, test } from 'vitest'
import { requestToken } from './requestToken'

test('the token contains the claims and a signature that can be verified with the secret', () => {
  const claims = { sellerName: 'Nguyễn Thu Hà >>> ???', merchantToken: null, mapping: '{}' }
  const [head = '', body = '', signature] = requestToken(claims, 'bí mật').split('.')
  const decoded = [head, body].map(part => Buffer.from(part, 'base64url').toString())
  expect(decoded).toEqual(['{"alg":"HS256","typ":"JWT"}', JSON.stringify(claims)])
  expect(signature).toBe(createHmac('sha256', 'bí mật').update(`${head}.${body}`).digest('base64url'))
})
