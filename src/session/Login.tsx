import { useEffect, useRef, useState } from 'react'
import { StyleSheet, type TextInput } from 'react-native'
import type { AppError } from '#/api/appError'
import { AppImage } from '#/components/basics/AppImage'
import { AppMaterialIcon } from '#/components/basics/AppMaterialIcon'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppButton } from '#/components/buttons/AppButton'
import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { AppTextInput } from '#/components/fields/AppTextInput'
import { SharedFormStyles } from '#/components/fields/SharedFormStyles'
import { AppScrollView } from '#/components/scrolling/AppScrollView'
import { translate } from '#/i18n/translate'
import { COLORS, colors, radii, sizes, spacing } from '#/theme/tokens'
import { AppImages } from '#/utils/images'
import { useAppUser } from './AppUserProvider'

export function Login() {
  const { onLogin, getPrevUserLogin } = useAppUser()
  const [userName, setUserName] = useState('')
  const [password, setPassword] = useState('')
  const [isPasswordShown, setPasswordShown] = useState(false)
  const [isChecked, setChecked] = useState(false)
  const [isBusy, setBusy] = useState(false)
  const [error, setError] = useState('')
  const passwordField = useRef<TextInput>(null)

  useEffect(() => {
    getPrevUserLogin().then(previous => setUserName(typed => typed || previous || ''))
  }, [getPrevUserLogin])

  const submit = async () => {
    if (isBusy) return
    setChecked(true)
    setError('')
    if (!userName.trim() || !password) return
    setBusy(true)
    try {
      await onLogin(userName.trim(), password)
    } catch (failure) {
      const { code, message } = failure as AppError
      setError(message)
      setChecked(false)
      setBusy(false)
      // Keep the password after errors such as a lost connection, so that the user can simply try again.
      if (code !== 401) return
      setPassword('')
      passwordField.current?.focus()
    }
  }

  return (
    <AppView style={styles.screen}>
      <AppImage source={AppImages.BG_LOGIN} style={styles.ground} resizeMode="cover" />
      <AppScrollView contentContainerStyle={styles.middle}>
        <AppView style={styles.card}>
          <AppView style={styles.brand}>
            <AppImage source={AppImages.IC_CRM_VELQUIN} style={styles.logo} />
            <AppText size="header" boldOrLight="bold" role="heading">
              Velquin CRM
            </AppText>
          </AppView>
          <AppTextInput
            label={translate('login_user_name')}
            value={userName}
            onChangeText={setUserName}
            errorText={isChecked && !userName.trim() ? translate('login_user_name_required') : undefined}
            autoCapitalize="none"
            autoCorrect={false}
            autoComplete="username"
            style={styles.field}
            onSubmitEditing={password ? submit : () => passwordField.current?.focus()}
          />
          <AppTextInput
            ref={passwordField}
            label={translate('login_password')}
            value={password}
            onChangeText={setPassword}
            errorText={isChecked && !password ? translate('login_password_required') : undefined}
            secureTextEntry={!isPasswordShown}
            autoCapitalize="none"
            autoCorrect={false}
            autoComplete="current-password"
            style={styles.field}
            onSubmitEditing={submit}
            right={
              <AppTouchableOpacity
                style={SharedFormStyles.button}
                accessibilityLabel={translate(
                  isPasswordShown ? 'login_hide_password' : 'login_show_password',
                )}
                keepsFocus
                onPress={() => setPasswordShown(!isPasswordShown)}
              >
                <AppMaterialIcon
                  name={isPasswordShown ? 'eye-off-outline' : 'eye-outline'}
                  size={sizes.iconLarge}
                  color={COLORS.labelTextColor}
                />
              </AppTouchableOpacity>
            }
          />
          {error !== '' && (
            <AppText role="alert" style={styles.error}>
              {error}
            </AppText>
          )}
          <AppButton
            mode="contained"
            loading={isBusy}
            disabled={isBusy}
            onPress={submit}
            style={styles.button}
          >
            {translate('login')}
          </AppButton>
        </AppView>
      </AppScrollView>
    </AppView>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.clearBlue },
  ground: { position: 'absolute', inset: 0, width: '100%', height: '100%' },
  middle: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  card: {
    width: 448,
    minHeight: 400,
    padding: spacing.xxl,
    gap: spacing.normal,
    borderRadius: radii.card,
    backgroundColor: colors.white,
  },
  brand: { flexDirection: 'row', alignItems: 'center', gap: spacing.normal, marginBottom: spacing.normal },
  logo: { width: 32, height: 28 },
  field: { height: sizes.loginField },
  error: { color: colors.red },
  button: { height: sizes.loginField, marginTop: spacing.sm },
})
