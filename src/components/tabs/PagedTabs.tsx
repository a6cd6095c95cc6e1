import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { insideRing } from '#/theme/innerFocusRing'
import { colors, radii, spacing } from '#/theme/tokens'
import { Pager } from './Pager'
import { TabStrip } from './TabStrip'

type Props = {
  tabs: { title: string; page: ReactNode }[]
  /** The tab shown, counted from 0. */
  current: number
  onChange: (index: number) => void
  /** Whether the pages also turn by swiping. */
  swipes?: boolean
  /** Creates a page when its tab is first chosen, not all of them at once. */
  lazy?: boolean
  /** Shows the titles in capitals. */
  uppercase?: boolean
  /** Keeps the bar's place empty, for the moment in which the page has to come first. */
  barWaits?: boolean
  /** Lies over the pages, below the tabs. */
  children?: ReactNode
  style?: StyleProp<ViewStyle>
}

/** A bar of tabs over their pages. */
export function PagedTabs({ tabs, current, onChange, swipes = true, lazy, ...rest }: Props) {
  const { uppercase, barWaits, children, style } = rest
  return (
    <AppView style={[styles.container, style]}>
      {barWaits ? (
        <AppView style={styles.emptyBar} />
      ) : (
        <TabStrip chosen={current} inset={spacing.normal}>
          {tabs.map(({ title }, index) => (
            <AppTouchableOpacity
              aria-selected={index === current}
              key={title}
              onPress={() => onChange(index)}
              role="tab"
              style={[styles.tab, index === current && styles.chosen, insideRing]}
            >
              <AppText
                boldOrLight="bold"
                style={[
                  { color: index === current ? colors.white : colors.primaryBlue },
                  uppercase && styles.uppercase,
                ]}
              >
                {title}
              </AppText>
            </AppTouchableOpacity>
          ))}
        </TabStrip>
      )}
      <AppView style={styles.pages}>
        <Pager lazy={lazy} onSwipe={swipes ? onChange : undefined} page={current}>
          {tabs.map(tab => tab.page)}
        </Pager>
        {children}
      </AppView>
    </AppView>
  )
}

const styles = StyleSheet.create({
  chosen: { backgroundColor: colors.primaryBlue },
  container: { flex: 1 },
  emptyBar: { backgroundColor: colors.white, borderRadius: radii.card, height: 56 },
  pages: { flex: 1, marginTop: spacing.normal },
  tab: {
    alignItems: 'center',
    borderRadius: radii.control,
    minWidth: 150,
    paddingHorizontal: spacing.normal,
    paddingVertical: 10,
  },
  uppercase: { textTransform: 'uppercase' },
})
