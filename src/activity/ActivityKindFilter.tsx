/*
 * Shows one tab per activity type in the constants and marks the one whose name equals `chosen`.
 * It holds no state: a tap passes the name to `onChoose`, and the mark moves when the parent
 * passes the new name back. The name is also the React key, so names must be unique.
 */
import { StyleSheet } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { Chip } from '#/components/buttons/Chip'
import { spacing } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'

type Props = { chosen: string; disabled: boolean; onChoose: (name: string) => void }

/** Filter buttons for the types of activity. */
export function ActivityKindFilter({ chosen, disabled, onChoose }: Props) {
  return (
    <AppView role="tablist" style={styles.chips}>
      {AppConstants.TYPE_LOG_ACTIVITY.map(({ name }) => (
        <Chip
          key={name}
          aria-selected={name === chosen}
          chosen={name === chosen}
          disabled={disabled}
          onPress={() => onChoose(name)}
          role="tab"
        >
          {name}
        </Chip>
      ))}
    </AppView>
  )
}

const styles = StyleSheet.create({
  chips: {
    flexDirection: 'row',
    gap: spacing.sm,
    paddingHorizontal: spacing.normal,
    paddingVertical: spacing.sm,
  },
})
