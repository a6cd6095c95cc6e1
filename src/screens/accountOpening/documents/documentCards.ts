import { AppConstants } from '#/utils/constants'
import type { SignedType } from '../saleUploadFileSlice'

const { FILE_TYPE, PROFILE_SALE_TYPE, PROFILE_TYPE_TEXT } = AppConstants

export type PaperCard = {
  /** What its files are stored under. */
  kind: number
  title: string
  /** What can be chosen on the device. */
  types: readonly string[]
  hasCamera: boolean
}

const scan = (kind: keyof typeof PROFILE_TYPE_TEXT): PaperCard => ({
  kind: Number(kind),
  title: PROFILE_TYPE_TEXT[kind],
  types: FILE_TYPE.PDF,
  hasCamera: true,
})

/** The papers of a customer who signs by hand, and of one who signs with a certificate. */
export const paperCards: Record<SignedType, PaperCard[]> = {
  freshly_signed: [scan('0'), scan('7'), scan('8'), scan('1'), scan('9'), scan('15')],
  usb_ca_signed: [
    { ...scan('10'), hasCamera: false },
    {
      kind: PROFILE_SALE_TYPE.ANH_CSKD,
      title: 'image_of_cskd_ca',
      types: [...FILE_TYPE.PDF, 'image/*'],
      hasCamera: true,
    },
  ],
}
