/*
 * Edits the yearly results of a lead: a year, the revenues and the profit before tax per row. The
 * rows live in the store, and a change is dispatched at once as a whole row with one field
 * replaced. The store also holds the years in use and the errors of the amounts, which the fields
 * look up by row id. The one thing kept locally is the text of an amount while it is being typed.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { RowButton } from '#/components/buttons/RowButton'
import { AppTextInput } from '#/components/fields/AppTextInput'
import { useFigureInput } from '#/components/fields/useFigureInput'
import { CompPopupAnim } from '#/components/menus/CompPopupAnim'
import { translate } from '#/i18n/translate'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { sizes, spacing } from '#/theme/tokens'
import { convertString } from '#/utils/empty'
import { finishedFigure, parseNumberToString } from '#/utils/numbers'
import { keepNumberCharacters } from './keepNumberCharacters'
import type { LeadBusinessInfoDTO } from './leadTypes'
import {
  addBusinessItem,
  deleteBusinessItem,
  onFocusBusinessItem,
  updateBusinessInfo,
} from './potentialCustomerSlice'
import { RowsCard } from './RowsCard'

/** Section of the lead form for the company's yearly business results. */
export function BusinessInfo() {
  const rows = useAppSelector(state => state.potentialCustomerState.businessInfoDTOS)
  // The key is the row's id, not its index, so a half-typed amount stays with its row when a row
  // above it is deleted.
  return (
    <RowsCard title={translate('customer_business_info')}>
      {rows.map((row, index) => (
        <BusinessInfoItem businessInfo={row} isFirst={index === 0} key={row.id} />
      ))}
    </RowsCard>
  )
}

type RowProps = { businessInfo: LeadBusinessInfoDTO }

/**
 * The first row has the button that adds a row, and the others have one that removes them. So the
 * first row can't be deleted from here, and the add button stays available.
 */
function BusinessInfoItem({ businessInfo, isFirst }: RowProps & { isFirst: boolean }) {
  const dispatch = useAppDispatch()
  return (
    <AppView style={styles.row}>
      <BusinessItemYearPicker businessInfo={businessInfo} />
      <AmountField businessInfo={businessInfo} field="revenues" label={translate('ccdv_bh_income')} />
      <AmountField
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

/** Lets the user choose the year of a row. Years that already have a row aren't offered. */
function BusinessItemYearPicker({ businessInfo }: RowProps) {
  const dispatch = useAppDispatch()
  const usedYears = useAppSelector(state => state.potentialCustomerState.listPickedYear)
  const year = convertString(businessInfo.year)
  const thisYear = new Date().getFullYear()
  // Twenty years, newest first: in 2024, the list runs from 2024 to 2005. They are strings so that
  // they can be compared with the years in the store.
  const years = Array.from({ length: 20 }, (_, yearsAgo) => String(thisYear - yearsAgo))
  return (
    <CompPopupAnim
      isHaveSearch={false}
      listOption={years.filter(option => !usedYears.includes(option)).map(key => ({ key, text: key }))}
      onPress={({ key }) => dispatch(updateBusinessInfo({ ...businessInfo, year: key }))}
      popupMenuStyle={styles.menu}
      selectedIndex={year}
      styleProps={styles.year}
      title={translate('year_camel')}
      value={year}
    />
  )
}

/**
 * `field` names the amount in the row. The error lists and the focus action use shorter names, so
 * "profitBeforeTax" has to be mapped to `fillProfit` and "profit" below.
 */
type AmountProps = RowProps & { field: 'revenues' | 'profitBeforeTax'; label: string }

/** Field for an amount in millions of VND, shown with thousands separators. */
function AmountField({ businessInfo, field, label }: AmountProps) {
  const dispatch = useAppDispatch()
  // The text that the user is typing. It is only formatted on blur, because formatting moves the cursor.
  const [typed, setTyped] = useState<string>()
  // The selector returns a boolean instead of the list, so an error in another row doesn't make
  // this field render again.
  const isMissing = useAppSelector(({ potentialCustomerState: { errorBusinessItem } }) =>
    errorBusinessItem[field === 'revenues' ? 'fillRevenues' : 'fillProfit'].some(
      ({ id, isError }) => id === businessInfo.id && isError,
    ),
  )
  // `??` matters here: a field that was just cleared holds an empty text, which must stay visible
  // as such. Only undefined, meaning that nobody is typing, brings back the stored amount.
  const text = typed ?? parseNumberToString(businessInfo[field], 2)
  const figure = useFigureInput({
    text,
    maxLength: 300,
    allowsNegative: true,
    unit: 'millions',
    // The screen and the store get different values. A text that ends in an open decimal point can
    // stay in the field, while the store receives the finished figure.
    onChange: newText => {
      const amount = keepNumberCharacters(newText)
      setTyped(amount)
      dispatch(updateBusinessInfo({ ...businessInfo, [field]: finishedFigure(amount) }))
    },
  })
  // A format error takes precedence over the message for a missing amount. On blur the typed text
  // is dropped, and the field shows the stored amount with its separators again.
  return (
    <AppTextInput
      errorText={figure.errorText ?? (isMissing ? translate('empty_string_error') : '')}
      keyboardType="numeric"
      label={label}
      mode="outlined"
      onBlur={() => setTyped(undefined)}
      onChangeText={figure.onChangeText}
      onFocus={() =>
        dispatch(
          onFocusBusinessItem({ id: businessInfo.id, type: field === 'revenues' ? 'revenues' : 'profit' }),
        )
      }
      readPaste={figure.readPaste}
      style={styles.amount}
      value={text}
    />
  )
}

const styles = StyleSheet.create({
  amount: { flex: 1, height: sizes.field },
  menu: { width: 200 },
  row: { flexDirection: 'row', gap: spacing.sm },
  year: { height: sizes.field, marginRight: 0, width: 160 },
})
