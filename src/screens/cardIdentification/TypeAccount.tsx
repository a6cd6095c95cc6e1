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
  /** Whether it was looked up by the customer code. */
  isByCode: boolean
  onIdentify: () => void
}

/** What can be done for a customer in the state of its account. */
export function TypeAccount({ account, isByCode, onIdentify }: Props) {
  const answer = answerTo(account, isByCode)
  if (!answer) return null
  const { image, text = translate('onboarding_upgrade_notification') } = answer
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

/** Without a text of its own, a status is answered by the notice that accounts can't be opened now. */
function answerTo({ status, cardIdentification }: AccountStatus, isByCode: boolean) {
  const { OPEN_VISA, NEW, EXIST, EXIST_T24 } = AppImages
  switch (status) {
    case SEARCH_TYPE.NON_EXIST:
      return { image: isByCode ? OPEN_VISA : NEW }
    case SEARCH_TYPE.DONE:
      return { image: EXIST_T24 }
    case SEARCH_TYPE.INPROGRESS:
    case SEARCH_TYPE.DONE_LEVEL1:
      return { image: isByCode ? OPEN_VISA : EXIST }
    case SEARCH_TYPE.OTHER_RM:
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
