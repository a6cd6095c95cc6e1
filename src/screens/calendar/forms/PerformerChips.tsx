import { StyleSheet } from 'react-native'
import { AppImage } from '#/components/basics/AppImage'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppButton } from '#/components/buttons/AppButton'
import { SharedFormStyles } from '#/components/fields/SharedFormStyles'
import { AppPopupMenu } from '#/components/menus/AppPopupMenu'
import { SidewaysScroll } from '#/components/scrolling/HorizontalScroll'
import { translate } from '#/i18n/translate'
import { radii, sizes, spacing } from '#/theme/tokens'
import { AppImages } from '#/utils/images'
import { withCode } from '#/utils/withCode'
import type { Performer } from '../performersOf'

type Props = {
  performers: readonly Performer[]
  /** Gets those that stay. */
  onChange?: (performers: Performer[]) => void
  /** Somebody who can't be taken out. */
  fixedHrsCode?: string
}

/** Who carries out an activity, and how each has answered. */
export function PerformerChips({ performers, onChange, fixedHrsCode }: Props) {
  if (performers.length === 0) return null
  return (
    <SidewaysScroll contentContainerStyle={styles.chips} roomy>
      {performers.map((performer, index) => {
        const { code, fullName, hrsCode, status, reason } = performer
        const name = withCode(code, fullName)
        const isRefused = status === 'REJECT'
        const look = !status || status === 'WAIT' ? looks.waiting : isRefused ? looks.refused : looks.accepted
        const canRemove = onChange && !(fixedHrsCode && hrsCode === fixedHrsCode)
        return (
          <AppView key={`${code}${index}`} style={[styles.chip, { backgroundColor: look.ground }]}>
            {look.mark && <AppImage source={look.mark} style={styles.mark} />}
            <AppText boldOrLight="bold">{name}</AppText>
            {(isRefused || canRemove) && (
              <AppView style={styles.buttons}>
                {isRefused && (
                  <AppPopupMenu
                    accessibilityLabel="Lý do từ chối"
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
    </SidewaysScroll>
  )
}

const looks = {
  waiting: { ground: '#F3F3F3', mark: undefined },
  refused: { ground: '#EB29591A', mark: AppImages.COMBINED_SHAPE },
  accepted: { ground: '#29823B1A', mark: AppImages.CHECK_OK },
}

const styles = StyleSheet.create({
  // They are larger than their drawings.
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
