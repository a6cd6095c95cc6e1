import { KycApprovalType, KycType } from './kycTypes'

export type ApprovalLevel = {
  field: 'ttPp' | 'gdPgdCn' | 'gdv' | 'gdPgdKh'
  type: number
  /** Translation key. */
  label: string
  /** Job titles that can approve at this level, by division. If omitted, any job title can. */
  titleGroups?: Record<string, string[]>
  /** The only type of KYC that needs this approval level. If omitted, all types need it. */
  kycType?: number
}

/** All approval levels, in the order of approval. */
export const approvalLevels: ApprovalLevel[] = [
  {
    field: 'ttPp',
    type: KycApprovalType.TP_PP,
    label: 'kyc_title_ttPp',
    titleGroups: { SME: ['SME_10', 'SME_11', 'SME_14', 'SME_15'], CIB: ['CIB_02', 'CIB_04'] },
  },
  {
    field: 'gdPgdCn',
    type: KycApprovalType.GD_PGD,
    label: 'kyc_title_gdPgdCn',
    titleGroups: { SME: ['SME_GDCN', 'SME_12'], CIB: ['CIB_05'] },
  },
  { field: 'gdv', type: KycApprovalType.GDV, label: 'kyc_title_gdv', kycType: KycType.TTBT3 },
  { field: 'gdPgdKh', type: KycApprovalType.GD_PGDK, label: 'kyc_title_gdPgdKhoi', kycType: KycType.KDCK },
]

export const getLevelsForType = (type: number) =>
  approvalLevels.filter(({ kycType }) => kycType === undefined || kycType === type)
