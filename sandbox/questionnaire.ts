/** The lending questionnaires of sales opportunities. */
import { randomFor } from './companies'
import { pdf } from './documents'
import { reject, type Sandbox } from './helpers'
import { findOpportunity, type Opportunity } from './opportunities'
import { documentImage } from './pictures'
import { seeded } from './random'

type QuestionAnswer = { label: string; [member: string]: unknown }
/**
 * `record` is kept as an object and becomes JSON text only in the response. `note` is kept apart
 * from it, because a decision changes the note without touching the answers.
 */
type Questionnaire = { record: Record<string, unknown>; note: string }

/** Questionnaire "BH2600001" belongs to opportunity "CH2600001". */
const numberOf = ({ code }: Opportunity) => code.slice(2)
/**
 * The reverse of `numberOf`: it takes "2600001", without a prefix, and looks up "CH2600001".
 */
const findByNumber = (number: string | undefined) => findOpportunity(`CH${number}`)

/**
 * The option number is stored as text, so option 0 becomes "0". `more` is spread last and adds the
 * free texts that go with some options.
 */
const singleChoice = (label: string, answer: number, answerLabel: string, more = {}): QuestionAnswer => ({
  label,
  answer: String(answer),
  answerLabel,
  ...more,
})
/**
 * `answer` and `answerLabel` run in parallel. The options { 0: 'Giá cả', 1: 'Chất lượng' } give
 * the answer ["0", "1"] with the two labels in the same order. No options give two empty arrays.
 */
const multiChoice = (label: string, options: Record<number, string>, more = {}): QuestionAnswer => ({
  label,
  answer: Object.keys(options),
  answerLabel: Object.values(options),
  ...more,
})
const textAnswer = (label: string, answer: string): QuestionAnswer => ({ label, answer })

/**
 * Builds new objects on each call, so the records of two opportunities don't share their first
 * page.
 */
const firstPage = () => ({
  question1: singleChoice('Địa chỉ thực tế có trùng với địa chỉ đăng ký không?*', 1, 'Không trùng khớp', {
    answer2Text: 'Kho chuyển về KCN Quang Minh từ tháng 3',
  }),
  question2: singleChoice('Người điều hành chính của doanh nghiệp là ai?*', 2, 'Người khác', {
    answer2Text: '',
    answer3Text1: 'Vũ Hải Nam',
    answer3Text2: 'Giám đốc điều hành',
  }),
  question3: singleChoice('Kinh nghiệm của người điều hành*', 1, 'Đã có kinh nghiệm', { answer2Text: '12' }),
  question4: multiChoice(
    'Dấu hiệu cảnh báo khác về chủ doanh nghiệp (nếu có)',
    { 0: 'Các cổ đông/thành viên góp vốn có quan hệ gia đình với nhau' },
    { answer4Text: '' },
  ),
})

/** The later pages of an unfinished questionnaire. Some labels and answers are missing. */
const incompleteAnswers = {
  question8: { label: 'Các đối tác đầu vào lớn nhất*', answer: null },
  question9Child1: { label: 'Tổng số lượng nhân sự:', answer: 45 },
  question11: null,
  question14: { answer: '1' },
  conclude: { answer: '1' },
  fileImage: null,
}

/**
 * Calling this also stores three new evidence files, through `evidenceOf`. It should therefore run
 * once for an opportunity, which `questionnaireOf` ensures by keeping the result.
 */
