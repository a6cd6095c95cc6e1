import { cbc } from '@noble/ciphers/aes.js'
import { md5, sha1 } from '@noble/hashes/legacy.js'
import { pbkdf2 } from '@noble/hashes/pbkdf2.js'
import { bytesToHex, concatBytes, hexToBytes, utf8ToBytes } from '@noble/hashes/utils.js'
import { randomBytes } from '#/platform/runtime/random'
import { encodeBase64, fromBase64, toBase64 } from './base64'
import { AppConstants } from './constants'
import { convertString } from './empty'

const SALT_LENGTH = 32
const IV_LENGTH = 16
const KEY_LENGTH = 32

function deriveKey(passPhrase: string, salt: Uint8Array): Uint8Array {
  return pbkdf2(sha1, passPhrase, salt, { c: 1989, dkLen: KEY_LENGTH })
}

/** Derives the key and initialisation vector like OpenSSL's `EVP_BytesToKey` with MD5 and one iteration. */
function deriveOpenSslKey(passPhrase: string, salt: Uint8Array) {
  const secret = concatBytes(utf8ToBytes(passPhrase), salt)
  const first = md5(secret)
  const second = md5(concatBytes(first, secret))
  const iv = md5(concatBytes(second, secret))
  return { key: concatBytes(first, second), iv }
}

export const aesHelper = {
  /**
   * Returns the salt and the initialisation vector as hexadecimal text, followed by the encrypted text as
   * Base64.
   */
  encrypt(passPhrase: string, text: string): string {
    const salt = randomBytes(SALT_LENGTH)
    const iv = randomBytes(IV_LENGTH)
    const cipherText = cbc(deriveKey(passPhrase, salt), iv).encrypt(utf8ToBytes(text))
    return bytesToHex(salt) + bytesToHex(iv) + toBase64(cipherText)
  },

  decrypt(passPhrase: string, encrypted: string): string {
    const ivStart = SALT_LENGTH * 2
    const cipherStart = ivStart + IV_LENGTH * 2
    const salt = hexToBytes(encrypted.slice(0, ivStart))
    const iv = hexToBytes(encrypted.slice(ivStart, cipherStart))
    const bytes = cbc(deriveKey(passPhrase, salt), iv).decrypt(fromBase64(encrypted.slice(cipherStart)))
    return new TextDecoder().decode(bytes)
  },

  /**
   * Encrypts a record. Waits two frames first, so that a loading indicator can appear before the encryption
   * freezes the app for a moment.
   */
  async encryptForUser(userName: string, record: object): Promise<string> {
    await new Promise(resolve => requestAnimationFrame(() => requestAnimationFrame(resolve)))
    return aesHelper.encrypt(encodeBase64(userName), JSON.stringify(record))
  },

  /**
   * Encrypts a value in OpenSSL's salted format, which the server expects. The result differs on every call.
   */
  encryptCustomerCode(code: string | number | null | undefined): string {
    const salt = randomBytes(8)
    const { key, iv } = deriveOpenSslKey(AppConstants.KEY_ENCRYPT_CUSTOMER_CODE, salt)
    return toBase64(
      concatBytes(utf8ToBytes('Salted__'), salt, cbc(key, iv).encrypt(utf8ToBytes(convertString(code)))),
    )
  },

  encodeBase64,
}
