import en from './en.json'
import vi from './vi.json'

export type Language = 'en' | 'vi'
type Texts = Record<string, string>

const tables: Record<Language, Texts> = { en, vi }
let language: Language = 'vi'

/** Sets the app's language: Vietnamese for "vi", English for any other code. */
export function setI18nConfig(languageCode: string | undefined): Language {
  language = languageCode === 'vi' ? 'vi' : 'en'
  return language
}

/**
 * Returns the text for a key in the current language. Falls back to the Vietnamese text, then to the key
 * itself. Placeholders such as `{{name}}` are replaced with `values`.
 */
export function translate(key: string, values?: Record<string, string | number>): string {
  const text = tables[language][key] ?? tables.vi[key] ?? key
  if (!values) return text
  return text.replace(/\{\{(\w+)\}\}/g, (whole, name: string) => String(values[name] ?? whole))
}
