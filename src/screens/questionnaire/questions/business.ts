/*
 * Describes section III of the questionnaire as data: each block lists its questions, and each
 * question names the key and text fields under which its answer is stored. Choice answers are
 * stored as option indexes, so the order of the options is part of the saved format. Two rules
 * depend on it: isManufacturer compares the stored industry with '0', the first option, and
 * getAdditionInfo treats index 2 of question6Child4 as the option with the typed text.
 * isManufacturer also decides whether the factory block is shown and whether getAdditionInfo uses
 * its answers, so both change together.
 */
import type { LendingRecord } from '../questionnaireTypes'
import {
  type Option,
  otherOption,
  type Section,
  type TextQuestion,
  unansweredMessage,
  yesNo,
} from './questionTypes'

/**
 * Whether the company is a manufacturer ("Sản xuất"). Only manufacturers are asked about factories and
 * warehouses.
 */
export const isManufacturer = ({ question5Child1 }: LendingRecord) => question5Child1?.answer === '0'

/**
 * Builds a factory question without its key, which the caller adds next to the spread. The caption
 * doubles as the placeholder, while the error is passed separately because its wording can differ
 * from the caption. The field name 'answer' puts the typed text where a choice question keeps its
 * option index. formatInfrastructure therefore prefers the option label and falls back to
 * `answer`: a stored entry with the label "Công suất", the answer "500" and no option label
 * becomes "(Công suất: 500)". An entry with an empty answer is left out of that text.
 */
const facilityQuestion = (caption: string, requiredMessage: string): Omit<TextQuestion, 'key'> => ({
  caption,
  kind: 'text',
  text: { name: 'answer', placeholder: caption, maxLength: 500, lines: 2, requiredMessage },
})

/**
 * The position in this list is what gets stored, and formatCriteria looks the label up again by
 * that position. With the answer ['0', '5'] and the typed text "Uy tín", it finds "Giá cả" and
 * "Khác" and returns "(Giá cả);(Khác: Uy tín)". Rewording a label therefore also applies to old
 * answers, but inserting, removing or moving an entry gives later positions another meaning in
 * saved questionnaires. A position beyond the end has no label and is dropped. The name
 * 'answer6Text' must match the one that formatCriteria passes on, otherwise the typed text is
 * missing after "Khác: ".
 */
export const competitiveCriteria: Option[] = [
  { label: 'Giá cả' },
  { label: 'Chất lượng' },
  { label: 'Công nghệ' },
  { label: 'Dịch vụ khuyến mãi' },
  { label: 'Thị hiếu khách hàng' },
  otherOption({
    name: 'answer6Text',
    placeholder: 'Nhập nội dung khác',
    maxLength: 5000,
    lines: 4,
  }),
]

