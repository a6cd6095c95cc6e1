/*
 * Switches between two views of interest rates by the tab index in the store: the catalogue for
 * index 0, the deposit table for any other. When it mounts, it also requests the product and
 * currency lists, whichever tab is open, because the deposit table can't load without a selected
 * product and currency.
 */
import { StyleSheet } from 'react-native'
import { CatalogueBrowser } from '#/catalogue/CatalogueBrowser'
import { AppView } from '#/components/basics/AppView'
import { AppButtonGroup } from '#/components/buttons/AppButtonGroup'
import { ToolHeader } from '#/components/headers/ToolHeader'
import { translate } from '#/i18n/translate'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { colors, spacing } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'
import { AppImages } from '#/utils/images'
import { useEffectOnce } from '#/utils/useEffectOnce'
import { fetchCommonCategory, setTabIndex } from './interestSlice'
import { SaverInterest } from './SaverInterest'

/** Screen with the interest rates for loans and for deposits. */
export function InterestRate() {
  const dispatch = useAppDispatch()
  const { tabIndex, isLoadingLists } = useAppSelector(state => state.interestState)
  // Runs once per mount, so a later visit loads the lists again even if the store has them. When
  // they arrive, the slice sets the product and currency back to the defaults.
  useEffectOnce(() => {
    // The request from an earlier visit to this screen may still be running.
    if (!isLoadingLists) dispatch(fetchCommonCategory())
  })
  return (
    <AppView style={styles.screen}>
      <ToolHeader icon={AppImages.IC_INTEREST} iconSize={90} title={translate('interest')} />
      <AppView style={styles.content}>
        <AppButtonGroup
          buttons={[translate('interest_rates'), translate('deposit_interest_rates')]}
          onPress={index => dispatch(setTabIndex(index))}
          selectedIndex={tabIndex}
        />
        {tabIndex === 0 ? (
          <CatalogueBrowser type={AppConstants.SALEKIT_TYPE.INTEREST_RATE} />
        ) : (
          <SaverInterest />
        )}
      </AppView>
    </AppView>
  )
}

const styles = StyleSheet.create({
  content: { flex: 1, gap: spacing.normal, padding: spacing.normal },
  screen: { backgroundColor: colors.clearBlue, flex: 1 },
})
