import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { AppImage } from '#/components/basics/AppImage'
import { AppMaterialIcon } from '#/components/basics/AppMaterialIcon'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppLoadingIndicator } from '#/components/feedback/AppLoadingIndicator'
import { ImagePager } from '#/components/files/ImagePager'
import { ModalChooseFile } from '#/components/files/ModalChooseFile'
import { COLORS, colors, radii, sizes, spacing, type } from '#/theme/tokens'
import type { ContractFile } from '../onboardSupportTypes'
import { imageDataUri } from '../PictureViewer'
import { PDFView } from './PDFView'
import { UploadTile } from './UploadTile'
import type { useContractDocument } from './useContractDocument'

type Props = { title: string; list: ReturnType<typeof useContractDocument>; editable: boolean }

/** Tile for the files of one contract document. If `editable`, the user can add and delete files. */
export function ImageUploadContract({ title, list, editable }: Props) {
  const { files, isUploading, choose, removeAt } = list
  const [isChoosing, setIsChoosing] = useState(false)
  const [isOpen, setIsOpen] = useState(false)
  const name = title.replace('\n', ' ')
  const picture = files.find(file => !isPdf(file))

  const tile = () => {
    if (isUploading) {
      return (
        <UploadTile style={styles.grey}>
          <AppLoadingIndicator size="small" />
        </UploadTile>
      )
    }
    if (files.length > 0) {
      return (
        <UploadTile accessibilityLabel={`Xem ${name}`} onPress={() => setIsOpen(true)}>
          {picture && (
            <AppImage source={{ uri: uriOf(picture) }} style={[StyleSheet.absoluteFill, styles.dark]} />
          )}
          <AppView style={styles.check}>
            <AppMaterialIcon color={colors.white} name="check" />
          </AppView>
        </UploadTile>
      )
    }
    return editable ? (
      <UploadTile
        accessibilityLabel={`Tải lên ${name}`}
        icon="upload"
        onPress={() => setIsChoosing(true)}
        style={styles.grey}
        text="Tải lên"
      />
    ) : (
      <UploadTile icon="image-outline" style={styles.grey} />
    )
  }
  return (
    <AppView style={styles.block}>
      <AppText boldOrLight="bold" style={styles.title}>
        {title}
      </AppText>
      {tile()}
      {isChoosing && <ModalChooseFile onChoose={choose} onClose={() => setIsChoosing(false)} />}
      {isOpen && (
        <ImagePager
          onAdd={
            editable
              ? () => {
                  setIsOpen(false)
                  setIsChoosing(true)
                }
              : undefined
          }
          onClose={() => setIsOpen(false)}
          onDelete={editable ? removeAt : undefined}
          pages={files.map(file =>
            isPdf(file) ? (
              <PDFView item={file} key={file.fileId} />
            ) : (
              <AppImage
                key={file.fileId}
                resizeMode="contain"
                source={{ uri: uriOf(file) }}
                style={styles.page}
              />
            ),
          )}
        />
      )}
    </AppView>
  )
}

const isPdf = ({ fileType }: ContractFile) => fileType === 'application/pdf'

const uriOf = ({ fileBase64, uri }: ContractFile) => (fileBase64 ? imageDataUri(fileBase64) : uri)

const styles = StyleSheet.create({
  block: { gap: spacing.sm },
  check: {
    alignItems: 'center',
    backgroundColor: COLORS.primaryGreen,
    borderRadius: radii.round,
    height: sizes.touch,
    justifyContent: 'center',
    width: sizes.touch,
  },
  dark: { opacity: 0.5 },
  grey: { backgroundColor: COLORS.labelTextColor },
  page: { flex: 1 },
  title: { minHeight: 2 * type.body.lineHeight },
})