const otherPages = (opportunity: Opportunity) => {
  const random = randomFor(opportunity.company, 'questionnaire')
  // The amounts in questions 12 and 13 derive from this number, so they agree. A capital of 15
  // gives a turnover of 75, own capital of 8 (rounded up) and a bank loan of 7 (rounded down), and
  // 8 + 7 is 15 again.
  const capital = random.number(4, 40)
  return {
    question5: { label: 'Lĩnh vực hoạt động của doanh nghiệp*' },
    question5Child1: singleChoice('Lĩnh vực hoạt động:', 0, 'Sản xuất'),
    question5Child2: singleChoice('Có kinh doanh hàng hoá bị cấm không?', 1, 'Không'),
    question6: { label: 'Sản phẩm chính của doanh nghiệp*' },
    question6Child1: singleChoice('Có đủ giấy phép không?', 0, 'Có'),
    question6Child2: textAnswer('Sản phẩm chính:', 'Rau quả sấy, nước ép đóng hộp'),
    question6Child3: singleChoice('Thị trường phân phối:', 1, 'Toàn quốc'),
    question6Child4: singleChoice('Có tính mùa vụ không?', 2, 'Khác', { answer3Text: 'Cao điểm trước Tết' }),
    question7: multiChoice('Tiêu chí cạnh tranh*', { 0: 'Giá cả', 1: 'Chất lượng' }, { answer6Text: '' }),
    question8: {
      label: 'Các đối tác đầu vào lớn nhất*',
      answer: [2019, 2014].map((year, position) => ({
        partner: random.companyName(),
        merchandise: random.pick(['Rau củ tươi', 'Bao bì carton', 'Đường tinh luyện']),
        year: String(year),
        method: random.pick(['Tiền mặt', 'Chuyển khoản']),
        position,
        validate: true,
      })),
    },
    question9: { label: 'Nhân sự*' },
    question9Child1: textAnswer('Tổng số lượng nhân sự:', String(random.number(20, 300))),
    question9Child2: singleChoice('Nhân sự kế toán:', 1, 'Nhân sự của doanh nghiệp'),
    question10: { label: 'Cơ sở sản xuất*' },
    question10Child1: singleChoice('Nhà máy nằm trong khu công nghiệp', 0, 'Có'),
    question10Child2: textAnswer('Công suất', '40 tấn/ngày'),
    question10Child3: textAnswer('Diện tích nhà xưởng', '3.200 m2'),
    question10Child4: textAnswer('Diện tích kho hàng', '900 m2'),
    question10Child5: singleChoice('Hàng hoá có luân chuyển', 0, 'Có'),
    question11: multiChoice('Dấu hiệu cảnh báo khác (nếu có)', {}, { answer4Text: '' }),
    question12: { label: 'Kế hoạch kinh doanh*' },
    question12Child1: textAnswer(
      'Doanh thu/sản lượng/giá trị Hợp đồng dự kiến năm kế hoạch:',
      `Doanh thu ${capital * 5} tỷ đồng, tăng 12% so với năm trước`,
    ),
    question12Child2: singleChoice(
      'Doanh nghiệp có nhu cầu đầu tư TSCĐ: văn phòng/nhà xưởng/MMTB:',
      1,
      'Không',
    ),
    question13: { label: 'Nhu cầu vay vốn*' },
    question13Child1: textAnswer('Nhu cầu vốn', `${capital} tỷ`),
    question13Child2: textAnswer('Vốn tự có', `${Math.ceil(capital / 2)} tỷ`),
    question13Child3: textAnswer('Vốn vay ngân hàng', `${Math.floor(capital / 2)} tỷ`),
    question14: singleChoice('Nhu cầu với các sản phẩm khác của Korvel*', 1, 'Không', {
      answer2Check: [],
      answer2CheckLabel: [],
    }),
    conclude: {
      label: 'Doanh nghiệp có đáp ứng phương án cấp tín dụng Thấu chi tự động tín chấp của Korvel không?',
      answer: '0',
      answerLabel: 'Đáp ứng',
      reason: [],
      reasonLabel: [],
      reason1Text: '',
      reason2Text: '',
    },
    fileImage: evidenceOf(opportunity),
  }
}

type StoredFile = { content: Buffer; type: string }
/**
 * Holds both generated and uploaded files, by the ID that `storeFile` returns. It lives in memory,
 * so a restart empties it.
 */
