import en from './en.json'
import vi from './vi.json'

export type Language = 'en' | 'vi'
type Texts = Record<string, string>

const tables: Record<Language, Texts> = { en, vi }
let language: Language = 'vi'

/** Chooses the table of texts; any code but "vi" speaks English. */
export function setI18nConfig(languageCode: string | undefined): Language {
  language = languageCode === 'vi' ? 'vi' : 'en'
  return language
}

/**
 * The text of a key in the chosen language. What the English table lacks reads in Vietnamese, and a key
 * that no table has shows itself. Values replace their names in double braces.
 */
export function translate(key: string, values?: Record<string, string | number>): string {
  const text = tables[language][key] ?? tables.vi[key] ?? key
  if (!values) return text
  return text.replace(/\{\{(\w+)\}\}/g, (whole, name: string) => String(values[name] ?? whole))
}
