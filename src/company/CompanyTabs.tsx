import { type ReactNode, useState } from 'react'
import { StyleSheet } from 'react-native'
import { AppButton } from '#/components/buttons/AppButton'
import { AppScrollView } from '#/components/scrolling/AppScrollView'
import { PagedTabs } from '#/components/tabs/PagedTabs'
import { radii, spacing } from '#/theme/tokens'
import { useDeferUntilCardShown } from './useDeferUntilCardShown'

type Props = {
  /** Renders the `CompanyCard`s above the tabs. `isOpen` is true while the cards are expanded. */
  cards: (isOpen: boolean) => ReactNode
  /**
   * Tabs below the `CompanyCard`s. With `keepsMounted`, a tab's `page` keeps its state when the user selects
   * another tab.
   */
  tabs: { title: string; page: ReactNode; keepsMounted?: boolean }[]
}

const TABS_HEIGHT = 380

/** Information about a company: `CompanyCard`s at the top and tabs below. */
export function CompanyTabs({ cards, tabs }: Props) {
  const [isOpen, setIsOpen] = useState(false)
  const [current, setCurrent] = useState(0)
  const hasTabs = useDeferUntilCardShown()
  return (
    <AppScrollView contentContainerStyle={styles.screen}>
      {cards(isOpen)}
      <AppButton
        accessibilityLabel={isOpen ? 'Thu gọn' : 'Mở rộng'}
        aria-expanded={isOpen}
        icon={isOpen ? 'chevron-up' : 'chevron-down'}
        onPress={() => setIsOpen(!isOpen)}
        style={styles.toggle}
      />
      {hasTabs && (
        <PagedTabs
          current={current}
          lazy
          onChange={setCurrent}
          style={styles.tabs}
          swipes={false}
          tabs={tabs.map(({ title, page, keepsMounted }, index) => ({
            title,
            page: (keepsMounted || index === current) && page,
          }))}
        />
      )}
    </AppScrollView>
  )
}

const styles = StyleSheet.create({
  screen: { flexGrow: 1 },
  // Minimum height of the tab bar and the page below it. `PagedTabs` lets them grow if the screen has more
  // space.
  tabs: { flexBasis: TABS_HEIGHT, flexShrink: 0, height: TABS_HEIGHT },
  toggle: { alignSelf: 'center', borderRadius: radii.round, marginVertical: spacing.sm },
})
