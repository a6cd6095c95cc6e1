import { useRef, useState } from 'react'
import { useDialog } from '#/components/dialogs/AppDialogProvider'
import { errorDialog } from '#/components/dialogs/errorDialog'
import { useUnsavedText } from '#/components/fields/useUnsavedText'
import { useAppSelector } from '#/store/hooks'
import { onboardSupportApi } from '../onboardSupportApi'
import type { Corrections } from '../onboardSupportTypes'
import { noCorrections } from '../openRequest'
import { type CorrectionError, checkCorrection } from './checkCorrection'

const elsewhere = 'Vui lòng liên hệ khách hàng để mở trên ZidudizOV'
const numberErrors: Record<number, CorrectionError> = {
  1: { title: 'Số ĐKKD đã tồn tại trên hệ thống Korvel', message: elsewhere },
  2: { title: 'Số ĐKKD không tồn tại trên sở KHĐT', message: elsewhere },
}
const failure: CorrectionError = { title: 'Đã có lỗi xảy ra', message: 'Vui lòng thử lại!' }

/** Holds the RM's corrections of the OCR data. */
export function useCorrections() {
  const { showDialog } = useDialog()
  const { mstOcr, nameOcr, gtttOcr, dateOcr } = useAppSelector(
    state => state.onboardSupportState.requestSupportInfo,
  )
  const [isEditing, setIsEditing] = useState(false)
  const [texts, setTexts] = useState(noCorrections)
  const [accepted, setAccepted] = useState(noCorrections)
  // Mark the texts as unsaved here, because opening another support request unmounts their text fields.
  const markUnsaved = useUnsavedText(Object.values(texts).join(''))
  const [isChecking, setIsChecking] = useState(false)
  const numberInCheck = useRef<string>(undefined)

  const cancelCheck = () => {
    numberInCheck.current = undefined
    setIsChecking(false)
  }

  const type = (field: keyof Corrections, text: string) => {
    if (field === 'mst') cancelCheck()
    markUnsaved()
    setTexts(current => ({ ...current, [field]: text }))
  }
  const accept = (field: keyof Corrections, text: string) => {
    for (const set of [setTexts, setAccepted]) set(current => ({ ...current, [field]: text }))
  }
  const reject = (field: keyof Corrections, { title, message }: CorrectionError) => {
    accept(field, '')
    showDialog(errorDialog(message, title))
  }

  /** Checks a business registration number on the server. */
  const checkNumber = async (dkkd: string) => {
    numberInCheck.current = dkkd
    setIsChecking(true)
    const reply = await onboardSupportApi.checkMST({ dkkd }).catch(() => null)
    if (numberInCheck.current !== dkkd) return
    cancelCheck()
    if (reply?.ischek) accept('mst', dkkd)
    else reject('mst', numberErrors[reply?.id ?? 0] ?? failure)
  }

  const ocrTexts = { mst: mstOcr, name: nameOcr, gttt: gtttOcr, date: dateOcr }
  const textOf = (field: keyof Corrections) => (field === 'mst' ? texts.mst : texts[field].trim())
  const validate = (field: keyof Corrections) =>
    textOf(field) === '' ? undefined : checkCorrection(field, textOf(field), ocrTexts[field])

  const endTyping = (field: keyof Corrections) => {
    const text = textOf(field)
    const error = validate(field)
    if (error) reject(field, error)
    else if (field !== 'mst' || text === '' || text === accepted.mst) accept(field, text)
    else if (text !== numberInCheck.current) checkNumber(text)
  }

  const fields = Object.keys(noCorrections) as (keyof Corrections)[]
  return {
    isEditing,
    texts,
    accepted,
    isChecking,
    type,
    endTyping,
    cancelCheck,
    /** Starts or stops editing, and clears the RM's corrections. */
    toggleEditing: () => {
      cancelCheck()
      for (const set of [setTexts, setAccepted]) set(noCorrections)
      setIsEditing(!isEditing)
    },
    /**
     * True if the corrections can be sent: at least one is filled in, all are valid, and the registration
     * number (`mst`) is empty or already accepted.
     */
    canSubmit:
      fields.some(textOf) && !fields.some(validate) && (texts.mst === '' || texts.mst === accepted.mst),
  }
}
