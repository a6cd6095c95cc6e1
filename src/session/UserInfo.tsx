import { StyleSheet } from 'react-native'
import { config } from '#/api/config'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppButton } from '#/components/buttons/AppButton'
import { AppButtonGroup } from '#/components/buttons/AppButtonGroup'
import { AppScrollView } from '#/components/scrolling/AppScrollView'
import { translate } from '#/i18n/translate'
import { useAppDispatch } from '#/store/hooks'
import { colors, radii, spacing } from '#/theme/tokens'
import { displayData } from '#/utils/empty'
import { useAppUser } from './AppUserProvider'
import { getReloading } from './evaluateSlice'
import { usePreferences } from './preferences'

const languages = ['vi', 'en'] as const
const themes = ['default', 'dark'] as const

/** Tab with the user's profile, the language and theme settings, and the logout button. */
export function UserInfo() {
  const { getBasiclUserLoginInfo, getDetailUserLoginInfo, getBlockByRm, onLogout } = useAppUser()
  const { language, theme, setPreferences } = usePreferences()
  const dispatch = useAppDispatch()
  const user = getBasiclUserLoginInfo()
  const detail = getDetailUserLoginInfo()
  const rows = [
    [translate('login_user_name'), user?.username],
    [translate('user_info_rm_code'), user?.code],
    [translate('user_info_position'), detail?.position],
    [translate('user_info_branch'), user?.branchName],
    [
      translate('user_info_blocks'),
      getBlockByRm()
        ?.map(({ name }) => name)
        .join(', '),
    ],
    [translate('user_info_phone'), detail?.phone],
    [translate('user_info_email'), detail?.email],
    [translate('user_info_version'), config.VERSION],
  ] as const

  return (
    <AppScrollView contentContainerStyle={styles.screen}>
      <AppView style={styles.card}>
        <AppText size="heading" boldOrLight="bold" style={styles.name}>
          {user?.fullName}
        </AppText>
        {rows.map(([label, value]) => (
          <AppView key={label} style={styles.row}>
            <AppText boldOrLight="light" style={styles.label}>
              {label}
            </AppText>
            <AppText boldOrLight="bold">{displayData(value)}</AppText>
          </AppView>
        ))}
      </AppView>
      <AppView style={styles.card}>
        <AppView style={styles.row}>
          <AppText style={styles.label}>{translate('user_info_language')}</AppText>
          <AppButtonGroup
            buttons={['Tiếng Việt', 'English']}
            style={styles.choice}
            selectedIndex={languages.indexOf(language)}
            onPress={index => setPreferences({ language: languages[index] })}
          />
        </AppView>
        <AppView style={styles.row}>
          <AppText style={styles.label}>{translate('user_info_theme')}</AppText>
          <AppButtonGroup
            buttons={[translate('user_info_theme_default'), translate('user_info_theme_dark')]}
            style={styles.choice}
            selectedIndex={themes.indexOf(theme)}
            onPress={index => setPreferences({ theme: themes[index] })}
          />
        </AppView>
      </AppView>
      <AppView style={styles.buttons}>
        <AppButton mode="contained" icon="logout" onPress={() => onLogout()}>
          {translate('logout')}
        </AppButton>
        <AppButton mode="quiet" icon="star-outline" onPress={() => dispatch(getReloading(true))}>
          {translate('evaluate_title')}
        </AppButton>
      </AppView>
    </AppScrollView>
  )
}

const styles = StyleSheet.create({
  screen: { padding: spacing.normal, gap: spacing.normal },
  card: { padding: spacing.normal, gap: spacing.sm, borderRadius: radii.card, backgroundColor: colors.white },
  name: { marginBottom: spacing.sm },
  row: { minHeight: 28, flexDirection: 'row', alignItems: 'center' },
  label: { width: 240, color: colors.label },
  choice: { width: 280 },
  buttons: { flexDirection: 'row', gap: spacing.normal },
})
