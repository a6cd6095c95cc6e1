import { textOf } from './answers'
import type { Conclusion, LendingRecord } from './questionnaireTypes'

export const conclusionQuestion =
  'Doanh nghiệp có đáp ứng phương án cấp tín dụng Thấu chi tự động tín chấp của Korvel không?'

export const conclusions = ['Đáp ứng', 'Không đáp ứng']
export const REFUSED = '1'

export const reasons = [
  { label: 'Có nhu cầu với các sản phẩm khác của Korvel', mark: ':', text: 'reason1Text' },
  { label: 'Khác', mark: ' ', text: 'reason2Text' },
] as const

/** What is stored of a conclusion: its reasons only with a refusal, and only the texts of ticked ones. */
export function conclusionOf(given: Partial<Conclusion>): Conclusion {
  const { answer = '', reason: ticked = [], reason1Text = '', reason2Text = '' } = given
  const reason = answer === REFUSED ? ticked : []
  return {
    label: conclusionQuestion,
    answer,
    answerLabel: conclusions[Number(answer)] ?? '',
    reason,
    reasonLabel: reason.map(position => reasons[Number(position)]?.label ?? ''),
    reason1Text: ticked.includes('0') ? reason1Text : '',
    reason2Text: ticked.includes('1') ? reason2Text : '',
  }
}

/** Whether the customer needs other products decides one of the reasons. */
export const givenReason = ({ question14 }: LendingRecord) => textOf(question14?.answer)

/** A refusal states that reason, whichever of the two was answered first. */
export function withGivenReason(record: LendingRecord): LendingRecord {
  const { conclude } = record
  const given = givenReason(record)
  if (!given || conclude?.answer !== REFUSED || conclude.reason.includes(given)) return record
  return { ...record, conclude: conclusionOf({ ...conclude, reason: [...conclude.reason, given] }) }
}
