import { AppConstants } from '#/utils/constants'
import type { ContractFileSet } from '../onboardSupportTypes'
import { HAS, HAS_AFTER, NO } from './accountantFields'

const { PROFILE_SALE_TYPE } = AppConstants

export type DocumentKey = keyof ContractFileSet

/** The documents of a contract: what they are called and the code that they are stored under. */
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

const ofAccountant: DocumentKey[] = ['appointmentChiefAccountant', 'identificationChiefAccountant']

/** The documents that the answer about the chief accountant asks for. */
export const documentsFor = (answer: string): DocumentKey[] =>
  answer === HAS ? ['contractOnboard', ...ofAccountant] : ['contractOnboard', 'commitmentChiefAccountant']

/** Those that can be uploaded: without an answer it is the contract alone. */
export const uploadsFor = (answer: string): DocumentKey[] =>
  [HAS, HAS_AFTER, NO].includes(answer) ? documentsFor(answer) : ['contractOnboard']

/** Those that an answer makes needless. */
export const needlessFor = (answer: string): DocumentKey[] =>
  answer === HAS ? ['commitmentChiefAccountant'] : [...ofAccountant].reverse()

/** They are loaded one after the other: each answer carries whole files. */
export const loadingOrder: DocumentKey[] = [
  'contractOnboard',
  'identificationChiefAccountant',
  'appointmentChiefAccountant',
  'commitmentChiefAccountant',
]
