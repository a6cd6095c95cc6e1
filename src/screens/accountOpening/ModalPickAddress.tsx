import { type RouteProp, useRoute } from '@react-navigation/native'
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { useLoad } from '#/api/useLoad'
import { AppMaterialIcon } from '#/components/basics/AppMaterialIcon'
import { AppView } from '#/components/basics/AppView'
import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { DialogCard } from '#/components/dialogs/DialogCard'
import { AppViewWithErrorAndLoading } from '#/components/feedback/AppViewWithErrorAndLoading'
import { OptionList } from '#/components/menus/OptionList'
import { OptionRow } from '#/components/menus/OptionRow'
import { translate } from '#/i18n/translate'
import { setCodeaddress, setGeneralInfo } from '#/screens/leads/potentialCustomerSlice'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { colors, radii, sizes, spacing } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'
import { type RootRoutes, useAppNavigation } from '#/utils/navigation'
import { AddressLevels } from './AddressLevels'
import { type Place, saleApi } from './saleApi'

/** Dialog that picks an address level by level, from the province down to the ward. */
export function ModalPickAddress() {
  const { typeComp, addressTypeNum } = useRoute<RouteProp<RootRoutes, 'ModalPickAddress'>>().params
  const navigation = useAppNavigation()
  const dispatch = useAppDispatch()
  const lead = useAppSelector(state => state.potentialCustomerState.potentialGeneralInfo)
  const [picked, setPicked] = useState<Place[]>([])
  // Keeps the loaded provinces, districts and wards, so that the back button needs no request.
  const [loadedPlaces, setLoadedPlaces] = useState<Record<string, Place[]>>({})

  const isTwoLevel = Number(addressTypeNum) === AppConstants.ADDRESS_TYPE_NUM.HAI_CAP
  const levels = isTwoLevel ? twoLevels : threeLevels
  const nameOf = (place: Place) => (isTwoLevel ? place.newName : place.value)
  const parent = picked.at(-1)?.key ?? 'VN'
  // The cache key is the whole path, in case a district and a province have the same code.
  const path = picked.map(({ key }) => `/${key}`).join('')
  const isWard = picked.length === levels.length - 1
  const { data = [], ...load } = useLoad({
    key: ['places', isTwoLevel, path],
    load: () => saleApi.fetchTownDistrict(parent, isWard, isTwoLevel ? 1 : 0),
    cached: loadedPlaces[path],
    store: places => setLoadedPlaces(held => ({ ...held, [path]: places })),
  })

  const pick = (place: Place) => {
    const places = [...picked, place]
    if (isWard) returnAddress(places)
    else setPicked(places)
  }
  const returnAddress = (places: Place[]) => {
    const [province, ...below] = places
    const ward = below.pop()
    const [district] = below
    const addressFull = places.map(nameOf).join(' - ')
    if (typeComp !== 'areaAddress') {
      const address = { provincePicked: province?.key, wardPicked: ward?.key, addressFull }
      navigation.navigate('SaleFlow', {
        [typeComp]: district ? { ...address, districtPicked: district.key } : address,
      })
      return
    }
    dispatch(
      setCodeaddress({
        wardCode: ward?.key,
        districtCode: district?.key,
        townCityCode: province?.key,
        wardNm: ward && nameOf(ward),
        districtNm: district && nameOf(district),
        townCityNm: province && nameOf(province),
      }),
    )
    // The lead form shows the ward first and the province last.
    dispatch(setGeneralInfo({ ...lead, areaAddress: places.map(nameOf).reverse().join(' - ') }))
    navigation.goBack()
  }

  return (
    <DialogCard
      onClose={navigation.goBack}
      scrolls={false}
      style={styles.card}
      title={`${translate('address')}: ${picked.map(nameOf).join(' - ')}`}
    >
      <AppView style={styles.levels}>
        {picked.length > 0 && (
          <AppTouchableOpacity
            accessibilityLabel={translate('back')}
            onPress={() => setPicked(picked.slice(0, -1))}
            style={styles.back}
          >
            <AppMaterialIcon name="arrow-left" size={sizes.iconLarge} />
          </AppTouchableOpacity>
        )}
        <AddressLevels current={picked.length} levels={levels} />
      </AppView>
      <AppViewWithErrorAndLoading
        {...load}
        style={styles.list}
        styleError={styles.list}
        styleLoading={styles.list}
      >
        <OptionList
          key={path}
          data={data}
          label={levels[picked.length]}
          placeholder={translate('search')}
          renderRow={place => <OptionRow onPress={() => pick(place)} role="option" text={nameOf(place)} />}
          searchIn={place => [nameOf(place)]}
          separators
        />
      </AppViewWithErrorAndLoading>
    </DialogCard>
  )
}

const threeLevels = ['Tỉnh/thành phố', 'Quận/huyện', 'Phường/xã']
const twoLevels = ['Tỉnh/thành phố', 'Phường/xã']

const styles = StyleSheet.create({
  back: {
    alignItems: 'center',
    backgroundColor: colors.clearBlue,
    borderRadius: radii.control,
    height: sizes.touch,
    justifyContent: 'center',
    width: sizes.touch,
  },
  card: { height: 500, width: '75%' },
  levels: { alignItems: 'center', flexDirection: 'row', gap: spacing.normal, minHeight: sizes.touch },
  // The search box at the top of the list has its own margin. These negative margins cancel it out, so that
  // the search box lines up with the rest of the dialog.
  list: { flex: 1, marginHorizontal: -spacing.sm, marginTop: -spacing.sm },
})
