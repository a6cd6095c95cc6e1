import { useState } from 'react'
import { useAppSelector } from '#/store/hooks'
import { removeVietnameseTones } from '#/utils/text'
import { acronymEmbossedName } from './acronymEmbossedName'
import {
  type CardField,
  type CardForm,
  checked,
  companyFault,
  duplicateFault,
  idFault,
  newForm,
  releaseDuplicates,
  savedForm,
  serialFault,
  written,
} from './cardForms'
import { upgradeCardApi } from './upgradeCardApi'

/** Positions of cards that are added here; those of the saved ones begin at 0. */
const firstAdded = 10

/** The cards of the request in the wizard, while they are edited. */
export function useCardForms() {
  const { cardUserName, customerName } = useAppSelector(state => state.upgradeCardSlice.customerInfo)
  const saved = useAppSelector(state => state.upgradeCardSlice.saveInfo.accounts)
  const [forms, setForms] = useState(() =>
    saved?.length ? saved.map(savedForm) : [newForm(0, customerName)],
  )
  const [nextPosition, setNextPosition] = useState(firstAdded)

  const add = () => {
    setForms([...forms, newForm(nextPosition, customerName)])
    setNextPosition(nextPosition + 1)
  }
  const remove = ({ card }: CardForm) =>
    setForms(now => releaseDuplicates(now.filter(form => form.card.position !== card.position)))

  /** Answers may come late, so that the form is taken as it is by then. */
  const change = ({ card: { position } }: CardForm, update: (form: CardForm) => CardForm) =>
    setForms(now =>
      releaseDuplicates(
        now.map(form => {
          if (form.card.position !== position) return form
          const { card, ...rest } = update(form)
          const embossedName = `${acronymEmbossedName(cardUserName)}/${rest.company}`
          return { ...rest, card: { ...card, embossedName } }
        }),
      ),
    )

  const write = (form: CardForm, field: CardField, text: string) =>
    change(form, now => written(now, field, text, 'typed'))

  const chooseAccount = (form: CardForm, currentAccount: string) =>
    change(form, now => ({ ...now, card: { ...now.card, currentAccount } }))

  const submitSerial = async (form: CardForm) => {
    const serial = form.card.cardSerial?.trim() ?? ''
    const fault = serialFault(serial)
    if (fault) return change(form, now => checked(now, 'cardSerial', serial, fault))

    const duplicate = duplicateFault(forms, form, 'cardSerial')
    change(form, now => written(now, 'cardSerial', serial, 'checking'))
    const found = (await findFault(serial)) ?? duplicate
    change(form, now => {
      const isAwaited = now.open.cardSerial === 'checking' && now.card.cardSerial === serial
      return isAwaited ? checked(now, 'cardSerial', serial, found) : now
    })
  }
  const submitIdCard = (form: CardForm) => {
    const id = form.card.cardId?.trim() ?? ''
    const fault = idFault(id) ?? duplicateFault(forms, form, 'cardId')
    change(form, now => checked(now, 'cardId', id, fault))
  }
  const changeEmbossedName = (form: CardForm) => {
    const name = removeVietnameseTones(form.company.trim())
    change(form, now => checked(now, 'company', name, companyFault(name)))
  }

  return { forms, add, remove, write, chooseAccount, submitSerial, submitIdCard, changeEmbossedName }
}

/** What the card system has against a serial. */
async function findFault(serialId: string) {
  try {
    const [card] = await upgradeCardApi.checkSerialCard({ serialId })
    if (!card) return 'Số serial không tồn tại'
    if (card.identifiStatus === 'DEFINE_APR') return 'Thẻ đã được định danh'
  } catch {
    return 'Lỗi kiểm tra thông tin serial'
  }
}
