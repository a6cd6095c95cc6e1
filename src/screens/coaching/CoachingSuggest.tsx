import { useState } from 'react'
import type { Permission } from '#/api/loginTypes'
import { useLoad } from '#/api/useLoad'
import { AppButton } from '#/components/buttons/AppButton'
import type { TableColumn } from '#/components/tables/TableRow'
import { translate } from '#/i18n/translate'
import { useAppUser } from '#/session/AppUserProvider'
import { usePermission } from '#/session/usePermission'
import { AppConstants } from '#/utils/constants'
import { useAppNavigation } from '#/utils/navigation'
import { withCode } from '#/utils/withCode'
import { CoachingPage } from './CoachingPage'
import { coachingApi } from './coachingApi'
import type { CoachingSuggestionRow } from './coachingTypes'
import type { GroupedRow } from './groupByRm'
import { RmTable } from './RmTable'

/** List of RMs whose results are below standard, with a button to schedule a coaching meeting. */
export function CoachingSuggest() {
  const permission = usePermission(AppConstants.RS_NAME.COACHING)
  const [text, setText] = useState('')
  const { data, ...load } = useLoad({
    key: ['coachingSuggest', permission],
    load: () => loadSuggestions(permission),
  })
  const book = useBookMeeting()

  const columns: TableColumn<GroupedRow<CoachingSuggestionRow>>[] = [
    { title: 'Chỉ tiêu dưới chuẩn', width: 150, cell: ({ row }) => row.topicName },
    {
      title: 'Kết quả dưới chuẩn (%)',
      width: 150,
      align: 'center',
      cell: ({ row }) => row.entrustPoint,
    },
    { title: 'Tháng dưới chuẩn', width: 150, align: 'center', cell: ({ row }) => row.monthYear },
    { title: 'Module đề xuất', width: 200, cell: ({ row }) => row.topicPropose },
    {
      title: 'Hành động',
      width: 140,
      cell: ({ row, isFirst }) =>
        isFirst && (
          <AppButton icon="alarm" mode="plain" onPress={() => book(row)}>
            Đặt lịch
          </AppButton>
        ),
    },
  ]
  return (
    <CoachingPage
      {...load}
      errorString={load.errorString || (data?.rows.length === 0 ? translate('no_data') : '')}
    >
      {data && (
        <RmTable
          columns={columns}
          isManager={data.isManager}
          onChangeText={setText}
          onRefresh={load.retryPress}
          getRm={row => ({
            name: row.fullname,
            hrisCode: row.hrisCode,
            unit: row.branch,
            level: row.rmLevelName,
            title: row.rmTitleName,
          })}
          rows={data.rows}
          text={text}
        />
      )}
    </CoachingPage>
  )
}

async function loadSuggestions(query: Permission) {
  const rows = await coachingApi.fetchCoachingData(query)
  if (rows.length === 0) return { rows, isManager: false }
  const branches = await coachingApi.fetchBranchesByUser(query)
  return { rows, isManager: branches.length > 0 }
}

/** Returns a function that opens the form for a coaching meeting. */
function useBookMeeting() {
  const navigation = useAppNavigation()
  const user = useAppUser().getBasiclUserLoginInfo()
  return (rm: CoachingSuggestionRow) => {
    const { code = '', fullName = '', hrsCode = '', branch = '', branchName = '' } = user ?? {}
    const listEventAssigns = [{ code, fullName, hrsCode }]
    if (branch && rm.branch === withCode(branch, branchName) && rm.rmCode !== code) {
      listEventAssigns.push({ code: rm.rmCode, fullName: rm.fullname, hrsCode: rm.hrisCode })
    }
    navigation.navigate('CreateCalendar', { Coaching: 'Coaching', listEventAssigns })
  }
}