const files = new Map<string, StoredFile>()
/**
 * Only ever goes up, so the ID of a deleted file isn't given to a later one.
 */
let lastFile = 0

function storeFile(file: StoredFile) {
  const id = `ECM-${++lastFile}`
  files.set(id, file)
  return id
}

/** Creates the evidence files of a sample questionnaire: two photos and a PDF. */
function evidenceOf({ company, member }: Opportunity) {
  // An opportunity without a member gets empty strings here, so both fields are still present in
  // each file entry.
  const by = { userCode: member?.code ?? '', userName: member?.fullName ?? '' }
  // Each call stores another file. The seed shifts the lengths of the text lines, so seeds 1 and 2
  // give two different pictures.
  const photograph = (seed: number) =>
    storeFile({ content: documentImage(800, 600, seed), type: 'image/png' })
  // The entries differ on purpose in shape: only the first has a location, and the PDF has no
  // `dateTime`.
  return [
    {
      ecmFileId: photograph(1),
      location: company.address,
      dateTime: '2026:12:21 09:12:40',
      ...by,
    },
    { ecmFileId: photograph(2), location: '', dateTime: '2026:12:21 09:20:05', ...by },
    {
      ecmFileId: storeFile({
        content: pdf('Hop dong dau vao', [company.name, company.address]),
        type: 'application/pdf',
      }),
      location: '',
      ...by,
    },
  ]
}

/**
 * The key is the opportunity object itself, not its code. An entry is found again only if
 * `findOpportunity` returns the same object each time.
 */
const questionnaires = new Map<Opportunity, Questionnaire>()

/** Returns the questionnaire of an opportunity. Generates it on the first request. */
function questionnaireOf(opportunity: Opportunity) {
  // Returning the stored entry keeps saved answers and notes, and avoids storing the evidence
  // files a second time.
  const stored = questionnaires.get(opportunity)
  if (stored) return stored
  // Only the status "DRAFT" leads to the unfinished pages. Every other status gets the full set,
  // and "INCOMPLETE" also gets a note that asks for more evidence.
  const isDraft = opportunity.questionnaire === 'DRAFT'
  const made = {
    record: {
      ...firstPage(),
      ...(isDraft ? incompleteAnswers : otherPages(opportunity)),
      fileIDs: [],
      noteBy: 'lan.pt',
    },
    note:
      opportunity.questionnaire === 'INCOMPLETE'
        ? 'Bổ sung ảnh chụp tại trụ sở chính và hợp đồng với đối tác đầu vào lớn nhất.'
        : '',
  }
  questionnaires.set(opportunity, made)
  return made
}

/**
 * `saleOppId` is the number without a prefix, and `jsonQuestion` is the whole record as JSON text.
 */
type Save = { saleOppId: string; jsonQuestion: string; type: 'DRAFT' | 'COMPLETE' }

/**
 * Replaces the stored answers, then moves the status on. If `jsonQuestion` isn't valid JSON,
 * `JSON.parse` throws before either of them changes.
 */
function save({ saleOppId, jsonQuestion, type }: Save) {
  const opportunity = findByNumber(saleOppId)
  // The old note must be read first, because the `set` below replaces the whole entry. Saving a
  // draft keeps this note, while completing the questionnaire clears it.
  const { note } = questionnaireOf(opportunity)
  const isComplete = type === 'COMPLETE'
  questionnaires.set(opportunity, { record: JSON.parse(jsonQuestion), note: isComplete ? '' : note })
  // Completing leads to "UNAPPROVED" from any status, which opens the way for `saveDecision`. A
  // draft save changes only "UNRECEIVED", so a questionnaire in status "INCOMPLETE" stays so until
  // it is completed.
  if (isComplete) opportunity.questionnaire = 'UNAPPROVED'
  else if (opportunity.questionnaire === 'UNRECEIVED') opportunity.questionnaire = 'DRAFT'
}

