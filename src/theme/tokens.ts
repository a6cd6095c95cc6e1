/*
 * Defines the constants for colours, text, spacing, shapes and timing that the themes and the
 * animations draw on. They are plain values fixed at load time, so a change of theme doesn't alter
 * them; `themes.ts` picks different entries for the frame instead. `as const` keeps the literal
 * types, so `typeof colors` in `AppTheme` accepts only these exact colour values.
 */
import type { TextStyle, ViewStyle } from 'react-native'

/** Colours by name. Shared by both themes. */
export const colors = {
  black: '#000000',
  white: '#FFFFFF',
  primaryBlue: '#5E81F4',
  clearBlue: '#EFF2FE',
  lightBlue: '#BFCDFB',
  BluePrimary: '#141ED2',
  lightGrey: '#D8D8D8',
  grey: '#86868F',
  borderGrey: '#EBEBEC',
  darkRed: '#FF808B',
  darkYellow: '#F4BE5E',
  darkGreen: '#58CF8D',
  lightRed: '#FFD9DC',
  lightYellow: '#FFE5CE',
  lightGreen: '#CDF1DD',
  coralRed: '#FF3446',
  red: '#C4273B',
  primary: '#3556D6',
  clearBlue50: '#F7F9FF',
  rowBlue: '#F3F6FF',
  greyBorder: '#C9D0DC',
  backgroundButton: '#E3E9FE',
  whisper: '#F4F5FA',
  texasRose: '#8F5600',
  label: '#101A40',
  codeLink: '#342BED',
  fieldBorder: '#CCD6DE',
  placeholder: '#9D9D9D',
  disabledVeil: '#F5F5F5CC',
  leadStatus: '#2EC070',
  activityRow: '#ECECF2',
  activityRule: '#C0C0C0',
  activityCall: '#19B960',
  dim: '#00000050',
  busyDim: '#00000099',
} as const

/** More colours, for use alongside `colors`. `COLORS.greyBorder` is darker than `colors.greyBorder`. */
export const COLORS = {
  primary: '#3556D6',
  primaryColorDark: '#1E2F73',
  primaryColorDark50: '#59637A',
  primaryColorDark75: '#7686A6',
  primaryColorWAIT: '#E9ECF2',
  primaryBlueOpacity75: '#E3E9FE',
  primaryRed: '#C4273B',
  primaryRed100: '#C4273B',
  primaryGreen: '#12754A',
  labelTextColor: '#59637A',
  greyBorder: '#8A93A8',
  blueCustom: '#3556D6',
  blueNotDone: '#E3E9FE',
  tealCustom: '#0B7069',
  tealDone: '#D8F1EE',
  redCustom: '#C4273B',
  redExpired: '#FDE8EB',
  redA700: '#C4273B',
  grey500: '#6A7285',
  grey600: '#4A5163',
  blue500: '#3556D6',
  blueGrey1000: '#101A40',
  yellow900: '#8F5600',
  chartAAA: '#12754A',
  Semantic: '#12754A',
  white: '#FFFFFF',
} as const

/**
 * Spread into each text size below, so a change here affects all of them. `satisfies` checks the
 * fields without widening their types.
 */
const family = { fontFamily: 'Lato', letterSpacing: 0 } satisfies TextStyle

/** The standard text sizes. Their line heights leave room for accents on capital letters. */
export const type = {
  note: { ...family, fontSize: 12, lineHeight: 16 },
  body: { ...family, fontSize: 14, lineHeight: 20 },
  title: { ...family, fontSize: 16, lineHeight: 24 },
  heading: { ...family, fontSize: 18, lineHeight: 24 },
  header: { ...family, fontSize: 24, lineHeight: 32 },
} satisfies Record<string, TextStyle>

/**
 * The weights are strings with literal types, because `TextStyle` doesn't accept an arbitrary
 * string as `fontWeight`.
 */
export const fontWeights = { light: '300', regular: '400', bold: '700' } as const

export const spacing = {
  xs: 4,
  sm: 8,
  md: 12,
  normal: 16,
  lg: 24,
  xl: 32,
  xxl: 48,
} as const

/**
 * `round` exceeds half the height of ordinary controls, which gives them fully rounded ends: at a
 * height of 40, a radius of 20 is already enough.
 */
export const radii = {
  badge: 4,
  menu: 5,
  card: 8,
  control: 8,
  round: 999,
} as const

/**
 * Widths are in density-independent pixels, so `hairline` is one physical pixel on a screen with a
 * pixel ratio of 2.
 */
export const borders = {
  hairline: 0.5,
  thin: 1,
  strong: 2,
} as const

export const sizes = {
  touch: 40,
  field: 40,
  searchField: 45,
  loginField: 48,
  row: 60,
  tableHeader: 40,
  tabBar: 70,
  appHeader: 70,
  iconSmall: 16,
  icon: 20,
  iconLarge: 24,
} as const

/** Shadows for floating elements, such as menus and dialogs. */
export const shadows = {
  float: { boxShadow: '0 4px 16px rgba(16, 26, 64, 0.16)' },
  dialog: { boxShadow: '0 12px 40px rgba(16, 26, 64, 0.24)' },
} satisfies Record<string, ViewStyle>

/**
 * Times in milliseconds. `move` is the full duration; the animation helpers replace it with 0 when
 * the device asks for reduced motion.
 */
export const motion = { doubleTap: 400, move: 200, toastShort: 1000, toast: 2000 } as const
