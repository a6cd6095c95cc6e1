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
import { EVERYTHING, findUnits, settle, type Ticks, tickWhole } from './unitTree'

/** Chooses the branches that the lists below it are searched by. */
export function Region() {
  const navigation = useAppNavigation()
  const dispatch = useAppDispatch()
  const { serch, checkSearch, listRegion, listRegionState } = useAppSelector(state => state.RegionSlice)
  const { all, isOwnOnly, ...load } = useUnits()
  const [wanted, setWanted] = useState('')
  const [whole, setWhole] = useState<string[]>([])
  useEffectOnce(() => {
    dispatch(setListRegion(listRegionState))
    dispatch(getSearch(''))
  })

  const treesFor = (text: string) => ({ all, shown: isOwnOnly ? all : findUnits(all, text) })
  const trees = treesFor(wanted)
  const ticks: Ticks = { units: listRegion, whole }
  const change = (next: Ticks) => {
    dispatch(setListRegion(next.units))
    setWhole(next.whole)
  }
  const find = () => {
    setWanted(serch)
    setWhole(settle(treesFor(serch), ticks).whole)
  }
  useFlagEffect(checkSearch, () => dispatch(getListResOnboard(false)), find)

  const choose = () => {
    dispatch(setListRegionState(listRegion))
    dispatch(getResetRM(true))
    navigation.goBack()
  }
  return (
    <DialogCard
      footer={<AppButton onPress={choose}>Chọn</AppButton>}
      onClose={navigation.goBack}
      scrolls={false}
      style={styles.card}
      title={translate('select_region')}
    >
      <AppView style={styles.search}>
        <AppTextInput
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
          onPress={() => change(tickWhole(trees, ticks, EVERYTHING))}
          status={whole.includes(EVERYTHING) ? 'checked' : 'unchecked'}
        >
          <AppText> Chọn tất cả</AppText>
        </AppCheckBox>
      </AppView>
      <UnitTable {...load} onChange={change} ticks={ticks} trees={trees} />
    </DialogCard>
  )
}

/** The units that the user may see; whoever sees no others has the own branch to choose. */
function useUnits() {
  const permission = usePermission(AppConstants.RS_NAME.RM)
  const { branch = '', branchName = '' } = useAppUser().getBasiclUserLoginInfo() ?? {}
  const { data, ...load } = useLoad({
    key: ['units', permission.rsId],
    load: () => CustomerlimitApi.getListRegion(permission),
  })
  // One without a code cannot be searched by.
  const units = data?.filter(({ code }) => code !== '')
  const isOwnOnly = units?.length === 0
  const own = { code: branch, name: branchName, parentCode: branch }
  return { ...load, isOwnOnly, all: isOwnOnly ? [own] : (units ?? []) }
}

const styles = StyleSheet.create({
  card: { height: '90%' },
  search: { alignItems: 'center', flexDirection: 'row', gap: spacing.sm },
  text: { flex: 1 },
})
