import { createDecipheriv, createHash, pbkdf2Sync } from 'node:crypto'
import { expect, test } from 'vitest'
import { aesHelper } from '#/utils/aesHelper'
import { AppConstants } from '#/utils/constants'

test('encrypt returns salt, initialisation vector and encrypted text, which decrypt can read', () => {
  const text = '{"hoTen":"Nguyễn Thị Ánh"}'
  const encrypted = aesHelper.encrypt('mật khẩu', text)
  const [, salt = '', iv = '', cipherText = ''] =
    /^([\da-f]{64})([\da-f]{32})([\w+/]+=*)$/.exec(encrypted) ?? []

  const key = pbkdf2Sync('mật khẩu', Buffer.from(salt, 'hex'), 1989, 32, 'sha1')
  const decipher = createDecipheriv('aes-256-cbc', key, Buffer.from(iv, 'hex'))
  expect(decipher.update(cipherText, 'base64', 'utf8') + decipher.final('utf8')).toBe(text)

  expect(aesHelper.decrypt('mật khẩu', encrypted)).toBe(text)
  expect(aesHelper.encrypt('mật khẩu', text)).not.toBe(encrypted)
})

function openSslDecrypt(passPhrase: string, encrypted: string): string {
  const bytes = Buffer.from(encrypted, 'base64')
  expect(bytes.toString('latin1', 0, 8)).toBe('Salted__')
  const secret = Buffer.concat([Buffer.from(passPhrase), bytes.subarray(8, 16)])
  let material = Buffer.alloc(0)
  while (material.length < 48) {
    const previous = material.subarray(-16)
    material = Buffer.concat([material, createHash('md5').update(previous).update(secret).digest()])
  }
  const decipher = createDecipheriv('aes-256-cbc', material.subarray(0, 32), material.subarray(32))
  return decipher.update(bytes.subarray(16), undefined, 'utf8') + decipher.final('utf8')
}

test.each([
  ['0102030405', '0102030405'],
  ['Mã số 12', 'Mã số 12'],
  ['', ''],
  [undefined, ''],
  [null, ''],
  [123, '123'],
])('encryptCustomerCode of %s can be read with the shared pass phrase', (code, expected) => {
  const encrypted = aesHelper.encryptCustomerCode(code)
  expect(openSslDecrypt(AppConstants.KEY_ENCRYPT_CUSTOMER_CODE, encrypted)).toBe(expected)
  expect(aesHelper.encryptCustomerCode(code)).not.toBe(encrypted)
})

test('encodeBase64 encodes the UTF-8 bytes', () => {
  expect(aesHelper.encodeBase64('nguyễn.an:mật khẩu')).toBe(
    Buffer.from('nguyễn.an:mật khẩu').toString('base64'),
  )
})
