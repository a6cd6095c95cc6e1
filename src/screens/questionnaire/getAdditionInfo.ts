import { isSelected, listOrEmpty, textOrEmpty } from './answers'
import type { AnswerEntry, CustomerInfoQuestion, LendingRecord } from './questionnaireTypes'
import { competitiveCriteria, isManufacturer } from './questions/business'
import { OTHER } from './questions/questionTypes'

/** Puts each text in brackets and joins them with semicolons: ["A", "B"] becomes "(A);(B)". */
const joinInBrackets = (items: string[]) => items.map(item => `(${item})`).join(';')

/** Joins the selected options into one text, such as "(Giá cả);(Khác: Uy tín)". "Khác" means "other". */
const formatSelected = ({ answerLabel, ...entry }: AnswerEntry = {}, textName: string) =>
  joinInBrackets(
    listOrEmpty(answerLabel).map(label =>
      label === OTHER ? `${OTHER}: ${textOrEmpty(entry[textName])}` : label,
    ),
  )

/** Returns the answer's label, or the typed text if `option` is selected. */
const textOrOptionLabel = (entry: AnswerEntry = {}, option: number, textName: string) =>
  textOrEmpty(isSelected(entry.answer, option) ? entry[textName] : entry.answerLabel)

const answer = (entry?: AnswerEntry) => textOrEmpty(entry?.answer)
const option = (entry?: AnswerEntry) => textOrEmpty(entry?.answerLabel)

function formatOperator({ answerLabel, ...entry }: AnswerEntry = {}) {
  if (entry.answer === '2') return `${textOrEmpty(entry.answer3Text2)} - ${textOrEmpty(entry.answer3Text1)}`
  return entry.answer === '1'
    ? `${textOrEmpty(answerLabel)} - ${textOrEmpty(entry.answer2Text)}`
    : textOrEmpty(answerLabel)
}

/** Formats the selected criteria with their current labels, because the stored labels may be outdated. */
function formatCriteria(entry: AnswerEntry = {}) {
  const answerLabel = listOrEmpty(entry.answer).flatMap(
    position => competitiveCriteria[Number(position)]?.label ?? [],
  )
  return formatSelected({ ...entry, answerLabel }, 'answer6Text')
}

function formatInfrastructure(record: LendingRecord) {
  // Only manufacturers are asked about factories. For other companies, ignore any old answers.
  if (!isManufacturer(record)) return ''
  const facilities = [
    record.question10Child1,
    record.question10Child2,
    record.question10Child3,
    record.question10Child4,
    record.question10Child5,
  ]
  return joinInBrackets(
    facilities.flatMap(entry =>
      answer(entry) ? [`${textOrEmpty(entry?.label)}: ${option(entry) || answer(entry)}`] : [],
    ),
  )
}

/** Returns information about the customer, taken from the answers to the questionnaire. */
export function getAdditionInfo(
  record: LendingRecord,
  businessRegistrationNumber: string,
): CustomerInfoQuestion {
  return {
    operator: formatOperator(record.question2),
    operatorExp: textOrOptionLabel(record.question3, 1, 'answer2Text'),
    accountingStaff: option(record.question9Child2),
    industry: option(record.question5Child1),
    mainProduct: answer(record.question6Child2),
    marketDistribution: option(record.question6Child3),
    seasonalFactors: textOrOptionLabel(record.question6Child4, 2, 'answer3Text'),
    address: textOrOptionLabel(record.question1, 1, 'answer2Text'),
    competitiveCriteria: formatCriteria(record.question7),
    totalEmployees: answer(record.question9Child1),
    enterpriseCapacity: formatSelected(record.question4, 'answer4Text'),
    otherInfo: formatSelected(record.question11, 'answer4Text'),
    infrastructure: formatInfrastructure(record),
    businessRegistrationNumber,
  }
}
