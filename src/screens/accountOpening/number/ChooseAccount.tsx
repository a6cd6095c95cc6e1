/*
 * Renders the currency, the switch for showing costs, the choice of account kind and the content
 * that fits it. The kind is read from the store and changed by dispatching, while the cost switch
 * is local state that is handed to `NumberSearch`. Once `isNumberFixed` returns true for the
 * account, the switch and the radio buttons are disabled and the number is only displayed.
 */
import { type Ref, useState } from 'react'
import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { CompWrapper } from '#/components/cards/CompWrapper'
import { AppCheckBox } from '#/components/fields/AppCheckBox'
import { AppRadioButton } from '#/components/fields/AppRadioButton'
import { AppRadioButtonGroup } from '#/components/fields/AppRadioButtonGroup'
import { TextInputAnimation } from '#/components/fields/TextInputAnimation'
import { Pager } from '#/components/tabs/Pager'
import { translate } from '#/i18n/translate'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { colors, radii, spacing } from '#/theme/tokens'
import type { PriceHandle } from '../pageHandles'
import { setBeautifulAccount } from '../saleFlowSlice'
import { AccountInfoPrice } from './AccountInfoPrice'
import { isNumberFixed } from './isNumberFixed'
import { NumberSearch } from './NumberSearch'

/**
 * Page 1 of the wizard: the choice between a normal account number, assigned by the bank, and a vanity
 * account number, which costs a fee.
 */
export function ChooseAccount({ priceRef }: { priceRef: Ref<PriceHandle> }) {
  const dispatch = useAppDispatch()
  const account = useAppSelector(state => state.saleFlowState.account)
  // The state field is spelt `isBeatifulAccount`, unlike the action `setBeautifulAccount`, so a
  // text search for one spelling misses the other.
  const isBeautiful = useAppSelector(state => state.saleFlowState.isBeatifulAccount)
  // Costs are shown at first, and the choice is lost when this page unmounts.
  const [isShowCost, setIsShowCost] = useState(true)
  // Selects between display and search. With a fixed number, `AccountInfoPrice` gets no
  // `inputPriceRef`, which makes its fee read-only. `priceRef` goes only to `NumberSearch`, so
  // this branch passes it to nothing, and the owner of the ref must allow for it being empty.
  const isFixed = isNumberFixed(account)

  // Without a fixed number, page 0 of the pager is an empty view, because the user has nothing to
  // pick for a normal account. Page 1 holds the search, so the order of the pager's children must
  // match the numbers given to `page`.
  return (
    <AppView style={styles.page}>
      <AppView style={styles.bar}>
        <TextInputAnimation editable={false} label="Loại tiền" style={styles.currency} value="VND" />
        <AppCheckBox
          disabled={isFixed}
          onPress={() => setIsShowCost(!isShowCost)}
          status={isShowCost ? 'checked' : 'unchecked'}
        >
          {translate('show_cost')}
        </AppCheckBox>
        <AppText boldOrLight="bold">{translate('choose_account_type')}</AppText>
        <AppRadioButtonGroup
          onValueChange={kind => dispatch(setBeautifulAccount(kind === 'beautiful'))}
          style={styles.kinds}
          value={isBeautiful ? 'beautiful' : 'normal'}
        >
          <AppRadioButton disabled={isFixed} value="normal">
            {translate('normal_account')}
          </AppRadioButton>
          <AppRadioButton disabled={isFixed} value="beautiful">
            {translate('beautiful_account')}
          </AppRadioButton>
        </AppRadioButtonGroup>
      </AppView>
      {isFixed ? (
        isBeautiful ? (
          <AccountInfoPrice />
        ) : (
          <CompWrapper title={translate('account_info')}>
            <TextInputAnimation
              editable={false}
              label={translate('account_number')}
              style={styles.number}
              value={account.accountNumber ?? ''}
            />
          </CompWrapper>
        )
      ) : (
        // `Pager` keeps the search results while they are hidden.
        <Pager lazy page={isBeautiful ? 1 : 0}>
          <AppView />
          <NumberSearch isShowCost={isShowCost} priceRef={priceRef} />
        </Pager>
      )}
    </AppView>
  )
}

const styles = StyleSheet.create({
  bar: {
    alignItems: 'center',
    backgroundColor: colors.white,
    borderRadius: radii.card,
    flexDirection: 'row',
    gap: spacing.lg,
    padding: spacing.normal,
  },
  currency: { width: 100 },
  kinds: { flexDirection: 'row', gap: spacing.normal },
  number: { maxWidth: 400 },
  page: { flex: 1, gap: spacing.normal },
})
