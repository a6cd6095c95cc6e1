import { KycFileType, type KycRecord } from '../kycTypes'

export type FileGroup = {
  /** Field of the KYC record that contains the documents. */
  list:
    | 'fileBusinessRegistration'
    | 'fileFaceToFace'
    | 'fileRealLocation'
    | 'fileInvoice'
    | 'fileInsideLocation'
    | 'fileOther'
  type: number
  /** Translation key. */
  title: string
  /** Translation key of the error for missing documents. Omit it to make the documents optional. */
  requiredMessage?: string
  /** Makes the documents optional for companies without their own business premises. */
  onlyForOwnPremises?: boolean
  limit: number
}

/** Documents that belong to a KYC record, in the order in which they are shown. */
export const fileSections: { title: string; groups: FileGroup[] }[] = [
  {
    title: 'kyc_title_general_info',
    groups: [
      {
        list: 'fileBusinessRegistration',
        type: KycFileType.BUSINESS_REGISTRATION,
        title: 'kyc_register_business',
        requiredMessage: 'kyc_please_select_file_business',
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
        requiredMessage: 'kyc_please_select_file_ftf',
        onlyForOwnPremises: true,
        limit: 2,
      },
      {
        list: 'fileRealLocation',
        type: KycFileType.ITEMS_IN_STOCK,
        title: 'kyc_title_file_real_business',
        requiredMessage: 'kyc_please_select_file_in_stock',
        onlyForOwnPremises: true,
        limit: 2,
      },
      {
        list: 'fileInvoice',
        type: KycFileType.VAT_BILL,
        title: 'kyc_title_file_vat',
        requiredMessage: 'kyc_please_select_file_vat',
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
        requiredMessage: 'kyc_please_select_file_inside',
        limit: 2,
      },
    ],
  },
  {
    title: 'kyc_title_other_info',
    groups: [{ list: 'fileOther', type: KycFileType.OTHER_DOCUMENT, title: 'kyc_file_other', limit: 5 }],
  },
]

export const isRequired = ({ requiredMessage, onlyForOwnPremises }: FileGroup, { kycProduct }: KycRecord) =>
  !!requiredMessage && (!onlyForOwnPremises || kycProduct.isPrivateBusiness)
