import { useState } from 'react'
import { AppView } from '#/components/basics/AppView'
import { useAmountText } from '#/components/fields/useAmountText'
import { translate } from '#/i18n/translate'
import { type Form, sizeFields } from './formFields'
import { KycLabeledInput } from './KycLabeledInput'
import { KycStyles } from './KycStyles'
import { readFigure } from './parseSizeInput'

type Props = Form & { field: (typeof sizeFields)[number]['field'] }

/** One of the figures that tell how large the enterprise is. */
export function SizeInput({ field, kycData, edit, focusing }: Props) {
  const place = sizeFields.findIndex(size => size.field === field)
  const isCount = field === 'quantityEmployee'
  const value = kycData.kycEnterpriseSize[field]
  // The field keeps what the number can't tell, such as a point that waits for its decimals.
  const [figure, setFigure] = useState(value === -1 ? '' : readFigure(String(value), isCount).text)
  const amount = useAmountText(figure, asItStands)
  const change = (typed: string) => {
    const read = readFigure(typed, isCount)
    amount.onType(typed)
    setFigure(read.text)
    edit('kycEnterpriseSize', { [field]: read.value })
  }
  return (
    <AppView style={KycStyles.third}>
      <KycLabeledInput
        {...focusing(field, sizeFields[place + 1]?.field)}
        keyboardType={isCount ? 'number-pad' : 'decimal-pad'}
        label={translate(sizeFields[place]?.label ?? '')}
        maxLength={20}
        onBlur={amount.onLeave}
        onChangeText={change}
        value={amount.text}
      />
    </AppView>
  )
}

/** Its groups are made already, and decimals have none. */
const asItStands = (figure: string) => figure
