import type { ComponentProps } from 'react'
import type { SearchCriterion } from '#/components/fields/SearchField'
import { SearchPanel } from '#/components/fields/SearchPanel'
import { useAppDispatch } from '#/store/hooks'
import type { AppDispatch, RootState } from '#/store/store'
import {
  getCustomerCode,
  getCustomerName,
  getListResOnboard,
  getTaxCode,
  trimSeach,
} from './onboardListSlice'

type Props = Omit<ComponentProps<typeof SearchPanel>, 'onSubmit' | 'onSearch'> & {
  list: 'onboardListSlice' | 'customerlimitSlice' | 'microlendingSlice' | 'tenderDataSlice'
  taxCodeLabel?: string
}

/**
 * Search panel for a list in sale management. Its first fields are the customer's code, tax code and name.
 */
export function ListSearch({ list, quick, taxCodeLabel = 'Mã số thuế', ...panel }: Props) {
  const dispatch = useAppDispatch()
  const texts: SearchCriterion[] = [
    {
      kind: 'text',
      label: 'Mã khách hàng',
      maxLength: 300,
      value: state => state[list].customerCode,
      onChange: text => dispatch(getCustomerCode(text)),
    },
    {
      kind: 'text',
      label: taxCodeLabel,
      maxLength: 300,
      value: state => state[list].taxCode,
      onChange: text => dispatch(getTaxCode(text)),
    },
    {
      kind: 'text',
      label: 'Tên khách hàng',
      maxLength: 300,
      value: state => state[list].customerName,
      onChange: text => dispatch(getCustomerName(text)),
    },
  ]
  return (
    <SearchPanel
      {...panel}
      onSearch={() => dispatch(getListResOnboard(true))}
      onSubmit={() => dispatch(trimTexts(list))}
      quick={[...texts, ...quick]}
    />
  )
}

const trimTexts = (list: Props['list']) => (dispatch: AppDispatch, getState: () => RootState) => {
  const { customerCode, customerName, taxCode } = getState()[list]
  dispatch(
    trimSeach({
      customerCode: customerCode.trim(),
      customerName: customerName.trim(),
      taxCode: taxCode.trim(),
    }),
  )
}
