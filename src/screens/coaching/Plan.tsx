import { useId, useLayoutEffect, useReducer, useState } from 'react'
import { StyleSheet } from 'react-native'
import type { Permission } from '#/api/loginTypes'
import { useLoad } from '#/api/useLoad'
import { AppView } from '#/components/basics/AppView'
import { DatePickerAnimation } from '#/components/dates/DatePickerAnimation'
import { useSave } from '#/components/feedback/useSave'
import { translate } from '#/i18n/translate'
import { usePermission } from '#/session/usePermission'
import { AppConstants } from '#/utils/constants'
import { dayjs } from '#/utils/dates'
import { withCode } from '#/utils/withCode'
import { CoachingPage } from './CoachingPage'
import { coachingApi } from './coachingApi'
import type { CoachingPlanRow } from './coachingTypes'
import { groupOf } from './groupByRm'
import { planColumns } from './planColumns'
import { changedRows, noPlans, planReducer, type SavedPlans } from './planState'
import { RmTable } from './RmTable'

const monthOf = (date: Date) => dayjs(date).format(AppConstants.FORMAT_DATE_TIME.MM_YYYY)

/** What the RMs are to reach in a month. An RM fills in the own plans, a manager reads. */
export function Plan({ saved, onSaved }: { saved?: SavedPlans; onSaved: (saved: SavedPlans) => void }) {
  const permission = usePermission(AppConstants.RS_NAME.COACHING_PLAN)
  const [opened] = useState(() => new Date())
  const [date, setDate] = useState(opened)
  const [month, setMonth] = useState(monthOf(opened))
  const [text, setText] = useState('')
  const [plans, dispatch] = useReducer(planReducer, noPlans)
  const [saveError, setSaveError] = useState('')
  const { busy, save } = useSave()
  // Both pages take it, for they may show the same month.
  useLayoutEffect(() => {
    if (saved) dispatch(saved)
  }, [saved])

  const { data, ...load } = useLoad({
    key: ['coachingPlan', useId(), month],
    load: () => loadPlans(permission, monthOf(opened), month),
    store: ({ rows }) => dispatch({ type: 'loaded', month, rows }),
  })
  const isOtherMonth = monthOf(date) !== month
  const reload = () => (isOtherMonth ? setMonth(monthOf(date)) : load.retryPress())

  const saveGroup = (row: CoachingPlanRow) => {
    const changed = changedRows(plans, row)
    save({
      id: groupOf(row),
      call: () => coachingApi.updatePlan({ data: changed }),
      failure: setSaveError,
      next: reply => {
        dispatch({ type: 'closed', row })
        onSaved({ type: 'saved', month, rows: changed, reply })
      },
    })
  }
  return (
    <>
      {saveError !== '' && <CoachingPage errorString={saveError} retryPress={() => setSaveError('')} />}
      {/* What was typed is still there after a save that failed, and in sight. */}
      <AppView style={saveError ? styles.hidden : styles.page}>
        <CoachingPage {...load} retryPress={reload}>
          {data && (
            <RmTable
              columns={planColumns({ plans, dispatch, saveGroup, busy, isManager: data.isManager })}
              isManager={data.isManager}
              onChangeText={setText}
              onRefresh={reload}
              onSearch={isOtherMonth ? reload : undefined}
              rmOf={row => ({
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
                maxDate={opened}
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

/** Who manages a branch now sees what its RMs plan, whatever the month. */
async function loadPlans(permission: Permission, thisMonth: string, month: string) {
  const query = { ...permission, search: '' } as const
  const branches = await coachingApi.fetchBranchesByUser({ ...query, date: thisMonth })
  const isManager = branches.length > 0
  const fetchPlans = isManager ? coachingApi.fetchCbqlPlanData : coachingApi.fetchRmPlanData
  return { isManager, rows: await fetchPlans({ ...query, date: month }) }
}

const styles = StyleSheet.create({ hidden: { display: 'none' }, month: { width: 150 }, page: { flex: 1 } })
