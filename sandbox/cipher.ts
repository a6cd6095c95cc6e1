import { createDecipheriv, createHash, pbkdf2Sync } from 'node:crypto'
import { build } from './build'

const HEAD = 'Salted__'

/** Decrypts a customer code: AES-256-CBC in OpenSSL's salted format, with a key derived by MD5. */
export function decryptCustomerCode(text: string) {
  const bytes = Buffer.from(text, 'base64')
  const salt = bytes.subarray(HEAD.length, 16)
  let block = Buffer.alloc(0)
  let keyAndIv = block
  while (keyAndIv.length < 48) {
    block = createHash('md5').update(block).update(build.KEY_ENCRYPT_CUSTOMER_CODE).update(salt).digest()
    keyAndIv = Buffer.concat([keyAndIv, block])
  }
  const decipher = createDecipheriv('aes-256-cbc', keyAndIv.subarray(0, 32), keyAndIv.subarray(32))
  return decipher.update(bytes.subarray(16), undefined, 'utf8') + decipher.final('utf8')
}

/**
 * Decrypts data that the app has encrypted with the user's name. `text` is a hexadecimal salt and
 * initialisation vector, followed by the AES-256-CBC data in Base64.
 */
export function decryptForUser(userName: string, text: string) {
  const [salt, iv] = [text.slice(0, 64), text.slice(64, 96)].map(part => Buffer.from(part, 'hex'))
  const passPhrase = Buffer.from(userName).toString('base64')
  const key = pbkdf2Sync(passPhrase, salt ?? '', 1989, 32, 'sha1')
  const decipher = createDecipheriv('aes-256-cbc', key, iv ?? null)
  return decipher.update(text.slice(96), 'base64', 'utf8') + decipher.final('utf8')
}
