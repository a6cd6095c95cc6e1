/*
 * Draws a two-column picker: length checkboxes and a digit search on the left, and the fee panel,
 * length tabs and result lists on the right. Ticking and typing change local state only; a request
 * goes out once `search` copies that state into `criteria`, which is part of the `useLoad` key.
 * The reply holds one group per length, and each group feeds its own page of the pager after being
 * sorted on the client. Choosing a number puts it in the store and moves the focus to the fee
 * field.
 */
import { type Ref, useRef, useState } from 'react'
import { StyleSheet, type TextInput } from 'react-native'
import { useLoad } from '#/api/useLoad'
import { AppView } from '#/components/basics/AppView'
import { AppButton } from '#/components/buttons/AppButton'
import { Chip } from '#/components/buttons/Chip'
import { CompWrapper } from '#/components/cards/CompWrapper'
import { AppCheckBox } from '#/components/fields/AppCheckBox'
import { AppScrollView } from '#/components/scrolling/AppScrollView'
import { Pager } from '#/components/tabs/Pager'
import { translate } from '#/i18n/translate'
import { useAppDispatch } from '#/store/hooks'
import { colors, radii, spacing } from '#/theme/tokens'
import type { PriceHandle } from '../pageHandles'
import { saleFlowApi } from '../saleFlowApi'
import { setAccountPriceInput, setSelectedAccount } from '../saleFlowSlice'
import type { OfferedNumber } from '../saleFlowTypes'
import { AccountInfoPrice } from './AccountInfoPrice'
import { FindAccount } from './FindAccount'
import { ListAccount } from './ListAccount'
import { sortByPrice } from './sortByPrice'

/**
 * The order sets both the tab order and the pager index, because the page is looked up with
 * `indexOf`: '12' is page 1. The values stay strings since they are compared with `accountLength`
 * in the reply and with the ticked `lengths`.
 */
const listAccLength = ['13', '12', '10', '9']

type Props = { isShowCost: boolean; priceRef: Ref<PriceHandle> }

/** Search for available vanity account numbers, by their length and digits. */
export function NumberSearch({ isShowCost, priceRef }: Props) {
  const dispatch = useAppDispatch()
  // Handed to `AccountInfoPrice`, so that `choose` can focus the fee field.
  const inputPrice = useRef<TextInput>(null)
  // Account number lengths that the user has selected.
  const [lengths, setLengths] = useState(['13'])
  const [expectedString, setExpectedString] = useState('')
  // Stays empty until a search or a tap on a tab. Until then no chip is highlighted, while `shown`
  // falls back to '13' so that the pager and the sort button still have a length to work on.
  const [tab, setTab] = useState('')
  const shown = tab || '13'
  /** Account numbers of these lengths are sorted by price, highest first. */
  const [descending, setDescending] = useState<string[]>([])
  const isDescending = descending.includes(shown)
  // Undefined until the first search, which keeps the request disabled. Later edits to the
  // checkboxes or digits leave the current results alone.
  const [criteria, setCriteria] = useState<{ accountLength: string; expectedString: string; at: number }>()

  const { data, ...load } = useLoad({
    key: ['beautifulAccount', criteria],
    load: () => saleFlowApi.beautifulAccount(criteria?.accountLength ?? '', criteria?.expectedString ?? ''),
    enabled: criteria !== undefined,
  })
  // Ticking 13 and then 10 sends '13;10'. The time in `at` makes each search a new key, so
  // pressing reload with unchanged input still asks for fresh numbers.
  const search = () => setCriteria({ accountLength: lengths.join(';'), expectedString, at: Date.now() })

  // The typed fee belonged to the previously chosen number, so it is cleared before the field gets
  // the focus.
  const choose = (number: OfferedNumber) => {
    dispatch(setSelectedAccount(number))
    dispatch(setAccountPriceInput(''))
    inputPrice.current?.focus()
  }

  return (
    <AppView style={styles.columns}>
      <AppScrollView
        contentContainerStyle={styles.cards}
        showsVerticalScrollIndicator={false}
        style={styles.search}
      >
        <CompWrapper title="Chọn tài khoản với độ dài">
          {listAccLength.map(length => (
            <AppCheckBox
              key={length}
              onPress={() => setLengths(toggle(lengths, length))}
              status={lengths.includes(length) ? 'checked' : 'unchecked'}
            >
              {translate(`account_length_${length}`)}
            </AppCheckBox>
          ))}
        </CompWrapper>
        <FindAccount
          expectedString={expectedString}
          lengths={lengths}
          onChangeText={setExpectedString}
          onSearch={longest => {
            // `search` reads the lengths and digits but not the tab, so switching the tab first
            // does not affect the request.
            setTab(longest)
            search()
          }}
        />
      </AppScrollView>
      <AppView style={styles.numbers}>
        <AccountInfoPrice inputPriceRef={inputPrice} ref={priceRef} />
        <AppView style={styles.bar}>
          <AppView role="tablist" style={styles.tabs}>
            {listAccLength.map(length => (
              <Chip
                aria-selected={length === tab}
                chosen={length === tab}
                disabled={!lengths.includes(length) || expectedString.length > Number(length)}
                key={length}
                onPress={() => setTab(length)}
                role="tab"
              >
                {translate(`account_length_${length}`)}
              </Chip>
            ))}
          </AppView>
          <AppButton accessibilityLabel="Tải lại" icon="refresh" mode="quiet" onPress={search} />
          <AppButton
            accessibilityLabel="Sắp xếp theo phí"
            disabled={!isShowCost}
            icon={isDescending ? 'sort-descending' : 'sort-ascending'}
            mode="quiet"
            onPress={() => setDescending(toggle(descending, shown))}
          />
        </AppView>
        <Pager page={listAccLength.indexOf(shown)}>
          {listAccLength.map(length => (
            <ListAccount
              {...load}
              isShowCost={isShowCost}
              key={length}
              numbers={sortByPrice(
                data?.find(({ accountLength }) => accountLength === length)?.accountList ?? [],
                descending.includes(length),
              )}
              onChoose={choose}
              retryPress={search}
            />
          ))}
        </Pager>
      </AppView>
    </AppView>
  )
}

/**
 * Returns a new array, which React needs to notice the change. Added items go last: ['13'] with
 * '10' gives ['13', '10'], and toggling '13' then leaves ['10'].
 */
const toggle = (items: string[], item: string) =>
  items.includes(item) ? items.filter(other => other !== item) : [...items, item]

const styles = StyleSheet.create({
  bar: {
    backgroundColor: colors.white,
    borderRadius: radii.card,
    flexDirection: 'row',
    gap: spacing.sm,
    padding: spacing.sm,
  },
  cards: { gap: spacing.normal },
  columns: { flex: 1, flexDirection: 'row', gap: spacing.normal },
  numbers: { flex: 3, gap: spacing.normal },
  search: { flex: 1 },
  tabs: { flex: 1, flexDirection: 'row', gap: spacing.sm },
})
