/*
 * Lists the bank's tools in the drawer and decides what a press on one does. Each entry of `tools`
 * becomes a `DrawerItem`, and the entry's shape tells whether the press navigates or opens a side
 * panel. The panel's state belongs to the parent, which passes it in as `chosen` and receives
 * changes through `onChoose`.
 */
import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppScrollView } from '#/components/scrolling/AppScrollView'
import { translate } from '#/i18n/translate'
import { logUsage } from '#/store/usageLog'
import { borders, COLORS, colors, spacing } from '#/theme/tokens'
import { AppImages } from '#/utils/images'
import { useAppNavigation } from '#/utils/navigation'
import { DrawerItem } from './DrawerItem'
import type { SidePanel } from './useSidePanel'

/**
 * Tools in the utility drawer. A tool with a `route` opens a screen, the others open a panel beside the
 * drawer. `code` and `name` are for the usage log.
 */
const tools = [
  { title: 'tariff', route: 'Tariff', icon: AppImages.IC_TARIFF, code: 'Tariff', name: 'Biểu phí' },
  { title: 'interest', route: 'Interest', icon: AppImages.IC_INTEREST, code: 'Interest', name: 'Lãi suất' },
  {
    title: 'exchange_rate',
    icon: AppImages.IC_EXCHANGE_RATE,
    code: 'ExchangeRate',
    name: 'Tỷ giá niêm yết',
  },
  {
    title: 'interbank_rate',
    icon: AppImages.IC_INTERBANK_RATE,
    code: 'InterbankRate',
    name: 'Tỷ giá liên ngân hàng',
  },
] as const

/**
 * `chosen` is the panel that is open now, and `onChoose('')` closes it.
 */
type Props = { chosen: SidePanel; onChoose: (panel: SidePanel) => void }

export function BankTools({ chosen, onChoose }: Props) {
  const navigation = useAppNavigation()
  const open = (tool: (typeof tools)[number]) => {
    // The check also narrows the type: without a `route`, `title` can only be a name that
    // `SidePanel` allows.
    if ('route' in tool) {
      // Closes an open panel first, so that none is left beside the drawer when a screen opens.
      onChoose('')
      navigation.navigate(tool.route)
    } else {
      onChoose(tool.title)
    }
    // Runs after both branches, so tools with a screen and tools with a panel are logged alike.
    logUsage(tool.code, tool.name)
  }
  // A tool's `title` is its React key, its translation key and, for tools without a route, its
  // panel name. Renaming one therefore affects all three uses.
  return (
    <AppScrollView>
      <SectionTitle title={translate('utilities')} />
      <SectionTitle title={translate('bank')} />
      {tools.map(tool => (
        <DrawerItem
          key={tool.title}
          icon={tool.icon}
          isChosen={tool.title === chosen}
          onPress={() => open(tool)}
          screenName={translate(tool.title)}
        />
      ))}
    </AppScrollView>
  )
}

function SectionTitle({ title }: { title: string }) {
  return (
    <AppText role="heading" boldOrLight="bold" style={styles.title}>
      {title}
    </AppText>
  )
}

const styles = StyleSheet.create({
  title: {
    borderBottomColor: colors.borderGrey,
    borderBottomWidth: borders.thin,
    color: COLORS.labelTextColor,
    paddingHorizontal: spacing.normal,
    paddingVertical: spacing.md,
  },
})
