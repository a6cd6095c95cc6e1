import { type ReactNode, useState } from 'react'
import { StyleSheet } from 'react-native'
import { AppButton } from '#/components/buttons/AppButton'
import { AppScrollView } from '#/components/scrolling/AppScrollView'
import { PagedTabs } from '#/components/tabs/PagedTabs'
import { radii, spacing } from '#/theme/tokens'
import { useAfterHeadStart } from './useDeferUntilCardShown'

type Props = {
  /** The company's cards, in full while they are open. */
  cards: (isOpen: boolean) => ReactNode
  /** A page that `stays` keeps what it has loaded, the others exist only while their tab is chosen. */
  tabs: { title: string; page: ReactNode; stays?: boolean }[]
  /** Lies over the pages, below the tabs. */
  children?: ReactNode
}

const TABS_HEIGHT = 380

/** Who a company is, over tabs with the rest. */
export function CompanyTabs({ cards, tabs, children }: Props) {
  const [isOpen, setIsOpen] = useState(false)
  const [current, setCurrent] = useState(0)
  const hasTabs = useAfterHeadStart()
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
          tabs={tabs.map(({ title, page, stays }, index) => ({
            title,
            page: (stays || index === current) && page,
          }))}
        >
          {children}
        </PagedTabs>
      )}
    </AppScrollView>
  )
}

const styles = StyleSheet.create({
  screen: { flexGrow: 1 },
  // Open cards push the tabs down and the whole scrolls: a page keeps room for some rows.
  tabs: { flexBasis: TABS_HEIGHT, flexShrink: 0, height: TABS_HEIGHT },
  toggle: { alignSelf: 'center', borderRadius: radii.round, marginVertical: spacing.sm },
})
