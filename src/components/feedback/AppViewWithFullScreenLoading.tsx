import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppModal } from '#/components/dialogs/AppModal'
import { colors, spacing } from '#/theme/tokens'
import { usePreventLeaving } from '#/utils/usePreventLeaving'
import { AppLoadingIndicator } from './AppLoadingIndicator'

type Props = {
  isLoading: boolean
  textLoading?: string
  size?: number | 'small' | 'large'
  spinnerColor?: string
  children?: ReactNode
}

/**
 * Covers the whole screen with a spinner while `isLoading` is true. This blocks all input, including the back
 * key.
 */
export function AppViewWithFullScreenLoading(props: Props) {
  const { isLoading, textLoading, size = 'large', spinnerColor = colors.white, children } = props
  usePreventLeaving(isLoading)
  return (
    <>
      {children}
      <AppModal onRequestClose={() => {}} transparent visible={isLoading}>
        <AppView style={styles.veil}>
          <AppLoadingIndicator color={spinnerColor} size={size} />
          {!!textLoading && <AppText style={styles.text}>{textLoading}</AppText>}
        </AppView>
      </AppModal>
    </>
  )
}

const styles = StyleSheet.create({
  text: { color: colors.white, fontSize: 20, lineHeight: 28, textAlign: 'center' },
  veil: {
    alignItems: 'center',
    backgroundColor: colors.busyDim,
    flex: 1,
    gap: spacing.normal,
    justifyContent: 'center',
    padding: spacing.normal,
  },
})
