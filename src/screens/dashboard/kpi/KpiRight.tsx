/*
 * Shows the KPI item charts in a card whose title holds the switch between percentages and values.
 * The choice is kept here for the buttons and published for DetailChart, which keeps its own copy.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { AppButtonGroup } from '#/components/buttons/AppButtonGroup'
import { CardTitle } from '#/components/cards/CardTitle'
import { AppScrollView } from '#/components/scrolling/AppScrollView'
import { colors, radii, spacing } from '#/theme/tokens'
import { publish } from '#/utils/pubSub'
import { DetailChart } from './DetailChart'

/**
 * Must be in the same order as the button labels, because a pressed button is known only by its
 * index: 0 is 'percent' and 1 is 'value'.
 */
const types = ['percent', 'value'] as const

export function KpiRight() {
  // Starts at index 1, which matches the initial type in DetailChart.
  const [chosen, setChosen] = useState(types.indexOf('value'))
  const choose = (index: number) => {
    setChosen(index)
    publish('CHANGE_CHART_DETAIL_CHART', { type: types[index] ?? 'value' })
  }
  return (
    <AppView style={styles.panel}>
      <CardTitle
        badge={
          <AppButtonGroup
            buttons={['Biểu đồ tỉ lệ', 'Biểu đồ giá trị']}
            onPress={choose}
            selectedIndex={chosen}
            style={styles.types}
          />
        }
        title="Chỉ tiêu KPI"
      />
      <AppScrollView contentContainerStyle={styles.charts}>
        <DetailChart />
      </AppScrollView>
    </AppView>
  )
}

const styles = StyleSheet.create({
  charts: { padding: spacing.normal },
  panel: { backgroundColor: colors.white, borderRadius: radii.card, flex: 3 },
  types: { width: 300 },
})
