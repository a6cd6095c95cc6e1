/*
 * Combines the button for adding performers with the chips for removing them. Both report a
 * complete new list to the same `onChange`, but a list from the picker first passes through
 * `choose`, which keeps the fixed person in it.
 */
import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { sizes, spacing } from '#/theme/tokens'
import type { Performer } from '../performersOf'
import { PerformerChips } from './PerformerChips'
import { PerformerPicker } from './PerformerPicker'

type Props = {
  performers: readonly Performer[]
  onChange: (performers: Performer[]) => void
  disabled?: boolean
  isAddingDisabled?: boolean
  /** Employee number of a person who can't be removed from the activity. */
  fixedHrsCode?: string
}

/** Shows the performers of an activity, with a button to add more. */
export function Performers({ performers, onChange, disabled, isAddingDisabled, fixedHrsCode }: Props) {
  // Undefined if nobody is fixed or the fixed person isn't among the performers. In that case
  // `choose` passes the selection on unchanged.
  const fixed = performers.find(({ hrsCode }) => !!hrsCode && hrsCode === fixedHrsCode)
  const choose = (chosen: Performer[]) => {
    // The picker can return a selection without the fixed person. With A fixed, [B, C] becomes [A,
    // B, C], while [B, A] stays as it is.
    const isIn = !fixed || chosen.some(({ hrsCode }) => hrsCode === fixed.hrsCode)
    onChange(isIn ? chosen : [fixed, ...chosen])
  }
  return (
    <AppView>
      <AppView style={styles.title}>
        <AppText boldOrLight="bold">Người thực hiện</AppText>
        {!isAddingDisabled && (
          <PerformerPicker disabled={disabled} onChange={choose} performers={performers} />
        )}
      </AppView>
      <PerformerChips
        fixedHrsCode={fixedHrsCode}
        onChange={disabled ? undefined : onChange}
        performers={performers}
      />
    </AppView>
  )
}

const styles = StyleSheet.create({
  title: { alignItems: 'center', flexDirection: 'row', gap: spacing.sm, minHeight: sizes.touch },
})
