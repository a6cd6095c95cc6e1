/*
 * Renders a scrollable panel of guidance for photographing an identity document: a sample picture,
 * a heading, a bulleted list of rules and a row of illustrated hints. It takes no props and keeps
 * no state. The rules and hints come from the shared constants and the other texts from
 * `translate`, so wording is changed there and not here.
 */
import { StyleSheet } from 'react-native'
import { AppImage } from '#/components/basics/AppImage'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppScrollView } from '#/components/scrolling/AppScrollView'
import { translate } from '#/i18n/translate'
import { borders, colors, radii, spacing } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'
import { AppImages } from '#/utils/images'

/**
 * The texts double as React keys, so they must be unique within each list. The `icon` of a hint
 * has to be a key of `AppImages`.
 */
const { listHint, listTutorial } = AppConstants

/** Instructions for taking a usable photo of an identity document. */
export function PhotoInstructions() {
  // The yellow background goes to the last hint by position, not by its content, so adding or
  // reordering hints moves it to another picture.
  return (
    <AppScrollView contentContainerStyle={styles.content} style={styles.panel}>
      <AppImage resizeMode="contain" source={AppImages.ID_CARD} style={styles.card} />
      <AppText boldOrLight="bold" size="heading">
        {translate('instruction')}
      </AppText>
      <AppText style={styles.centred}>{translate('shoot_CMT')}</AppText>
      <AppView style={styles.line} />
      {listTutorial.map(text => (
        <AppView key={text} style={styles.rule}>
          <AppText>•</AppText>
          <AppText style={styles.ruleText}>{text}</AppText>
        </AppView>
      ))}
      <AppView style={styles.divider}>
        <AppView style={styles.half} />
        <AppImage resizeMode="contain" source={AppImages.IDEA} style={styles.idea} />
        <AppView style={styles.half} />
      </AppView>
      <AppView style={styles.hints}>
        {listHint.map(({ text, icon }, index) => (
          <AppView key={text} style={styles.hint}>
            <AppImage
              resizeMode="contain"
              source={AppImages[icon]}
              style={[styles.picture, index === listHint.length - 1 && styles.glare]}
            />
            <AppText size="note" style={styles.centred}>
              {text}
            </AppText>
          </AppView>
        ))}
      </AppView>
    </AppScrollView>
  )
}

/**
 * `panel` keeps a basis of 340 along its parent's main axis and neither grows nor shrinks. The two
 * `half` lines share the space left beside the idea picture, and `ruleText` takes the rest of its
 * row so that long rules wrap next to the bullet.
 */
const styles = StyleSheet.create({
  card: { height: 96, width: 150 },
  centred: { textAlign: 'center' },
  content: { alignItems: 'center', gap: spacing.md, padding: spacing.normal },
  divider: { alignItems: 'center', alignSelf: 'stretch', flexDirection: 'row', gap: spacing.sm },
  glare: { backgroundColor: colors.lightYellow },
  half: { backgroundColor: colors.borderGrey, flex: 1, height: borders.thin },
  hint: { alignItems: 'center', flex: 1, gap: spacing.sm },
  hints: { flexDirection: 'row', gap: spacing.sm },
  idea: { height: spacing.xl, width: spacing.xl },
  line: { alignSelf: 'stretch', backgroundColor: colors.borderGrey, height: borders.thin },
  panel: { flexBasis: 340, flexGrow: 0, flexShrink: 0 },
  picture: { borderRadius: radii.badge, height: 64, width: 90 },
  rule: { alignSelf: 'stretch', flexDirection: 'row', gap: spacing.sm },
  ruleText: { flex: 1 },
})
