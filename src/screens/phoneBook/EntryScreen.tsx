/*
 * Frames a company screen with a header, a content area and a watermark, and switches the content
 * between loading, error and loaded. The header and watermark stay mounted throughout. While
 * `loading` is true, the content area is removed and a dimmed overlay with a spinner covers the
 * screen. Afterwards the wrapper receives `errorString` and `retryPress` and decides between the
 * error and the children.
 */
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { AppLoadingIndicator } from '#/components/feedback/AppLoadingIndicator'
import { AppViewWithErrorAndLoading } from '#/components/feedback/AppViewWithErrorAndLoading'
import { SharedFormStyles } from '#/components/fields/SharedFormStyles'
import { DetailHeader } from '#/components/headers/DetailHeader'
import { AppWatermark } from '#/components/layout/AppWatermark'
import type { LoadState } from '#/components/tabs/SubTabPanel'
import { colors, radii } from '#/theme/tokens'

/**
 * `title` may be an empty string, which is what both entry screens pass until the company's name
 * is known.
 */
type Props = LoadState & { title: string; children: ReactNode }

/** Layout for a screen about one company. Shows `children` once the company's data has loaded. */
export function EntryScreen({ title, loading, errorString, retryPress, children }: Props) {
  // Children are unmounted whenever `loading` turns true, also when that happens again later, so
  // any state they hold, such as an open tab, starts afresh afterwards.
  return (
    <AppView style={SharedFormStyles.container}>
      <DetailHeader title={title} />
      {!loading && (
        <AppViewWithErrorAndLoading
          errorString={errorString}
          retryPress={retryPress}
          style={styles.content}
          styleError={[styles.content, styles.error]}
        >
          {children}
        </AppViewWithErrorAndLoading>
      )}
      <AppWatermark />
      {loading && (
        <AppView style={styles.busy}>
          <AppLoadingIndicator color={colors.primary} size="large" />
        </AppView>
      )}
    </AppView>
  )
}

const styles = StyleSheet.create({
  // The `zIndex` places the loading indicator above the watermark.
  busy: { ...StyleSheet.absoluteFill, backgroundColor: '#00000020', justifyContent: 'center', zIndex: 101 },
  content: { flex: 1 },
  error: { backgroundColor: colors.white, borderRadius: radii.card },
})
