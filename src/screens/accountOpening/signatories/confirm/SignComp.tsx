/*
 * Shows the place for one person's signature, with its picture if there is one, and lets the user
 * sign or delete it. Pressing the box opens the CreateSign dialog with the title and type. The
 * dialog puts the new file in the store, and this box reads it back from the list named by
 * `keyData`. Deleting goes to the server first and then to the store.
 */
import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppButton } from '#/components/buttons/AppButton'
import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { AppViewWithFullScreenLoading } from '#/components/feedback/AppViewWithFullScreenLoading'
import { useSave } from '#/components/feedback/useSave'
import { FileView } from '#/components/files/FileView'
import { translate } from '#/i18n/translate'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { borders, COLORS, colors, radii, spacing } from '#/theme/tokens'
import { useAppNavigation } from '#/utils/navigation'
import { selectIsBlocked } from '../../saleFlowSlice'
import { saleUploadFileApi } from '../../saleUploadFileApi'
import { deleleLocalFile } from '../../saleUploadFileSlice'

/**
 * `keyData` and `type` must belong to the same signature: the picture is read through the first,
 * but signed and deleted through the second.
 */
type Props = {
  /** The list in the store that contains the signature. */
  keyData: 'dataSignedNDDHP' | 'dataSignedKTT' | 'dataSignedRM'
  /** A value of `SIGNATURE_TYPE`, such as 6 for the RM's signature. */
  type: number
  /**
   * Also used after "Chữ ký" as the title of the signing dialog and in the accessibility labels.
   */
  title: string
  /** Name of the person who signs. If empty, signing is disabled. */
  name: string
}

/** Box for one signature. Disabled if the financial crime screening has blocked the customer. */
export function SignComp({ keyData, type, title, name }: Props) {
  const dispatch = useAppDispatch()
  const navigation = useAppNavigation()
  const { busy, save } = useSave()
  const isBlocked = useAppSelector(selectIsBlocked)
  // Only the first file of the list is shown. It is undefined while nobody has signed.
  const file = useAppSelector(state => state.saleUploadFileState[keyData][0])
  // Either reason disables the box, but they look different: a missing name also fades it, while a
  // blocked customer loses the hint and the delete button.
  const isFrozen = isBlocked || !name

  const remove = () =>
    save({
      // The server finds the file by its `ecmFileId` and type, so both are sent.
      call: () => saleUploadFileApi.deleteFile(file?.ecmFileId ?? '', type),
      // Runs as the `next` step of `save`, and clears the signature locally by its type.
      next: () => dispatch(deleleLocalFile({ fileType: type })),
    })
  // The delete button is a sibling of the pressable box, not a child, so pressing it doesn't also
  // open the signing dialog.
  return (
    <AppViewWithFullScreenLoading isLoading={busy}>
      <AppView style={[styles.place, !name && styles.veiled]}>
        <AppTouchableOpacity
          accessibilityLabel={`Chữ ký ${title}`}
          disabled={isFrozen}
          onPress={() => navigation.navigate('CreateSign', { title: `Chữ ký ${title}`, type })}
          style={styles.slot}
        >
          <AppText boldOrLight="bold" style={styles.title}>
            {title}
          </AppText>
          <AppView style={styles.picture}>
            {file && <FileView file={file} opens={false} resizeMode="contain" style={styles.file} />}
          </AppView>
          {!isBlocked && (
            <AppText size="note" style={styles.guide}>
              Bấm vào để bắt đầu ký
            </AppText>
          )}
        </AppTouchableOpacity>
        {file && !isBlocked && (
          <AppButton
            accessibilityLabel={`${translate('delete')} Chữ ký ${title}`}
            color={colors.red}
            icon="close-thick"
            mode="plain"
            onPress={remove}
            style={styles.delete}
          />
        )}
        {!!name && (
          <AppText boldOrLight="bold" style={styles.name}>
            {name}
          </AppText>
        )}
      </AppView>
    </AppViewWithFullScreenLoading>
  )
}

/**
 * The delete button lies over the top right corner, and the wide horizontal padding of `title`
 * helps keep the text clear of it. At 33% width, three boxes fit in a row.
 */
const styles = StyleSheet.create({
  delete: { position: 'absolute', right: 0, top: 0 },
  file: { borderWidth: 0, height: '100%', width: '100%' },
  guide: { color: COLORS.labelTextColor, textAlign: 'center' },
  name: { textAlign: 'center', textTransform: 'uppercase' },
  picture: { flex: 1 },
  place: { gap: spacing.sm, width: '33%' },
  slot: {
    borderColor: colors.greyBorder,
    borderRadius: radii.card,
    borderWidth: borders.thin,
    gap: spacing.sm,
    height: 220,
    padding: spacing.sm,
  },
  title: { paddingHorizontal: spacing.xl, textAlign: 'center' },
  veiled: { opacity: 0.5 },
})
