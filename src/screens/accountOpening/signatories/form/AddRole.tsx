import { type RouteProp, useRoute } from '@react-navigation/native'
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { hasSameFields } from '#/company/sameFields'
import { AppView } from '#/components/basics/AppView'
import { AppButton } from '#/components/buttons/AppButton'
import { useDialog } from '#/components/dialogs/AppDialogProvider'
import { errorDialog } from '#/components/dialogs/errorDialog'
import { AppViewWithFullScreenLoading } from '#/components/feedback/AppViewWithFullScreenLoading'
import { AppCheckBox } from '#/components/fields/AppCheckBox'
import { Header } from '#/components/headers/Header'
import { translate } from '#/i18n/translate'
import { useConfirmUnload } from '#/platform/runtime/unload'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { colors, spacing } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'
import { AppImages } from '#/utils/images'
import type { RootRoutes } from '#/utils/navigation'
import { useEffectOnce } from '#/utils/useEffectOnce'
import { type RoleHolder, rolesOf } from '../roleHolder'
import { holderInForm, setAllRoleToDefault } from '../selectRoleSlice'
import { AllFieldByRoleType } from './AllFieldByRoleType'
import { HolderTab } from './HolderTab'
import { useSaveHolders } from './useSaveHolders'
import { isHaveDataAuthChief, typedFields, validateHolder } from './validateHolders'

const { keys } = AppConstants

const representatives = {
  icon: AppImages.LEGAL_REP,
  title: 'Người đại diện hợp pháp',
  first: keys.legalRepresentative,
  tabs: ['Người đại diện theo pháp luật', 'Người đại diện theo ủy quyền'],
}
const pages = {
  pageRepresentative: representatives,
  pageChiefAccountant: {
    icon: AppImages.CHIEF_ACC,
    title: 'Người được KTT/Người phụ trách kế toán ủy quyền',
    first: keys.chiefAccountant,
    tabs: ['Kế toán trưởng/ Người phụ trách kế toán', 'Người được kế toán trưởng/Người phụ trách ủy quyền'],
  },
  pageAccountant: { icon: AppImages.ACCOUNTANT, title: 'Kế toán viên', first: keys.accountant, tabs: [] },
  '': { ...representatives, tabs: [] },
}

/** Form for one group of signatories, such as the representatives. */
export function AddRole() {
  const { params } = useRoute<RouteProp<RootRoutes, 'AddRole'>>()
  const dispatch = useAppDispatch()
  const { showDialog } = useDialog()
  const form = useAppSelector(state => state.selectRoleState)
  const { busy, submitRoleHolders } = useSaveHolders()
  const { typeOfPageAddRole: page } = form
  const { icon, title, first, tabs } = pages[page]
  const holderOf = (role: number) => ({ ...holderInForm(form, role), role })
  const holders = rolesOf(page).map(holderOf)
  const [opened] = useState(holders)
  // The text fields of the other tabs are unmounted, so compare the values here. Ignore an empty form: if
  // retaking a photo has emptied it, the saved signatory is already deleted.
  const isUnsaved = (holder: RoleHolder, index: number) =>
    isHaveDataAuthChief(holder) && !hasSameFields(holder, opened[index] ?? {}, typedFields)
  useConfirmUnload(holders.some(isUnsaved))

  // The user must select at least one of the enterprise's two representatives. Those who already have data
  // are preselected.
  const entered = rolesOf('pageRepresentative').filter(role => holderOf(role).fullName)
  const [chosen, setChosen] = useState(entered.length > 0 ? entered : [keys.legalRepresentative])
  const [shown, setShown] = useState(() => {
    const role = page === 'pageAccountant' ? first : Number(params?.role ?? first)
    return role === keys.legalRepresentative ? (chosen[0] ?? role) : role
  })
  useEffectOnce(() => () => {
    dispatch(setAllRoleToDefault())
  })

  const isChosen = (role: number) => chosen.includes(role)
  const show = (role: number) => {
    if (role === keys.authorizedChiefAccountant) {
      const error = validateHolder(holderOf(keys.chiefAccountant))
      if (error) return showDialog(errorDialog(error))
    }
    setShown(role)
    if (page === 'pageRepresentative' && !isChosen(role)) setChosen([...chosen, role])
  }
  const toggle = (role: number) => {
    if (!isChosen(role)) return setChosen([...chosen, role])
    const [other] = chosen.filter(code => code !== role)
    if (!other) return showDialog(errorDialog('Bạn cần ít nhất một vai trò!'))
    setChosen([other])
    setShown(other)
  }

  const submit = () => {
    const roles = {
      pageRepresentative: rolesOf(page).filter(isChosen),
      pageChiefAccountant: rolesOf(page).filter(
        role => role === first || isHaveDataAuthChief(holderOf(role)),
      ),
      pageAccountant: rolesOf(page),
      '': [],
    }
    submitRoleHolders(roles[page].map(holderOf), shown)
  }

  return (
    <AppViewWithFullScreenLoading isLoading={busy}>
      <AppView style={styles.screen}>
        <Header
          icon={icon}
          rightComp={<AppButton onPress={submit}>{translate('confirm_account')}</AppButton>}
          title={title}
        />
        {tabs.length > 0 && (
          <AppView>
            <AppView role="tablist" style={styles.tabs}>
              {rolesOf(page).map((role, index) => (
                <HolderTab
                  hasBox={page === 'pageRepresentative'}
                  isShown={role === shown}
                  key={role}
                  label={tabs[index] ?? ''}
                  onPress={() => show(role)}
                />
              ))}
            </AppView>
            {/* The checkboxes are on top of the tab list, not inside it, because a tab list may contain only
                tabs. */}
            {page === 'pageRepresentative' &&
              rolesOf(page).map((role, index) => {
                const color = role === shown ? colors.white : colors.primary
                return (
                  <AppCheckBox
                    accessibilityLabel={tabs[index]}
                    color={color}
                    key={role}
                    onPress={() => toggle(role)}
                    status={isChosen(role) ? 'checked' : 'unchecked'}
                    style={[styles.box, index > 0 && styles.secondBox]}
                    uncheckedColor={color}
                  />
                )
              })}
          </AppView>
        )}
        <AllFieldByRoleType key={shown} role={shown} />
      </AppView>
    </AppViewWithFullScreenLoading>
  )
}

const styles = StyleSheet.create({
  box: { bottom: 0, left: spacing.sm, position: 'absolute', top: 0 },
  screen: {
    backgroundColor: colors.clearBlue,
    flex: 1,
    gap: spacing.md,
    paddingHorizontal: spacing.normal,
  },
  secondBox: { left: '50%', marginLeft: spacing.normal / 2 + spacing.sm },
  tabs: { flexDirection: 'row', gap: spacing.normal },
})
