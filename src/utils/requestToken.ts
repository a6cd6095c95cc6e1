import { hmac } from '@noble/hashes/hmac.js'
import { sha256 } from '@noble/hashes/sha2.js'
import { utf8ToBytes } from '@noble/hashes/utils.js'
import { encodeBase64, toBase64 } from './base64'

const forUrl = (base64: string) => base64.replace(/\+/g, '-').replace(/\//g, '_').replace(/=/g, '')

/** Creates a JSON Web Token signed with HMAC-SHA256. */
export function requestToken(claims: object, secret: string): string {
  const parts = [{ alg: 'HS256', typ: 'JWT' }, claims].map(part => forUrl(encodeBase64(JSON.stringify(part))))
  const text = parts.join('.')
  return `${text}.${forUrl(toBase64(hmac(sha256, utf8ToBytes(secret), utf8ToBytes(text))))}`
}
