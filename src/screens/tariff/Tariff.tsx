/*
 * Puts a header above the shared catalogue browser and tells the browser to show the tariff
 * catalogue. The screen holds no state and loads nothing itself, so selection and loading are left
 * to `CatalogueBrowser`.
 */
import { StyleSheet } from 'react-native'
import { CatalogueBrowser } from '#/catalogue/CatalogueBrowser'
import { AppView } from '#/components/basics/AppView'
import { ToolHeader } from '#/components/headers/ToolHeader'
import { translate } from '#/i18n/translate'
import { colors, spacing } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'
import { AppImages } from '#/utils/images'

/** Screen with the fees for the bank's services. */
export function Tariff() {
  return (
    <AppView style={styles.screen}>
      <ToolHeader icon={AppImages.IC_TARIFF} iconSize={70} title={translate('tariff')} />
      <AppView style={styles.content}>
        <CatalogueBrowser type={AppConstants.SALEKIT_TYPE.TARIFF} />
      </AppView>
    </AppView>
  )
}

/**
 * Both styles need `flex: 1` so that the browser fills the height below the header.
 */
const styles = StyleSheet.create({
  content: { flex: 1, padding: spacing.normal },
  screen: { backgroundColor: colors.clearBlue, flex: 1 },
})
