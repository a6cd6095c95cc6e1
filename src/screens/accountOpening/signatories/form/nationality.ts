import { removeVietnamese } from '#/utils/text'
import type { RoleHolder } from '../roleHolder'
import countries from './countries.json'

const normalise = (name: string) => removeVietnamese(name).toLowerCase()

/** Returns the ISO code of a signatory's nationality, such as "VN" for "Viet Nam" or "Việt Nam". */
export const getNationalityIsoCode = ({ nationality }: RoleHolder): string | undefined =>
  Object.entries(countries).find(([, name]) => normalise(name) === normalise(nationality ?? ''))?.[0]

export const isValidNationality = (holder: RoleHolder) => getNationalityIsoCode(holder) !== undefined
