import { type Ref, useImperativeHandle, useState } from 'react'
import { StyleSheet, type TextInput } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { CompWrapper } from '#/components/cards/CompWrapper'
import { TextInputAnimation } from '#/components/fields/TextInputAnimation'
import { useAmountText } from '#/components/fields/useAmountText'
import { useFigureInput } from '#/components/fields/useFigureInput'
import { translate } from '#/i18n/translate'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { spacing } from '#/theme/tokens'
import { parseNumberToString } from '#/utils/numbers'
import { removeExceptNumbers } from '#/utils/text'
import type { PriceHandle } from '../pageHandles'
import { setAccountPriceInput } from '../saleFlowSlice'

type Props = {
  ref?: Ref<PriceHandle>
  /** Ref to the text field for the fee agreed with the customer. If omitted, the fee is read-only. */
  inputPriceRef?: Ref<TextInput>
}

/** Selected vanity account number, with its list price and the fee agreed with the customer. */
export function AccountInfoPrice({ ref, inputPriceRef }: Props) {
  const dispatch = useAppDispatch()
  const { beautifulAccount, accountPrice, accountPriceInput } = useAppSelector(state => state.saleFlowState)
  const [isChecked, setIsChecked] = useState(false)
  const isMissing = accountPriceInput === ''
  const fee = useAmountText(parseNumberToString(accountPriceInput, 0))
  const figure = useFigureInput({
    text: fee.text,
    maxLength: 15,
    isWhole: true,
    onChange: text => {
      fee.onType(text)
      dispatch(setAccountPriceInput(removeExceptNumbers(text)))
    },
  })

  useImperativeHandle(ref, () => ({
    checkError() {
      setIsChecked(true)
      return isMissing
    },
  }))
  return (
    <CompWrapper style={styles.card} title={translate('account_info')}>
      <AppView style={styles.row}>
        <TextInputAnimation
          editable={false}
          label={translate('beauty_account_no')}
          style={styles.number}
          value={beautifulAccount}
        />
        <TextInputAnimation
          editable={false}
          label={translate('recommend_price')}
          style={styles.field}
          value={parseNumberToString(accountPrice, 0)}
        />
        <TextInputAnimation
          editable={!!inputPriceRef}
          errorText={figure.errorText ?? (isChecked && isMissing ? 'Vui lòng nhập số phí áp dụng' : '')}
          keyboardType="numeric"
          label={translate('accepted_price')}
          onBlur={() => {
            fee.onLeave()
            setIsChecked(true)
          }}
          onChangeText={figure.onChangeText}
          onFocus={() => setIsChecked(false)}
          readPaste={figure.readPaste}
          ref={inputPriceRef}
          style={styles.field}
          value={fee.text}
        />
      </AppView>
    </CompWrapper>
  )
}

const styles = StyleSheet.create({
  // No bottom padding, because the field for the agreed fee already leaves space for an error line below it.
  card: { paddingBottom: 0 },
  field: { flex: 1 },
  // The account number field is narrower than the fee fields, which have longer labels.
  number: { flex: 0.8 },
  row: { flexDirection: 'row', gap: spacing.normal },
})
