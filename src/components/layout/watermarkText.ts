import type { BasicUserInfo, CommonItem } from '#/api/loginTypes'
import { convertString } from '#/utils/empty'

/** Returns the text of the watermark, or undefined if the watermark is turned off. */
export function watermarkText(settings: CommonItem[], user: BasicUserInfo | undefined, today: string) {
  const setting = (code: string) => convertString(settings.find(item => item.code === code)?.value)
  if (setting('TURN_ON') !== 'true') return undefined

  const field = setting('FIRST_PARAM')
  const name = convertString(new Map(Object.entries(user ?? {})).get(field)).toUpperCase()
  const head = name && `${name} - ${today}`
  const tail = setting('SECOND_PARAM') && `- ${setting('SECOND_PARAM')}    `
  return Array(7).fill(`${head} ${tail}`).join('  ')
}
