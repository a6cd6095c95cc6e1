/*
 * Hands the provider's theme down to `useTheme`, which gets the default theme when there is no
 * provider above it.
 */
import { createContext, type ReactNode, use } from 'react'
import { type AppTheme, appThemes } from './themes'

const ThemeContext = createContext<AppTheme>(appThemes.default)

export function ThemeProvider({ theme, children }: { theme: AppTheme; children: ReactNode }) {
  return <ThemeContext value={theme}>{children}</ThemeContext>
}

export function useTheme() {
  return use(ThemeContext)
}
