/*
 * Lays out the main fields of the event form and keeps no form data itself. Each field shows its
 * part of `values` and reports a change through `onChange`, and the parent passes the updated
 * values back in. The `event` prop isn't edited here: it supplies the lead and customer to
 * display, and it helps decide whether the repetition can be changed. The list of kinds is used
 * twice, for the radio chips and for the description suggestions of the chosen kind.
 */
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { Chip } from '#/components/buttons/Chip'
import { AppTextInput } from '#/components/fields/AppTextInput'
import { HorizontalScroll } from '#/components/scrolling/HorizontalScroll'
import { translate } from '#/i18n/translate'
import { spacing } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'
import { AppImages } from '#/utils/images'
import type { CalendarEventDetail } from '../calendarTypes'
import { useActivityKinds } from '../useActivityKinds'
import { isOneDay, valuesOf } from './activityValues'
import { DescriptionField } from './DescriptionField'
import { DropdownField } from './DropdownField'
import type { EventChanges, EventValues } from './eventValues'
import { PictureRow } from './PictureRow'
import { PriorityStar } from './PriorityStar'
import { TimeRangeField } from './TimeRangeField'

type Props = {
  event: CalendarEventDetail
  values: EventValues
  /**
   * Receives only the keys that changed, such as `{ level }` or `{ start }`, so the parent has to
   * merge them into the values it already has.
   */
  onChange: (changes: EventChanges) => void
  showsErrors: boolean
  /**
   * Locks the fields rendered here. It isn't passed on to `children`, so the parent has to disable
   * those itself.
   */
  disabled: boolean
  /** If true, the start and end can't be changed. True for a single occurrence of a repeating event. */
  areTimesFixed: boolean
  /** Rendered above the location field. */
  children: ReactNode
}

/** Fields of a calendar event: type, time, repetition, priority, description and location. */
export function EventFields(props: Props) {
  const { event, values, onChange, showsErrors, disabled, areTimesFixed, children } = props
  const { kinds } = useActivityKinds()
  // A lead or a customer is enough to lock the repetition dropdown.
  const hasParty = !!event.leadCode || !!event.customerCode
  // Read from `event` and not from `values`. If it used the edited values, choosing a repetition
  // in the form would lock the dropdown at once, and the user couldn't take the choice back.
  const isRepeating = valuesOf(event).repeat !== '0'
  // The repetition is also locked while `isOneDay` is false for the edited times, so changing the
  // start or end can lock or unlock it. Suggestions follow the selected chip, and there are none
  // if the activity is done or its code isn't among the loaded kinds.
  return (
    <>
      <HorizontalScroll contentContainerStyle={styles.kinds} hasRoomForFocusRing role="radiogroup">
        {kinds.map(({ label, value }) => (
          <Chip
            key={value}
            aria-checked={value === values.code}
            chosen={value === values.code}
            disabled={disabled}
            onPress={() => onChange({ code: value })}
            role="radio"
          >
            {label}
          </Chip>
        ))}
      </HorizontalScroll>
      <PictureRow picture={AppImages.CALENDARV3}>
        <AppView style={styles.time}>
          <AppView style={styles.wide}>
            <TimeRangeField
              disabled={disabled || areTimesFixed}
              end={values.end}
              hasNoIcon
              onChange={onChange}
              showsErrors={showsErrors}
              start={values.start}
            />
          </AppView>
          <AppView style={styles.repeat}>
            <DropdownField
              disabled={disabled || hasParty || isRepeating || !isOneDay(values)}
              items={AppConstants.REPEAT_CONFIG}
              onChange={repeat => onChange({ repeat })}
              title="Lặp lại"
              value={values.repeat}
            />
          </AppView>
          <PriorityStar disabled={disabled} level={values.level} onChange={level => onChange({ level })} />
        </AppView>
      </PictureRow>
      <PictureRow picture={AppImages.DESCRIPTION}>
        <DescriptionField
          disabled={disabled}
          suggestions={
            values.isDone ? [] : (kinds.find(({ value }) => value === values.code)?.description ?? [])
          }
          onChange={description => onChange({ description })}
          party={event}
          showsErrors={showsErrors}
          value={values.description}
        />
      </PictureRow>
      {children}
      <PictureRow picture={AppImages.LOCATION}>
        <AppTextInput
          disabled={disabled}
          maxLength={300}
          onChangeText={location => onChange({ location })}
          placeholder={translate('location_input')}
          value={values.location}
        />
      </PictureRow>
    </>
  )
}

const styles = StyleSheet.create({
  kinds: { gap: spacing.sm },
  repeat: { width: 148 },
  time: { flexDirection: 'row', gap: spacing.normal },
  wide: { flex: 1 },
})
