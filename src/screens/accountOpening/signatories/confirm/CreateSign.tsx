/*
 * Collects a handwritten signature, uploads it as a JPEG and adds the stored file to the local
 * upload state. The strokes are kept here, not in the drawing area, so that the footer buttons can
 * clear them and know whether there is anything to save. On saving, the area turns them into a
 * picture, which is compressed, uploaded and recorded under the file type from the route.
 */
import { type RouteProp, useRoute } from '@react-navigation/native'
import { useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import { AppButton } from '#/components/buttons/AppButton'
import { DialogCard } from '#/components/dialogs/DialogCard'
import { useSave } from '#/components/feedback/useSave'
import { deleteCopy } from '#/platform/files/files'
import { encodeJpeg } from '#/platform/files/pictures'
import { uuid } from '#/platform/runtime/random'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { AppConstants } from '#/utils/constants'
import { type RootRoutes, useAppNavigation } from '#/utils/navigation'
import { saleUpload, saleUploadFileApi } from '../../saleUploadFileApi'
import { pushFileLocal } from '../../saleUploadFileSlice'
import { SignatureArea, type SignatureHandle } from './SignatureArea'

/** Maximum size of a signature picture. The confirmation page shows it at about this size. */
const MAX_WIDTH = Math.ceil((AppConstants.WIDTH_SCREEN - 171) / 3)
const MAX_HEIGHT = 148

/** Dialog in which the customer or the RM signs by hand. */
export function CreateSign() {
  const { params } = useRoute<RouteProp<RootRoutes, 'CreateSign'>>()
  // The same number is used for the upload and for the local list, so the picture ends up under
  // the signature that opened the dialog.
  const fileType = Number(params.type)
  const dispatch = useAppDispatch()
  const navigation = useAppNavigation()
  const { busy, save } = useSave()
  const accountId = useAppSelector(state => state.saleFlowState.account.id)
  const [strokes, setStrokes] = useState<string[]>([])
  // Needed because only the drawing area can turn the strokes into a picture.
  const sheet = useRef<SignatureHandle>(null)

  // Gives the server's record of the file. A failed upload rejects, which leaves the handling to
  // `save`.
  const upload = async () => {
    const drawing = (await sheet.current?.toPicture(MAX_WIDTH, MAX_HEIGHT)) ?? ''
    // If the picture can't be compressed, the original is uploaded.
    const uri = await encodeJpeg(drawing, 0.7).catch(() => drawing)
    // The timestamp gives each signature its own file name.
    const file = { id: uuid(), uri, name: `${Date.now()}.jpeg`, type: 'image/jpeg' }
    const form = await saleUpload.createFormData(file, accountId, fileType)
    const stored = await saleUploadFileApi.uploadFile(form)
    // The picture must exist until the upload has finished, so it is deleted only after
    // `uploadFile` resolves.
    deleteCopy(uri)
    return stored
  }
  const submit = () =>
    save({
      call: upload,
      // `id` comes after the spread, so the new local id replaces any id in the server's record.
      onSaved: file => dispatch(pushFileLocal({ fileType, files: [{ ...file, id: uuid() }] })),
    })

  // Saving is disabled until there is at least one stroke, and again after clearing.
  const isEmpty = strokes.length === 0
  return (
    <DialogCard
      busy={busy}
      contentStyle={styles.content}
      footer={
        <>
          <AppButton mode="quiet" onPress={() => setStrokes([])}>
            Xóa
          </AppButton>
          <AppButton disabled={isEmpty} onPress={submit}>
            Lưu
          </AppButton>
        </>
      }
      onClose={navigation.goBack}
      scrolls={false}
      style={styles.card}
      title={params.title}
    >
      <SignatureArea onChange={setStrokes} ref={sheet} strokes={strokes} />
    </DialogCard>
  )
}

const styles = StyleSheet.create({ card: { height: '80%' }, content: { padding: 0 } })
