/*
 * Turns the OCR engine's JSON text into a message for the user and an updated signatory.
 * `resultCallback` parses the response and stops at a forgery, then `evaluateResult` judges the
 * reading, with `checkValidGttt` for the document itself, and `toHolderFields` maps the accepted
 * values. An outcome without `holder` means that the stored signatory stays as it is, while a
 * rejected document returns the signatory without photos. Dates arrive day first and leave month
 * first.
 */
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
import { type DocumentPhoto, isExpired, type RoleHolder } from '../roleHolder'

const { ACCURACY_OCR, ADD_ROLE_CONST, CCCD, CMND, COMMON_DATE, INTER_DATE, LIST_WARNING_OCR, SEX } =
  AppConstants
const { ERROR_ADVANCE_IDENTIFICATION, ERROR_IDENTIFICATION, SATISFY_IDENTIFICATION } = AppConstants

type Text = string | null | undefined
/**
 * These are the values with a matching `_prob` field, from which `ifAccurate` builds its key.
 * `id`, `card_type` and `valid_date` have no confidence of their own.
 */
type Value =
  'name' | 'gender' | 'birth_day' | 'nationality' | 'issue_date' | 'issue_place' | 'recent_location'

/**
 * Data read from an identity document. Fields ending in `_prob` are the OCR engine's confidence, from 0 to 1.
 */
