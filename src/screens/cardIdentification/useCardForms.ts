import { useState } from 'react'
import { useAppSelector } from '#/store/hooks'
import { removeVietnameseTones } from '#/utils/text'
import { acronymEmbossedName } from './acronymEmbossedName'
import {
  type CardField,
  type CardForm,
  findDuplicate,
  newForm,
  revalidateDuplicates,
  savedForm,
  validateCardId,
  validateCompany,
  validateSerial,
  withCheckedText,
  withUncheckedText,
} from './cardForms'
import { upgradeCardApi } from './upgradeCardApi'

/** Bank cards that the user adds get the positions 10, 11 and so on. Saved bank cards start at 0. */
const FIRST_ADDED_POSITION = 10

/** Holds the forms of all bank cards in the wizard, and validates them. */
export function useCardForms() {
  const { cardUserName, customerName } = useAppSelector(state => state.upgradeCardSlice.customerInfo)
  const saved = useAppSelector(state => state.upgradeCardSlice.saveInfo.accounts)
  const [forms, setForms] = useState(() =>
    saved?.length ? saved.map(savedForm) : [newForm(0, customerName)],
  )
  const [nextPosition, setNextPosition] = useState(FIRST_ADDED_POSITION)

  const add = () => {
    setForms([...forms, newForm(nextPosition, customerName)])
    setNextPosition(nextPosition + 1)
  }
  const remove = ({ card }: CardForm) =>
    setForms(now => revalidateDuplicates(now.filter(form => form.card.position !== card.position)))

  /**
   * Changes one form. `update` receives the latest version of the form, which may be newer than the one
   * passed to `change`.
   */
  const change = ({ card: { position } }: CardForm, update: (form: CardForm) => CardForm) =>
    setForms(now =>
      revalidateDuplicates(
        now.map(form => {
          if (form.card.position !== position) return form
          const { card, ...rest } = update(form)
          const embossedName = `${acronymEmbossedName(cardUserName)}/${rest.company}`
          return { ...rest, card: { ...card, embossedName } }
        }),
      ),
    )

  const changeText = (form: CardForm, field: CardField, text: string) =>
    change(form, now => withUncheckedText(now, field, text, 'typed'))

  const chooseAccount = (form: CardForm, currentAccount: string) =>
    change(form, now => ({ ...now, card: { ...now.card, currentAccount } }))

  const submitSerial = async (form: CardForm) => {
    const serial = form.card.cardSerial?.trim() ?? ''
    const error = validateSerial(serial)
    if (error) return change(form, now => withCheckedText(now, 'cardSerial', serial, error))

    const duplicate = findDuplicate(forms, form, 'cardSerial')
    change(form, now => withUncheckedText(now, 'cardSerial', serial, 'checking'))
    const found = (await checkSerialOnServer(serial)) ?? duplicate
    change(form, now => {
      const isCurrent = now.checkState.cardSerial === 'checking' && now.card.cardSerial === serial
      return isCurrent ? withCheckedText(now, 'cardSerial', serial, found) : now
    })
  }
  const submitIdCard = (form: CardForm) => {
    const id = form.card.cardId?.trim() ?? ''
    const error = validateCardId(id) ?? findDuplicate(forms, form, 'cardId')
    change(form, now => withCheckedText(now, 'cardId', id, error))
  }
  const changeEmbossedName = (form: CardForm) => {
    const name = removeVietnameseTones(form.company.trim())
    change(form, now => withCheckedText(now, 'company', name, validateCompany(name)))
  }

  return { forms, add, remove, changeText, chooseAccount, submitSerial, submitIdCard, changeEmbossedName }
}

/** Returns an error message, or undefined if the serial number can be used. */
async function checkSerialOnServer(serialId: string) {
  try {
    const [card] = await upgradeCardApi.checkSerialCard({ serialId })
    if (!card) return 'Số serial không tồn tại'
    if (card.identifiStatus === 'DEFINE_APR') return 'Thẻ đã được định danh'
  } catch {
    return 'Lỗi kiểm tra thông tin serial'
  }
}
