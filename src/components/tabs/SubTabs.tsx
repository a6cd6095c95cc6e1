import { type ReactNode, useState } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { ErrorBoundary } from '#/components/feedback/ErrorBoundary'
import { Pager } from './Pager'
import { SubTabItem } from './SubTabItem'
import { TabStrip } from './TabStrip'

type Props = {
  tabs: { key: string; label: string; panel: ReactNode }[]
  style?: StyleProp<ViewStyle>
  /**
   * If true, panels stay mounted after their first display and keep their data. By default only the selected
   * panel is mounted.
   */
  keepsMounted?: boolean
}

/** Sub-tab bar with one panel per tab. The first tab is selected initially. */
export function SubTabs({ tabs, style, keepsMounted }: Props) {
  const [key, setKey] = useState(tabs[0]?.key)
  const chosen = tabs.findIndex(tab => tab.key === key)
  return (
    <AppView style={style}>
      <TabStrip chosen={chosen}>
        {tabs.map(tab => (
          <SubTabItem
            currentTab={tabs[chosen]?.label ?? ''}
            item={tab.label}
            key={tab.key}
            onPress={() => setKey(tab.key)}
          />
        ))}
      </TabStrip>
      {keepsMounted ? (
        <Pager lazy page={chosen}>
          {tabs.map(tab => tab.panel)}
        </Pager>
      ) : (
        <ErrorBoundary key={key}>{tabs[chosen]?.panel}</ErrorBoundary>
      )}
    </AppView>
  )
}
