import { useId, useLayoutEffect, useReducer, useState } from 'react'
import { StyleSheet } from 'react-native'
import type { Permission } from '#/api/loginTypes'
import { useLoad } from '#/api/useLoad'
import { AppView } from '#/components/basics/AppView'
import { DatePickerAnimation } from '#/components/dates/DatePickerAnimation'
import { useSave } from '#/components/feedback/useSave'
import { translate } from '#/i18n/translate'
import { useConfirmUnload } from '#/platform/runtime/unload'
import { usePermission } from '#/session/usePermission'
import { AppConstants } from '#/utils/constants'
import { dayjs } from '#/utils/dates'
import { withCode } from '#/utils/withCode'
import { CoachingPage } from './CoachingPage'
import { coachingApi } from './coachingApi'
import type { CoachingPlanRow } from './coachingTypes'
import { groupKey } from './groupByRm'
import { planColumns } from './planColumns'
import { changedRows, emptyPlanState, hasChanges, planReducer, type SavedPlans } from './planState'
import { RmTable } from './RmTable'

const formatMonth = (date: Date) => dayjs(date).format(AppConstants.FORMAT_DATE_TIME.MM_YYYY)

/** Monthly coaching targets. RMs edit their own targets, managers can only read them. */
export function Plan({ saved, onSaved }: { saved?: SavedPlans; onSaved: (saved: SavedPlans) => void }) {
  const permission = usePermission(AppConstants.RS_NAME.COACHING_PLAN)
  const [openedAt] = useState(() => new Date())
  const [date, setDate] = useState(openedAt)
  const [month, setMonth] = useState(formatMonth(openedAt))
  const [text, setText] = useState('')
  const [plans, dispatch] = useReducer(planReducer, emptyPlanState)
  const [saveError, setSaveError] = useState('')
  const { busy, save } = useSave()
  // Both plan tabs may show the same month. Changes saved in one tab are therefore applied to both.
  useLayoutEffect(() => {
    if (saved) dispatch(saved)
  }, [saved])

  const { data, ...load } = useLoad({
    key: ['coachingPlan', useId(), month],
    load: () => loadPlans(permission, formatMonth(openedAt), month),
    store: ({ rows }) => dispatch({ type: 'loaded', month, rows }),
  })
  // Any save marks all text fields on this screen as saved, so check the plan itself. Don't ask while the plan
  // reloads or after that has failed, because its changes are already lost.
  useConfirmUnload(!load.loading && !load.errorString && hasChanges(plans))
  const isOtherMonth = formatMonth(date) !== month
  const reload = () => (isOtherMonth ? setMonth(formatMonth(date)) : load.retryPress())

  const saveGroup = (row: CoachingPlanRow) => {
    const changed = changedRows(plans, row)
    save({
      id: groupKey(row),
      call: () => coachingApi.updatePlan({ data: changed }),
      onError: setSaveError,
      next: reply => {
        dispatch({ type: 'closed', row })
        onSaved({ type: 'saved', month, rows: changed, reply })
      },
    })
  }
  return (
    <>
      {saveError !== '' && <CoachingPage errorString={saveError} retryPress={() => setSaveError('')} />}
      {/* While a save error is shown, hide the table, but keep it mounted to preserve its scroll position. */}
      <AppView style={saveError ? styles.hidden : styles.page}>
        <CoachingPage {...load} retryPress={reload}>
          {data && (
            <RmTable
              columns={planColumns({ plans, dispatch, saveGroup, busy, isManager: data.isManager })}
              isManager={data.isManager}
              onChangeText={setText}
              // Reloading discards unsaved changes, and it is easy to pull the table down by accident.
              onRefresh={() => hasChanges(plans) || reload()}
              onSearch={isOtherMonth ? reload : undefined}
              getRm={row => ({
                name: row.rmName,
                hrisCode: row.hrsCode,
                unit: withCode(row.branchCode, row.branchName, ''),
                level: row.rmLevelName,
                title: row.rmTitleName,
              })}
              rows={plans.rows}
              text={text}
            >
              <DatePickerAnimation
                datePicked={date}
                format={AppConstants.FORMAT_DATE_TIME.MM_YYYY}
                handleDatePicked={setDate}
                maxDate={openedAt}
                style={styles.month}
                textTitle={translate('month')}
              />
            </RmTable>
          )}
        </CoachingPage>
      </AppView>
    </>
  )
}

/** Loads the coaching plans of a month. Managers get the plans of their RMs, and RMs get their own plans. */
async function loadPlans(permission: Permission, thisMonth: string, month: string) {
  const query = { ...permission, search: '' } as const
  const branches = await coachingApi.fetchBranchesByUser({ ...query, date: thisMonth })
  const isManager = branches.length > 0
  const fetchPlans = isManager ? coachingApi.fetchCbqlPlanData : coachingApi.fetchRmPlanData
  return { isManager, rows: await fetchPlans({ ...query, date: month }) }
}

const styles = StyleSheet.create({ hidden: { display: 'none' }, month: { width: 150 }, page: { flex: 1 } })
