import { isChosen, listOf, textOf } from './answers'
import type { AnswerEntry, CustomerInfoQuestion, LendingRecord } from './questionnaireTypes'
import { competitiveCriteria, isManufacturer } from './questions/business'
import { OTHER } from './questions/questionTypes'

/** Several answers in one text. */
const bracketed = (items: string[]) => items.map(item => `(${item})`).join(';')

/** The ticked options, the one for something else with its text. */
const ticked = ({ answerLabel, ...entry }: AnswerEntry = {}, textName: string) =>
  bracketed(
    listOf(answerLabel).map(label => (label === OTHER ? `${OTHER}: ${textOf(entry[textName])}` : label)),
  )

/** The text that an option asks for where that option is chosen, else the chosen option. */
const textOr = (entry: AnswerEntry = {}, option: number, textName: string) =>
  textOf(isChosen(entry.answer, option) ? entry[textName] : entry.answerLabel)

const answer = (entry?: AnswerEntry) => textOf(entry?.answer)
const option = (entry?: AnswerEntry) => textOf(entry?.answerLabel)

function operatorOf({ answerLabel, ...entry }: AnswerEntry = {}) {
  if (entry.answer === '2') return `${textOf(entry.answer3Text2)} - ${textOf(entry.answer3Text1)}`
  return entry.answer === '1' ? `${textOf(answerLabel)} - ${textOf(entry.answer2Text)}` : textOf(answerLabel)
}

/** In today's wording, whichever they were stored in. */
function criteriaOf(entry: AnswerEntry = {}) {
  const answerLabel = listOf(entry.answer).flatMap(
    position => competitiveCriteria[Number(position)]?.label ?? [],
  )
  return ticked({ ...entry, answerLabel }, 'answer6Text')
}

function infrastructureOf(record: LendingRecord) {
  // What was answered before another field of activity was chosen is still there.
  if (!isManufacturer(record)) return ''
  const facilities = [
    record.question10Child1,
    record.question10Child2,
    record.question10Child3,
    record.question10Child4,
    record.question10Child5,
  ]
  return bracketed(
    facilities.flatMap(entry =>
      answer(entry) ? [`${textOf(entry?.label)}: ${option(entry) || answer(entry)}`] : [],
    ),
  )
}

/** What the answers tell about the customer, in the terms of its further information. */
export function getAdditionInfo(
  record: LendingRecord,
  businessRegistrationNumber: string,
): CustomerInfoQuestion {
  return {
    operator: operatorOf(record.question2),
    operatorExp: textOr(record.question3, 1, 'answer2Text'),
    accountingStaff: option(record.question9Child2),
    industry: option(record.question5Child1),
    mainProduct: answer(record.question6Child2),
    marketDistribution: option(record.question6Child3),
    seasonalFactors: textOr(record.question6Child4, 2, 'answer3Text'),
    address: textOr(record.question1, 1, 'answer2Text'),
    competitiveCriteria: criteriaOf(record.question7),
    totalEmployees: answer(record.question9Child1),
    enterpriseCapacity: ticked(record.question4, 'answer4Text'),
    otherInfo: ticked(record.question11, 'answer4Text'),
    infrastructure: infrastructureOf(record),
    businessRegistrationNumber,
  }
}
