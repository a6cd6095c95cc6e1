import { store } from '#/store/store'
import { withImpliedReason } from './conclusion'
import type { AnswerEntry, LendingRecord } from './questionnaireTypes'
import type { Block, Question } from './questions/questionTypes'
import { setUpdateParams } from './zoriLendingFormSlice'

export const readRecord = () => store.getState().zoriLendingFormState.updateParams

/** Reads the store directly, because the last render may not include the user's latest answer. */
export const hasUnsavedAnswers = () => store.getState().zoriLendingFormState.isSave === false

/** Updates the questionnaire in the store with the answers that `change` returns. */
export function updateRecord(change: (record: LendingRecord) => LendingRecord) {
  const record = readRecord()
  store.dispatch(setUpdateParams(withImpliedReason({ ...record, ...change(record) })))
}

/** Returns the block's title as it is stored: with a "*" if the block is required. */
export const storedHeading = ({ title, isRequired }: Block) => (isRequired ? `${title}*` : title)

/** Stores the answer to a question, and the title of the `block` that contains the question. */
export function updateAnswer(
  block: Block,
  { key, label, caption }: Question,
  change: (entry: AnswerEntry) => AnswerEntry,
) {
  const heading = storedHeading(block)
  updateRecord(record => ({
    ...(block.key && { [block.key]: { label: heading } }),
    [key]: { label: label ?? caption ?? heading, ...change(record[key] ?? {}) },
  }))
}
