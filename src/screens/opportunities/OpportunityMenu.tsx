/*
 * Offers the actions that the user may take on one opportunity: open its questionnaire, edit it or
 * take it over. `getOpportunityRights` decides from the opportunity, the user, the list's view and
 * the branches in the store which actions appear. The first two open another screen, while a
 * takeover sends a request straight from the menu and then makes the list reload through the
 * `getSale` flag.
 */
import { StyleSheet } from 'react-native'
import { AppMaterialIcon, type MaterialIconName } from '#/components/basics/AppMaterialIcon'
import { AppView } from '#/components/basics/AppView'
import { showToast } from '#/components/feedback/AppToastHost'
import { useSave } from '#/components/feedback/useSave'
import { SharedFormStyles } from '#/components/fields/SharedFormStyles'
import { AppPopupMenu } from '#/components/menus/AppPopupMenu'
import { useAppUser } from '#/session/AppUserProvider'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { logStandaloneUsage } from '#/store/usageLog'
import { colors, radii, sizes } from '#/theme/tokens'
import { convertString } from '#/utils/empty'
import { useAppNavigation } from '#/utils/navigation'
import { getOpportunityRights } from './opportunityRights'
import type { SalesOpportunityRow } from './opportunityTypes'
import { saleOpportunityApi } from './saleOpportunityApi'
import { getSale } from './saleOpportunityFilterSlice'
import { throwUnlessDone } from './throwUnlessDone'
import { questionnaireParams, useOpenQuestionnaire } from './useOpenQuestionnaire'

type Props = {
  opportunity: SalesOpportunityRow
  /** The list's filter: "0" (my opportunities), "1" (available to take over) or "2" (created by me). */
  view: string | null
}

/** Menu with the actions for an opportunity. Hidden if it would be empty. */
export function OpportunityMenu({ opportunity, view }: Props) {
  const navigation = useAppNavigation()
  const user = useAppUser().getBasiclUserLoginInfo()
  // The opportunity list loads these branches into the store, so the rights can change once that
  // load is done.
  const branches = useAppSelector(state => state.saleOpportunitySliceV2.branch)
  const openQuestionnaire = useOpenQuestionnaire()
  const takeOver = useTakeOver()
  const { registrationNumber, segment } = opportunity
  const code = convertString(opportunity.code)
  // The `can...` rights decide whether an action is listed at all. `isLocked` leaves the
  // questionnaire and edit actions in the menu but disables them; it has no effect on a takeover.
  const { canOpenQuestionnaire, canEdit, canTakeOver, isLocked, isManager } = getOpportunityRights(
    opportunity,
    user,
    view,
    branches,
  )

  const openForm = () => {
    const questionnaire = questionnaireParams(opportunity, registrationNumber, segment)
    // `CBQL` is either true or undefined, not false. `logQuestionnaire` is handed over as a
    // callback and isn't called here.
    openQuestionnaire({ ...questionnaire, CBQL: isManager || undefined }, logQuestionnaire)
  }
  const edit = () => navigation.navigate('UpdateSalesOpportunities', { code })

  const actions: Action[] = []
  if (canOpenQuestionnaire)
    actions.push({ label: 'Bảng hỏi', icon: 'format-list-bulleted', disable: isLocked, run: openForm })
  if (canEdit) actions.push({ label: 'Chỉnh sửa', icon: 'square-edit-outline', disable: isLocked, run: edit })
  if (canTakeOver)
    actions.push({ label: 'Nhận cơ hội', icon: 'account-edit', run: () => takeOver(opportunity) })
  // This return must stay below the hooks, because React needs the same hooks to run on each
  // render, even when the menu is hidden.
  if (actions.length === 0) return null

  return (
    <AppPopupMenu
      accessibilityLabel={`Thao tác ${code}`}
      customElementMenu={({ icon, label }) => (
        <AppView accessibilityLabel={label} style={[SharedFormStyles.button, styles.action]}>
          <AppMaterialIcon color={colors.white} name={icon} size={sizes.iconLarge} />
        </AppView>
      )}
      data={actions}
      horizontal
      onPress={({ run }) => run()}
      triggerElement={
        <AppView style={SharedFormStyles.button}>
          <AppMaterialIcon name="dots-vertical" size={sizes.iconLarge} />
        </AppView>
      }
    />
  )
}

/**
 * The menu shows just the icon; `label` serves as its accessibility label. `run` does the work
 * once the user picks the action.
 */
type Action = { label: string; icon: MaterialIconName; disable?: boolean; run: () => void }

function logQuestionnaire() {
  logStandaloneUsage('Questionnaire_add', 'Cơ hội bán/Tạo bảng hỏi', { endsAtOnce: true })
}

const FAILED = 'Có lỗi xảy ra vui lòng thử lại sau!'

/**
 * Returns a function that takes over the given opportunity, using only its `code`. The hooks run
 * when the menu renders, so the returned function can be called from a press handler.
 */
function useTakeOver() {
  const dispatch = useAppDispatch()
  const { save } = useSave()
  return ({ code }: SalesOpportunityRow) =>
    save({
      call: async () => {
        // If the request itself fails, this line throws and the reload below is skipped. A false
        // answer still reloads the list before it is reported as an error.
        const isTaken = await saleOpportunityApi.postEditReceive({ code, status: true })
        // Reload the list even if `isTaken` is false: another user may have taken the opportunity.
        dispatch(getSale(true))
        throwUnlessDone(isTaken, FAILED)
      },
      toast: 'Nhận cơ hội bán thành công!',
      // Ignores the error it is given, so a failed request and a refused takeover show the same
      // toast.
      onError: () => showToast({ type: 'error', text1: FAILED }),
      // The user stays on the list after a takeover, so there is nowhere to navigate.
      next: () => {},
    })
}

const styles = StyleSheet.create({
  action: { backgroundColor: colors.primaryBlue, borderRadius: radii.control },
})