/** Saves the manager's decision on a questionnaire, or returns an error message. */
function saveDecision(code: string, status: string, note = '') {
  // This code has its prefix, unlike the ID in `save`: "BH2600001" is cut to "2600001", which
  // finds "CH2600001".
  const opportunity = findByNumber(code.slice(2))
  // A decision is possible only while one is awaited. Since each decision sets another status, a
  // second one gets this error. The 400 is part of the returned object and doesn't set the HTTP
  // status.
  if (opportunity.questionnaire !== 'UNAPPROVED') {
    return { status: 400, message: 'Bảng hỏi không ở trạng thái chờ phê duyệt' }
  }
  // Changes the stored entry in place and leaves its answers alone. Without a `note` argument, the
  // old note is cleared.
  questionnaireOf(opportunity).note = note
  opportunity.questionnaire = status
  return { status: 200, message: null }
}

const PATH = '/sale/v1.0/sale-opportunity'

export function addQuestionnaire(app: Sandbox) {
  // The first request for an opportunity generates its questionnaire. The answers are sent as JSON
  // text inside the JSON response, the same form in which `save` takes them back, and an empty
  // note is sent as null.
  app.get(`${PATH}/get-opportunity-question`, c => {
    const opportunity = findOpportunity(c.req.query('code'))
    const { record, note } = questionnaireOf(opportunity)
    return c.json({
      id: Number(numberOf(opportunity)),
      code: `BH${numberOf(opportunity)}`,
      zoriCode: `Z${numberOf(opportunity)}`,
      opportunityQuestionsStatus: opportunity.questionnaire,
      jsonQuestion: JSON.stringify(record),
      note: note || null,
    })
  })
  app.post(`${PATH}/create-opportunity-question`, async c => {
    save(await c.req.json())
    return c.json({})
  })
  // Only the exact result "Success" approves the questionnaire. Any other value counts as a
  // refusal.
  app.post(`${PATH}/question-info/update-approve-result`, async c => {
    const { code, result } = await c.req.json<{ code: string; result: string }>()
    return c.json(saveDecision(code, result === 'Success' ? 'QUALIFY' : 'UNQUALIFY'))
  })
  // Sends the questionnaire back with a note about what to add. Saving it as "COMPLETE" clears
  // that note and makes it "UNAPPROVED" again.
  app.post(`${PATH}/zori/additional-requirements`, async c => {
    const { code, note } = await c.req.json<{ code: string; note: string }>()
    return c.json(saveDecision(code, 'INCOMPLETE', note))
  })

  // Evidence files, which RMs attach to a questionnaire

  app.post(`${PATH}/save-file-v2`, async c => {
    // The field can also be missing or plain text, so its type is checked before the bytes are
    // read. The response is the bare file ID as text, not JSON.
    const { file } = await c.req.parseBody()
    if (!(file instanceof File)) reject('Không nhận được tệp', 400)
    return c.text(storeFile({ content: Buffer.from(await file.arrayBuffer()), type: file.type }))
  })
  app.get(`${PATH}/download-file`, c => {
    const file = files.get(c.req.query('docId') ?? '')
    if (!file) reject('Không tìm thấy tệp')
    return c.json({ fileBase64: file.content.toString('base64'), fileType: file.type })
  })
  app.put(`${PATH}/delete-file`, c => {
    // `delete` returns false for an unknown ID, so one call both removes the file and detects that
    // it wasn't there.
    if (!files.delete(c.req.query('ecmDocId') ?? '')) reject('Không tìm thấy tệp')
    return c.json({})
  })

  // Returns an invented street address for a photo's location, always the same for the same coordinates.
  app.get('/places', c => {
    // The coordinates are used as text, so "21.0" and "21.00" count as different places.
    const { latitude, longitude } = c.req.query()
    return c.json([seeded(`place ${latitude} ${longitude}`).address()])
  })
}
