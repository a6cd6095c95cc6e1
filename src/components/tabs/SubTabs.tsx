import { type ReactNode, useState } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { Boundary } from '#/components/feedback/ErrorBoundary'
import { Pager } from './Pager'
import { SubTabItem } from './SubTabItem'
import { TabStrip } from './TabStrip'

type Props = {
  tabs: { key: string; label: string; panel: ReactNode }[]
  style?: StyleProp<ViewStyle>
  /** Keeps a panel that was shown, with all that it has loaded; else only the chosen one exists. */
  keepsPanels?: boolean
}

/** Pills over a panel, the first one chosen at the start. */
export function SubTabs({ tabs, style, keepsPanels }: Props) {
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
      {keepsPanels ? (
        <Pager lazy page={chosen}>
          {tabs.map(tab => tab.panel)}
        </Pager>
      ) : (
        <Boundary key={key}>{tabs[chosen]?.panel}</Boundary>
      )}
    </AppView>
  )
}
