import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { ChoiceFrame } from '#/components/menus/SelectionFrame'
import { useAppSelector } from '#/store/hooks'
import { useAppNavigation } from '#/utils/navigation'

const title = 'Chi nhánh quản lý'

/** The branches that a list is searched by; a touch opens their picker. */
export function BranchField() {
  const navigation = useAppNavigation()
  const text = useAppSelector(state => state.RegionSlice.listRegionState).join(',')
  return (
    <AppTouchableOpacity
      accessibilityLabel={`${title} ${text}`}
      onPress={() => navigation.navigate('Region')}
    >
      <ChoiceFrame placeholder={title} text={text} />
    </AppTouchableOpacity>
  )
}
