/*
 * Tests how the questionnaire's answers are summarised as one flat object of texts. One record
 * covers single choices, lists, free texts and missing answers, and the second test changes a few
 * of its answers.
 */
import { expect, test } from 'vitest'
import { getAdditionInfo } from './getAdditionInfo'
import type { LendingRecord } from './questionnaireTypes'

/**
 * Question 10 has three cases: a choice, an empty answer and a free text.
 */
const answers: LendingRecord = {
  question1: { answer: '1', answerLabel: 'Không trùng khớp', answer2Text: 'KCN Quang Minh' },
  question2: { answer: '2', answerLabel: 'Người khác', answer3Text1: 'Vũ Nam', answer3Text2: 'Giám đốc' },
  question3: { answer: '0', answerLabel: 'Chưa có kinh nghiệm', answer2Text: '' },
  question4: { answer: ['1', '3'], answerLabel: ['Thay đổi', 'Khác'], answer4Text: 'Nợ thuế' },
  question5Child1: { answer: '0', answerLabel: 'Sản xuất' },
  question6Child4: { answer: '2', answerLabel: 'Khác', answer3Text: 'Trước Tết' },
  question7: { answer: ['5', '0'], answerLabel: ['Khác (ghi rõ)', 'Giá'], answer6Text: 'Uy tín' },
  question10Child1: { label: 'Khu công nghiệp', answer: '0', answerLabel: 'Có' },
  question10Child2: { label: 'Công suất', answer: '' },
  question10Child3: { label: 'Diện tích nhà xưởng', answer: '3.200 m2' },
}

test('converts the answers to texts, and missing answers to empty texts', () => {
  // The operator's title comes before the name, the reverse of the field order. List items keep
  // their stored order, each in brackets and separated by semicolons, and "Khác" is followed by
  // its free text. The empty capacity is left out of `infrastructure`, whereas unanswered
  // questions give empty texts.
  expect(getAdditionInfo(answers, '0108472615')).toEqual({
    operator: 'Giám đốc - Vũ Nam',
    operatorExp: 'Chưa có kinh nghiệm',
    accountingStaff: '',
    industry: 'Sản xuất',
    mainProduct: '',
    marketDistribution: '',
    seasonalFactors: 'Trước Tết',
    address: 'KCN Quang Minh',
    competitiveCriteria: '(Khác: Uy tín);(Giá cả)',
    totalEmployees: '',
    enterpriseCapacity: '(Thay đổi);(Khác: Nợ thuế)',
    otherInfo: '',
    infrastructure: '(Khu công nghiệp: Có);(Diện tích nhà xưởng: 3.200 m2)',
    businessRegistrationNumber: '0108472615',
  })
})

test('names the shareholder who runs the company, and lists no factories for a trader', () => {
  // The factory answers of question 10 are still in this record, so the empty `infrastructure`
  // results from the industry, not from missing data.
  const trader = {
    ...answers,
    question2: { answer: '1', answerLabel: 'Cổ đông', answer2Text: 'Lê Hoa' },
    question5Child1: { answer: '2', answerLabel: 'Thương mại' },
    question6Child4: undefined,
  }
  // Compares just these three fields. The operator now combines the option's label with
  // `answer2Text`.
  expect(getAdditionInfo(trader, '')).toMatchObject({
    operator: 'Cổ đông - Lê Hoa',
    seasonalFactors: '',
    infrastructure: '',
  })
})
