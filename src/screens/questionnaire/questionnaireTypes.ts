import { asList, asRecord, asSent, asText, ifRecord, maybeNumber, maybeText } from '#/api/readers'

type WithParts = 5 | 6 | 9 | 10 | 12 | 13

/** Questions with several parts keep their heading under their own key and each part under one of its own. */
export type QuestionKey =
  | `question${1 | 2 | 3 | 4 | 7 | 11 | 14}`
  | `question${WithParts}`
  | `question${WithParts}Child${1 | 2 | 3 | 4 | 5}`

/** What has been answered, and the wording that it was asked and answered in. */
export type AnswerEntry = {
  label?: string
  /** A text, or the position of the chosen option, or those of all ticked ones in the order of their ticks. */
  answer?: string | string[]
  answerLabel?: string | string[]
  /** What the chosen options ask in addition. */
  [opened: string]: string | string[] | undefined
}

/** A supplier of the customer. One that has been added and not filled in yet has only its position. */
export type PartnerEntry = {
  /** Tells the rows apart while they are edited. */
  position: number
  partner?: string
  merchandise?: string
  year?: string
  method?: string
  /** Whether nothing of it is missing. */
  validate?: boolean
}

export const asConclusion = asRecord({
  label: asText,
  /** "0" if the customer meets the terms, "1" if not. */
  answer: asText,
  answerLabel: asText,
  reason: asList(asText),
  reasonLabel: asList(asText),
  reason1Text: asText,
  reason2Text: asText,
})

export type Conclusion = ReturnType<typeof asConclusion>

/** A photograph or document that the RM has brought from the customer. */
export const asEvidenceFile = asRecord({
  ecmFileId: asSent,
  /** The address where it was photographed. */
  location: maybeText,
  /** "YYYY:MM:DD HH:mm:ss", as the camera writes it. */
  dateTime: maybeText,
  userCode: maybeText,
  userName: maybeText,
})

export type EvidenceFile = ReturnType<typeof asEvidenceFile>

export const asEvidenceContent = asRecord({ fileBase64: maybeText, fileType: maybeText })

/** A file with what this device knows of its content. */
export type EvidenceEntry = EvidenceFile &
  ReturnType<typeof asEvidenceContent> & { ecmFileId: string; uri?: string }

/** All answers. What else the server keeps in it goes back as it came. */
export type LendingRecord = Partial<Record<QuestionKey, AnswerEntry>> & {
  question8?: { label?: string; answer: PartnerEntry[] }
  conclude?: Conclusion
  fileImage?: EvidenceFile[]
  fileIDs?: unknown[]
}

export const asQuestionnaireDraft = asRecord({
  /** The record as JSON text. */
  jsonQuestion: asText,
  opportunityQuestionsStatus: asText,
  code: asSent,
  id: asSent,
  /** What the manager wants to know in addition. */
  note: asText,
  zoriCode: asSent,
})

export type QuestionnaireDraft = ReturnType<typeof asQuestionnaireDraft>

/** Goes back to the server as it came. */
export type Code = string | number

/** What the completed questionnaire tells about the customer. */
export type CustomerInfoQuestion = {
  operator: string
  operatorExp: string
  accountingStaff: string
  industry: string
  mainProduct: string
  marketDistribution: string
  seasonalFactors: string
  address: string
  competitiveCriteria: string
  totalEmployees: string
  enterpriseCapacity: string
  otherInfo: string
  infrastructure: string
  businessRegistrationNumber: string
}

export type QuestionnaireSaveRequest = {
  saleOppId: string
  jsonQuestion: string
  fileIDs: unknown[]
  rsId: string
} & ({ type: 'DRAFT' } | { type: 'COMPLETE'; id: Code | null; customerInfoQuestionDTO: CustomerInfoQuestion })

export type ApproveResultRequest = {
  zoriApplicationCode: Code
  code: Code
  result: 'Success' | 'Fail'
  rsId: string
}

export type AdditionalRequirementRequest = {
  code: Code
  zoriApplicationCode: Code
  note: string
  rsId: string
}

/** A refusal comes with a success, too: its status is 400. */
export const asDecisionAnswer = ifRecord({ status: maybeNumber, message: asText })

export type PageHandle = {
  /** Says on the page what is missing, and answers whether nothing is. */
  validateAll: () => boolean
}
