import { useState } from 'react'
import { AppView } from '#/components/basics/AppView'
import { useAmountText } from '#/components/fields/useAmountText'
import { useFigureInput } from '#/components/fields/useFigureInput'
import { translate } from '#/i18n/translate'
import { type FormProps, sizeFields } from './formFields'
import { KycLabeledInput } from './KycLabeledInput'
import { KycStyles } from './KycStyles'
import { parseSizeInput } from './parseSizeInput'

type Props = FormProps & { field: (typeof sizeFields)[number]['field'] }

/** Number field for the size of the company, such as its revenue or number of employees. */
export function SizeInput({ field, kycData, edit, getFocusProps }: Props) {
  const index = sizeFields.findIndex(size => size.field === field)
  const isCount = field === 'quantityEmployee'
  const value = kycData.kycEnterpriseSize[field]
  // Keep the text as well, because the number can't store an unfinished input such as "12.".
  const [text, setText] = useState(value === -1 ? '' : parseSizeInput(String(value), isCount).text)
  const amount = useAmountText(text, keepFormat)
  const change = (typed: string) => {
    const parsed = parseSizeInput(typed, isCount)
    amount.onType(typed)
    setText(parsed.text)
    edit('kycEnterpriseSize', { [field]: parsed.value })
  }
  const figure = useFigureInput({
    text: amount.text,
    maxLength: 20,
    isWhole: isCount,
    unit: isCount ? undefined : 'billions',
    format: pasted => parseSizeInput(pasted, isCount).text,
    onChange: change,
  })
  return (
    <AppView style={KycStyles.third}>
      <KycLabeledInput
        {...getFocusProps(field, sizeFields[index + 1]?.field)}
        // An empty text reserves the line for the error message, so that the fields of a row stay aligned.
        errorText={figure.errorText ?? ''}
        keyboardType={isCount ? 'number-pad' : 'decimal-pad'}
        label={translate(sizeFields[index]?.label ?? '')}
        onBlur={amount.onLeave}
        onChangeText={figure.onChangeText}
        readPaste={figure.readPaste}
        value={amount.text}
      />
    </AppView>
  )
}

/** Returns the text unchanged, because `parseSizeInput` has already formatted it. */
const keepFormat = (text: string) => text
