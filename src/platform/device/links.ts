import { openAddress } from './openAddress'

type Text = string | null | undefined

/** Splits a text that may contain several phone numbers or e-mail addresses. */
const partsOf = (text: Text) => (text ?? '').split(/[/,;\n]| - /)

export function phoneNumber(text: Text) {
  const number = partsOf(text)
    .map(part => part.replace(/[\s.()[\]-]/g, ''))
    .filter(part => /^\+?\d{1,15}$/.test(part))
    .reduce((begun, part) => {
      // If `begun` is already a complete phone number, ignore `part`.
      if (/^[1-9]\d{6}|\d{9}/.test(begun)) return begun
      // A separator can be inside a phone number, as in "090/1234567". Join `begun` and `part`, unless `part`
      // is a complete phone number.
      return /^[+0]\d{8}/.test(part) ? part : begun + part
    }, '')
  return /\d{3}/.test(number) ? number : undefined
}

export function mailAddress(text: Text) {
  const matches = partsOf(text).map(part => part.trim().match(/^([^\s@]+)@([a-z\d-]+(?:\.[a-z\d-]+)+)$/i))
  const [, name, host] = matches.find(Boolean) ?? []
  return name && host ? `${encodeURIComponent(name)}@${host}` : undefined
}

function webAddress(text: Text) {
  const address = (text ?? '').trim()
  try {
    const url = new URL(/^[a-z][a-z\d+.-]*:\/\//i.test(address) ? address : `https://${address}`)
    const isPlausible = /^https?:$/.test(url.protocol) && /[^.]\.[^.]/.test(url.hostname) && !url.username
    return isPlausible ? url.href : undefined
  } catch {
    return undefined
  }
}

async function open(scheme: string, address: string | undefined) {
  return address !== undefined && openAddress(scheme + address)
}

// If the phone number, e-mail address or URL isn't valid, these functions open nothing and resolve to false.
export const callPhone = (number: Text): Promise<boolean> => open('tel:', phoneNumber(number))
export const sendSms = (number: Text): Promise<boolean> => open('sms:', phoneNumber(number))
export const sendMail = (address: Text): Promise<boolean> => open('mailto:', mailAddress(address))
export const openWebsite = (address: Text): Promise<boolean> => open('', webAddress(address))
