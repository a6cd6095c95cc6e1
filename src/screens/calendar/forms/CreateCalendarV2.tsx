import { type RouteProp, useRoute } from '@react-navigation/native'
import { useRef, useState } from 'react'
import { type ScrollView, StyleSheet } from 'react-native'
import { partyOf } from '#/activity/activityParty'
import { handleException } from '#/api/createAppError'
import { loginAPI } from '#/api/loginAPI'
import { AppButton } from '#/components/AppButton'
import { AppText } from '#/components/AppText'
import { AppView } from '#/components/AppView'
import { DialogCard } from '#/components/DialogCard'
import { translate } from '#/i18n/translate'
import { uuid } from '#/platform/random'
import { calendarApi } from '#/screens/calendar/calendarApi'
import { useActivityKinds } from '#/screens/calendar/useActivityKinds'
import { useCalendarSave } from '#/screens/calendar/useCalendarSave'
import { useCommon } from '#/session/AppCommonProvider'
import { useAppUser } from '#/session/AppUserProvider'
import { useAppDispatch } from '#/store/hooks'
import { logUsage, newUsageRecord } from '#/store/usageLog'
import { spacing } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'
import { type RootRoutes, useAppNavigation } from '#/utils/navigation'
import { useEffectOnce } from '#/utils/useEffectOnce'
import { ActivityFields } from './ActivityFields'
import { isBlank, MEDIUM, type PlannedActivity, toCreateItem } from './activityValues'
import { PerformerChips } from './PerformerChips'
import { PerformerPicker } from './PerformerPicker'
import { PlannedRow } from './PlannedRow'
import { useActivityCheck } from './useActivityCheck'

/** Plans one activity or several, and creates them together. */
export function CreateCalendarV2() {
  const { params = {} } = useRoute<RouteProp<RootRoutes, 'CreateCalendar'>>()
  const { leadCode, customerCode, Coaching, listEventAssigns = [] } = params
  const { goBack } = useAppNavigation()
  const dispatch = useAppDispatch()
  const { kinds, labelOf } = useActivityKinds()
  const rsId = useCommon().rsIdByName(AppConstants.RS_NAME.CALENDAR_SME)?.rsid ?? ''
  const ownCode = useAppUser().getBasiclUserLoginInfo()?.code ?? ''
  // Whoever plans a coaching takes part in it.
  const planner = Coaching ? listEventAssigns.find(({ code }) => code === ownCode) : undefined
  const { busy, save } = useCalendarSave()
  const { showsFaults, accepts } = useActivityCheck()
  const scroller = useRef<ScrollView>(null)
  useEffectOnce(() => {
    logUsage('WorkingCalendar', 'Lịch làm việc')
  })

  const newActivity = (): PlannedActivity => ({
    id: uuid(),
    code: kinds[Coaching ? 1 : 0]?.value ?? '',
    start: '',
    end: '',
    repeat: '0',
    level: MEDIUM,
    description: '',
    location: '',
    performers: listEventAssigns,
  })
  const [planned, setPlanned] = useState<PlannedActivity[]>([])
  /** The one that is not in the list yet; it waits while another is edited. */
  const [draft, setDraft] = useState(newActivity)
  const [editedId, setEditedId] = useState<string>()
  const shown = planned.find(({ id }) => id === editedId) ?? draft

  const change = (part: Partial<PlannedActivity>) => {
    const changed = { ...shown, ...part }
    if (shown === draft) setDraft(changed)
    else setPlanned(planned.map(activity => (activity === shown ? changed : activity)))
  }
  const isComplete = (activity: PlannedActivity) => accepts(activity, activity.code !== '')

  const add = () => {
    if (!isComplete(shown)) return
    setEditedId(undefined)
    if (shown === draft) {
      setPlanned([...planned, draft])
      setDraft(newActivity())
    }
    requestAnimationFrame(() => scroller.current?.scrollToEnd())
  }
  const edit = ({ id }: PlannedActivity) => {
    if (shown !== draft && !isComplete(shown)) return
    setEditedId(id)
    scroller.current?.scrollTo({ y: 0 })
  }

  const create = () => {
    const isDraftWanted = planned.length === 0 || !isBlank(draft)
    const activities = isDraftWanted ? [...planned, draft] : planned
    if (shown !== draft && !isComplete(shown)) return
    if (isDraftWanted && !isComplete(draft)) {
      setEditedId(undefined)
      return
    }
    save({
      call: () =>
        calendarApi.createCalendar(activities.map(activity => toCreateItem(activity, kinds, params, rsId))),
      toast: translate('create_calendar_success'),
      onSaved: () => {
        const record = newUsageRecord('Activity_add', 'Lịch làm việc/Tạo hoạt động')
        loginAPI.saveTracking([{ ...record, endTime: record.startTime }]).catch(handleException)
        if (leadCode) dispatch(partyOf({ leadCode }).setReload({ loadActivity: true }))
        if (customerCode) dispatch(partyOf({ customerCode }).setReload({ loadActivity: true }))
      },
    })
  }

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
        showsFaults={showsFaults}
        values={shown}
      />
      {!leadCode && !customerCode && (
        <AppView>
          <AppView style={styles.performers}>
            <AppText boldOrLight="bold">Người thực hiện</AppText>
            <PerformerPicker
              onChange={chosen => {
                const isIn = !planner || chosen.some(({ code }) => code === planner.code)
                change({ performers: isIn ? chosen : [planner, ...chosen] })
              }}
              performers={shown.performers}
            />
          </AppView>
          <PerformerChips
            fixedCode={planner?.code}
            onChange={performers => change({ performers })}
            performers={shown.performers}
          />
        </AppView>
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
  card: { maxHeight: '95%' },
  performers: { alignItems: 'center', flexDirection: 'row', gap: spacing.sm },
})
