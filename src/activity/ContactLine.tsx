import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { useCommon } from '#/session/AppCommonProvider'
import { colors } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'

/** Menu row for a contact person, with their position and their phone number or e-mail address. */
export function ContactLine({ position, target }: { position: string; target?: string | null }) {
  const positions = useCommon().listCommonByCode(AppConstants.COMMON_CODE.CONTACT_POSITION)
  return (
    <>
      <AppText style={styles.position}>{positions?.find(({ code }) => code === position)?.name}</AppText>
      <AppText style={styles.target}>{target}</AppText>
    </>
  )
}

const styles = StyleSheet.create({
  position: { width: 120 },
  target: { color: colors.codeLink, textDecorationLine: 'underline' },
})
