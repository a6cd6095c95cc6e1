/*
 * Tests the rules for storing and checking answers against the real question definitions. Options
 * are identified by their index as a string, and follow-up fields belong to one option. The tests
 * follow an answer from ticking options, through building the stored entry and keeping or clearing
 * follow-ups, to the errors for missing fields. Changing the order of options or their required
 * fields in the definitions therefore affects these tests.
 */
import { expect, test } from 'vitest'
import { buildChoiceEntry, savedFollowUps, toggled, updateFollowUpText, validateAnswer } from './answers'
import type { AnswerEntry, QuestionKey } from './questionnaireTypes'
import { business } from './questions/business'
import { creditNeeds } from './questions/creditNeeds'
import { governance } from './questions/governance'
import type { ChoiceQuestion } from './questions/questionTypes'

const questions = [...governance, ...business, ...creditNeeds]
  .flatMap(({ blocks }) => blocks)
  .flatMap(block => block.questions)

/**
 * Throws for an unknown key or a text question, which also narrows the type to `ChoiceQuestion`.
 */
function choice(key: QuestionKey): ChoiceQuestion {
  const question = questions.find(question => question.key === key)
  if (!question || question.kind === 'text') throw new Error(key)
  return question
}

test('checked options are stored in the order in which they were checked', () => {
  // The list grows to 2, 0, 3. The second "0" unticks that option, and the third adds it again at
  // the end.
  const ticked = ['2', '0', '3', '0', '0'].reduce<string[]>(toggled, [])
  expect(ticked).toEqual(['2', '3', '0'])
  // The labels follow the order of ticking. `answer6Text` is empty because its option isn't
  // ticked, but the field is still there.
  expect(buildChoiceEntry(choice('question7'), ticked, {})).toEqual({
    answer: ['2', '3', '0'],
    answerLabel: ['Công nghệ', 'Dịch vụ khuyến mãi', 'Giá cả'],
    answer6Text: '',
  })
})

test('follow-up answers are removed with their option, and restored with it', () => {
  const question = choice('question2')
  const other = { answer: '2', answerLabel: 'Người khác', answer3Text1: 'Vũ Nam', answer3Text2: 'Giám đốc' }
  // Copies only the two texts of option 2, the selected one.
  const saved = savedFollowUps(question, other)
  // Option 0 doesn't own the saved texts, so they are stored as empty. `saved` itself isn't
  // changed, which is why selecting option 2 again can restore them.
  expect(buildChoiceEntry(question, '0', saved)).toEqual({
    answer: '0',
    answerLabel: 'Người đại diện theo pháp luật',
    answer2Text: '',
    answer3Text1: '',
    answer3Text2: '',
  })
  expect(buildChoiceEntry(question, '2', saved)).toEqual({ ...other, answer2Text: '' })

  // The third option, which has position "2" in the stored answer.
  const [, , option] = question.options
  if (!option) throw new Error('No such option')
  // Only the texts of the given option are kept, so `answer2Text` is missing here rather than
  // empty.
  expect(updateFollowUpText({ ...other, answer2Text: '' }, option, 'answer3Text2', 'CEO')).toEqual({
    ...other,
    answer3Text2: 'CEO',
  })
})

test('selected products are only stored if the answer is "Có"', () => {
  const question = choice('question14')
  const saved = { answer2Check: ['4', '0'] }
  // Positions 4 and 0 are turned into labels in the same order.
  expect(buildChoiceEntry(question, '0', saved)).toMatchObject({
    answer2Check: ['4', '0'],
    answer2CheckLabel: ['LC', 'Bảo lãnh'],
  })
  expect(buildChoiceEntry(question, '1', saved)).toEqual({
    answer: '1',
    answerLabel: 'Không',
    answer2Check: [],
    answer2CheckLabel: [],
  })
})

// Each row has a question, its entry and the expected error keys. An empty list is fine for
// question 4, which may stay unanswered, but not for the checkboxes of question 14. Required
// follow-ups count only if their option is selected.
test.each<[QuestionKey, AnswerEntry | undefined, string[]]>([
  ['question1', undefined, ['question1.answer']],
  ['question1', { answer: '0' }, []],
  ['question1', { answer: '1', answer2Text: '' }, ['question1.answer2Text']],
  ['question2', { answer: '2', answer3Text2: 'CEO' }, ['question2.answer3Text1']],
  ['question4', { answer: [] }, []],
  ['question4', { answer: ['3'], answer4Text: '' }, ['question4.answer4Text']],
  ['question6Child2', { answer: '' }, ['question6Child2.answer']],
  ['question6Child4', undefined, []],
  ['question6Child4', { answer: '2' }, ['question6Child4.answer3Text']],
  ['question14', { answer: '0', answer2Check: [] }, ['question14.answer2Check']],
])('%s with the answer %o has errors for: %s', (key, entry, missing) => {
  const question = questions.find(question => question.key === key)
  // If the key is unknown, the result is undefined and the test fails instead of passing
  // unnoticed.
  expect(question && Object.keys(validateAnswer(question, entry))).toEqual(missing)
})
