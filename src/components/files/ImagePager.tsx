import { type ReactElement, useState } from 'react'
import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppButton } from '#/components/buttons/AppButton'
import { AppModal } from '#/components/dialogs/AppModal'
import { Pager } from '#/components/tabs/Pager'
import { translate } from '#/i18n/translate'
import { colors, spacing } from '#/theme/tokens'
import { DeleteFileButton } from './DeleteFileButton'

type Props = {
  /** One element per file. Use the file's id as the element's `key`. */
  pages: ReactElement[]
  /** Index of the page to show first. Defaults to 0. */
  index?: number
  onClose: () => void
  /** Called when the user deletes a file. If omitted, files can't be deleted. */
  onDelete?: (index: number) => void
  onAdd?: () => void
}

/** Full-screen pager for reviewing uploaded files. Files can optionally be deleted and added. */
export function ImagePager({ pages, index = 0, onClose, onDelete, onAdd }: Props) {
  const title = 'Kiểm tra hồ sơ upload'
  const [turnedTo, setTurnedTo] = useState(index)
  // If the pager's last page was deleted, show its new last page.
  const shown = Math.min(turnedTo, pages.length - 1)
  return (
    <AppModal accessibilityLabel={title} onRequestClose={onClose}>
      <AppView style={styles.screen}>
        <AppView style={styles.bar}>
          <AppText boldOrLight="bold" size="header" style={styles.title}>
            {title}
          </AppText>
          <AppButton
            accessibilityLabel={translate('close')}
            color={colors.white}
            icon="close"
            mode="plain"
            onPress={onClose}
          />
        </AppView>
        <Pager lazy onSwipe={setTurnedTo} page={shown}>
          {pages.map((page, place) => (
            <AppView key={place} style={styles.page}>
              {page}
              {onDelete && <DeleteFileButton accessibilityLabel="Xoá file" onPress={() => onDelete(place)} />}
            </AppView>
          ))}
        </Pager>
        <AppView style={styles.tools}>
          {pages.length > 1 && (
            <>
              <AppButton
                accessibilityLabel="File trước"
                color={colors.white}
                disabled={shown === 0}
                icon="chevron-left"
                mode="plain"
                onPress={() => setTurnedTo(shown - 1)}
                allowsDoubleTap
              />
              <AppText accessibilityLiveRegion="polite" size="title" style={styles.position}>
                {`${shown + 1}/${pages.length}`}
              </AppText>
              <AppButton
                accessibilityLabel="File sau"
                color={colors.white}
                disabled={shown === pages.length - 1}
                icon="chevron-right"
                mode="plain"
                onPress={() => setTurnedTo(shown + 1)}
                allowsDoubleTap
              />
            </>
          )}
          {onAdd && (
            <AppButton icon="upload" onPress={onAdd}>
              Thêm ảnh
            </AppButton>
          )}
        </AppView>
      </AppView>
    </AppModal>
  )
}

const styles = StyleSheet.create({
  bar: { alignItems: 'center', flexDirection: 'row', padding: spacing.sm, paddingLeft: spacing.normal },
  page: { flex: 1, marginHorizontal: spacing.normal },
  position: { color: colors.white },
  screen: { backgroundColor: colors.black, flex: 1, paddingBottom: spacing.normal },
  title: { color: colors.white, flex: 1 },
  tools: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: spacing.sm,
    justifyContent: 'center',
    minHeight: 56,
  },
})
