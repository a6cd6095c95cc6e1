/*
 * Renders the input fields that the forms for activities share. The component keeps no values
 * itself: each field reports just the part that changed through `onChange`, and the parent merges
 * it and passes new `values` back. The activity type also feeds the description field, which gets
 * the suggestions of the selected type.
 */
import { StyleSheet } from 'react-native'
import { AppMaterialIcon } from '#/components/basics/AppMaterialIcon'
import { AppView } from '#/components/basics/AppView'
import { AppTextInput } from '#/components/fields/AppTextInput'
import { LabelledField } from '#/components/fields/LabelledField'
import { translate } from '#/i18n/translate'
import { COLORS, spacing } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'
import { useActivityKinds } from '../useActivityKinds'
import { type ActivityValues, isOneDay, type Party, repeatOf } from './activityValues'
import { DescriptionField } from './DescriptionField'
import { DropdownField } from './DropdownField'
import { PriorityStar } from './PriorityStar'
import { TimeRangeField } from './TimeRangeField'

type Props = {
  values: ActivityValues
  /**
   * The lead or customer that the activity is for. If either code is set, the repeat option is
   * locked.
   */
  party?: Party
  showsErrors?: boolean
  /**
   * Locks only the activity type. The other fields stay editable.
   */
  isKindFixed?: boolean
  /** If omitted, all fields are read-only. */
  onChange?: (change: Partial<ActivityValues>) => void
}

/** Minimum width of a dialog with `ActivityFields`, so that the first row of fields fits. */
export const minimumDialogWidth = 860

/** Fields of an activity: type, time, repetition, priority, description and location. */
export function ActivityFields({ values, party, showsErrors, isKindFixed, onChange }: Props) {
  const { kinds } = useActivityKinds()
  const disabled = !onChange
  // Without `onChange`, a change is dropped, so the fields can share this handler in read-only
  // forms too.
  const change = (part: Partial<ActivityValues>) => onChange?.(part)
  // The repeat option can be chosen only if the activity fits into one day and has no lead or
  // customer. A read-only form shows the stored option as it is, while an editable one shows what
  // `repeatOf` derives from the current values. If no loaded type matches `values.code`, there are
  // no description suggestions.
  return (
    <>
      <AppView style={styles.row}>
        <LabelledField label="Hoạt động" style={styles.kind}>
          <DropdownField
            disabled={disabled || isKindFixed}
            error={showsErrors && !values.code}
            items={kinds}
            onChange={code => change({ code })}
            title="Hoạt động"
            value={values.code}
          />
        </LabelledField>
        <LabelledField label="Thời gian thực hiện" style={styles.times}>
          <TimeRangeField
            disabled={disabled}
            end={values.end}
            onChange={change}
            showsErrors={showsErrors}
            start={values.start}
          />
        </LabelledField>
        <LabelledField label="Lặp lại" style={styles.repeat}>
          <DropdownField
            disabled={disabled || !isOneDay(values) || !!party?.leadCode || !!party?.customerCode}
            items={AppConstants.REPEAT_CONFIG}
            onChange={repeat => change({ repeat })}
            title="Lặp lại"
            value={disabled ? values.repeat : repeatOf(values)}
          />
        </LabelledField>
        <LabelledField label="Ưu tiên">
          <PriorityStar disabled={disabled} level={values.level} onChange={level => change({ level })} />
        </LabelledField>
      </AppView>
      <DescriptionField
        disabled={disabled}
        suggestions={kinds.find(({ value }) => value === values.code)?.description ?? []}
        onChange={description => change({ description })}
        party={party}
        showsErrors={showsErrors}
        value={values.description}
      />
      <AppTextInput
        disabled={disabled}
        left={<AppMaterialIcon color={COLORS.labelTextColor} name="map-marker-outline" />}
        maxLength={300}
        onChangeText={location => change({ location })}
        placeholder={translate('location_input')}
        value={values.location}
      />
    </>
  )
}

/**
 * The time and repeat fields take 376 + 168 = 544 of the 860 in `minimumDialogWidth`. The
 * remaining 316 must hold the type, the priority, the gaps and the card's own padding, so adjust
 * that constant along with these widths.
 */
const styles = StyleSheet.create({
  kind: { flex: 1 },
  repeat: { width: 168 },
  row: { flexDirection: 'row', gap: spacing.normal },
  times: { width: 376 },
})
