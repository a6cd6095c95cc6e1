import type { AnswerEntry } from './questionnaireTypes'
import type { ChoiceQuestion, Option, Question, TextField } from './questions/questionTypes'

/** What is said about missing answers, by the question and the member of its answer. */
export type Faults = Record<string, string>

export const faultKey = (question: Question, name = 'answer') => `${question.key}.${name}`

/** Ticks a box or takes its tick away; the order is that of the ticks. */
export const toggled = (ticked: string[], position: string) =>
  ticked.includes(position) ? ticked.filter(other => other !== position) : [...ticked, position]

export const listOf = (value: AnswerEntry[string]) => (Array.isArray(value) ? value : [])
export const textOf = (value: AnswerEntry[string]) => (typeof value === 'string' ? value : '')

const labelsOf = (labels: string[], positions: string[]) =>
  positions.map(position => labels[Number(position)] ?? '')

export const isChosen = (answer: AnswerEntry[string], index: number) => !!answer?.includes(String(index))

/** What is stored when options are chosen. What they ask is taken from `held`, the others leave theirs empty. */
export function answerWith(
  { kind, options }: ChoiceQuestion,
  answer: string | string[],
  held: AnswerEntry,
): AnswerEntry {
  const labels = labelsOf(
    options.map(({ label }) => label),
    [answer].flat(),
  )
  const entry: AnswerEntry = { answer, answerLabel: kind === 'one' ? labels.join() : labels }
  options.forEach(({ texts = [], ticks }, index) => {
    const isOpen = isChosen(answer, index)
    for (const { name } of texts) entry[name] = isOpen ? textOf(held[name]) : ''
    if (!ticks) return
    const ticked = isOpen ? listOf(held[ticks.name]) : []
    entry[ticks.name] = ticked
    entry[`${ticks.name}Label`] = labelsOf(ticks.options, ticked)
  })
  return entry
}

/** What is stored when the text of a chosen option is there: of all texts only those of that option. */
export function answerWithText(entry: AnswerEntry, { texts = [] }: Option, name: string, text: string) {
  const stored: AnswerEntry = { answer: entry.answer, answerLabel: entry.answerLabel }
  for (const field of texts) stored[field.name] = field.name === name ? text : textOf(entry[field.name])
  return stored
}

/** What the chosen options ask. */
const openFields = ({ options }: ChoiceQuestion, answer: AnswerEntry[string]) =>
  options
    .filter((_, index) => isChosen(answer, index))
    .flatMap(({ texts = [], ticks }): Pick<TextField, 'name' | 'requiredMessage'>[] =>
      ticks ? [...texts, ticks] : texts,
    )

/** What has been answered under the chosen options, to be there again when they are chosen again. */
export const answersUnder = (question: ChoiceQuestion, entry: AnswerEntry): AnswerEntry =>
  Object.fromEntries(openFields(question, entry.answer).map(({ name }) => [name, entry[name]]))

export function faultsOf(question: Question, entry: AnswerEntry = {}): Faults {
  const asked =
    question.kind === 'text'
      ? [question.text]
      : [{ name: 'answer', requiredMessage: question.requiredMessage }, ...openFields(question, entry.answer)]
  const empty = asked.filter(({ name, requiredMessage }) => requiredMessage && !entry[name]?.length)
  return Object.fromEntries(
    empty.map(({ name, requiredMessage = '' }) => [faultKey(question, name), requiredMessage]),
  )
}
