import { StyleSheet } from 'react-native'
import { AppMaterialIcon, type MaterialIconName } from '#/components/basics/AppMaterialIcon'
import { AppView } from '#/components/basics/AppView'
import { showToast } from '#/components/feedback/AppToastHost'
import { useSave } from '#/components/feedback/useSave'
import { SharedFormStyles } from '#/components/fields/SharedFormStyles'
import { AppPopupMenu } from '#/components/menus/AppPopupMenu'
import { useAppUser } from '#/session/AppUserProvider'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { logApart } from '#/store/usageLog'
import { colors, radii, sizes } from '#/theme/tokens'
import { convertString } from '#/utils/empty'
import { useAppNavigation } from '#/utils/navigation'
import { rightsOf } from './opportunityRights'
import type { SalesOpportunityRow } from './opportunityTypes'
import { saleOpportunityApi } from './saleOpportunityApi'
import { getSale } from './saleOpportunityFilterSlice'
import { expectDone } from './throwUnlessDone'
import { questionnaireOf, useQuestionnaire } from './useOpenQuestionnaire'

type Props = {
  opportunity: SalesOpportunityRow
  /** Of the search that has found it. */
  view: string | null
}

/** What the user may do with an opportunity of the list; nothing shows where that is nothing. */
export function OpportunityMenu({ opportunity, view }: Props) {
  const navigation = useAppNavigation()
  const user = useAppUser().getBasiclUserLoginInfo()
  const branches = useAppSelector(state => state.saleOpportunitySliceV2.branch)
  const openQuestionnaire = useQuestionnaire()
  const takeOver = useTakeOver()
  const { registrationNumber, segment } = opportunity
  const code = convertString(opportunity.code)
  const { canAsk, canEdit, canTake, isLocked, isManager } = rightsOf(opportunity, user, view, branches)

  const ask = () => {
    const questionnaire = questionnaireOf(opportunity, registrationNumber, segment)
    openQuestionnaire({ ...questionnaire, CBQL: isManager || undefined }, logQuestionnaire)
  }
  const edit = () => navigation.navigate('UpdateSalesOpportunities', { code })

  const actions: Action[] = []
  if (canAsk) actions.push({ label: 'Bảng hỏi', icon: 'format-list-bulleted', disable: isLocked, run: ask })
  if (canEdit) actions.push({ label: 'Chỉnh sửa', icon: 'square-edit-outline', disable: isLocked, run: edit })
  if (canTake) actions.push({ label: 'Nhận cơ hội', icon: 'account-edit', run: () => takeOver(opportunity) })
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

type Action = { label: string; icon: MaterialIconName; disable?: boolean; run: () => void }

function logQuestionnaire() {
  logApart('Questionnaire_add', 'Cơ hội bán/Tạo bảng hỏi', { endsAtOnce: true })
}

const FAILED = 'Có lỗi xảy ra vui lòng thử lại sau!'

function useTakeOver() {
  const dispatch = useAppDispatch()
  const { save } = useSave()
  return ({ code }: SalesOpportunityRow) =>
    save({
      call: async () => {
        const isTaken = await saleOpportunityApi.postEditReceive({ code, status: true })
        // A refusal tells that the list is out of date, too.
        dispatch(getSale(true))
        expectDone(isTaken, FAILED)
      },
      toast: 'Nhận cơ hội bán thành công!',
      failure: () => showToast({ type: 'error', text1: FAILED }),
      next: () => {},
    })
}

const styles = StyleSheet.create({
  action: { backgroundColor: colors.primaryBlue, borderRadius: radii.control },
})
