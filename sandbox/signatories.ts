/*
 * Answers requests to read an identity document with invented data, without looking at the
 * picture. The name of the front photo decides the result: it seeds the person's details, and a
 * word in it can select a problem that alters or replaces the reading. The handler checks the
 * tokens and the photo first, then builds a normal reading and passes it through the selected
 * problem.
 */
import dayjs from 'dayjs'
import { build } from './build'
import type { Sandbox } from './helpers'
import { seeded } from './random'

const DATE = 'DD/MM/YYYY'
/**
 * A kind that isn't listed gives undefined, and `JSON.stringify` then leaves `card_type` out of
 * the answer.
 */
const titles: Record<string, string> = {
  CCCD: 'CĂN CƯỚC CÔNG DÂN',
  TCC: 'CĂN CƯỚC',
  CMND: 'GIẤY CHỨNG MINH NHÂN DÂN',
}

/** Invents the text that OCR recognises on an identity document. Each file name gives a different person. */
function recognisedText(name: string, kind: string) {
  const random = seeded(`paper ${name}`)
  const gender = random.pick(['Nam', 'Nữ'])
  const born = random.date(1962, 1998)
  const sure = { name: 0.97, gender: 0.99, birth_day: 0.96, nationality: 0.99, issue_date: 0.94 }
  // Each key later gets the suffix `_prob`, so `name: 0.97` becomes `name_prob: 0.97` beside the
  // recognised name.
  const probabilities = Object.entries({ ...sure, issue_place: 0.91, recent_location: 0.88 })
  return {
    card_type: titles[kind],
    id: `0${random.digits(11)}`,
    name: random.personName(gender).toUpperCase(),
    gender,
    birth_day: dayjs(born).format(DATE),
    nationality: 'Việt Nam',
    issue_date: '12/07/2021',
    issue_place: 'CỤC CẢNH SÁT QUẢN LÝ HÀNH CHÍNH VỀ TRẬT TỰ XÃ HỘI',
    recent_location: random.address(),
    valid_date: dayjs().add(10, 'year').format(DATE),
    warning: [] as string[],
    ...Object.fromEntries(probabilities.map(([field, probability]) => [`${field}_prob`, probability])),
  }
}

type Reading = { statusCode: number; object?: object; errors?: string[] }
type Problem = (reading: Reading) => Reading

/**
 * Builds a problem that replaces only the given fields and keeps the status code and the rest. It
 * copies the reading, so the original stays unchanged.
 */
const withFields =
  (values: object): Problem =>
  reading => ({ ...reading, object: { ...reading.object, ...values } })

/**
 * The file name of the identity document's front photo selects the problem to simulate: "blurred.jpg" selects
 * `blurred`.
 */
const problems: Record<string, Problem> = {
  blurred: withFields({ warning: ['mo_nhoe'] }),
  glare: withFields({ warning: ['loa'] }),
  'cut-off': withFields({ warning: ['mat_goc'] }),
  expired: withFields({ valid_date: dayjs().subtract(1, 'day').format(DATE) }),
  unlimited: withFields({ valid_date: 'Không thời hạn' }),
  unsure: withFields({ name_prob: 0.6, birth_day_prob: 0.4 }),
  'other-kind': () => ({ statusCode: 400, errors: ['Loại giấy tờ không hợp lệ'] }),
  // This status code travels inside `strDataInfo`. The HTTP response itself still succeeds.
  unreadable: () => ({ statusCode: 500, errors: ['Không đọc được giấy tờ'] }),
}

/** Simulates the OCR of signatories' identity documents. */
export function addSignatories(app: Sandbox) {
  app.post('/paper-engine', async c => {
    const { request, front } = await c.req.parseBody()
    const { typePaper, tokenId, tokenKey, accessToken } = JSON.parse(String(request))
    const device = [build.TOKEN_ID_OCR, build.TOKEN_KEY_OCR, `bearer ${build.ACCESS_TOKEN_OCR}`]
    const page = ['', '', 'bearer ']
    // Two sets of tokens are accepted. Each is compared as one joined string, so all three values
    // must match in order.
    const isKnown = [device, page].some(known => known.join() === [tokenId, tokenKey, accessToken].join())
    if (!isKnown || !(front instanceof File)) return c.json({}, 400)

    // The first match in the order of `problems` wins: "glare-blurred.jpg" selects `blurred`.
    // Upper and lower case matter.
    const problem = Object.entries(problems).find(([word]) => front.name.includes(word))?.[1]
    const reading = { statusCode: 200, object: recognisedText(front.name, typePaper) }
    // Each part is JSON text inside the JSON answer, so the client has to parse twice. "forged" is
    // checked separately and can be combined with a problem.
    return c.json({
      livenessCardFront: JSON.stringify({ object: { fake_liveness: front.name.includes('forged') } }),
      livenessCardRear: JSON.stringify({ object: { fake_liveness: false } }),
      strDataInfo: JSON.stringify(problem ? problem(reading) : reading),
    })
  })
}