const asDocumentValues = asRecord({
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
type DocumentValues = ReturnType<typeof asDocumentValues>

/** Parses JSON. An empty string is read as an empty object. */
const asJson =
  <Value>(asValue: Reader<Value>): Reader<Value> =>
  text =>
    asValue(JSON.parse(asText(text) || '{}'))

const asLiveness = asJson(asRecord({ object: maybe(asRecord({ fake_liveness: maybeFlag })) }))

/** The OCR engine's response for one identity document. */
const asEngineResult = asJson(
  asRecord({
    livenessCardFront: asLiveness,
    livenessCardRear: asLiveness,
    /** The data that OCR has read from the document, or the errors if OCR failed. */
    strDataInfo: asJson(
      asRecord({ statusCode: maybeNumber, object: maybe(asDocumentValues), errors: maybe(asList(asText)) }),
    ),
    imageFront: maybeText,
    imageRear: maybeText,
    networkProblem: Boolean,
  }),
)
type EngineResult = ReturnType<typeof asEngineResult>

/** Text of the dialog to show, and the updated signatory (`holder`). */
type Outcome = { dialogText?: string; holder?: RoleHolder }

const wrongDocumentKind = 'Loại giấy tờ tùy thân không hợp lệ. Vui lòng chụp lại'

/** Fills a signatory's fields with the data that the OCR engine has read. */
export function resultCallback(text: string, holder: RoleHolder): Outcome {
  try {
    // Malformed JSON throws here and ends in the `catch` below, which returns only a message.
    const result = asEngineResult(text)
    const sides = [result.livenessCardFront, result.livenessCardRear]
    // One forged side is enough to stop, before any of the data is used.
    if (sides.some(({ object }) => object?.fake_liveness)) {
      return { dialogText: 'Không phải giấy tờ thật. Vui lòng chụp lại!' }
    }
    const { dialogText, values } = evaluateResult(result, holder)
    // Remove the photos of the previous document.
    const { idFront: _, idBack: __, ...rest } = holder
    if (!values) return { dialogText, holder: rest }
    // The order of the spreads matters: values from OCR replace the old ones, and unreliable ones
    // arrive as empty strings and so clear their fields. If the engine returned no values, the
    // fields stay and only the new photos are added.
    return {
      dialogText,
      holder: {
        ...rest,
        ...(Object.keys(values).length > 0 && toHolderFields(values, holder)),
        ...(result.imageFront && { idFront: toPhoto(result.imageFront) }),
        ...(result.imageRear && { idBack: toPhoto(result.imageRear) }),
      },
    }
  } catch (error) {
    return { dialogText: toAppError(error).message }
  }
}

/**
 * The file name is the last part of the path, so "cache/front.jpg" gives "front.jpg".
 */
const toPhoto = (path: string): DocumentPhoto => ({
  uri: uriOf(path),
  type: 'image/jpeg',
  name: path.split('/').pop() ?? '',
})

/** Checks the OCR engine's response. Returns the document's data, a message for the user, or both. */
function evaluateResult(
  result: EngineResult,
  holder: RoleHolder,
): { dialogText?: string; values?: DocumentValues } {
  const reading = result.strDataInfo
  // An empty reading comes from an empty `strDataInfo`, and `networkProblem` then tells a lost
  // connection from a failed OCR.
  if (Object.keys(reading).length === 0) {
    return { dialogText: result.networkProblem ? 'Lỗi kết nối mạng' : translate('OCR_failed') }
  }
  if (reading.statusCode !== 200) {
    const isOtherKind = reading.errors?.includes('Loại giấy tờ không hợp lệ')
    return { dialogText: isOtherKind ? wrongDocumentKind : translate('OCR_failed') }
  }
  const values = reading.object ?? {}
  const { dialogText, verdict } = checkValidGttt(values, holder.identityPaperType || CCCD)
  // Only the advanced error withholds the values. A plain `ERROR_IDENTIFICATION` returns them
  // together with the warning text, so a blurred photo still fills the form.
  return { dialogText, values: verdict === ERROR_ADVANCE_IDENTIFICATION ? undefined : values }
}

const oldCard = 'GIẤY CHỨNG MINH NHÂN DÂN'
/**
 * Each entry is the part of the card's title, in lower case, that proves its kind. For example,
 * "CĂN CƯỚC CÔNG DÂN" contains "căn cước". A kind without an entry falls back to an empty string,
 * which every title contains.
 */
const titles: Record<string, string> = { [CCCD]: 'căn cước', [CMND]: 'nhân dân' }

/** Checks the type, photo quality and expiry date of an identity document. */
function checkValidGttt(values: DocumentValues, kind: string) {
  const { card_type, warning, issue_date, valid_date } = values
  if (!(card_type ?? '').toLowerCase().includes(titles[kind] ?? '')) {
    return { dialogText: wrongDocumentKind, verdict: ERROR_ADVANCE_IDENTIFICATION }
  }
  // Warnings settle the verdict here, before the expiry date is looked at. Codes are matched as
  // substrings, so "anh_mat_goc" counts as "mat_goc".
  if (warning?.length) {
    const found = warning.flatMap(finding =>
      LIST_WARNING_OCR.filter(({ codeDetect }) => finding.includes(codeDetect)),
    )
    // The set removes repeated texts and keeps the order in which they were found.
    const texts = [...new Set(found.map(({ text }) => text))]
    // A cut-off corner rejects the document, while other findings only warn. Unknown codes give no
    // text and therefore no dialog.
    const isCut = found.some(({ codeDetect }) => codeDetect === 'mat_goc')
    return {
      dialogText: texts.length > 0 ? [...texts, 'Vui lòng thử lại.'].join('\n') : undefined,
      verdict: isCut ? ERROR_ADVANCE_IDENTIFICATION : ERROR_IDENTIFICATION,
    }
  }
  // The old card's last day is counted from its issue date: 01/02/2005 plus 15 years gives
  // 02/01/2020, month first. For other cards, a `valid_date` that isn't a date, such as "Không
  // thời hạn", becomes "" and doesn't count as expired.
  const lastDay = card_type === oldCard ? toInterDate(issue_date, 15) : toInterDate(valid_date)
  return isExpired(lastDay)
    ? { dialogText: 'Giấy tờ tùy thân đã hết hiệu lực', verdict: ERROR_ADVANCE_IDENTIFICATION }
    : { verdict: SATISFY_IDENTIFICATION }
}

/** Returns a signatory's fields, filled with the data from OCR. */
function toHolderFields(values: DocumentValues, holder: RoleHolder): Partial<RoleHolder> {
  // A value is kept if its confidence reaches the limit, and becomes "" otherwise. `missing`
  // stands in for an absent confidence: the default 0 drops the value, while the 1 passed for
  // gender and nationality keeps it.
  const ifAccurate = (name: Value, accuracy: number, missing = 0) =>
    (values[`${name}_prob`] || missing) >= accuracy ? textOrEmpty(values[name]) : ''

  const gender = ifAccurate('gender', ACCURACY_OCR.gender, 1).toLowerCase()
  const dateOfBirth = toInterDate(ifAccurate('birth_day', ACCURACY_OCR.birthDay))
  // The expiry date has no confidence of its own, so it is trusted only as far as the issue date.
  const isIssueDateSure = (values.issue_date_prob ?? 0) >= ACCURACY_OCR.issueDate
  const lastDay = isIssueDateSure ? textOrEmpty(values.valid_date) : ''
  // `dateOfBirth` has already been converted, which is why the expiry of an unlimited card is
  // parsed with `INTER_DATE` and not `COMMON_DATE`. If the birth date is "", the expiry date is ""
  // too.
  return {
    fullName: reduceStrings(ifAccurate('name', ACCURACY_OCR.hoTen), 35),
    gender: gender.includes('nam') ? SEX.NAM : gender.includes('nữ') ? SEX.NU : '',
    nationality: reduceStrings(ifAccurate('nationality', ACCURACY_OCR.nationality, 1), 35),
    dateOfBirth,
    address: reduceStrings(ifAccurate('recent_location', ACCURACY_OCR.recentLocation), 50),
    issuedDate: toInterDate(ifAccurate('issue_date', ACCURACY_OCR.issueDate)),
    issuedAddress: reduceStrings(ifAccurate('issue_place', ACCURACY_OCR.issuePlace), 50),
    identityPaperNumber: textOrEmpty(values.id),
    identityPaperType: holder.identityPaperType || CCCD,
    expiryDate:
      lastDay === ADD_ROLE_CONST.GIA_TRI_KHONG_THOI_HAN
        ? addYears(dateOfBirth, INTER_DATE, ADD_ROLE_CONST.THOI_GIAN_HET_HAN_HAN_MAC_DINH)
        : toInterDate(lastDay),
  }
}

/**
 * A lone "-" is treated as a blank field.
 */
const textOrEmpty = (text: Text) => (!text || text === '-' ? '' : text)

const toInterDate = (text: Text, yearsLater = 0) => addYears(text, COMMON_DATE, yearsLater)

/** Adds years to a date and returns it as "MM/DD/YYYY", or "" if the date is invalid. */
function addYears(text: Text, format: string, years: number) {
  // Parsing is strict, so text that doesn't fit the format exactly is invalid. Adding years to 29
  // February moves to the 28th if the target year has no leap day.
  const day = dayjs(text ?? '', format, true)
  return day.isValid() ? day.add(years, 'year').format(INTER_DATE) : ''
}
