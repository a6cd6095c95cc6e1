import { COLORS, colors } from './tokens'

/** What a theme changes is the frame around the sheets; the sheets themselves look the same in both. */
type Frame = {
  ground: string
  rule: string
  ink: string
  quiet: string
  chosen: string
  chosenGround: string
  onChosen: string
}

export type AppTheme = { name: ThemeName; colors: typeof colors; frame: Frame }
export type ThemeName = 'default' | 'dark'

export const appThemes: Record<ThemeName, AppTheme> = {
  default: {
    name: 'default',
    colors,
    frame: {
      ground: colors.white,
      rule: colors.borderGrey,
      ink: colors.black,
      quiet: COLORS.labelTextColor,
      chosen: colors.primary,
      chosenGround: colors.primary,
      onChosen: colors.white,
    },
  },
  dark: {
    name: 'dark',
    colors,
    frame: {
      ground: COLORS.blueGrey1000,
      rule: COLORS.primaryColorDark,
      ink: colors.white,
      quiet: colors.lightBlue,
      chosen: colors.white,
      chosenGround: colors.lightBlue,
      onChosen: COLORS.blueGrey1000,
    },
  },
}

/** A name that no theme has gives the default one. */
export function getThemeFromName(name: string | undefined): AppTheme {
  return name === 'dark' ? appThemes.dark : appThemes.default
}
