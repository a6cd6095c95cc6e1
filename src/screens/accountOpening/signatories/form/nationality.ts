import { removeVietnamese } from '#/utils/text'
import type { RoleHolder } from '../roleHolder'
import countries from './countries.json'

const fold = (name: string) => removeVietnamese(name).toLowerCase()

/** The ISO code of the country that a holder's nationality names in English; "Việt Nam" reads like that, too. */
export const getNationalityIsoCode = ({ nationality }: RoleHolder): string | undefined =>
  Object.entries(countries).find(([, name]) => fold(name) === fold(nationality ?? ''))?.[0]

export const isValidNationality = (holder: RoleHolder) => getNationalityIsoCode(holder) !== undefined
