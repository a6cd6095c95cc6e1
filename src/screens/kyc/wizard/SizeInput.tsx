import { useState } from 'react'
import { AppView } from '#/components/basics/AppView'
import { translate } from '#/i18n/translate'
import { type Form, sizeFields } from './formFields'
import { KycLabeledInput } from './KycLabeledInput'
import { KycStyles } from './KycStyles'
import { readFigure } from './sizeFigure'

type Props = Form & { field: (typeof sizeFields)[number]['field'] }

/** One of the figures that tell how large the enterprise is. */
export function SizeInput({ field, kycData, edit, focusing }: Props) {
  const place = sizeFields.findIndex(size => size.field === field)
  const isCount = field === 'quantityEmployee'
  const value = kycData.kycEnterpriseSize[field]
  // The field keeps what the number can't tell, such as a point that waits for its decimals.
  const [text, setText] = useState(value === -1 ? '' : readFigure(String(value), isCount).text)
  const change = (typed: string) => {
    const figure = readFigure(typed, isCount)
    setText(figure.text)
    edit('kycEnterpriseSize', { [field]: figure.value })
  }
  return (
    <AppView style={KycStyles.third}>
      <KycLabeledInput
        {...focusing(field, sizeFields[place + 1]?.field)}
        keyboardType={isCount ? 'number-pad' : 'decimal-pad'}
        label={translate(sizeFields[place]?.label ?? '')}
        maxLength={20}
        onChangeText={change}
        value={text}
      />
    </AppView>
  )
}
