import { asList, asRecord, asText, maybe, optionalText, type Reader } from '#/api/readers'
import { changedPartner } from './partners'
import { asConclusion, asEvidenceFile, type LendingRecord } from './questionnaireTypes'
import { business } from './questions/business'
import { creditNeeds } from './questions/creditNeeds'
import { governance } from './questions/governance'

/** What is null has not been answered. */
const ifAnswered =
  <Value>(asValue: Reader<Value>) =>
  (value: unknown) =>
    maybe(asValue)(value) ?? undefined

const asAnswer = (value: unknown) => (Array.isArray(value) ? asList(asText)(value) : optionalText(value))

const asEntry = asRecord({
  label: optionalText,
  answer: asAnswer,
  answerLabel: asAnswer,
  answer2Check: asAnswer,
  answer2Text: asAnswer,
  answer3Text: asAnswer,
  answer3Text1: asAnswer,
  answer3Text2: asAnswer,
  answer4Text: asAnswer,
  answer6Text: asAnswer,
})

const asPartner = asRecord({ partner: asText, merchandise: asText, year: asText, method: asText })

/** Whether a partner is complete is not taken on trust, nor that the positions differ. */
const asPartners = (value: unknown) =>
  asList(asPartner)(value).map((partner, position) => changedPartner({ ...partner, position }))

const asOthers = asRecord({
  question8: ifAnswered(asRecord({ label: optionalText, answer: asPartners })),
  conclude: ifAnswered(asConclusion),
  fileImage: ifAnswered(asList(asEvidenceFile)),
  fileIDs: ifAnswered(asList(id => id)),
})

const blocks = [governance, business, creditNeeds].flat().flatMap(section => section.blocks)
const asked = new Set<string | undefined>(
  blocks.flatMap(({ key, questions }) => [key, ...questions.map(question => question.key)]),
)

/** Stored answers, which another application may have written. What it alone asks stays as it is. */
export const asLendingRecord: Reader<LendingRecord> = value => {
  const record = asOthers(value)
  const questions = Object.entries(record).filter(([key]) => asked.has(key))
  return {
    ...record,
    ...Object.fromEntries(questions.map(([key, entry]) => [key, ifAnswered(asEntry)(entry)])),
  }
}
