import type { AnswerEntry } from './questionnaireTypes'
import type { ChoiceQuestion, Option, Question, TextField } from './questions/questionTypes'

/** Error messages. The keys combine a question and its field, such as "question2.answer3Text1". */
export type AnswerErrors = Record<string, string>

export const errorKey = (question: Question, name = 'answer') => `${question.key}.${name}`

/** Ticks an option, or unticks it if it is already ticked. `position` is the option's index, as a string. */
export const toggled = (ticked: string[], position: string) =>
  ticked.includes(position) ? ticked.filter(other => other !== position) : [...ticked, position]

export const listOrEmpty = (value: AnswerEntry[string]) => (Array.isArray(value) ? value : [])
export const textOrEmpty = (value: AnswerEntry[string]) => (typeof value === 'string' ? value : '')

const labelsAt = (labels: string[], positions: string[]) =>
  positions.map(position => labels[Number(position)] ?? '')

export const isSelected = (answer: AnswerEntry[string], index: number) => !!answer?.includes(String(index))

/** Builds the answer to a question. Only selected options keep their follow-up answers. */
export function buildChoiceEntry(
  { kind, options }: ChoiceQuestion,
  answer: string | string[],
  savedEntry: AnswerEntry,
): AnswerEntry {
  const labels = labelsAt(
    options.map(({ label }) => label),
    [answer].flat(),
  )
  const entry: AnswerEntry = { answer, answerLabel: kind === 'one' ? labels.join() : labels }
  options.forEach(({ texts = [], checkboxes }, index) => {
    const isOpen = isSelected(answer, index)
    for (const { name } of texts) entry[name] = isOpen ? textOrEmpty(savedEntry[name]) : ''
    if (!checkboxes) return
    const ticked = isOpen ? listOrEmpty(savedEntry[checkboxes.name]) : []
    entry[checkboxes.name] = ticked
    entry[`${checkboxes.name}Label`] = labelsAt(checkboxes.options, ticked)
  })
  return entry
}

/**
 * Returns a copy of the answer with the option's text field `name` set to `text`. Text fields of other
 * options are removed.
 */
export function updateFollowUpText(entry: AnswerEntry, { texts = [] }: Option, name: string, text: string) {
  const stored: AnswerEntry = { answer: entry.answer, answerLabel: entry.answerLabel }
  for (const field of texts) stored[field.name] = field.name === name ? text : textOrEmpty(entry[field.name])
  return stored
}

/** Returns the text fields and checkbox groups that belong to the selected options. */
const followUpFields = ({ options }: ChoiceQuestion, answer: AnswerEntry[string]) =>
  options
    .filter((_, index) => isSelected(answer, index))
    .flatMap(({ texts = [], checkboxes }): Pick<TextField, 'name' | 'requiredMessage'>[] =>
      checkboxes ? [...texts, checkboxes] : texts,
    )

/** Returns what the user entered in the follow-up fields of the selected options. */
export const savedFollowUps = (question: ChoiceQuestion, entry: AnswerEntry): AnswerEntry =>
  Object.fromEntries(followUpFields(question, entry.answer).map(({ name }) => [name, entry[name]]))

export function validateAnswer(question: Question, entry: AnswerEntry = {}): AnswerErrors {
  const asked =
    question.kind === 'text'
      ? [question.text]
      : [
          { name: 'answer', requiredMessage: question.requiredMessage },
          ...followUpFields(question, entry.answer),
        ]
  const empty = asked.filter(({ name, requiredMessage }) => requiredMessage && !entry[name]?.length)
  return Object.fromEntries(
    empty.map(({ name, requiredMessage = '' }) => [errorKey(question, name), requiredMessage]),
  )
}
