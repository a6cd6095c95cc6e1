/*
 * Converts saved answers of unknown type to a `LendingRecord` in two passes. The first reads the
 * fields with a shape of their own: suppliers, conclusion and files. The second reads the entries
 * whose keys occur in the question definitions, and replaces them in the result. All other entries
 * are passed on unchanged.
 */
import { asList, asRecord, asText, maybe, optionalText, type Reader } from '#/api/readers'
import { updatePartner } from './partners'
import { asConclusion, asEvidenceFile, type LendingRecord } from './questionnaireTypes'
import { business } from './questions/business'
import { creditNeeds } from './questions/creditNeeds'
import { governance } from './questions/governance'

/**
 * Makes null undefined. Default parameters, such as `entry = {}` in `validateAnswer`, don't apply
 * to null.
 */
const undefinedIfNull =
  <Value>(asValue: Reader<Value>) =>
  (value: unknown) =>
    maybe(asValue)(value) ?? undefined

/**
 * A question with several choices has a list of positions, others a single text. Numbers become
 * strings, so [0, "3"] is read as ["0", "3"].
 */
const asAnswer = (value: unknown) => (Array.isArray(value) ? asList(asText)(value) : optionalText(value))

const asAnswerEntry = asRecord({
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

/**
 * Saved years may be numbers: 2019 becomes "2019", the form in which the table's picker stores
 * them.
 */
const asPartner = asRecord({ partner: asText, merchandise: asText, year: asText, method: asText })

/** Gives each partner its own position in `PartnerTable`, starting at 0. */
const asPartners = (value: unknown) =>
  asList(asPartner)(value).map((partner, position) => updatePartner({ ...partner, position }))

const asOtherFields = asRecord({
  question8: undefinedIfNull(asRecord({ label: optionalText, answer: asPartners })),
  conclude: undefinedIfNull(asConclusion),
  fileImage: undefinedIfNull(asList(asEvidenceFile)),
  fileIDs: undefinedIfNull(asList(id => id)),
})

const blocks = [governance, business, creditNeeds].flat().flatMap(section => section.blocks)
/**
 * The set's type includes undefined because a block may have no key.
 */
const questionKeys = new Set<string | undefined>(
  blocks.flatMap(({ key, questions }) => [key, ...questions.map(question => question.key)]),
)

/**
 * Checks and converts saved answers to the lending questionnaire. Keeps answers to questions that this app
 * doesn't know.
 */
export const asLendingRecord: Reader<LendingRecord> = value => {
  const record = asOtherFields(value)
  const questions = Object.entries(record).filter(([key]) => questionKeys.has(key))
  return {
    ...record,
    ...Object.fromEntries(questions.map(([key, entry]) => [key, undefinedIfNull(asAnswerEntry)(entry)])),
  }
}
