import { toAppError } from '#/api/createAppError'
import {
  asList,
  asRecord,
  asText,
  maybe,
  maybeFlag,
  maybeNumber,
  maybeText,
  type Reader,
} from '#/api/readers'
import { translate } from '#/i18n/translate'
import { uriOf } from '#/platform/camera/paperSides'
import { AppConstants } from '#/utils/constants'
import { dayjs } from '#/utils/dates'
import { reduceStrings } from '#/utils/text'
import { isExpired, type PaperPicture, type RoleHolder } from '../roleHolder'

const { ACCURACY_OCR, ADD_ROLE_CONST, CCCD, CMND, COMMON_DATE, INTER_DATE, LIST_WARNING_OCR, SEX } =
  AppConstants
const { ERROR_ADVANCE_IDENTIFICATION, ERROR_IDENTIFICATION, SATISFY_IDENTIFICATION } = AppConstants

type Text = string | null | undefined
type Value =
  'name' | 'gender' | 'birth_day' | 'nationality' | 'issue_date' | 'issue_place' | 'recent_location'

/** What stands on a paper, with how sure the engine is of it, from 0 to 1. */
const asPaperValues = asRecord({
  name: maybeText,
  name_prob: maybeNumber,
  gender: maybeText,
  gender_prob: maybeNumber,
  birth_day: maybeText,
  birth_day_prob: maybeNumber,
  nationality: maybeText,
  nationality_prob: maybeNumber,
  issue_date: maybeText,
  issue_date_prob: maybeNumber,
  issue_place: maybeText,
  issue_place_prob: maybeNumber,
  recent_location: maybeText,
  recent_location_prob: maybeNumber,
  id: maybeText,
  card_type: maybeText,
  valid_date: maybeText,
  warning: maybe(asList(asText)),
})
type PaperValues = ReturnType<typeof asPaperValues>

/** A record that is written as a text; an empty one for nothing. */
const inText =
  <Value>(asValue: Reader<Value>): Reader<Value> =>
  text =>
    asValue(JSON.parse(asText(text) || '{}'))

const asLiveness = inText(asRecord({ object: maybe(asRecord({ fake_liveness: maybeFlag })) }))

/** What the engine tells of a paper. */
const asEngineResult = inText(
  asRecord({
    livenessCardFront: asLiveness,
    livenessCardRear: asLiveness,
    /** Empty when nothing could be read. */
    strDataInfo: inText(
      asRecord({ statusCode: maybeNumber, object: maybe(asPaperValues), errors: maybe(asList(asText)) }),
    ),
    imageFront: maybeText,
    imageRear: maybeText,
    networkProblem: Boolean,
  }),
)
type EngineResult = ReturnType<typeof asEngineResult>

/** `holder` is missing where nothing changes. */
type Outcome = { notice?: string; holder?: RoleHolder }

const wrongPaper = 'Loại giấy tờ tùy thân không hợp lệ. Vui lòng chụp lại'

/** What a reading of the holder's paper comes to. */
export function resultCallback(text: string, holder: RoleHolder): Outcome {
  try {
    const result = asEngineResult(text)
    const sides = [result.livenessCardFront, result.livenessCardRear]
    if (sides.some(({ object }) => object?.fake_liveness)) {
      return { notice: 'Không phải giấy tờ thật. Vui lòng chụp lại!' }
    }
    const { notice, values } = judge(result, holder)
    // A refused paper leaves no picture behind.
    const { idFront: _, idBack: __, ...rest } = holder
    if (!values) return { notice, holder: rest }
    return {
      notice,
      holder: {
        ...rest,
        ...(Object.keys(values).length > 0 && readValues(values, holder)),
        ...(result.imageFront && { idFront: pictureOf(result.imageFront) }),
        ...(result.imageRear && { idBack: pictureOf(result.imageRear) }),
      },
    }
  } catch (error) {
    return { notice: toAppError(error).message }
  }
}

const pictureOf = (path: string): PaperPicture => ({
  uri: uriOf(path),
  type: 'image/jpeg',
  name: path.split('/').pop() ?? '',
})

