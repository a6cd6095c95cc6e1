import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { RowButton } from '#/components/buttons/RowButton'
import { AppTextInput } from '#/components/fields/AppTextInput'
import { CompPopupAnim } from '#/components/menus/CompPopupAnim'
import { translate } from '#/i18n/translate'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { sizes, spacing } from '#/theme/tokens'
import { convertString } from '#/utils/empty'
import { finishedFigure, parseNumberToString } from '#/utils/numbers'
import { typedFigure } from './keepNumberCharacters'
import type { LeadBusinessInfoDTO } from './leadTypes'
import {
  addBusinessItem,
  deleteBusinessItem,
  onFocusBusinessItem,
  updateBusinessInfo,
} from './potentialCustomerSlice'
import { RowsCard } from './RowsCard'

/** The results of the lead in the form, year by year. The first row stays. */
export function BusinessInfo() {
  const rows = useAppSelector(state => state.potentialCustomerState.businessInfoDTOS)
  return (
    <RowsCard title={translate('customer_business_info')}>
      {rows.map((row, index) => (
        <BusinessInfoItem businessInfo={row} isFirst={index === 0} key={row.id} />
      ))}
    </RowsCard>
  )
}

type RowProps = { businessInfo: LeadBusinessInfoDTO }

function BusinessInfoItem({ businessInfo, isFirst }: RowProps & { isFirst: boolean }) {
  const dispatch = useAppDispatch()
  return (
    <AppView style={styles.row}>
      <BusinessItemYearPicker businessInfo={businessInfo} />
      <FigureField businessInfo={businessInfo} field="revenues" label={translate('ccdv_bh_income')} />
      <FigureField
        businessInfo={businessInfo}
        field="profitBeforeTax"
        label={translate('total_income_before_tax')}
      />
      <RowButton
        kind={isFirst ? 'add' : 'remove'}
        onPress={() => dispatch(isFirst ? addBusinessItem() : deleteBusinessItem(businessInfo.id))}
      />
    </AppView>
  )
}

/** Offers the last twenty years but for those that a row has already. */
function BusinessItemYearPicker({ businessInfo }: RowProps) {
  const dispatch = useAppDispatch()
  const taken = useAppSelector(state => state.potentialCustomerState.listPickedYear)
  const year = convertString(businessInfo.year)
  const thisYear = new Date().getFullYear()
  const years = Array.from({ length: 20 }, (_, ago) => String(thisYear - ago))
  return (
    <CompPopupAnim
      isHaveSearch={false}
      listOption={years.filter(option => !taken.includes(option)).map(key => ({ key, text: key }))}
      onPress={({ key }) => dispatch(updateBusinessInfo({ ...businessInfo, year: key }))}
      popupMenuStyle={styles.menu}
      selectedIndex={year}
      styleProps={styles.year}
      title={translate('year_camel')}
      value={year}
    />
  )
}

type FigureProps = RowProps & { field: 'revenues' | 'profitBeforeTax'; label: string }

/** A figure in millions of đồng, in groups of digits. */
function FigureField({ businessInfo, field, label }: FigureProps) {
  const dispatch = useAppDispatch()
  // The groups stay as they are while somebody types: a text that changed would lose its selection.
  const [typed, setTyped] = useState<string>()
  const isMissing = useAppSelector(({ potentialCustomerState: { errorBusinessItem } }) =>
    errorBusinessItem[field === 'revenues' ? 'fillRevenues' : 'fillProfit'].some(
      ({ id, isError }) => id === businessInfo.id && isError,
    ),
  )
  return (
    <AppTextInput
      errorText={isMissing ? translate('empty_string_error') : ''}
      keyboardType="numeric"
      label={label}
      maxLength={300}
      mode="outlined"
      onBlur={() => setTyped(undefined)}
      onChangeText={text => {
        const figure = typedFigure(text)
        setTyped(figure)
        dispatch(updateBusinessInfo({ ...businessInfo, [field]: finishedFigure(figure) }))
      }}
      onFocus={() =>
        dispatch(
          onFocusBusinessItem({ id: businessInfo.id, type: field === 'revenues' ? 'revenues' : 'profit' }),
        )
      }
      style={styles.figure}
      value={typed ?? parseNumberToString(businessInfo[field], 2)}
    />
  )
}

const styles = StyleSheet.create({
  figure: { flex: 1, height: sizes.field },
  menu: { width: 200 },
  row: { flexDirection: 'row', gap: spacing.sm },
  year: { height: sizes.field, marginRight: 0, width: 160 },
})
