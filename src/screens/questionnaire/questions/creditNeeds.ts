/*
 * Describes section IV of the questionnaire as data: the business plan, the capital needed and the
 * interest in other products. Answers are stored under the question keys, with the six product
 * checkboxes under 'answer2Check' inside question14. getAdditionInfo reads none of these answers.
 */
import { type Section, type TextQuestion, unansweredMessage, yesNo } from './questionTypes'

/**
 * Uses one caption as label, placeholder and start of the error, so it must read well in front of
 * "không được để trống!": "Vốn tự có" gives "Vốn tự có không được để trống!". `isNumber` is not
 * set, so an amount can be typed with its unit. The caller supplies the key.
 */
const capitalQuestion = (caption: string): Omit<TextQuestion, 'key'> => ({
  caption,
  kind: 'text',
  text: {
    name: 'answer',
    placeholder: caption,
    maxLength: 100,
    lines: 2,
    requiredMessage: `${caption} không được để trống!`,
  },
})

/**
 * Serves as both the placeholder and the stored label of question12Child1. updateAnswer prefers
 * `label` to `caption`, so rewording the caption on screen leaves the wording saved with new
 * answers unchanged.
 */
const planLabel = 'Doanh thu/sản lượng/giá trị Hợp đồng dự kiến năm kế hoạch:'

/** Questions about the company's plans and its need for loans and other products. */
export const creditNeeds: Section[] = [
  {
    title: 'IV. Nhu cầu tín dụng',
    blocks: [
      {
        title: 'Kế hoạch kinh doanh',
        isRequired: true,
        key: 'question12',
        questions: [
          {
            key: 'question12Child1',
            caption: 'Doanh thu/ sản lượng/ giá trị Hợp đồng dự kiến năm kế hoạch',
            label: planLabel,
            isRequired: true,
            kind: 'text',
            text: {
              name: 'answer',
              placeholder: planLabel,
              maxLength: 5000,
              lines: 4,
              requiredMessage: unansweredMessage,
            },
          },
          {
            key: 'question12Child2',
            caption: 'Doanh nghiệp có nhu cầu đầu tư TSCĐ: văn phòng/ nhà Xưởng/ MMTB',
            label: 'Doanh nghiệp có nhu cầu đầu tư TSCĐ: văn phòng/nhà xưởng/MMTB:',
            kind: 'one',
            inRow: true,
            options: yesNo,
          },
        ],
      },
      {
        title: 'Nhu cầu vay vốn',
        isRequired: true,
        key: 'question13',
        inColumns: true,
        questions: [
          { key: 'question13Child1', ...capitalQuestion('Nhu cầu vốn') },
          { key: 'question13Child2', ...capitalQuestion('Vốn tự có') },
          { key: 'question13Child3', ...capitalQuestion('Vốn vay ngân hàng') },
        ],
      },
      {
        title: 'Nhu cầu với các sản phẩm khác của Korvel',
        isRequired: true,
        questions: [
          {
            key: 'question14',
            kind: 'one',
            requiredMessage: unansweredMessage,
            lastOptionFirst: true,
            options: [
              {
                label: 'Có',
                checkboxes: {
                  name: 'answer2Check',
                  options: [
                    'Bảo lãnh',
                    'Cho vay ngắn hạn',
                    'Thanh toán quốc tế',
                    'Cho vay trung dài hạn',
                    'LC',
                    'Chiết khấu',
                  ],
                  requiredMessage: 'Nhu cầu với các sản phẩm khác của Korvel không được để trống!',
                },
              },
              { label: 'Không' },
            ],
          },
        ],
      },
    ],
  },
]
