import { type RouteProp, useRoute } from '@react-navigation/native'
import { useEffect, useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import { handleException } from '#/api/createAppError'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppButton } from '#/components/buttons/AppButton'
import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { useDialog } from '#/components/dialogs/AppDialogProvider'
import { errorDialog } from '#/components/dialogs/errorDialog'
import { Header } from '#/components/headers/Header'
import { translate } from '#/i18n/translate'
import { Camera, type CameraHandle } from '#/platform/camera/camera'
import { borders, colors, radii, spacing } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'
import { type RootRoutes, useAppNavigation } from '#/utils/navigation'
import { useScreenBackKey } from '#/utils/useScreenBackKey'
import type { DocumentPhoto } from '../roleHolder'
import { PhotoInstructions } from './PhotoInstructions'
import { SideThumbnail } from './SideThumbnail'
import { useHolder } from './useHolder'

const { FRONT, BACK } = AppConstants.ORDER_NUMBER
const sides = [
  { side: FRONT, label: 'Mặt trước' },
  { side: BACK, label: 'Mặt sau' },
] as const

/**
 * Photographs both sides of an identity document. Used if the OCR checkbox in the signatory's form isn't
 * ticked.
 */
export function CameraDetectPaper() {
  const { params } = useRoute<RouteProp<RootRoutes, 'CameraDetectPaper'>>()
  const navigation = useAppNavigation()
  const { showDialog } = useDialog()
  const { change } = useHolder(Number(params.role))
  const camera = useRef<CameraHandle>(null)
  const [isReady, setIsReady] = useState(false)
  const [selected, setSelected] = useState<(typeof sides)[number]['side']>(FRONT)
  const [pictures, setPictures] = useState<{ [Side in typeof selected]?: DocumentPhoto }>({})
  const isCameraShown = useIsTransitionDone()
  const isComplete = sides.every(({ side }) => pictures[side])

  useScreenBackKey(() => {
    navigation.goBack()
    return true
  })

  const takeAPicture = async () => {
    const uri = await camera.current?.takePicture()
    if (!uri) return
    const name = uri.split('/').pop() ?? ''
    const picture = { uri, type: 'image/jpeg', name, orderNumber: selected }
    setPictures(now => ({ ...now, [selected]: picture }))
  }
  const onSaveInfo = () => {
    change({ idFront: pictures[FRONT], idBack: pictures[BACK] })
    navigation.goBack()
  }

  return (
    <AppView style={styles.screen}>
      <Header
        rightComp={
          <AppButton disabled={!isComplete} onPress={onSaveInfo}>
            Hoàn tất
          </AppButton>
        }
        title="Nhận dạng giấy tờ"
      />
      <AppView style={styles.body}>
        <PhotoInstructions />
        <AppView style={styles.camera}>
          {isCameraShown && (
            <Camera
              onReady={() => setIsReady(true)}
              onWrongFile={() => showDialog(errorDialog(translate('file_format_failed')))}
              quality={0.5}
              ref={camera}
            />
          )}
          {isReady ? (
            <AppView style={StyleSheet.absoluteFill}>
              <AppView style={[styles.band, styles.top]}>
                <AppText boldOrLight="bold" size="title" style={styles.side}>
                  {sides.find(({ side }) => side === selected)?.label}
                </AppText>
              </AppView>
              <AppView style={styles.middle}>
                <AppView style={[styles.band, styles.beside]} />
                <AppView style={styles.frame} />
                <AppView style={[styles.band, styles.beside]}>
                  <AppTouchableOpacity
                    accessibilityLabel={translate('take_photo')}
                    onPress={() => takeAPicture().catch(handleException)}
                    style={styles.shutter}
                  />
                </AppView>
              </AppView>
              <AppView style={[styles.band, styles.bottom]}>
                <AppText style={styles.text}>{translate('ocr_instruction')}</AppText>
                <AppView role="tablist" style={styles.thumbnails}>
                  {sides.map(({ side, label }) => (
                    <SideThumbnail
                      isSelected={side === selected}
                      key={side}
                      label={label}
                      onPress={() => setSelected(side)}
                      uri={pictures[side]?.uri}
                    />
                  ))}
                </AppView>
              </AppView>
            </AppView>
          ) : (
            <AppView style={[StyleSheet.absoluteFill, styles.waiting]}>
              <AppText>Waiting</AppText>
            </AppView>
          )}
        </AppView>
      </AppView>
    </AppView>
  )
}

/**
 * Becomes true after the screen transition. Starting the camera earlier would make the transition stutter.
 */
function useIsTransitionDone() {
  const [isAfter, setIsAfter] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setIsAfter(true), 500)
    return () => clearTimeout(timer)
  }, [])
  return isAfter
}

const styles = StyleSheet.create({
  band: { alignItems: 'center', backgroundColor: colors.busyDim, justifyContent: 'center' },
  beside: { width: 150 },
  body: { flex: 1, flexDirection: 'row' },
  bottom: { gap: spacing.sm, height: 200, paddingHorizontal: spacing.normal },
  camera: { backgroundColor: colors.black, flex: 1 },
  frame: { borderColor: colors.white, borderRadius: radii.card, borderWidth: borders.strong, flex: 1 },
  middle: { flex: 1, flexDirection: 'row' },
  screen: { backgroundColor: colors.white, flex: 1 },
  shutter: {
    backgroundColor: colors.white,
    borderColor: colors.greyBorder,
    borderRadius: radii.round,
    borderWidth: spacing.xs,
    height: 75,
    width: 75,
  },
  side: { color: colors.white, textTransform: 'uppercase' },
  text: { color: colors.white, textAlign: 'center' },
  thumbnails: { flexDirection: 'row', gap: spacing.normal },
  top: { height: 100 },
  waiting: { alignItems: 'center', backgroundColor: colors.whisper, justifyContent: 'center' },
})
