import { createDecipheriv, createHash } from 'node:crypto'
import { build } from './build'

const HEAD = 'Salted__'

/** Reads a code that travels encrypted: Base64 of OpenSSL's salted form, AES-256-CBC, key from MD5. */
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
