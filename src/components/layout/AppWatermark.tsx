import { Dimensions, StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { useAppSelector } from '#/store/hooks'
import { AppConstants } from '#/utils/constants'
import { dayjs } from '#/utils/dates'
import { useToday } from '#/utils/useToday'
import { watermarkText } from './watermarkText'

const { height } = Dimensions.get('window')
const tops = [-height / 5, height / 5, 0.6 * height, height]

/** Watermark over the whole screen, for example with the user name and the date. */
export function AppWatermark() {
  const settings = useAppSelector(
    state => state.userSlice.commons[AppConstants.COMMON_CODE.WATERMARK_CRM_APP],
  )
  const user = useAppSelector(state => state.userSlice.basicUserInfo)
  const text = watermarkText(settings ?? [], user, dayjs(useToday()).format('DD/MM/YYYY'))
  if (text === undefined) return null
  return (
    // `renderToHardwareTextureAndroid` keeps scrolling smooth: Android renders the watermark only once.
    <AppView aria-hidden renderToHardwareTextureAndroid style={styles.layer}>
      {tops.map(top => (
        <AppView key={top} style={[styles.row, { top }]}>
          <AppText allowFontScaling={false} selectable={false} style={styles.text}>
            {text}
          </AppText>
        </AppView>
      ))}
    </AppView>
  )
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, opacity: 0.4, overflow: 'hidden', pointerEvents: 'none', zIndex: 100 },
  row: {
    height: 32,
    left: -1000,
    position: 'absolute',
    right: -1000,
    transform: [{ rotate: '-45deg' }],
  },
  // Keeps the text on one line, with enough height for accents on capital letters.
  text: { color: '#BEBEBE', fontSize: 32, fontWeight: '100', lineHeight: 48, marginTop: -8, width: 10000 },
})
