import { AppConstants } from '#/utils/constants'
import type { ContractFileSet } from '../onboardSupportTypes'
import { HAS, HAS_AFTER, NO } from './accountantFields'

const { PROFILE_SALE_TYPE } = AppConstants

export type DocumentKey = keyof ContractFileSet

/** Titles of the contract documents, and the codes that the server stores them under. */
export const documents: Record<DocumentKey, { title: string; type: number }> = {
  contractOnboard: { title: 'Hợp đồng', type: PROFILE_SALE_TYPE.CONTRACT_ONBOARD },
  appointmentChiefAccountant: {
    title: 'QĐ bổ nhiệm kế toán\ntrưởng',
    type: PROFILE_SALE_TYPE.APPOINTMENT_CHIEF_ACCOUNTANT,
  },
  identificationChiefAccountant: {
    title: 'Giấy tờ tuỳ thân kế\ntoán trưởng',
    type: PROFILE_SALE_TYPE.IDENTIFICATION_CHIEF_ACCOUNTANT,
  },
  commitmentChiefAccountant: {
    title: 'Cam kết bổ sung/ kiêm\nnhiệm kế toán trưởng',
    type: PROFILE_SALE_TYPE.COMMITMENT_CHIEF_ACCOUNTANT,
  },
}

const accountantDocuments: DocumentKey[] = ['appointmentChiefAccountant', 'identificationChiefAccountant']

/** Returns the documents that must be uploaded, depending on whether the company has a chief accountant. */
export const requiredDocuments = (answer: string): DocumentKey[] =>
  answer === HAS
    ? ['contractOnboard', ...accountantDocuments]
    : ['contractOnboard', 'commitmentChiefAccountant']

/**
 * Returns the documents that the user can upload. `answer` says whether the company has a chief accountant.
 */
export const uploadableDocuments = (answer: string): DocumentKey[] =>
  [HAS, HAS_AFTER, NO].includes(answer) ? requiredDocuments(answer) : ['contractOnboard']

/** Returns the documents that the company doesn't need. `answer` says whether it has a chief accountant. */
export const unneededDocuments = (answer: string): DocumentKey[] =>
  answer === HAS ? ['commitmentChiefAccountant'] : [...accountantDocuments].reverse()

/** Order in which the documents load. They load one at a time, since each response contains whole files. */
export const loadingOrder: DocumentKey[] = [
  'contractOnboard',
  'identificationChiefAccountant',
  'appointmentChiefAccountant',
  'commitmentChiefAccountant',
]
