import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { innerFocusRing } from '#/theme/innerFocusRing'
import { colors, radii, spacing } from '#/theme/tokens'
import { Pager } from './Pager'
import { TabStrip } from './TabStrip'

type Props = {
  tabs: { title: string; page: ReactNode }[]
  /** Index of the selected tab, starting at 0. */
  current: number
  onChange: (index: number) => void
  /** Whether the user can swipe between the pages. */
  swipes?: boolean
  /** If true, a page is mounted when its tab is first selected. Otherwise all pages are mounted at once. */
  lazy?: boolean
  /** Shows the titles in upper case. */
  uppercase?: boolean
  /** If true, the tab bar isn't rendered yet, but its space is reserved. This lets the page appear sooner. */
  isBarDeferred?: boolean
  /** Element rendered on top of the tabs' pages. Must be positioned absolutely. */
  children?: ReactNode
  style?: StyleProp<ViewStyle>
}

/** Tab bar with one page of content per tab. */
export function PagedTabs({ tabs, current, onChange, swipes = true, lazy, ...rest }: Props) {
  const { uppercase, isBarDeferred, children, style } = rest
  return (
    <AppView style={[styles.container, style]}>
      {isBarDeferred ? (
        <AppView style={styles.emptyBar} />
      ) : (
        <TabStrip chosen={current} inset={spacing.normal}>
          {tabs.map(({ title }, index) => (
            <AppTouchableOpacity
              aria-selected={index === current}
              key={title}
              onPress={() => onChange(index)}
              role="tab"
              style={[styles.tab, index === current && styles.chosen, innerFocusRing]}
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
