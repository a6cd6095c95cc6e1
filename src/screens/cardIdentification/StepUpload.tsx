import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { AppButton } from '#/components/AppButton'
import { CompWrapper } from '#/components/CompWrapper'
import { ImagePager } from '#/components/ImagePager'
import { ModalChooseFile } from '#/components/ModalChooseFile'
import { SidewaysScroll } from '#/components/SidewaysScroll'
import { StoredFileView } from '#/components/StoredFileView'
import type { FileChoice } from '#/platform/chooseFiles'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { colors, spacing } from '#/theme/tokens'
import { StatusAction } from './StatusAction'
import { StepPage, type StepProps } from './StepPage'
import { loadDocument, tileSize, UploadImageItem } from './UploadImageItem'
import { setSavedInfo } from './upgradeCardSlice'
import { useDocuments } from './useDocuments'

/** Pictures of the customer's papers. */
export function StepUpload({ tabIndex, changeTab }: StepProps) {
  const dispatch = useAppDispatch()
  const { customerInfo, saveInfo } = useAppSelector(state => state.upgradeCardSlice)
  const { documents, isUploading, choose, remove } = useDocuments()
  const [isChoosing, setIsChoosing] = useState(false)
  /** The document that is looked at. */
  const [opened, setOpened] = useState<number>()

  const chooseFrom = (source: FileChoice['source']) => () => {
    setIsChoosing(false)
    choose(source)
  }
  return (
    <StepPage
      bar={
        <StatusAction
          backTab={changeTab}
          nextTab={step => {
            changeTab(step)
            dispatch(setSavedInfo({ ...saveInfo, image: documents }))
          }}
          status={customerInfo.status}
          tabIndex={tabIndex}
        />
      }
    >
      <CompWrapper title="Upload hồ sơ">
        <SidewaysScroll contentContainerStyle={styles.documents}>
          {documents.map((item, index) => (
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
        </SidewaysScroll>
      </CompWrapper>
      <ModalChooseFile
        onPressChooseFile={chooseFrom('documents')}
        onPressTakePhoto={chooseFrom('camera')}
        setVisible={setIsChoosing}
        visible={isChoosing}
      />
      {opened !== undefined && (
        <ImagePager
          index={opened}
          onAdd={() => {
            setOpened(undefined)
            setIsChoosing(true)
          }}
          onClose={() => setOpened(undefined)}
          onDelete={remove}
          pages={documents.map(({ ecmFileId, uri }) => (
            <StoredFileView
              color={colors.white}
              id={ecmFileId}
              key={ecmFileId}
              load={loadDocument}
              resizeMode="contain"
              uri={uri}
            />
          ))}
          title="Kiểm tra hồ sơ upload"
        />
      )}
    </StepPage>
  )
}

const styles = StyleSheet.create({
  add: { height: tileSize, width: tileSize },
  documents: { gap: spacing.normal },
})
