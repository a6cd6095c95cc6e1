import { KycFileType, type KycRecord } from '../kycTypes'

export type FileGroup = {
  /** The list of the declaration that holds its documents. */
  list:
    | 'fileBusinessRegistration'
    | 'fileFaceToFace'
    | 'fileRealLocation'
    | 'fileInvoice'
    | 'fileInsideLocation'
    | 'fileOther'
  type: number
  /** Key of a text, as the next. */
  title: string
  /** What is said while it is empty; without it the group may stay so. */
  missing?: string
  /** Needed only of companies with premises of their own. */
  ofOwnPremises?: boolean
  limit: number
}

/** The documents of a declaration, as they are asked for and checked. */
export const fileSections: { title: string; groups: FileGroup[] }[] = [
  {
    title: 'kyc_title_general_info',
    groups: [
      {
        list: 'fileBusinessRegistration',
        type: KycFileType.BUSINESS_REGISTRATION,
        title: 'kyc_register_business',
        missing: 'kyc_please_select_file_business',
        limit: 2,
      },
    ],
  },
  {
    title: 'kyc_title_product_info',
    groups: [
      {
        list: 'fileFaceToFace',
        type: KycFileType.CSXSKD,
        title: 'kyc_title_ftf',
        missing: 'kyc_please_select_file_ftf',
        ofOwnPremises: true,
        limit: 2,
      },
      {
        list: 'fileRealLocation',
        type: KycFileType.ITEMS_IN_STOCK,
        title: 'kyc_title_file_real_business',
        missing: 'kyc_please_select_file_in_stock',
        ofOwnPremises: true,
        limit: 2,
      },
      {
        list: 'fileInvoice',
        type: KycFileType.VAT_BILL,
        title: 'kyc_title_file_vat',
        missing: 'kyc_please_select_file_vat',
        limit: 2,
      },
    ],
  },
  {
    title: 'kyc_title_scale_info',
    groups: [
      {
        list: 'fileInsideLocation',
        type: KycFileType.INDOOR_HEADQUARTERS,
        title: 'kyc_title_file_inside',
        missing: 'kyc_please_select_file_inside',
        limit: 2,
      },
    ],
  },
  {
    title: 'kyc_title_other_info',
    groups: [{ list: 'fileOther', type: KycFileType.OTHER_DOCUMENT, title: 'kyc_file_other', limit: 5 }],
  },
]

export const isRequired = ({ missing, ofOwnPremises }: FileGroup, { kycProduct }: KycRecord) =>
  !!missing && (!ofOwnPremises || kycProduct.isPrivateBusiness)
