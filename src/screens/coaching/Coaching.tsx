import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { AppButtonGroup } from '#/components/buttons/AppButtonGroup'
import { Pager } from '#/components/tabs/Pager'
import { translate } from '#/i18n/translate'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { logStandaloneUsage } from '#/store/usageLog'
import { colors, radii, spacing } from '#/theme/tokens'
import { useEffectOnce } from '#/utils/useEffectOnce'
import { CoachingSuggest } from './CoachingSuggest'
import { setCurrentCoachingTab } from './coachingSlice'
import { Plan } from './Plan'
import type { SavedPlans } from './planState'

/** Coaching screen. Its two identical plan tabs let the user compare two months. */
export function Coaching() {
  const page = useAppSelector(state => state.coachingState.currentCoachingTab)
  const dispatch = useAppDispatch()
  const [saved, setSaved] = useState<SavedPlans>()
  useEffectOnce(() => logStandaloneUsage('Coaching', 'Coaching', { withoutLoginTime: true }))
  return (
    <AppView style={styles.screen}>
      <AppButtonGroup
        buttons={[translate('coaching_suggest'), translate('coaching_plan'), '']}
        labels={[undefined, undefined, 'Kế hoạch thứ hai']}
        onPress={index => dispatch(setCurrentCoachingTab(index))}
        selectedIndex={page}
        style={styles.header}
      />
      <Pager page={page}>
        <CoachingSuggest />
        <Plan onSaved={setSaved} saved={saved} />
        <Plan onSaved={setSaved} saved={saved} />
      </Pager>
    </AppView>
  )
}

const styles = StyleSheet.create({
  header: {
    backgroundColor: colors.white,
    borderRadius: radii.card,
    height: 52,
    margin: spacing.normal,
    padding: 6,
  },
  screen: { backgroundColor: colors.clearBlue, flex: 1 },
})
