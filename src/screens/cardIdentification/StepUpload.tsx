/*
 * Lets the user add, view and delete the images of a request. The list and its changes live in
 * `documents`, which the wizard owns and also gives to the preview step, so they don't depend on
 * this step's own state. Local state only controls the file chooser and the full-size pager. The
 * next button is disabled while changes are pending, and pressing it copies the list into the
 * saved request.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { AppButton } from '#/components/buttons/AppButton'
import { CompWrapper } from '#/components/cards/CompWrapper'
import { ImagePager } from '#/components/files/ImagePager'
import { ModalChooseFile } from '#/components/files/ModalChooseFile'
import { StoredFileView } from '#/components/files/StoredFileView'
import { HorizontalScroll } from '#/components/scrolling/HorizontalScroll'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { colors, spacing } from '#/theme/tokens'
import { convertString } from '#/utils/empty'
import { StatusAction } from './StatusAction'
import { StepPage, type StepProps } from './StepPage'
import { loadDocument, tileSize, UploadImageItem } from './UploadImageItem'
import { setSavedInfo } from './upgradeCardSlice'

/** Third step of the wizard: images of the customer's documents. */
export function StepUpload({ tabIndex, changeTab, documents }: StepProps) {
  const dispatch = useAppDispatch()
  const request = useAppSelector(state => state.upgradeCardSlice.saveInfo)
  const status = useAppSelector(state => state.upgradeCardSlice.customerInfo.status)
  const { files, isUploading, isPending, choose, removeAt } = documents
  const [isChoosing, setIsChoosing] = useState(false)
  /** Index of the document that the user has opened in full size. */
  const [opened, setOpened] = useState<number>()
  // `opened` is compared with undefined further down because 0 is a valid value: it is the index
  // of the first document. A plain truth check would never open that one.
  return (
    <StepPage
      bar={
        <StatusAction
          backTab={changeTab}
          // Wait for uploads and deletions, so that the manager gets exactly the documents shown here.
          isDisable={isPending}
          nextTab={next => {
            // Only the next button copies the documents into the request in the store. `backTab`
            // changes the step without doing so, and the list stays available in `documents`.
            dispatch(setSavedInfo({ ...request, image: files }))
            changeTab(next)
          }}
          status={status}
          tabIndex={tabIndex}
        />
      }
    >
      <CompWrapper title="Upload hồ sơ">
        <HorizontalScroll contentContainerStyle={styles.documents} hasRoomForFocusRing>
          {files.map((item, index) => (
            <UploadImageItem index={index} item={item} key={item.ecmFileId} onPress={setOpened} />
          ))}
          <AppButton
            accessibilityLabel="Thêm ảnh"
            icon="camera-outline"
            loading={isUploading}
            mode="quiet"
            onPress={() => setIsChoosing(true)}
            style={styles.add}
          />
        </HorizontalScroll>
      </CompWrapper>
      {isChoosing && <ModalChooseFile onChoose={choose} onClose={() => setIsChoosing(false)} />}
      {opened !== undefined && (
        <ImagePager
          index={opened}
          onAdd={() => {
            // Close the pager before opening the chooser, so that the two aren't shown at the same
            // time. The user comes back to the thumbnails afterwards.
            setOpened(undefined)
            setIsChoosing(true)
          }}
          onClose={() => setOpened(undefined)}
          onDelete={removeAt}
          pages={files.map(({ ecmFileId, uri }) => (
            <StoredFileView
              color={colors.white}
              id={convertString(ecmFileId)}
              key={ecmFileId}
              load={loadDocument}
              resizeMode="contain"
              uri={uri}
            />
          ))}
        />
      )}
    </StepPage>
  )
}

/**
 * The add button has the size of a thumbnail, so it lines up with the documents in the row.
 */
const styles = StyleSheet.create({
  add: { height: tileSize, width: tileSize },
  documents: { gap: spacing.normal },
})
