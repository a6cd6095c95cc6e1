/*
 * Lets the user collect several activities in a list and create them with one request. The form
 * shows either the draft or a listed activity that is being edited, and `change` writes to
 * whichever is shown. `add` moves the draft into the list or ends an edit, and `edit` loads a row
 * back into the form. `create` gathers the list and, where needed, the draft, validates what is
 * still open in the form and saves.
 */
import { type RouteProp, useRoute } from '@react-navigation/native'
import { useRef, useState } from 'react'
import { type ScrollView, StyleSheet } from 'react-native'
import { partyOf } from '#/activity/activityParty'
import { AppView } from '#/components/basics/AppView'
import { AppButton } from '#/components/buttons/AppButton'
import { DialogCard } from '#/components/dialogs/DialogCard'
import { translate } from '#/i18n/translate'
import { uuid } from '#/platform/runtime/random'
import { useConfirmUnload } from '#/platform/runtime/unload'
import { useAppUser } from '#/session/AppUserProvider'
import { usePermission } from '#/session/usePermission'
import { useAppDispatch } from '#/store/hooks'
import { logStandaloneUsage, logUsage } from '#/store/usageLog'
import { AppConstants } from '#/utils/constants'
import { type RootRoutes, useAppNavigation } from '#/utils/navigation'
import { useEffectOnce } from '#/utils/useEffectOnce'
import { calendarApi } from '../calendarApi'
import { useActivityKinds } from '../useActivityKinds'
import { useCalendarSave } from '../useCalendarSave'
import { ActivityFields, minimumDialogWidth } from './ActivityFields'
import { hasNewTimes, isBlank, MEDIUM, NO_REPEAT, type PlannedActivity, toCreateItem } from './activityValues'
import { Performers } from './Performers'
import { PlannedRow } from './PlannedRow'
import { useActivityValidation } from './useActivityValidation'

