/*
 * Draws the inputs for one entry of the card form list and keeps no state of its own. Keystrokes
 * go to `cards.changeText` with the entry and a field name; the end of editing calls a separate
 * handler for the serial, the card ID or the embossed name. New values, errors and the checking
 * state come back through `item`. The holder's details are read from the store and can't be edited
 * here.
 */
import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { RowButton } from '#/components/buttons/RowButton'
import { FormCard } from '#/components/cards/FormCard'
import { LabelledValues } from '#/components/cards/LabelledValues'
import { AppLoadingIndicator } from '#/components/feedback/AppLoadingIndicator'
import { AppTextInput } from '#/components/fields/AppTextInput'
import { FieldRow } from '#/components/fields/FieldRow'
import { useAppSelector } from '#/store/hooks'
import { COLORS, spacing } from '#/theme/tokens'
import { formatMoment } from '#/utils/dates'
import { acronymEmbossedName, embossedLength } from './acronymEmbossedName'
import type { CardForm } from './cardForms'
import { pickerHeight as height, Picker } from './Picker'
import type { useCardForms } from './useCardForms'

/**
 * Upper limit for the number of forms. The add button disappears from every form once there are
 * eight.
 */
const maxCards = 8

type Props = {
  /**
   * Passed back to the `cards` handlers to tell them which form changed, so it must be an entry of
   * `cards.forms`.
   */
  item: CardForm
  /**
   * Position from 0, used for the title alone: index 0 is shown as (1).
   */
  index: number
  /**
   * `key` is what `card.currentAccount` stores and what `chooseAccount` receives; `text` is the
   * caption.
   */
  listAccount: { key: string; text: string }[]
  /**
   * The hook's result, to be shared by all the forms, since adding and removing depend on their
   * total number.
   */
  cards: ReturnType<typeof useCardForms>
}

/** Form for the data of one bank card. */
export function InfoIdentificationCard({ item, index, listAccount, cards }: Props) {
  // The same holder applies to every card, so these values appear unchanged in each form.
  const customerInfo = useAppSelector(state => state.upgradeCardSlice.customerInfo)
  // `company` is the editable part of the embossed name and is kept outside `card`. The part
  // before the slash is derived from the holder's name and is disabled.
  const { card, company, errors, checkState } = item
  // The last remaining form can't be removed. One form offers just the add button, two to seven
  // offer both, and eight offer just the remove button.
  const buttons = (
    <>
      {cards.forms.length > 1 && <RowButton kind="remove" onPress={() => cards.remove(item)} />}
      {cards.forms.length < maxCards && <RowButton kind="add" onPress={cards.add} />}
    </>
  )
  // Unset card values become empty strings, which keeps the inputs controlled. The company name's
  // limit comes from `embossedLength`, but the note below it states the number in its text, so
  // change both together.
  return (
    <FormCard rightHeaderComp={buttons} title={`Thông tin định danh thẻ (${index + 1})`}>
      <FieldRow>
        <AppTextInput
          errorText={errors.cardSerial}
          label="Số serial"
          maxLength={50}
          onChangeText={text => cards.changeText(item, 'cardSerial', text)}
          onEndEditing={() => cards.submitSerial(item)}
          placeholder="Nhập thông tin..."
          right={checkState.cardSerial === 'checking' ? <AppLoadingIndicator /> : undefined}
          style={styles.field}
          value={card.cardSerial ?? ''}
        />
        <AppTextInput
          errorText={errors.cardId}
          keyboardType="numeric"
          label="ID thẻ"
          maxLength={50}
          onChangeText={text => cards.changeText(item, 'cardId', text)}
          onEndEditing={() => cards.submitIdCard(item)}
          placeholder="Nhập thông tin..."
          style={styles.field}
          value={card.cardId ?? ''}
        />
        <Picker
          selectedKey={card.currentAccount ?? ''}
          label="Số tài khoản thanh toán thẻ (tài khoản nguồn)"
          listItem={listAccount}
          placeholder="Chọn tài khoản thanh toán thẻ"
          setValue={account => cards.chooseAccount(item, account)}
        />
      </FieldRow>
      <LabelledValues
        columns={3}
        facts={{
          'Tên người sử dụng thẻ': customerInfo.cardUserName,
          'Số GTTT của người sử dụng thẻ': customerInfo.identificationNumber,
          'Ngày cấp': formatMoment(customerInfo.dateOfIssue, 'DD/MM/YYYY'),
          'Nơi cấp': customerInfo.placeOfIssue,
          'Số điện thoại': customerInfo.phoneNumber,
          Email: customerInfo.email,
        }}
      />
      <AppView>
        <AppText style={styles.label}>Tên dập nổi trên thẻ</AppText>
        <AppView style={styles.name}>
          <AppTextInput
            accessibilityLabel="Tên người sử dụng trên thẻ"
            disabled
            style={styles.half}
            value={acronymEmbossedName(customerInfo.cardUserName)}
          />
          <AppText size="title" style={styles.slash}>
            /
          </AppText>
          <AppTextInput
            accessibilityLabel="Tên dập nổi trên thẻ"
            errorText={errors.company}
            maxLength={embossedLength}
            onChangeText={text => cards.changeText(item, 'company', text)}
            onEndEditing={() => cards.changeEmbossedName(item)}
            placeholder="VD: Cong ty Vontera"
            style={styles.half}
            value={company}
          />
        </AppView>
        <AppText size="note" style={styles.note}>
          Lưu ý: Vui lòng nhập tên doanh nghiệp không dấu, tối đa 26 ký tự.
        </AppText>
      </AppView>
    </FormCard>
  )
}

/**
 * The inputs take their height from `Picker` so that they line up with it in the same row. The
 * slash uses it as line height, which centers it between the two name fields.
 */
const styles = StyleSheet.create({
  field: { height },
  half: { flex: 1, height },
  label: { color: COLORS.labelTextColor, marginBottom: spacing.xs },
  name: { flexDirection: 'row', gap: spacing.sm },
  note: { color: COLORS.labelTextColor, marginTop: spacing.xs },
  slash: { lineHeight: height },
})
