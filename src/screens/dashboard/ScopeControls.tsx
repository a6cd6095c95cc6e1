/*
 * Renders the filter fields of a dashboard from a filter object that supplies the selector, the
 * report type codes and the actions. The controls hold no state of their own: they read the scope
 * from the store, build their choices from it and dispatch the user's choice. Because the filter
 * is a prop, dashboards with different filters can use the same controls. The controls for report
 * type and branches appear for managers alone.
 */
import { shallowEqual } from 'react-redux'
import { translate } from '#/i18n/translate'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import type { ScopeFilter } from './createScopeFilter'
import { toChoices } from './filterChoices'
import { LabelledPicker } from './LabelledPicker'
import { ReportTypePicker } from './ReportTypePicker'
import { ALL, branchLv1Choices, branchLv2Choices, customerChoices, regionChoices, rmChoices } from './scope'

type Props = { filter: ScopeFilter }

function useScope(filter: ScopeFilter) {
  // Shallow comparison prevents a render when the selector returns a new object whose fields are
  // unchanged. It compares fields by reference, so a changed scope must be a new object.
  const context = useAppSelector(filter.selectContext, shallowEqual)
  // The division can be missing. The user then doesn't count as a manager, and the manager
  // controls render nothing.
  const { reportType, division } = context.scope
  return {
    context,
    scope: context.scope,
    dispatch: useAppDispatch(),
    isManager: !!division?.manager,
    isRmReport: reportType === filter.reportTypes.RM,
  }
}

/** Lets a manager switch between the figures of one RM and those of branches. */
export function ReportControl({ filter }: Props) {
  const { scope, dispatch, isManager } = useScope(filter)
  if (!isManager) return null
  return (
    <ReportTypePicker
      onChoose={reportType => dispatch(filter.changeReport(reportType))}
      reportTypes={filter.reportTypes}
      value={scope.reportType}
    />
  )
}

/**
 * Switches the division. The choice is passed on as a whole role, not just as a division code.
 */
export function BlockControl({ filter }: Props) {
  const { context, scope, dispatch } = useScope(filter)
  return (
    <LabelledPicker
      choices={toChoices(context.roles.map(role => ({ value: role.division, text: role.divisionName })))}
      label={translate('kpi_dashboard_division')}
      onChoose={({ key }) => {
        // The choice's key is used as the index into the roles, so the choices must keep the order
        // of context.roles. A key without a role is ignored.
        const role = context.roles[key]
        if (role) dispatch(filter.changeBlock(role))
      }}
      notifiesOnReselect
      text={scope.division?.divisionName ?? '--'}
      value={scope.division?.division}
      width={240}
    />
  )
}

/** Picker for the period type. `periods` maps the server's code of each type to its translation key. */
export function PeriodControl({ filter, periods }: Props & { periods: Record<string, string> }) {
  const { scope, dispatch } = useScope(filter)
  // The server's code becomes the choice's value and is what gets dispatched. The translation key
  // serves for the text alone. Unlike the other pickers here, this one doesn't ask to be notified
  // when the current option is selected again.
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

/**
 * Dispatches the whole choice, not just its value, because the field shows the text stored in the
 * scope.
 */
export function CustomersControl({ filter }: Props) {
  const { context, scope, dispatch } = useScope(filter)
  return (
    <LabelledPicker
      choices={customerChoices(context)}
      label={translate('customer_type')}
      onChoose={choice => dispatch(filter.chooseCustomers(choice))}
      notifiesOnReselect
      text={scope.lineCustomer.text}
      value={scope.lineCustomer.value}
      width={170}
    />
  )
}

/** Lets a manager select an RM or branches. */
export function BranchControls({ filter }: Props) {
  // A branch report offers region, level 1 branch and level 2 branch. An RM report offers the
  // level 2 branch and the RM, and the RM field shows the text stored in the scope.
  const { context, scope, dispatch, isManager, isRmReport } = useScope(filter)
  if (!isManager) return null
  // The width applies to the closed field. A searchable picker opens a wider menu of its own.
  const picker = { searchable: true, width: 230 }
  return (
    <>
      {!isRmReport && (
        <>
          <LabelledPicker
            {...picker}
            choices={regionChoices(context)}
            label={translate('region')}
            onChoose={({ value }) => {
              // Goes from the widest level to the narrowest. The branches chosen earlier may not
              // belong to the new region, so level 1 returns to ALL and level 2 is dispatched
              // without a value. Selecting the same region again also resets them.
              dispatch(filter.chooseRegion(value))
              dispatch(filter.chooseBranchLv1(ALL))
              dispatch(filter.chooseBranchLv2())
            }}
            notifiesOnReselect
            value={scope.region}
          />
          <LabelledPicker
            {...picker}
            choices={branchLv1Choices(context)}
            label={translate('cn_lv1')}
            onChoose={({ value }) => {
              // Keeps the region and resets just the level below, because a level 2 branch depends
              // on its level 1 branch.
              dispatch(filter.chooseBranchLv1(value))
              dispatch(filter.chooseBranchLv2())
            }}
            notifiesOnReselect
            value={scope.branchLv1}
          />
        </>
      )}
      <LabelledPicker
        {...picker}
        choices={branchLv2Choices(context)}
        label={translate(isRmReport ? 'level_branch_2' : 'cn_lv2')}
        onChoose={({ value }) => dispatch(filter.chooseBranchLv2(value))}
        notifiesOnReselect
        value={scope.branchLv2}
      />
      {isRmReport && (
        <LabelledPicker
          {...picker}
          choices={rmChoices(context)}
          label={translate('kpi_dashboard_rm')}
          onChoose={choice => dispatch(filter.chooseRm(choice))}
          notifiesOnReselect
          text={scope.rm?.text}
          value={scope.rm?.value}
        />
      )}
    </>
  )
}
