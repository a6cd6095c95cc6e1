import type { Dispatch } from 'react'
import { StyleSheet } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { AppButton } from '#/components/buttons/AppButton'
import { AppTextInput } from '#/components/fields/AppTextInput'
import type { TableColumn } from '#/components/tables/TableRow'
import { translate } from '#/i18n/translate'
import { COLORS } from '#/theme/tokens'
import { convertString } from '#/utils/empty'
import type { CoachingPlanRow } from './coachingTypes'
import { type GroupedRow, groupKey } from './groupByRm'
import { canSave, draftOf, type PlanAction, type PlanState, parseTarget } from './planState'

type Editor = {
  plans: PlanState
  dispatch: Dispatch<PlanAction>
  saveGroup: (row: CoachingPlanRow) => void
  busy: boolean
  isManager: boolean
}

/** Returns the columns with the coaching targets. `RmTable` adds the columns with the RM's details. */
export function planColumns(editor: Editor): TableColumn<GroupedRow<CoachingPlanRow>>[] {
  const { plans, dispatch, busy, isManager } = editor
  const isEdited = (row: CoachingPlanRow) => !isManager && plans.editing.includes(groupKey(row))
  return [
    { title: 'Tháng', width: 150, align: 'center', cell: ({ row }) => row.month ?? '' },
    { title: 'Chỉ tiêu coaching', width: 150, cell: ({ row }) => row.coachingTopicName ?? '' },
    {
      title: 'Mục tiêu coaching \n(% HT KPI phân giao)',
      width: 150,
      align: 'center',
      cell: ({ row }) => {
        if (!isEdited(row)) return convertString(row.target)
        const draft = draftOf(plans, row)
        const { target = convertString(row.target) } = draft
        return (
          <AppTextInput
            accessibilityLabel="Mục tiêu coaching"
            disabled={busy}
            errorText={parseTarget(target) === undefined ? 'chỉ được nhập số' : ''}
            keyboardType="number-pad"
            maxLength={20}
            onChangeText={text => dispatch({ type: 'typed', row, draft: { ...draft, target: text } })}
            style={styles.target}
            value={target}
          />
        )
      },
    },
    {
      title: 'Ghi chú',
      width: 200,
      cell: ({ row }) => {
        if (!isEdited(row)) return row.notes ?? ''
        const draft = draftOf(plans, row)
        return (
          <AppTextInput
            accessibilityLabel="Ghi chú"
            disabled={busy}
            multiline
            numberOfLines={3}
            onChangeText={text => dispatch({ type: 'typed', row, draft: { ...draft, notes: text } })}
            placeholder={translate('search')}
            style={styles.notes}
            value={draft.notes ?? convertString(row.notes)}
          />
        )
      },
    },
    {
      title: 'Hành động',
      width: 140,
      cell: ({ row, isFirst }) =>
        !isManager && isFirst && <Actions {...editor} isEdited={isEdited(row)} row={row} />,
    },
  ]
}

function Actions({
  plans,
  dispatch,
  saveGroup,
  busy,
  row,
  isEdited,
}: Editor & { row: CoachingPlanRow; isEdited: boolean }) {
  if (!isEdited) {
    return (
      <AppButton icon="table-edit" mode="plain" onPress={() => dispatch({ type: 'opened', row })}>
        Chỉnh sửa
      </AppButton>
    )
  }
  return (
    <AppView style={styles.actions}>
      <AppButton
        accessibilityLabel="Lưu"
        color={COLORS.primaryGreen}
        disabled={!canSave(plans, row)}
        icon="check"
        loading={busy}
        mode="plain"
        onPress={() => saveGroup(row)}
      />
      <AppButton
        accessibilityLabel={translate('cancel')}
        color={COLORS.primaryRed}
        disabled={busy}
        icon="close"
        mode="plain"
        onPress={() => dispatch({ type: 'cancelled', row })}
      />
    </AppView>
  )
}

const styles = StyleSheet.create({
  actions: { flexDirection: 'row' },
  notes: { alignSelf: 'stretch' },
  target: { alignSelf: 'stretch' },
})
