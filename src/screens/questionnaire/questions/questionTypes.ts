import type { LendingRecord, QuestionKey } from '../questionnaireTypes'

export type TextField = {
  /** Key under which the text is stored, such as "answer2Text". */
  name: string
  placeholder: string
  maxLength: number
  lines?: number
  /** If true, only digits can be typed. */
  isNumber?: boolean
  /** Error shown if the field is empty. Omit it to make the field optional. */
  requiredMessage?: string
}

/**
 * Checkboxes below an option. `name` is the key under which the selection is stored, such as "answer2Check".
 */
export type CheckboxGroup = { name: string; options: string[]; requiredMessage: string }

export type Option = {
  label: string
  /** `texts` and `checkboxes` are only shown while the option is selected. */
  texts?: TextField[]
  checkboxes?: CheckboxGroup
}

type BaseQuestion = {
  key: QuestionKey
  /** Label above the answer. Omit it if the title of the `Block` already contains the whole question. */
  caption?: string
  /** Label that is stored with the answer. Defaults to `caption`. */
  label?: string
  isRequired?: boolean
}

export type TextQuestion = BaseQuestion & { kind: 'text'; text: TextField }

export type ChoiceQuestion = BaseQuestion & {
  kind: 'one' | 'several'
  options: Option[]
  /** If true, the options are laid out side by side. */
  inRow?: boolean
  lastOptionFirst?: boolean
  /** Error shown if no option is selected. Omit it to make the question optional. */
  requiredMessage?: string
}

export type Question = TextQuestion | ChoiceQuestion

/** A numbered heading of the questionnaire, with the questions below it. */
export type Block = {
  title: string
  isRequired?: boolean
  /** Key under which `title` is saved, such as "question5". */
  key?: QuestionKey
  questions: Question[]
  /** If true, the text fields are laid out side by side. */
  inColumns?: boolean
  /** Returns whether the block's questions are shown. If omitted, they are always shown. */
  isShown?: (record: LendingRecord) => boolean
  showsPartnerTable?: boolean
}

export type Section = { title: string; blocks: Block[] }

export const unansweredMessage = 'Câu hỏi không được để trống!'

export const yesNo: Option[] = [{ label: 'Có' }, { label: 'Không' }]

/** Label of the option "other". `getAdditionInfo` recognises the option by this label. */
export const OTHER = 'Khác'

/** Creates the option "other" with a required text field. */
export const otherOption = (text: Omit<TextField, 'requiredMessage'>): Option => ({
  label: OTHER,
  texts: [{ ...text, requiredMessage: 'Nội dung khác không được để trống!' }],
})
