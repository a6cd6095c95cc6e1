import { COLORS, colors } from './tokens'

/** Colours that differ between the themes, mainly those of the header and the tab bar. */
type Frame = {
  background: string
  rule: string
  text: string
  secondaryText: string
  chosen: string
  selectedBackground: string
  selectedText: string
}

export type AppTheme = { name: ThemeName; colors: typeof colors; frame: Frame }
export type ThemeName = 'default' | 'dark'

export const appThemes: Record<ThemeName, AppTheme> = {
  default: {
    name: 'default',
    colors,
    frame: {
      background: colors.white,
      rule: colors.borderGrey,
      text: colors.black,
      secondaryText: COLORS.labelTextColor,
      chosen: colors.primary,
      selectedBackground: colors.primary,
      selectedText: colors.white,
    },
  },
  dark: {
    name: 'dark',
    colors,
    frame: {
      background: COLORS.blueGrey1000,
      rule: COLORS.primaryColorDark,
      text: colors.white,
      secondaryText: colors.lightBlue,
      chosen: colors.white,
      selectedBackground: colors.lightBlue,
      selectedText: COLORS.blueGrey1000,
    },
  },
}

/** Returns the default theme if there is none with this name. */
export function getThemeFromName(name: string | undefined): AppTheme {
  return name === 'dark' ? appThemes.dark : appThemes.default
}
