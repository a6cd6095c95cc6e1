/*
 * Renders one chip per performer in a horizontally scrolling row. The reply status selects the
 * chip's colour and mark, and a rejected performer also gets a menu with the reason. Removing
 * someone doesn't change anything here: the shortened list goes to `onChange`, and the chip
 * disappears when the parent passes the new `performers`.
 */
import { StyleSheet } from 'react-native'
import { AppImage } from '#/components/basics/AppImage'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppButton } from '#/components/buttons/AppButton'
import { SharedFormStyles } from '#/components/fields/SharedFormStyles'
import { AppPopupMenu } from '#/components/menus/AppPopupMenu'
import { HorizontalScroll } from '#/components/scrolling/HorizontalScroll'
import { translate } from '#/i18n/translate'
import { selectableText } from '#/platform/views/styles'
import { radii, sizes, spacing } from '#/theme/tokens'
import { AppImages } from '#/utils/images'
import { withCode } from '#/utils/withCode'
import type { Performer } from '../performersOf'

type Props = {
  performers: readonly Performer[]
  /** Called with the remaining performers when one is removed. If omitted, nobody can be removed. */
  onChange?: (performers: Performer[]) => void
  /** Employee number of a person who can't be removed from the activity. */
  fixedHrsCode?: string
}

/** Shows who carries out an activity, and whether each person has accepted it. */
export function PerformerChips({ performers, onChange, fixedHrsCode }: Props) {
  // Without performers, leave out the whole row, so that no empty scroll area takes up space.
  if (performers.length === 0) return null
  return (
    <HorizontalScroll contentContainerStyle={styles.chips} hasRoomForFocusRing>
      {performers.map((performer, index) => {
        const { code, fullName, hrsCode, status, reason } = performer
        const name = withCode(code, fullName)
        // Used for the colours as well as for the button that opens the reason. If no reason was
        // given, the menu shows a general error text.
        const isRejected = status === 'REJECT'
        // A missing status counts as waiting. Any status other than WAIT and REJECT ends up in the
        // last branch and is shown as accepted, so a new status value would need its own case
        // here.
        const replyStyle =
          !status || status === 'WAIT'
            ? replyStyles.waiting
            : isRejected
              ? replyStyles.rejected
              : replyStyles.accepted
        // The check that `fixedHrsCode` is set matters: without it, two undefined numbers would be
        // equal, and people without an employee number couldn't be removed whenever nobody is
        // fixed.
        const canRemove = onChange && !(fixedHrsCode && hrsCode === fixedHrsCode)
        // The key includes the index because codes can be empty or occur twice. Removal compares
        // the performer objects themselves, so of two people with the same code only the pressed
        // one goes.
        return (
          <AppView key={`${code}${index}`} style={[styles.chip, { backgroundColor: replyStyle.background }]}>
            {replyStyle.mark && <AppImage source={replyStyle.mark} style={styles.mark} />}
            <AppText boldOrLight="bold">{name}</AppText>
            {(isRejected || canRemove) && (
              <AppView style={styles.buttons}>
                {isRejected && (
                  <AppPopupMenu
                    accessibilityLabel="Lý do từ chối"
                    customElementMenuStyle={selectableText}
                    data={[{ text: reason || 'Có lỗi xảy ra :(' }]}
                    optionsContainerStyle={styles.reason}
                    triggerElement={
                      <AppView style={SharedFormStyles.button}>
                        <AppImage source={AppImages.ERROR_DONE} style={styles.mark} />
                      </AppView>
                    }
                  />
                )}
                {canRemove && (
                  <AppButton
                    accessibilityLabel={`${translate('delete')} ${name}`}
                    icon="close"
                    iconSize={sizes.iconSmall}
                    mode="plain"
                    onPress={() => onChange(performers.filter(kept => kept !== performer))}
                  />
                )}
              </AppView>
            )}
          </AppView>
        )
      })}
    </HorizontalScroll>
  )
}

/**
 * The last two digits of the eight-digit colours are the opacity: 1A is 26 of 255, about 10%. A
 * waiting chip has no mark, so no image is rendered for it.
 */
const replyStyles = {
  waiting: { background: '#F3F3F3', mark: undefined },
  rejected: { background: '#EB29591A', mark: AppImages.COMBINED_SHAPE },
  accepted: { background: '#29823B1A', mark: AppImages.CHECK_OK },
}

const styles = StyleSheet.create({
  // The negative margin makes up for the empty space around the button icons.
  buttons: { flexDirection: 'row', marginHorizontal: -spacing.md },
  chip: {
    alignItems: 'center',
    borderRadius: radii.round,
    flexDirection: 'row',
    gap: spacing.sm,
    height: sizes.touch,
    paddingHorizontal: spacing.normal,
  },
  chips: { gap: spacing.sm },
  mark: { height: sizes.iconSmall, width: sizes.iconSmall },
  reason: { maxWidth: 350 },
})
