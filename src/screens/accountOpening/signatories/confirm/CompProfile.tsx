/*
 * Shows the uploaded documents as titled sections, each with a horizontal strip of files. The
 * upload state holds one list per kind, and the tables below pair each list with the translation
 * key of its title. Which table applies depends on whether a USB CA profile was uploaded, and
 * empty lists are left out.
 */
import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { CompWrapper } from '#/components/cards/CompWrapper'
import { FileView } from '#/components/files/FileView'
import { HorizontalScroll } from '#/components/scrolling/HorizontalScroll'
import { translate } from '#/i18n/translate'
import { useAppSelector } from '#/store/hooks'
import { spacing } from '#/theme/tokens'

/**
 * The order here is the order on screen. `as const` keeps the list names literal, so they can
 * index the upload state.
 */
const signedByHand = [
  ['dataSigned01', 'dkkd_certificate'],
  ['dataSigned02', 'contract_certificate'],
  ['dataSigned03', 'representative_certificate'],
  ['dataSigned04', 'auth_documents'],
  ['dataSigned05', 'commit_chief_accountant'],
  ['dataSigned06', 'image_of_cskd'],
] as const
/**
 * Shares the `dataSigned06` pictures with the other table, so they are shown in both cases.
 */
const signedWithCertificate = [
  ['dataSignedUsbCa', 'account_open_profile'],
  ['dataSigned06', 'image_of_cskd'],
] as const

/** The uploaded documents, grouped by kind. */
export function CompProfile() {
  const files = useAppSelector(state => state.saleUploadFileState)
  // A single file in `dataSignedUsbCa` switches the whole view, and files in `dataSigned01` to
  // `dataSigned05` are then not shown.
  const kinds = files.dataSignedUsbCa.length > 0 ? signedWithCertificate : signedByHand
  const sections = kinds.filter(([list]) => files[list].length > 0)
  // Without this, a customer with no files would get an empty card.
  if (sections.length === 0) return null
  return (
    <CompWrapper style={styles.card}>
      {sections.map(([list, title]) => (
        <AppView key={list} style={styles.section}>
          <AppText boldOrLight="bold" numberOfLines={1}>
            {titleOf(title)}
          </AppText>
          <HorizontalScroll contentContainerStyle={styles.files} hasRoomForFocusRing>
            {files[list].map(file => (
              <FileView file={file} key={file.id} showName style={styles.file} />
            ))}
          </HorizontalScroll>
        </AppView>
      ))}
    </CompWrapper>
  )
}

/** Removes the number at the start of a title. Only "4. Văn bản ủy quyền" keeps it. */
const titleOf = (key: string) =>
  translate(key)
    .slice(key === 'auth_documents' ? 0 : 2)
    .trim()

const styles = StyleSheet.create({
  card: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.normal },
  file: { height: 150, width: 100 },
  files: { gap: spacing.sm },
  section: { flexBasis: '30%', flexGrow: 1, gap: spacing.sm },
})
