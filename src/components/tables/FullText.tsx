import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AnchoredMenu } from '#/components/menus/AnchoredMenu'
import { sizes, spacing } from '#/theme/tokens'

type Props = { text?: string | null; bold?: boolean; lines?: number }

/** Text that may be truncated in its table cell. Tapping it shows the full text. */
export function FullText({ text, bold, lines = 2 }: Props) {
  const [isOpen, setIsOpen] = useState(false)
  return (
    <AnchoredMenu
      onClose={() => setIsOpen(false)}
      onOpen={() => setIsOpen(true)}
      open={isOpen}
      style={styles.bubble}
      trigger={
        text && (
          <AppView style={styles.text}>
            <AppText boldOrLight={bold ? 'bold' : undefined} numberOfLines={lines}>
              {text}
            </AppText>
          </AppView>
        )
      }
    >
      <AppText>{text}</AppText>
    </AnchoredMenu>
  )
}

const styles = StyleSheet.create({
  bubble: { padding: spacing.md, width: 400 },
  text: { justifyContent: 'center', minHeight: sizes.touch },
})
