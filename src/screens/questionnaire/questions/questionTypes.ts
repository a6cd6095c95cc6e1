import type { LendingRecord, QuestionKey } from '../questionnaireTypes'

export type TextField = {
  /** The member of the answer that keeps it. */
  name: string
  placeholder: string
  maxLength: number
  lines?: number
  /** Takes digits only. */
  isNumber?: boolean
  /** Said while it is empty; without it the text may stay so. */
  requiredMessage?: string
}

/** Boxes to tick that belong to an option. The member `name` followed by "Label" keeps their wording. */
export type Ticks = { name: string; options: string[]; requiredMessage: string }

export type Option = {
  label: string
  /** Asked while the option is chosen, as are the next. */
  texts?: TextField[]
  ticks?: Ticks
}

type Common = {
  key: QuestionKey
  /** Without one, the heading of the block asks the question. */
  caption?: string
  /** What is stored where that differs from the caption. */
  label?: string
  isRequired?: boolean
}

export type TextQuestion = Common & { kind: 'text'; text: TextField }

export type ChoiceQuestion = Common & {
  /** Whether one option can be chosen or several. */
  kind: 'one' | 'several'
  options: Option[]
  /** The options stand side by side. */
  inRow?: boolean
  lastOptionFirst?: boolean
  /** Said while nothing is chosen; without it that is an answer, too. */
  requiredMessage?: string
}

export type Question = TextQuestion | ChoiceQuestion

/** A numbered question, which may have several parts. */
export type Block = {
  title: string
  isRequired?: boolean
  /** Where the title is stored if there are several parts. */
  key?: QuestionKey
  questions: Question[]
  /** Texts stand side by side. */
  inColumns?: boolean
  /** Whether the parts are asked at all. */
  isAsked?: (record: LendingRecord) => boolean
  /** Asks for the suppliers. */
  hasPartners?: boolean
}

export type Section = { title: string; blocks: Block[] }

export const unanswered = 'Câu hỏi không được để trống!'

export const yesNo: Option[] = [{ label: 'Có' }, { label: 'Không' }]

/** Stored with the text that it opens; the summary for the bank looks for this very word. */
export const OTHER = 'Khác'

/** The option for whatever the others don't cover. */
export const otherOption = (text: Omit<TextField, 'requiredMessage'>): Option => ({
  label: OTHER,
  texts: [{ ...text, requiredMessage: 'Nội dung khác không được để trống!' }],
})
