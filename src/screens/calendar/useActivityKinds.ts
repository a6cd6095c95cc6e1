import type { CommonItem } from '#/api/loginTypes'
import { asList, asText } from '#/api/readers'
import { useCommon } from '#/session/AppCommonProvider'
import { AppConstants } from '#/utils/constants'

/** What an RM can put into the calendar: a call, a visit, … */
export type CalendarActivityKind = {
  label: string
  value: string
  /** Texts that fill in a description at a touch. */
  description: string[]
}

export function useActivityKinds() {
  const { listCommonByCode } = useCommon()
  const kinds = (listCommonByCode(AppConstants.COMMON_CODE.CALENDAR_CONFIG) ?? []).map(kindOf)
  return {
    kinds,
    labelOf: (code: string | null | undefined) => kinds.find(({ value }) => value === code)?.label ?? '',
  }
}

const kindOf = ({ code, value, description }: CommonItem): CalendarActivityKind => ({
  label: value ?? '',
  value: code,
  description: hintsOf(description),
})

/** The hints travel as a JSON list in a text; anything else holds none. */
function hintsOf(description: string | null | undefined): string[] {
  try {
    return asList(asText)(JSON.parse(description || '[]')).filter(Boolean)
  } catch {
    return []
  }
}
