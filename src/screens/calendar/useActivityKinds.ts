import type { CommonItem } from '#/api/loginTypes'
import { asList, asText } from '#/api/readers'
import { useCommon } from '#/session/AppCommonProvider'
import { AppConstants } from '#/utils/constants'

/** A type of activity in the calendar, such as a call or a visit. */
export type CalendarActivityKind = {
  label: string
  value: string
  /** Suggested descriptions for activities of this type. */
  description: string[]
}

export function useActivityKinds() {
  const { listCommonByCode } = useCommon()
  const kinds = (listCommonByCode(AppConstants.COMMON_CODE.CALENDAR_CONFIG) ?? []).map(toActivityKind)
  return {
    kinds,
    labelOf: (code: string | null | undefined) => kinds.find(({ value }) => value === code)?.label ?? '',
  }
}

const toActivityKind = ({ code, value, description }: CommonItem): CalendarActivityKind => ({
  label: value ?? '',
  value: code,
  description: parseSuggestions(description),
})

/** Parses a JSON list of suggested descriptions. Returns an empty list if the text is invalid. */
function parseSuggestions(description: string | null | undefined): string[] {
  try {
    return asList(asText)(JSON.parse(description || '[]')).filter(Boolean)
  } catch {
    return []
  }
}
