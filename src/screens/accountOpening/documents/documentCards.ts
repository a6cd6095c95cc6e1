import { AppConstants } from '#/utils/constants'
import type { SignedType } from '../saleUploadFileSlice'

const { FILE_TYPE, PROFILE_SALE_TYPE, PROFILE_TYPE_TEXT } = AppConstants

export type DocumentCard = {
  /** A value of `PROFILE_SALE_TYPE`, such as 0 for the business registration. */
  kind: number
  title: string
  /** MIME types that the file picker offers. */
  types: readonly string[]
  hasCamera: boolean
}

const scannedDocument = (kind: keyof typeof PROFILE_TYPE_TEXT): DocumentCard => ({
  kind: Number(kind),
  title: PROFILE_TYPE_TEXT[kind],
  types: FILE_TYPE.PDF,
  hasCamera: true,
})

/** Documents to upload, depending on whether the customer signs by hand or with a digital certificate. */
export const documentCards: Record<SignedType, DocumentCard[]> = {
  freshly_signed: [
    scannedDocument('0'),
    scannedDocument('7'),
    scannedDocument('8'),
    scannedDocument('1'),
    scannedDocument('9'),
    scannedDocument('15'),
  ],
  usb_ca_signed: [
    { ...scannedDocument('10'), hasCamera: false },
    {
      kind: PROFILE_SALE_TYPE.ANH_CSKD,
      title: 'image_of_cskd_ca',
      types: [...FILE_TYPE.PDF, 'image/*'],
      hasCamera: true,
    },
  ],
}
