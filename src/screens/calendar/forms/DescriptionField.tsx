import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { Chip } from '#/components/buttons/Chip'
import { AppTextInput } from '#/components/fields/AppTextInput'
import { SidewaysScroll } from '#/components/scrolling/HorizontalScroll'
import { spacing } from '#/theme/tokens'
import { withCode } from '#/utils/withCode'
import type { Party } from './activityValues'

type Props = {
  value: string
  onChange: (value: string) => void
  /** Texts that take the place of the description at a touch. */
  hints: readonly string[]
  party?: Party
  showsFaults?: boolean
  disabled?: boolean
}

export function DescriptionField({ value, onChange, hints, party, showsFaults, disabled }: Props) {
  const parties = [
    [party?.leadCode, party?.leadName],
    [party?.customerCode, party?.customerName],
  ].filter(([code, name]) => code && name)
  return (
    <AppTextInput
      below={
        <AppView style={styles.below}>
          {hints.length > 0 && (
            <SidewaysScroll contentContainerStyle={styles.hints} roomy>
              {hints.map(hint => (
                <Chip key={hint} disabled={disabled} onPress={() => onChange(hint)}>
                  {hint}
                </Chip>
              ))}
            </SidewaysScroll>
          )}
          {parties.map(([code, name]) => (
            <AppText key={code}>{`Đối tượng hoạt động: ${withCode(code, name)}`}</AppText>
          ))}
        </AppView>
      }
      disabled={disabled}
      error={showsFaults && !value.trim()}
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