/** Questions about the company's business: products, competition, suppliers, staff and factories. */
export const business: Section[] = [
  {
    title: 'III. Hoạt động kinh doanh của Doanh nghiệp',
    blocks: [
      {
        title: 'Lĩnh vực hoạt động của doanh nghiệp',
        isRequired: true,
        key: 'question5',
        questions: [
          {
            key: 'question5Child1',
            caption: 'Lĩnh vực hoạt động:',
            isRequired: true,
            kind: 'one',
            inRow: true,
            requiredMessage: unansweredMessage,
            options: [
              { label: 'Sản xuất' },
              { label: 'Thi công, lắp đặt' },
              { label: 'Thương mại' },
              { label: 'Dịch vụ' },
            ],
          },
          {
            key: 'question5Child2',
            caption: 'Doanh nghiệp có kinh doanh hàng hoá thuộc ngành nghề bị pháp luật cấm không?',
            kind: 'one',
            inRow: true,
            options: yesNo,
          },
        ],
      },
      {
        title: 'Sản phẩm chính của doanh nghiệp',
        isRequired: true,
        key: 'question6',
        questions: [
          {
            key: 'question6Child1',
            caption: 'Doanh nghiệp có đủ giấy phép cho các ngành nghề kinh doanh có điều kiện không?',
            kind: 'one',
            inRow: true,
            options: yesNo,
          },
          {
            key: 'question6Child2',
            caption: 'Sản phẩm chính:',
            isRequired: true,
            kind: 'text',
            text: {
              name: 'answer',
              placeholder: 'Nhập các sản phẩm chính của DN',
              maxLength: 500,
              lines: 2,
              requiredMessage: 'Sản phẩm chính không được để trống!',
            },
          },
          {
            key: 'question6Child3',
            caption: 'Thị trường phân phối:',
            isRequired: true,
            kind: 'one',
            inRow: true,
            requiredMessage: unansweredMessage,
            options: [
              { label: 'Toàn cầu' },
              { label: 'Toàn quốc' },
              { label: 'Một số vùng miền' },
              { label: 'Địa phương' },
            ],
          },
          {
            key: 'question6Child4',
            caption: 'Hoạt động kinh doanh có tính mùa vụ không?',
            kind: 'one',
            inRow: true,
            options: [
              ...yesNo,
              otherOption({
                name: 'answer3Text',
                placeholder: 'Mô tả chi tiết hoạt động kinh doanh của Doanh nghiệp',
                maxLength: 1000,
                lines: 2,
              }),
            ],
          },
        ],
      },
      {
        title: 'Tiêu chí cạnh tranh của doanh nghiệp',
        isRequired: true,
        questions: [
          {
            key: 'question7',
            kind: 'several',
            inRow: true,
            requiredMessage: unansweredMessage,
            options: competitiveCriteria,
          },
        ],
      },
      { title: 'Các đối tác đầu vào lớn nhất', isRequired: true, showsPartnerTable: true, questions: [] },
      {
        title: 'Nhân sự',
        isRequired: true,
        key: 'question9',
        questions: [
          {
            key: 'question9Child1',
            caption: 'Tổng số lượng nhân sự:',
            isRequired: true,
            kind: 'text',
            text: {
              name: 'answer',
              placeholder: 'Nhập số lượng',
              maxLength: 10,
              isNumber: true,
              requiredMessage: 'Số lượng nhân sự không được để trống!',
            },
          },
          {
            key: 'question9Child2',
            caption: 'Nhân sự kế toán:',
            isRequired: true,
            kind: 'one',
            inRow: true,
            requiredMessage: unansweredMessage,
            options: [{ label: 'Thuê ngoài' }, { label: 'Nhân sự của doanh nghiệp' }],
          },
        ],
      },
      {
        title: 'Cơ sở sản xuất (với doanh nghiệp sản xuất)',
        isRequired: true,
        key: 'question10',
        isShown: isManufacturer,
        inColumns: true,
        questions: [
          {
            key: 'question10Child1',
            caption: 'Nhà máy nằm trong khu công nghiệp',
            kind: 'one',
            inRow: true,
            options: yesNo,
          },
          { key: 'question10Child2', ...facilityQuestion('Công suất', 'Công suất không được để trống!') },
          {
            key: 'question10Child3',
            ...facilityQuestion('Diện tích nhà xưởng', 'Diện tích Nhà xưởng không được để trống!'),
          },
          {
            key: 'question10Child4',
            ...facilityQuestion('Diện tích kho hàng', 'Diện tích kho hàng không được để trống!'),
          },
          {
            key: 'question10Child5',
            caption: 'Hàng hoá có luân chuyển',
            kind: 'one',
            inRow: true,
            requiredMessage: unansweredMessage,
            options: yesNo,
          },
        ],
      },
      {
        title: 'Dấu hiệu cảnh báo khác (nếu có)',
        questions: [
          {
            key: 'question11',
            kind: 'several',
            options: [
              { label: 'Thay đổi trạng thái hoạt động từ 2 lần trở lên trong vòng 1 năm' },
              { label: 'Hàng hoá, dịch vụ bán ra không phù hợp với hàng hoá, dịch vụ mua vào' },
              {
                label:
                  'Mới thành lập và chưa có địa điểm kinh doanh cố định (chuyển địa điểm nhiều lần trong vòng 1-2 năm)',
              },
              otherOption({
                name: 'answer4Text',
                placeholder: 'Nhập nội dung khác',
                maxLength: 1000,
                lines: 3,
              }),
            ],
          },
        ],
      },
    ],
  },
]
