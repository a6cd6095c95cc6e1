import { useRef, useState } from 'react'
import { useDialog } from '#/components/dialogs/AppDialogProvider'
import { errorDialog } from '#/components/dialogs/errorDialog'
import { useAppSelector } from '#/store/hooks'
import { onboardSupportApi } from '../onboardSupportApi'
import type { Corrections } from '../onboardSupportTypes'
import { noCorrections } from '../openRequest'
import { checkCorrection, type Refusal } from './checkCorrection'

const elsewhere = 'Vui lòng liên hệ khách hàng để mở trên ZidudizOV'
const refusals: Record<number, Refusal> = {
  1: { title: 'Số ĐKKD đã tồn tại trên hệ thống Korvel', message: elsewhere },
  2: { title: 'Số ĐKKD không tồn tại trên sở KHĐT', message: elsewhere },
}
const failure: Refusal = { title: 'Đã có lỗi xảy ra', message: 'Vui lòng thử lại!' }

/** The corrections of one request's papers, as they are typed and as they have passed their tests. */
export function useCorrections() {
  const { showDialog } = useDialog()
  const { mstOcr, nameOcr, gtttOcr, dateOcr } = useAppSelector(
    state => state.onboardSupportState.requestSupportInfo,
  )
  const [isEditing, setIsEditing] = useState(false)
  const [texts, setTexts] = useState(noCorrections)
  const [accepted, setAccepted] = useState(noCorrections)
  const [isChecking, setIsChecking] = useState(false)
  const asked = useRef<string>(undefined)

  const forgetCheck = () => {
    asked.current = undefined
    setIsChecking(false)
  }

  const type = (field: keyof Corrections, text: string) => {
    if (field === 'mst') forgetCheck()
    setTexts(current => ({ ...current, [field]: text }))
  }
  const accept = (field: keyof Corrections, text: string) => {
    for (const set of [setTexts, setAccepted]) set(current => ({ ...current, [field]: text }))
  }
  const refuse = (field: keyof Corrections, { title, message }: Refusal) => {
    accept(field, '')
    showDialog(errorDialog(message, title))
  }

  /** Asks the server about a registration number; only the answer to the last question counts. */
  const checkNumber = async (dkkd: string) => {
    asked.current = dkkd
    setIsChecking(true)
    const reply = await onboardSupportApi.checkMST({ dkkd }).catch(() => null)
    if (asked.current !== dkkd) return
    forgetCheck()
    if (reply?.ischek) accept('mst', dkkd)
    else refuse('mst', refusals[reply?.id ?? 0] ?? failure)
  }

  const read = { mst: mstOcr, name: nameOcr, gttt: gtttOcr, date: dateOcr }
  const textOf = (field: keyof Corrections) => (field === 'mst' ? texts.mst : texts[field].trim())
  const refusalOf = (field: keyof Corrections) =>
    textOf(field) === '' ? undefined : checkCorrection(field, textOf(field), read[field])

  const endTyping = (field: keyof Corrections) => {
    const text = textOf(field)
    const refusal = refusalOf(field)
    if (refusal) refuse(field, refusal)
    else if (field !== 'mst' || text === '' || text === accepted.mst) accept(field, text)
    else if (text !== asked.current) checkNumber(text)
  }

  const fields = Object.keys(noCorrections) as (keyof Corrections)[]
  return {
    isEditing,
    texts,
    accepted,
    isChecking,
    type,
    endTyping,
    forgetCheck,
    /** Begins the editing or ends it, each time without any. */
    toggle: () => {
      forgetCheck()
      for (const set of [setTexts, setAccepted]) set(noCorrections)
      setIsEditing(!isEditing)
    },
    /** Whether there are any, and all pass their tests: also the one being typed, which the press hands over. */
    canSubmit:
      fields.some(textOf) && !fields.some(refusalOf) && (texts.mst === '' || texts.mst === accepted.mst),
  }
}