/** Form to plan one or more activities and create them together. */
export function CreateCalendarV2() {
  const { params = {} } = useRoute<RouteProp<RootRoutes, 'CreateCalendar'>>()
  // A lead or customer code ties all the activities to that party and hides the performer
  // selection. `Coaching` preselects the second activity type and locks it.
  const { leadCode, customerCode, Coaching, listEventAssigns = [] } = params
  const { goBack } = useAppNavigation()
  const dispatch = useAppDispatch()
  const { kinds, labelOf } = useActivityKinds()
  const { rsId } = usePermission(AppConstants.RS_NAME.CALENDAR_SME)
  const ownCode = useAppUser().getBasiclUserLoginInfo()?.hrsCode
  const { busy, save } = useCalendarSave()
  const { showsErrors, validate } = useActivityValidation()
  const scroller = useRef<ScrollView>(null)
  useEffectOnce(() => {
    logUsage('WorkingCalendar', 'Lịch làm việc')
  })

  // Each call makes a new id, which identifies the activity in the list and serves as the key of
  // the form fields. The code stays empty if the wanted type isn't in `kinds`.
  const newActivity = (): PlannedActivity => ({
    id: uuid(),
    code: kinds[Coaching ? 1 : 0]?.value ?? '',
    start: '',
    end: '',
    repeat: NO_REPEAT,
    level: MEDIUM,
    description: '',
    location: '',
    performers: listEventAssigns,
  })
  const [planned, setPlanned] = useState<PlannedActivity[]>([])
  // The guard is active once the list has an entry. A draft alone doesn't activate it.
  useConfirmUnload(planned.length > 0)
  /** The new activity, which isn't in `planned` yet. */
  const [draft, setDraft] = useState(newActivity)
  /** The planned activity being edited. `repeat` is the activity's repeat option before the edit. */
  const [edited, setEdited] = useState<{ activity: PlannedActivity; repeat: string }>()
  // An edit hides the draft but doesn't discard it. The draft reappears unchanged when the edit
  // ends.
  const shown = edited?.activity ?? draft

  // Returns a new list and leaves the state alone. With A, B and C planned, an edited B keeps its
  // place, while an unknown D is appended after C.
  const addOrReplace = (activity: PlannedActivity) =>
    planned.some(({ id }) => id === activity.id)
      ? planned.map(row => (row.id === activity.id ? activity : row))
      : [...planned, activity]

  const change = (part: Partial<PlannedActivity>) => {
    // Changing the start or end time resets the repeat option to its original value.
    const activity = { ...shown, ...part, ...(hasNewTimes(part) && { repeat: edited?.repeat ?? NO_REPEAT }) }
    if (!edited) {
      setDraft(activity)
      return
    }
    // Edits reach the list on each change, before any validation, so that the row below mirrors
    // the form. That is why `add`, `edit` and `create` check the shown activity before they move
    // on from an edit.
    setEdited({ ...edited, activity })
    setPlanned(addOrReplace(activity))
  }
  const validateActivity = (activity: PlannedActivity) => validate(activity, activity.code !== '')

  const add = () => {
    if (!validateActivity(shown)) return
    setPlanned(addOrReplace(shown))
    // Ending an edit brings the waiting draft back. Otherwise a new draft starts, and its new id
    // remounts the form fields.
    if (edited) setEdited(undefined)
    else setDraft(newActivity())
    // The new row isn't rendered yet when the state is set, so scrolling waits for the next frame.
    requestAnimationFrame(() => scroller.current?.scrollToEnd())
  }
  const edit = (activity: PlannedActivity) => {
    // Switching rows requires the current edit to be valid. An unfinished draft doesn't block
    // this, because it is kept aside.
    if (edited && !validateActivity(shown)) return
    // Remembers the repeat option from before the edit, which `change` restores when the times
    // change.
    setEdited({ activity, repeat: activity.repeat })
    scroller.current?.scrollTo({ y: 0 })
  }

  const create = () => {
    if (edited && !validateActivity(shown)) return
    const listed = edited ? addOrReplace(shown) : planned
    // A blank draft is left out if the list has entries: two planned activities and a blank draft
    // create two items, and a filled draft makes it three. With an empty list, the draft is
    // included even if blank, so that it gets validated and an empty request can't be sent.
    const includesDraft = listed.length === 0 || !isBlank(draft)
    if (includesDraft && !validateActivity(draft)) {
      // Ends the edit, because the form shows the draft only when nothing is being edited. The
      // user then sees the fields that failed.
      setPlanned(listed)
      setEdited(undefined)
      return
    }
    const activities = includesDraft ? [...listed, draft] : listed
    save({
      call: () =>
        calendarApi.createCalendar(activities.map(activity => toCreateItem(activity, kinds, params, rsId))),
      toast: translate('create_calendar_success'),
      // Marks the activities of the lead or customer for reloading, so that their screens can pick
      // up the new entries. Without either code, only the usage is logged.
      onSaved: () => {
        logStandaloneUsage('Activity_add', 'Lịch làm việc/Tạo hoạt động', { endsAtOnce: true })
        if (leadCode) dispatch(partyOf({ leadCode }).setReload({ loadActivity: true }))
        if (customerCode) dispatch(partyOf({ customerCode }).setReload({ loadActivity: true }))
      },
    })
  }

  // The key remounts the fields when another activity is shown, so no internal field state carries
  // over from one activity to the next.
  return (
    <DialogCard
      busy={busy}
      footer={
        <AppButton loading={busy} onPress={create}>
          {translate('save')}
        </AppButton>
      }
      onClose={goBack}
      scrollRef={scroller}
      style={styles.card}
      title={translate('create_activity')}
    >
      <ActivityFields
        key={shown.id}
        isKindFixed={!!Coaching}
        onChange={change}
        party={params}
        showsErrors={showsErrors}
        values={shown}
      />
      {!leadCode && !customerCode && (
        <Performers
          fixedHrsCode={Coaching && ownCode}
          onChange={performers => change({ performers })}
          performers={shown.performers}
        />
      )}
      <AppButton icon="plus" mode="quiet" onPress={add} style={styles.add}>
        Thêm hoạt động
      </AppButton>
      {planned.length > 0 && (
        <AppView>
          {planned.map(activity => (
            <PlannedRow
              key={activity.id}
              activity={activity}
              kind={labelOf(activity.code)}
              onEdit={() => edit(activity)}
              onRemove={() => setPlanned(planned.filter(({ id }) => id !== activity.id))}
            />
          ))}
        </AppView>
      )}
    </DialogCard>
  )
}

const styles = StyleSheet.create({
  add: { alignSelf: 'flex-start' },
  card: { maxHeight: '95%', minWidth: minimumDialogWidth },
})
