/*
 * Multi-line description input with suggestion chips and the activity's lead and customer below
 * it. The text belongs to the parent: typing and pressing a chip both call `onChange`, and the
 * field shows whatever comes back as `value`.
 */
import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { Chip } from '#/components/buttons/Chip'
import { AppTextInput } from '#/components/fields/AppTextInput'
import { HorizontalScroll } from '#/components/scrolling/HorizontalScroll'
import { spacing } from '#/theme/tokens'
import { withCode } from '#/utils/withCode'
import type { Party } from './activityValues'

type Props = {
  value: string
  onChange: (value: string) => void
  /** Suggested descriptions. Pressing one replaces the text of the field. */
  suggestions: readonly string[]
  party?: Party
  /**
   * While this is unset, a blank text isn't marked. Once set, a text of nothing but spaces counts
   * as blank too, because the check trims it.
   */
  showsErrors?: boolean
  disabled?: boolean
}

export function DescriptionField({ value, onChange, suggestions, party, showsErrors, disabled }: Props) {
  // A line is shown only for a pair with both parts. A lead with a code but no name is dropped,
  // and without a `party` both pairs are dropped, so the list below is empty.
  const parties = [
    [party?.leadCode, party?.leadName],
    [party?.customerCode, party?.customerName],
  ].filter(([code, name]) => code && name)
  return (
    <AppTextInput
      below={
        <AppView style={styles.below}>
          {suggestions.length > 0 && (
            <HorizontalScroll contentContainerStyle={styles.hints} hasRoomForFocusRing>
              {suggestions.map(hint => (
                <Chip key={hint} disabled={disabled} onPress={() => onChange(hint)}>
                  {hint}
                </Chip>
              ))}
            </HorizontalScroll>
          )}
          {parties.map(([code, name]) => (
            <AppText key={code}>{`Đối tượng hoạt động: ${withCode(code, name)}`}</AppText>
          ))}
        </AppView>
      }
      disabled={disabled}
      error={showsErrors && !value.trim()}
      maxLength={500}
      multiline
      numberOfLines={5}
      onChangeText={onChange}
      placeholder="Nhập mô tả (tối đa 500 ký tự)"
      value={value}
    />
  )
}

const styles = StyleSheet.create({
  below: { alignSelf: 'stretch', gap: spacing.sm, marginBottom: spacing.md, marginHorizontal: spacing.md },
  hints: { gap: spacing.sm },
})
