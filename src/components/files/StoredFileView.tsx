import { useState } from 'react'
import { type ImageResizeMode, StyleSheet } from 'react-native'
import { useLoad } from '#/api/useLoad'
import { AppImage } from '#/components/basics/AppImage'
import { AppView } from '#/components/basics/AppView'
import { AppButton } from '#/components/buttons/AppButton'
import { AppLoadingIndicator } from '#/components/feedback/AppLoadingIndicator'
import { translate } from '#/i18n/translate'
import { colors } from '#/theme/tokens'
import { AppImages } from '#/utils/images'

type Props = {
  /** Address of a local copy of the image, if there is one. */
  uri?: string
  /** Id of the file on the server. */
  id?: string
  /** Loads the file and returns its content as a data URL. */
  load: (id: string) => Promise<string | undefined>
  resizeMode?: ImageResizeMode
  /** Colour of the spinner and the retry button. */
  color?: string
}

/** Shows an uploaded image, or an icon for a PDF. */
export function StoredFileView({ uri, id = '', load, resizeMode, color = colors.primary }: Props) {
  const [isBroken, setIsBroken] = useState(false)
  const file = useLoad({ key: ['storedFile', id], load: () => load(id), enabled: !uri && id !== '' })
  const address = uri ?? file.data

  if (!uri && !id) return null
  if (file.loading) {
    return (
      <AppView style={styles.place}>
        <AppLoadingIndicator color={color} />
      </AppView>
    )
  }
  if (!address || isBroken) {
    return (
      <AppView style={styles.place}>
        <AppImage source={AppImages.IC_ERROR} style={styles.icon} />
        <AppButton
          color={color}
          mode="plain"
          onPress={() => {
            setIsBroken(false)
            file.retryPress()
          }}
        >
          {translate('retry')}
        </AppButton>
      </AppView>
    )
  }
  if (address.startsWith('data:application/pdf')) {
    return (
      <AppView style={styles.place}>
        <AppImage resizeMode="contain" source={AppImages.IC_PDF} style={styles.icon} />
      </AppView>
    )
  }
  return (
    <AppImage
      onError={() => setIsBroken(true)}
      resizeMode={resizeMode}
      source={{ uri: address }}
      style={styles.picture}
    />
  )
}

const styles = StyleSheet.create({
  icon: { height: 70, width: 70 },
  picture: { height: '100%', width: '100%' },
  place: { alignItems: 'center', flex: 1, justifyContent: 'center' },
})
