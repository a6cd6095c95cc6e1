/*
 * Renders a controlled form card with three pickers and a read-only block of facts. It holds no
 * state: a choice goes out through a setter prop and shows only once the parent passes the new
 * value back. The user picker and the facts both depend on the one entry of `listUser` that
 * matches `user`.
 */
import { FormCard } from '#/components/cards/FormCard'
import { LabelledValues } from '#/components/cards/LabelledValues'
import { FieldRow } from '#/components/fields/FieldRow'
import { convertString, isSameText } from '#/utils/empty'
import { debitRates } from './debitRates'
import { Picker } from './Picker'
import { releaserFacts } from './releaserFacts'
import type { CardReleaserUser } from './upgradeCardTypes'

type Props = {
  user: string
  setUser: (id: string) => void
  listUser: CardReleaserUser[]
  listAccount: { key: string; text: string }[]
  paymentAccount: string
  setPaymentAccount: (account: string) => void
  deductionRate: string
  setDeductionRate: (rate: string) => void
}

/**
 * Form for the data that all bank cards of a card-linking request share, such as who may see the card
 * numbers.
 */
export function InfoReleaserCCV(props: Props) {
  // Compares with `isSameText`, because `user` is text while the ids in the list still need
  // `convertString` to become picker keys. If no entry matches, this is undefined, so the picker
  // gets no `value` of its own and `releaserFacts` must cope with undefined.
  const selectedUser = props.listUser.find(({ id }) => isSameText(id, props.user))
  return (
    <FormCard title="Phân quyền user xem thông tin thẻ (số thẻ - CVV)">
      <FieldRow>
        <Picker
          selectedKey={props.paymentAccount}
          label="Tài khoản trích nợ"
          listItem={props.listAccount}
          placeholder="Chọn tài khoản trích nợ"
          setValue={props.setPaymentAccount}
        />
        <Picker
          selectedKey={props.deductionRate}
          label="Tỷ lệ trích nợ"
          listItem={debitRates}
          placeholder="Chọn tỷ lệ trích nợ"
          setValue={props.setDeductionRate}
        />
        <Picker
          selectedKey={props.user}
          label="User xem thông tin thẻ"
          listItem={props.listUser.map(({ id, userName }) => ({
            key: convertString(id),
            text: userName ?? '',
          }))}
          placeholder="Chọn user xem thông tin"
          setValue={props.setUser}
          value={selectedUser?.userId}
        />
      </FieldRow>
      <LabelledValues columns={3} facts={releaserFacts(selectedUser)} />
    </FormCard>
  )
}