/** The values of an accepted paper, and what is to be said in any case. */
function judge(result: EngineResult, holder: RoleHolder): { notice?: string; values?: PaperValues } {
  const answer = result.strDataInfo
  if (Object.keys(answer).length === 0) {
    return { notice: result.networkProblem ? 'Lỗi kết nối mạng' : translate('OCR_failed') }
  }
  if (answer.statusCode !== 200) {
    const isOtherKind = answer.errors?.includes('Loại giấy tờ không hợp lệ')
    return { notice: isOtherKind ? wrongPaper : translate('OCR_failed') }
  }
  const values = answer.object ?? {}
  const { notice, verdict } = checkValidGttt(values, holder.identityPaperType || CCCD)
  return { notice, values: verdict === ERROR_ADVANCE_IDENTIFICATION ? undefined : values }
}

const oldCard = 'GIẤY CHỨNG MINH NHÂN DÂN'
const titles: Record<string, string> = { [CCCD]: 'căn cước', [CMND]: 'nhân dân' }

/** Whether a paper is what it should be, shown well, and still valid. */
function checkValidGttt(values: PaperValues, kind: string) {
  const { card_type, warning, issue_date, valid_date } = values
  if (!(card_type ?? '').toLowerCase().includes(titles[kind] ?? '')) {
    return { notice: wrongPaper, verdict: ERROR_ADVANCE_IDENTIFICATION }
  }
  if (warning?.length) {
    const found = warning.flatMap(finding =>
      LIST_WARNING_OCR.filter(({ codeDetect }) => finding.includes(codeDetect)),
    )
    const texts = [...new Set(found.map(({ text }) => text))]
    const isCut = found.some(({ codeDetect }) => codeDetect === 'mat_goc')
    return {
      notice: texts.length > 0 ? [...texts, 'Vui lòng thử lại.'].join('\n') : undefined,
      verdict: isCut ? ERROR_ADVANCE_IDENTIFICATION : ERROR_IDENTIFICATION,
    }
  }
  const lastDay = card_type === oldCard ? toInterDate(issue_date, 15) : toInterDate(valid_date)
  return isExpired(lastDay)
    ? { notice: 'Giấy tờ tùy thân đã hết hiệu lực', verdict: ERROR_ADVANCE_IDENTIFICATION }
    : { verdict: SATISFY_IDENTIFICATION }
}

/** The fields of a holder that a paper fills; what was not read for sure is empty. */
function readValues(values: PaperValues, holder: RoleHolder): Partial<RoleHolder> {
  const take = (name: Value, accuracy: number, missing = 0) =>
    (values[`${name}_prob`] || missing) >= accuracy ? known(values[name]) : ''

  const gender = take('gender', ACCURACY_OCR.gender, 1).toLowerCase()
  const dateOfBirth = toInterDate(take('birth_day', ACCURACY_OCR.birthDay))
  const isIssueDateSure = (values.issue_date_prob ?? 0) >= ACCURACY_OCR.issueDate
  const lastDay = isIssueDateSure ? known(values.valid_date) : ''
  return {
    fullName: reduceStrings(take('name', ACCURACY_OCR.hoTen), 35),
    gender: gender.includes('nam') ? SEX.NAM : gender.includes('nữ') ? SEX.NU : '',
    nationality: reduceStrings(take('nationality', ACCURACY_OCR.nationality, 1), 35),
    dateOfBirth,
    address: reduceStrings(take('recent_location', ACCURACY_OCR.recentLocation), 50),
    issuedDate: toInterDate(take('issue_date', ACCURACY_OCR.issueDate)),
    issuedAddress: reduceStrings(take('issue_place', ACCURACY_OCR.issuePlace), 50),
    identityPaperNumber: known(values.id),
    identityPaperType: holder.identityPaperType || CCCD,
    expiryDate:
      lastDay === ADD_ROLE_CONST.GIA_TRI_KHONG_THOI_HAN
        ? yearsAfter(dateOfBirth, INTER_DATE, ADD_ROLE_CONST.THOI_GIAN_HET_HAN_HAN_MAC_DINH)
        : toInterDate(lastDay),
  }
}

const known = (text: Text) => (!text || text === '-' ? '' : text)

const toInterDate = (text: Text, yearsLater = 0) => yearsAfter(text, COMMON_DATE, yearsLater)

/** That day some years later as the holder keeps it, "" without one. */
function yearsAfter(text: Text, format: string, years: number) {
  const day = dayjs(text ?? '', format, true)
  return day.isValid() ? day.add(years, 'year').format(INTER_DATE) : ''
}
