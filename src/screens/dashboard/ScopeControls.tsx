import { shallowEqual } from 'react-redux'
import { translate } from '#/i18n/translate'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import type { ScopeFilter } from './createScopeFilter'
import { toChoices } from './filterChoices'
import { LabelledPicker } from './LabelledPicker'
import { SidePicker } from './ReportTypePicker'
import { ALL, branchLv1Choices, branchLv2Choices, customerChoices, regionChoices, rmChoices } from './scope'

type Props = { filter: ScopeFilter }

function useScope(filter: ScopeFilter) {
  const known = useAppSelector(filter.read, shallowEqual)
  const { reportType, division } = known.scope
  return {
    known,
    scope: known.scope,
    dispatch: useAppDispatch(),
    isManager: !!division?.manager,
    isOfRm: reportType === filter.reports.RM,
  }
}

/** Whether a manager looks at one RM or at branches. */
export function ReportControl({ filter }: Props) {
  const { scope, dispatch, isManager } = useScope(filter)
  if (!isManager) return null
  return (
    <SidePicker
      onChoose={reportType => dispatch(filter.changeReport(reportType))}
      sides={filter.reports}
      value={scope.reportType}
    />
  )
}

export function BlockControl({ filter }: Props) {
  const { known, scope, dispatch } = useScope(filter)
  return (
    <LabelledPicker
      choices={toChoices(known.roles.map(role => ({ value: role.division, text: role.divisionName })))}
      label={translate('kpi_dashboard_division')}
      onChoose={({ key }) => {
        const role = known.roles[key]
        if (role) dispatch(filter.changeBlock(role))
      }}
      reportsSame
      text={scope.division?.divisionName ?? '--'}
      value={scope.division?.division}
      width={240}
    />
  )
}

/** The kinds of period, by what is sent for them, with the keys of their texts. */
export function PeriodControl({ filter, periods }: Props & { periods: Record<string, string> }) {
  const { scope, dispatch } = useScope(filter)
  return (
    <LabelledPicker
      choices={toChoices(Object.entries(periods).map(([value, key]) => ({ value, text: translate(key) })))}
      label={translate('period2')}
      onChoose={({ value }) => dispatch(filter.chooseDateType(value))}
      value={scope.dateType}
      width={150}
    />
  )
}

export function CustomersControl({ filter }: Props) {
  const { known, scope, dispatch } = useScope(filter)
  return (
    <LabelledPicker
      choices={customerChoices(known)}
      label={translate('customer_type')}
      onChoose={choice => dispatch(filter.chooseCustomers(choice))}
      reportsSame
      text={scope.lineCustomer.text}
      value={scope.lineCustomer.value}
      width={170}
    />
  )
}

/** What a manager chooses among: an RM of a branch, or branches by region and by the branch above them. */
export function BranchControls({ filter }: Props) {
  const { known, scope, dispatch, isManager, isOfRm } = useScope(filter)
  if (!isManager) return null
  const picker = { searchable: true, width: 230 }
  return (
    <>
      {!isOfRm && (
        <>
          <LabelledPicker
            {...picker}
            choices={regionChoices(known)}
            label={translate('region')}
            onChoose={({ value }) => {
              dispatch(filter.chooseRegion(value))
              dispatch(filter.chooseBranchLv1(ALL))
              dispatch(filter.chooseBranchLv2())
            }}
            reportsSame
            value={scope.region}
          />
          <LabelledPicker
            {...picker}
            choices={branchLv1Choices(known)}
            label={translate('cn_lv1')}
            onChoose={({ value }) => {
              dispatch(filter.chooseBranchLv1(value))
              dispatch(filter.chooseBranchLv2())
            }}
            reportsSame
            value={scope.branchLv1}
          />
        </>
      )}
      <LabelledPicker
        {...picker}
        choices={branchLv2Choices(known)}
        label={translate(isOfRm ? 'level_branch_2' : 'cn_lv2')}
        onChoose={({ value }) => dispatch(filter.chooseBranchLv2(value))}
        reportsSame
        value={scope.branchLv2}
      />
      {isOfRm && (
        <LabelledPicker
          {...picker}
          choices={rmChoices(known)}
          label={translate('kpi_dashboard_rm')}
          onChoose={choice => dispatch(filter.chooseRm(choice))}
          reportsSame
          text={scope.rm?.text}
          value={scope.rm?.value}
        />
      )}
    </>
  )
}
