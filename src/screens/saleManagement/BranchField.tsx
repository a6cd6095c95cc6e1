import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { SelectionFrame } from '#/components/menus/SelectionFrame'
import { useAppSelector } from '#/store/hooks'
import { useAppNavigation } from '#/utils/navigation'

const title = 'Chi nhánh quản lý'

/** Branch filter of a list. Tapping it opens the branch picker. */
export function BranchField() {
  const navigation = useAppNavigation()
  const text = useAppSelector(state => state.RegionSlice.listRegionState).join(',')
  return (
    <AppTouchableOpacity
      accessibilityLabel={`${title} ${text}`}
      onPress={() => navigation.navigate('Region')}
    >
      <SelectionFrame placeholder={title} text={text} />
    </AppTouchableOpacity>
  )
}
