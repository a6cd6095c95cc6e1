import { StyleSheet } from 'react-native'
import { AppView } from '#/components/AppView'
import { AppViewWithErrorAndLoading } from '#/components/AppViewWithErrorAndLoading'
import { DetailHeader } from '#/components/DetailHeader'
import type { LoadState } from '#/components/SubTabPanel'
import { translate } from '#/i18n/translate'
import { colors, radii, spacing } from '#/theme/tokens'

type Props = LoadState & { businessRegistrationNumber: string; backAction: () => void }

/** The form that changes a lead is still to come, and this says so. */
export function DetailUpdateTab({ backAction, loading, errorString, retryPress }: Props) {
  return (
    <>
      <DetailHeader callBack={backAction} title="Khách hàng tiềm năng / Cập nhật thông tin" />
      <AppView style={styles.card}>
        <AppViewWithErrorAndLoading
          errorString={errorString}
          isNodata
          loading={loading}
          retryPress={retryPress}
          textNodata={translate('coming_soon')}
        />
      </AppView>
    </>
  )
}

const styles = StyleSheet.create({
  card: {
    backgroundColor: colors.white,
    borderRadius: radii.card,
    flex: 1,
    justifyContent: 'center',
    marginBottom: spacing.normal,
  },
})
