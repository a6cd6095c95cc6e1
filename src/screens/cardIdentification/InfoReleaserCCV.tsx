import { FormCard } from '#/components/cards/FormCard'
import { Facts } from '#/components/cards/LabelledValues'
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

/** What holds for all cards of a request: how they are debited, and who may see their numbers. */
export function InfoReleaserCCV(props: Props) {
  const chosen = props.listUser.find(({ id }) => isSameText(id, props.user))
  return (
    <FormCard title="Phân quyền user xem thông tin thẻ (số thẻ - CVV)">
      <FieldRow>
        <Picker
          chosen={props.paymentAccount}
          label="Tài khoản trích nợ"
          listItem={props.listAccount}
          prompt="Chọn tài khoản trích nợ"
          setValue={props.setPaymentAccount}
        />
        <Picker
          chosen={props.deductionRate}
          label="Tỷ lệ trích nợ"
          listItem={debitRates}
          prompt="Chọn tỷ lệ trích nợ"
          setValue={props.setDeductionRate}
        />
        <Picker
          chosen={props.user}
          label="User xem thông tin thẻ"
          listItem={props.listUser.map(({ id, userName }) => ({
            key: convertString(id),
            text: userName ?? '',
          }))}
          prompt="Chọn user xem thông tin"
          setValue={props.setUser}
          value={chosen?.userId}
        />
      </FieldRow>
      <Facts columns={3} facts={releaserFacts(chosen)} />
    </FormCard>
  )
}
