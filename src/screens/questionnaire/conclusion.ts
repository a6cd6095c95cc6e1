import { textOrEmpty } from './answers'
import type { Conclusion, LendingRecord } from './questionnaireTypes'

export const conclusionQuestion =
  'Doanh nghiệp có đáp ứng phương án cấp tín dụng Thấu chi tự động tín chấp của Korvel không?'

export const conclusions = ['Đáp ứng', 'Không đáp ứng']
export const UNQUALIFIED = '1'

export const reasons = [
  { label: 'Có nhu cầu với các sản phẩm khác của Korvel', mark: ':', text: 'reason1Text' },
  { label: 'Khác', mark: ' ', text: 'reason2Text' },
] as const

/**
 * Builds the RM's conclusion on whether the customer qualifies for an overdraft loan. `reason` is only filled
 * if the customer doesn't qualify.
 */
export function buildConclusion(input: Partial<Conclusion>): Conclusion {
  const { answer = '', reason: selected = [], reason1Text = '', reason2Text = '' } = input
  const reason = answer === UNQUALIFIED ? selected : []
  return {
    label: conclusionQuestion,
    answer,
    answerLabel: conclusions[Number(answer)] ?? '',
    reason,
    reasonLabel: reason.map(position => reasons[Number(position)]?.label ?? ''),
    reason1Text: selected.includes('0') ? reason1Text : '',
    reason2Text: selected.includes('1') ? reason2Text : '',
  }
}

/**
 * Returns the preselected reason for rejecting the loan. It has the same number as the selected option of
 * question 14.
 */
export const getImpliedReason = ({ question14 }: LendingRecord) => textOrEmpty(question14?.answer)

/**
 * If the customer doesn't qualify for the loan, adds the reason from `getImpliedReason` to the RM's
 * conclusion.
 */
export function withImpliedReason(record: LendingRecord): LendingRecord {
  const { conclude } = record
  const impliedReason = getImpliedReason(record)
  if (!impliedReason || conclude?.answer !== UNQUALIFIED || conclude.reason.includes(impliedReason))
    return record
  return {
    ...record,
    conclude: buildConclusion({ ...conclude, reason: [...conclude.reason, impliedReason] }),
  }
}
