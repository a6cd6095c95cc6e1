/*
 * Sends the front and back pictures of an identity paper as one multipart form, after `shrink` has
 * resized each of them.
 */
import { filePart } from '#/platform/chooseFiles'
import { saleApi } from '#/screens/accountOpening/saleApi'
import { getSizeImage, resizeImage } from '#/utils/files'
import type { PaperPicture, RoleHolder } from '../roleHolder'

type Paper = { fileType: number; data: { id?: number } & Pick<RoleHolder, 'idFront' | 'idBack'> }

/** Stores the pictures of an identity paper with an opening file. */
export async function uploadGttt({ fileType, data }: Paper) {
  const form = new FormData()
  // A missing side is left out of the form altogether, whereas a missing `id` is sent as an empty
  // string.
  if (data.idFront) form.append('attachmentFile', await shrink(data.idFront))
  if (data.idBack) form.append('attachmentFile2', await shrink(data.idBack))
  form.append('onBoardingAccountId', String(data.id ?? ''))
  form.append('fileType', String(fileType))
  return saleApi.uploadGtttStep2(form)
}

async function shrink({ uri, type, name }: PaperPicture) {
  // The size is read first because `resizeImage` takes it as input.
  const smaller = await resizeImage({ uri, size: await getSizeImage(uri) })
  // The original `uri` serves as the id, while the resized picture is what gets uploaded.
  return filePart({ id: uri, uri: smaller, type, name })
}
