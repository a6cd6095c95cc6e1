/*
 * Lets the user tick branches in a tree, search that tree, and confirm the choice as the filter of
 * the lists. The ticks are a draft in `listRegion`; confirming copies them to `listRegionState`,
 * which the lists read. Likewise, the typed text in `serch` differs from `searchedText`, the text
 * that the shown tree is filtered by. A search is started through the `checkSearch` flag in the
 * store and not by a direct call. Ticked groups exist in this component alone and vanish when it
 * unmounts.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { useLoad } from '#/api/useLoad'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppButton } from '#/components/buttons/AppButton'
import { DialogCard } from '#/components/dialogs/DialogCard'
import { AppCheckBox } from '#/components/fields/AppCheckBox'
import { AppTextInput } from '#/components/fields/AppTextInput'
import { translate } from '#/i18n/translate'
import { useAppUser } from '#/session/AppUserProvider'
import { usePermission } from '#/session/usePermission'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { useFlagEffect } from '#/store/useFlagEffect'
import { spacing } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'
import { useAppNavigation } from '#/utils/navigation'
import { useEffectOnce } from '#/utils/useEffectOnce'
import { CustomerlimitApi } from './customerlimitApi'
import { getListResOnboard, getResetRM, getSearch, setListRegion, setListRegionState } from './RegionSlice'
import { UnitTable } from './UnitTable'
import { ALL_UNITS, findUnits, type Ticks, toggleGroup, untickIncompleteGroups } from './unitTree'

/** Dialog for selecting the branches that a list is filtered by. */
export function Region() {
  const navigation = useAppNavigation()
  const dispatch = useAppDispatch()
  const { serch, checkSearch, listRegion, listRegionState } = useAppSelector(state => state.RegionSlice)
  // What remains in `load` is the loading state, which goes straight to the table.
  const { all, hasOnlyOwnBranch, ...load } = useUnits()
  const [searchedText, setSearchedText] = useState('')
  const [groups, setGroups] = useState<string[]>([])
  // Starts the draft from the branches in force, so ticks left over from a dialog that was closed
  // without confirming are dropped. The old search text goes too.
  useEffectOnce(() => {
    dispatch(setListRegion(listRegionState))
    dispatch(getSearch(''))
  })

  // Keeps the full list next to the matching part, since the ticks can include units that the
  // search hides. When the user's own branch is the sole option, it stays visible whatever the
  // text is.
  const findTrees = (text: string) => ({ all, shown: hasOnlyOwnBranch ? all : findUnits(all, text) })
  const trees = findTrees(searchedText)
  const ticks: Ticks = { units: listRegion, groups }
  // Units and groups must change together, though one is in the store and the other in local
  // state.
  const change = (next: Ticks) => {
    dispatch(setListRegion(next.units))
    setGroups(next.groups)
  }
  // The groups are checked against the trees of the new text, so `findTrees` is called again here:
  // `trees` still belongs to the old text until the next render. Ticked units stay ticked even
  // when the new search hides them.
  const search = () => {
    setSearchedText(serch)
    setGroups(untickIncompleteGroups(findTrees(serch), ticks).groups)
  }
  // The search button raises the flag a second after the press, which leaves time for the end of
  // editing to store the trimmed text. The flag is lowered here so that the next press can raise
  // it again.
  useFlagEffect(checkSearch, () => dispatch(getListResOnboard(false)), search)

  // Closing the dialog in another way skips this and leaves the filter unchanged. `resetRM` is
  // raised because RMs chosen earlier may belong to branches that are no longer selected.
  const applySelection = () => {
    dispatch(setListRegionState(listRegion))
    dispatch(getResetRM(true))
    navigation.goBack()
  }
  return (
    <DialogCard
      footer={<AppButton onPress={applySelection}>Chọn</AppButton>}
      onClose={navigation.goBack}
      scrolls={false}
      style={styles.card}
      title={translate('select_region')}
    >
      <AppView style={styles.search}>
        <AppTextInput
          isSearch
          keyboardType="name-phone-pad"
          maxLength={50}
          onChangeText={text => dispatch(getSearch(text))}
          onEndEditing={({ nativeEvent: { text } }) => dispatch(getSearch(text.trim()))}
          placeholder="Tìm kiếm"
          style={styles.text}
          value={serch}
        />
        <AppButton
          accessibilityLabel="Tìm đơn vị"
          icon="magnify"
          mode="quiet"
          onPress={() => setTimeout(() => dispatch(getListResOnboard(true)), 1000)}
        />
        <AppCheckBox
          disabled={all.length === 0}
          onPress={() => change(toggleGroup(trees, ticks, ALL_UNITS))}
          status={groups.includes(ALL_UNITS) ? 'checked' : 'unchecked'}
        >
          <AppText> Chọn tất cả</AppText>
        </AppCheckBox>
      </AppView>
      <UnitTable {...load} onChange={change} ticks={ticks} trees={trees} />
    </DialogCard>
  )
}

/**
 * Loads the regions, branches and offices for the picker. If the server returns none, the user's own branch
 * is the only option.
 */
function useUnits() {
  const permission = usePermission(AppConstants.RS_NAME.RM)
  // The defaults keep the fallback branch made of strings even when there is no login information.
  const { branch = '', branchName = '' } = useAppUser().getBasiclUserLoginInfo() ?? {}
  const { data, ...load } = useLoad({
    key: ['units', permission.rsId],
    load: () => CustomerlimitApi.getListRegion(permission),
  })
  // Units without a code can't be used as a filter.
  const units = data?.filter(({ code }) => code !== '')
  // Undefined while there is no data, so the user's own branch doesn't appear during loading. The
  // test runs after the filter: an answer in which no unit has a code counts as empty.
  const hasOnlyOwnBranch = units?.length === 0
  const own = { code: branch, name: branchName, parentCode: branch }
  // Without data the list is empty, which also disables the "select all" box.
  return { ...load, hasOnlyOwnBranch, all: hasOnlyOwnBranch ? [own] : (units ?? []) }
}

const styles = StyleSheet.create({
  card: { height: '90%' },
  search: { alignItems: 'center', flexDirection: 'row', gap: spacing.sm },
  text: { flex: 1 },
})
