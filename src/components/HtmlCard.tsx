/*
 * Draws a title and, below it, an HTML string in a web view, together on one white card. The web
 * view's own scrolling is off, so a long text shows in full only as far as the view grows with its
 * content.
 */
import { StyleSheet } from 'react-native'
import { colors, radii, spacing } from '#/theme/tokens'
import { AppAutoHeightWebView } from './AppAutoHeightWebView'
import { AppView } from './AppView'
import { CardTitle } from './CardTitle'

/** A text that the bank keeps as HTML, under its title. */
export function HtmlCard({ title, html }: { title: string; html: string }) {
  return (
    <AppView style={styles.card}>
      <CardTitle title={title} />
      <AppAutoHeightWebView
        scrollEnabled={false}
        source={{ html }}
        startInLoadingState
        style={styles.content}
      />
    </AppView>
  )
}

const styles = StyleSheet.create({
  card: { backgroundColor: colors.white, borderRadius: radii.card },
  content: { margin: spacing.normal },
})
