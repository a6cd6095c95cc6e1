import { createContext, type ReactNode, use, useEffect, useState } from 'react'
import { config } from '#/api/config'
import { type Language, setI18nConfig } from '#/i18n/translate'
import { storage } from '#/platform/device/storage'
import { ThemeProvider } from '#/theme/ThemeProvider'
import { getThemeFromName, type ThemeName } from '#/theme/themes'
import { AppConstants } from '#/utils/constants'

type Preferences = { theme: ThemeName; language: Language }

const { PREFERENCES_KEY } = AppConstants.ASYNC_STORAGE_KEY

async function readPreferences(): Promise<Preferences> {
  let stored: Partial<Record<keyof Preferences, string>> = {}
  try {
    stored = JSON.parse((await storage.getItem(PREFERENCES_KEY)) ?? 'null') ?? {}
  } catch {
    // Use the defaults if the stored preferences can't be parsed.
  }
  const language = setI18nConfig(stored.language ?? config.DEFAULT_LANGUAGE_CODE)
  return { theme: getThemeFromName(stored.theme).name, language }
}

const PreferencesContext = createContext<
  (Preferences & { setPreferences: (change: Partial<Preferences>) => void }) | undefined
>(undefined)

/**
 * Loads the language and theme stored on this device, and provides them. Renders nothing until they are
 * loaded.
 */
export function PreferencesProvider({ children }: { children: ReactNode }) {
  const [preferences, setState] = useState<Preferences>()
  useEffect(() => {
    readPreferences().then(setState)
  }, [])
  if (!preferences) return null

  const setPreferences = (change: Partial<Preferences>) => {
    const next = { ...preferences, ...change }
    setI18nConfig(next.language)
    storage.setItem(PREFERENCES_KEY, JSON.stringify(next))
    setState(next)
  }
  return (
    <ThemeProvider theme={getThemeFromName(preferences.theme)}>
      <PreferencesContext value={{ ...preferences, setPreferences }}>{children}</PreferencesContext>
    </ThemeProvider>
  )
}

export function usePreferences() {
  const preferences = use(PreferencesContext)
  if (!preferences) throw new Error('usePreferences must be used inside PreferencesProvider')
  return preferences
}
