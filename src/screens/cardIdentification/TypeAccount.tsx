/*
 * Turns the status of a found customer into a picture, a message and, for one status, a button
 * that starts the identification. `resultOf` chooses the picture and an optional message, and
 * `TypeAccount` adds the default message, the colour and the button.
 */
import { StyleSheet } from 'react-native'
import { AppImage } from '#/components/basics/AppImage'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppButton } from '#/components/buttons/AppButton'
import { translate } from '#/i18n/translate'
import type { AccountStatus } from '#/screens/accountOpening/saleApi'
import { borders, COLORS, colors, radii, spacing } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'
import { AppImages } from '#/utils/images'

const { SEARCH_TYPE } = AppConstants

type Props = {
  account: AccountStatus
  /** Whether the user searched by customer code. */
  isByCode: boolean
  /**
   * Called when the user presses the button, which exists only for the status `DONE_LEVEL3`.
   */
  onIdentify: () => void
}

/** Result of a customer search. Shows whether bank cards can be linked to the customer. */
export function TypeAccount({ account, isByCode, onIdentify }: Props) {
  const result = resultOf(account, isByCode)
  // `resultOf` has no default case, so a status that it doesn't list shows nothing at all.
  if (!result) return null
  // The default applies when `text` is undefined, for example for `NEW` customers found by tax
  // code or for `DONE`.
  const { image, text = translate('onboarding_upgrade_notification') } = result
  // One status alone is ready. `DONE_LEVEL3_AND_HAS_CREDIT` is a different value, so it gets red
  // text and no button.
  const isReady = account.status === SEARCH_TYPE.DONE_LEVEL3
  return (
    <AppView style={styles.frame}>
      <AppImage resizeMode="contain" source={image} style={styles.picture} />
      <AppText
        accessibilityLiveRegion="polite"
        style={[styles.text, { color: isReady ? COLORS.primaryGreen : COLORS.primaryRed100 }]}
      >
        {text}
      </AppText>
      {isReady && <AppButton onPress={onIdentify}>Định danh thẻ</AppButton>}
    </AppView>
  )
}

/**
 * Returns the image and text for a customer's status. If `text` is undefined, the caller shows a default
 * text.
 */
function resultOf({ status, cardIdentification }: AccountStatus, isByCode: boolean) {
  const { OPEN_VISA, NEW, EXIST, EXIST_T24 } = AppImages
  switch (status) {
    case SEARCH_TYPE.NON_EXIST:
      return { image: isByCode ? OPEN_VISA : NEW }
    case SEARCH_TYPE.DONE:
      return { image: EXIST_T24 }
    // Both statuses share one result. With `DONE_LEVEL1`, a search by code shows `OPEN_VISA` and
    // any other search shows `EXIST`, both with the default text.
    case SEARCH_TYPE.INPROGRESS:
    case SEARCH_TYPE.DONE_LEVEL1:
      return { image: isByCode ? OPEN_VISA : EXIST }
    case SEARCH_TYPE.OTHER_RM:
      // The special text needs `cardIdentification` to be set. Otherwise undefined selects the
      // default text.
      return { image: EXIST_T24, text: cardIdentification ? 'Khách hàng không thuộc phân giao' : undefined }
    case SEARCH_TYPE.DONE_LEVEL2:
      return {
        image: OPEN_VISA,
        text: 'Khách hàng đã định danh level2. /n Vui lòng hướng dẫn khách hàng định danh level 3 tại quầy giao dịch',
      }
    case SEARCH_TYPE.DONE_LEVEL3:
      return { image: OPEN_VISA, text: 'Tài khoản khách hàng đã định danh level 3' }
    case SEARCH_TYPE.DONE_LEVEL3_AND_HAS_CREDIT:
      return {
        image: OPEN_VISA,
        text: 'Khách hàng đã có hạn mức tín dụng thẻ, vui lòng định danh tại quầy',
      }
  }
}

const styles = StyleSheet.create({
  frame: {
    alignItems: 'center',
    borderColor: colors.greyBorder,
    borderRadius: radii.card,
    borderWidth: borders.thin,
    gap: spacing.sm,
    padding: spacing.md,
  },
  picture: { height: 100, width: 200 },
  text: { textAlign: 'center' },
})
