/*
 * Sends the front and back photos in one form, each reduced in size first. The sides are handled
 * one after the other, and a missing side is skipped. Compressed copies are collected on the way
 * and deleted only after the awaited upload has succeeded.
 */
import { filePart } from '#/platform/files/chooseFiles'
import { deleteCopy } from '#/platform/files/files'
import { getSizeImage, resizeImage } from '#/utils/files'
import { saleApi } from '../../saleApi'
import type { StoredId } from '../../saleFlowTypes'
import type { RoleHolder } from '../roleHolder'

type IdentityDocument = { fileType: number; data: { id: StoredId } & Pick<RoleHolder, 'idFront' | 'idBack'> }

/** Uploads the photos of an identity document. */
export async function uploadGttt({ fileType, data }: IdentityDocument) {
  const form = new FormData()
  const copies: string[] = []
  for (const [field, side] of Object.entries({
    attachmentFile: data.idFront,
    attachmentFile2: data.idBack,
  })) {
    if (!side) continue
    const uri = await resizeImage({ uri: side.uri, size: await getSizeImage(side.uri) })
    form.append(field, await filePart({ ...side, id: uri, uri }))
    // Delete only the compressed copy. The original photo is needed until the signatory is saved.
    if (uri !== side.uri) copies.push(uri)
  }
  // A missing account id is sent as an empty string, not as the text "undefined".
  form.append('onBoardingAccountId', String(data.id ?? ''))
  form.append('fileType', String(fileType))
  await saleApi.uploadGtttStep2(form)
  copies.forEach(deleteCopy)
}
