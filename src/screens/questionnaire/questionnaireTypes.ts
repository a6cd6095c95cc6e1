import {
  asList,
  asRecord,
  asRecordIfReadable,
  asText,
  asTextOrNumber,
  maybeNumber,
  maybeText,
} from '#/api/readers'

type QuestionWithParts = 5 | 6 | 9 | 10 | 12 | 13

/** Keys such as "question5" for a question, and "question5Child1" for the first part of that question. */
export type QuestionKey =
  | `question${1 | 2 | 3 | 4 | 7 | 11 | 14}`
  | `question${QuestionWithParts}`
  | `question${QuestionWithParts}Child${1 | 2 | 3 | 4 | 5}`

/** A stored answer, with the wording of the question and of the selected options. */
export type AnswerEntry = {
  label?: string
  /** The answer: a text, the index of the selected option, or the indexes of all ticked options. */
  answer?: string | string[]
  answerLabel?: string | string[]
  /** Keys such as "answer2Text" hold the text that the user typed below an option. */
  [followUp: string]: string | string[] | undefined
}

/** A row in the table of the customer's suppliers. A new row has only a position. */
export type PartnerEntry = {
  /** Identifies the row while the table is edited. */
  position: number
  partner?: string
  merchandise?: string
  year?: string
  method?: string
  /** True if all fields of this supplier are filled in. */
  validate?: boolean
}

export const asConclusion = asRecord({
  label: asText,
  /** "0" if the customer qualifies for the loan, "1" if not. */
  answer: asText,
  answerLabel: asText,
  reason: asList(asText),
  reasonLabel: asList(asText),
  reason1Text: asText,
  reason2Text: asText,
})

export type Conclusion = ReturnType<typeof asConclusion>

/** A photo or document that the RM attached to the questionnaire. */
export const asEvidenceFile = asRecord({
  ecmFileId: asTextOrNumber,
  /** Address where the photo was taken. */
  location: maybeText,
  /** Date and time from the photo's EXIF data, such as "2026:12:21 09:12:40". */
  dateTime: maybeText,
  userCode: maybeText,
  userName: maybeText,
})

export type EvidenceFile = ReturnType<typeof asEvidenceFile>

export const asEvidenceContent = asRecord({ fileBase64: maybeText, fileType: maybeText })

/** `uri` is the local copy of a file that was just uploaded. */
export type EvidenceEntry = EvidenceFile &
  ReturnType<typeof asEvidenceContent> & { ecmFileId: string; uri?: string }

/** All answers of a questionnaire. The server may send other fields too, which the app saves unchanged. */
export type LendingRecord = Partial<Record<QuestionKey, AnswerEntry>> & {
  question8?: { label?: string; answer: PartnerEntry[] }
  conclude?: Conclusion
  fileImage?: EvidenceFile[]
  fileIDs?: unknown[]
}

export const asQuestionnaireDraft = asRecord({
  /** A `LendingRecord` as JSON. */
  jsonQuestion: asText,
  opportunityQuestionsStatus: asText,
  code: asTextOrNumber,
  id: asTextOrNumber,
  /** The manager's note on what the RM must add to the questionnaire. */
  note: asText,
  zoriCode: asTextOrNumber,
})

export type QuestionnaireDraft = ReturnType<typeof asQuestionnaireDraft>

/** A code from the server. It is sent back with the same type. */
export type Code = string | number

/** Information about the customer, taken from the completed questionnaire. */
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

/** Response to a manager's decision. Errors have HTTP status 200, but their `status` is 400. */
export const asDecisionResponse = asRecordIfReadable({ status: maybeNumber, message: asText })

export type PageHandle = {
  /** Shows the validation errors on this page of the questionnaire. Returns true if there are none. */
  validateAll: () => boolean
}
