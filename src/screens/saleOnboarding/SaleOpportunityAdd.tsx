/*
 * Lets the user find a customer by division and code, fill in an opportunity for that customer and
 * save it. The search criteria are local state, while the entered opportunity is a draft in the
 * store that `NewOpportunityCards` and the save action share. A search takes a snapshot of the
 * criteria, and its result decides whether the cards or a "not found" notice appears. Saving first
 * checks the draft for required fields, then creates the opportunity and marks the opportunity
 * list for reloading.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import type { BlockInfo } from '#/api/loginTypes'
import { useLoad } from '#/api/useLoad'
import { customerApi } from '#/company/data/customerApi'
import { AppImage } from '#/components/basics/AppImage'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppButton } from '#/components/buttons/AppButton'
import { CardTitle } from '#/components/cards/CardTitle'
import { AppViewWithErrorAndLoading } from '#/components/feedback/AppViewWithErrorAndLoading'
import { AppTextInput } from '#/components/fields/AppTextInput'
import { translate } from '#/i18n/translate'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { COLORS, colors, radii, spacing, type } from '#/theme/tokens'
import { aesHelper } from '#/utils/aesHelper'
import { AppImages } from '#/utils/images'
import { useEffectOnce } from '#/utils/useEffectOnce'
import { CodePicker } from './CodePicker'
import { NewOpportunityCards } from './NewOpportunityCards'
import { newOpportunity } from './newOpportunity'
import { findCustomer } from './OpportunityCustomerCard'
import { saleOpportunityAddSlice } from './opportunityDraftSlices'
import { RecordScreen } from './RecordScreen'
import { saleOpportunityApi } from './saleOpportunityApi'
import { saleOpportunitySlice } from './saleOpportunitySlice'
import type { OpportunityCustomer } from './saleTypes'
import { codeOf } from './useBranchRm'
import { useRecordActions } from './useRecordActions'
import { useRuleScope } from './useRuleScope'

const { clearDraft, setDraft } = saleOpportunityAddSlice.actions
const { setReload } = saleOpportunitySlice.actions

/** A search for a customer. `time` makes every search unique, so that repeating one sends a new request. */
type CustomerQuery = { block: string; code: string; time: number }

/** Screen for creating an opportunity. The user first searches for a customer. */
export function SaleOpportunityAdd() {
  const dispatch = useAppDispatch()
  const scope = useRuleScope()
  const blocks = useAppSelector(state => state.saleOpportunityState.lstDivisionCode)
  // An empty `block` means that the user hasn't picked a division. The default is worked out in
  // `query` instead of being stored here, because the divisions may arrive after the first render.
  const [typed, setTyped] = useState({ block: '', code: '' })
  /** True if the user has changed the search criteria since the last search. */
  const [isChanged, setIsChanged] = useState(false)
  const [searched, setSearched] = useState<CustomerQuery>()
  // `found` has three states: undefined before there is a result, null if no customer matches, and
  // an object if one does. The checks below depend on telling undefined from null.
  const { data: found, ...load } = useLoad({
    key: ['customerOfBlock', searched],
    load: () => findCustomerOf(searched),
    enabled: searched !== undefined,
  })
  const { save, ...saving } = useCreateOpportunity(found)
  // The draft outlives the screen in the store, so it is cleared on leaving. Otherwise the next
  // new opportunity would start with these values.
  useEffectOnce(() => () => {
    dispatch(clearDraft())
  })

  // Falls back to the first division: with nothing picked and divisions A and B, `block` becomes
  // "A".
  const query = { ...typed, block: typed.block || (blocks[0]?.code ?? '') }
  // `query.block`, the selected division, is empty while the divisions are loading.
  const isReady = !!query.code && !!query.block && !load.loading && (!found || isChanged)
  // Reachable just while `isReady` holds. After a hit, that requires changed criteria, but a
  // failed or empty search can be repeated as it is. The draft is cleared first, so that the
  // branch, RM and products entered for one customer don't carry over to the next.
  const find = () => {
    dispatch(clearDraft())
    setIsChanged(false)
    // Stores a copy, so typing afterwards neither starts a request nor replaces the customer on
    // screen. Saving uses that found customer, not the text in the fields.
    setSearched({ ...query, time: Date.now() })
  }
  // An error of the rule scope takes precedence over the state of the search, and brings its own
  // retry. Otherwise, retrying repeats the search with the current criteria.
  return (
    <RecordScreen
      actions={
        <AppButton disabled={!found || saving.isDone} onPress={save}>
          {translate('save')}
        </AppButton>
      }
      busy={saving.busy}
      record={
        <AppViewWithErrorAndLoading
          {...(scope.errorString ? scope : { ...load, retryPress: isReady ? find : undefined })}
          style={styles.result}
          styleError={[styles.card, styles.box]}
          styleLoading={[styles.card, styles.box]}
        >
          {found && <NewOpportunityCards code={found.code} customer={found.customer} />}
          {found === null && <CustomerNotFound />}
        </AppViewWithErrorAndLoading>
      }
      failedSaves={saving.failedSaves}
      title={translate('add_new_opportunity')}
    >
      <CustomerSearch
        asked={query}
        blocks={blocks}
        onChange={part => {
          setTyped({ ...typed, ...part })
          // Set without comparing values, so retyping the same code also allows a new search.
          setIsChanged(true)
        }}
        onFind={isReady ? find : undefined}
      />
    </RecordScreen>
  )
}

/** The customer that was found. The code of the customer's RM (`manager`) may still be loading. */
type Found = { code: string; customer: OpportunityCustomer; manager: Promise<string> }

/** Finds a customer by code. Returns null if there is no such customer in the division `block`. */
async function findCustomerOf({ block = '', code = '' }: Partial<CustomerQuery> = {}): Promise<Found | null> {
  const customer = await findCustomer(code)
  // A customer of another division, or one without `systemInfo`, gives the same null as an unknown
  // code, so the user sees the same notice.
  if (!customer || customer.systemInfo?.accountType !== block) return null
  // Deliberately not awaited here: the cards can appear at once, and saving waits for the promise
  // instead.
  const manager = customerApi.rmManagement(aesHelper.encryptCustomerCode(code))
  // A failed lookup becomes an empty code, so it doesn't block saving. The handler is attached
  // right away, which also prevents an unhandled rejection if the user never saves.
  return { code, customer, manager: manager.then(codeOf).catch(() => '') }
}

function useCreateOpportunity(found: Found | null | undefined) {
  const dispatch = useAppDispatch()
  const draft = useAppSelector(saleOpportunityAddSlice.selectSlice)
  const scope = useAppSelector(state => state.saleOpportunityState)
  const { busy, isDone, finish } = useRecordActions()
  // A counter and not a flag, because `RecordScreen` scrolls when the value changes: a second
  // failed save goes from 1 to 2 and scrolls again. The initial 0 is falsy and causes no
  // scrolling.
  const [failedSaves, setFailedSaves] = useState(0)

  const save = () => {
    const isEmpty = {
      branch: !draft.oppBranchValue,
      rm: !draft.oppRmValue,
      products: !draft.listProductView.length,
    }
    // Reports one field at a time, in this order. With a branch chosen but neither RM nor
    // products, the result is 'rm'.
    const missingField = (['branch', 'rm', 'products'] as const).find(field => isEmpty[field])
    // Dispatched even if nothing is missing, since undefined removes the mark left by an earlier
    // failed save.
    dispatch(setDraft({ missingField }))
    if (missingField) setFailedSaves(failedSaves + 1)
    if (missingField || !found) return
    finish({
      // The RM's code is awaited inside `call`, so the wait is part of the action that `finish`
      // runs.
      call: async () =>
        saleOpportunityApi.addNewOpportunity(
          newOpportunity(found.customer, draft, await found.manager, scope),
        ),
      onDone: () => dispatch(setReload('all')),
      toastText: translate('create_oppotunity_success'),
    })
  }
  return { save, busy, isDone, failedSaves }
}

type SearchProps = {
  /**
   * The criteria with the default division filled in, so the picker shows it before the user
   * chooses one.
   */
  asked: { block: string; code: string }
  blocks: BlockInfo[]
  onChange: (part: Partial<SearchProps['asked']>) => void
  /** Starts the search. If omitted, the search button is disabled. */
  onFind?: () => void
}

/**
 * Without `onFind`, submitting from the keyboard does nothing either, so both ways of starting a
 * search follow the same condition.
 */
function CustomerSearch({ asked, blocks, onChange, onFind }: SearchProps) {
  return (
    <AppView style={styles.card}>
      <CardTitle title={translate('check_info')} />
      <AppView style={styles.search}>
        <CodePicker
          label={translate('select_block')}
          onChange={block => onChange({ block })}
          options={blocks.map(item => ({ code: item.code, name: item.code }))}
          value={asked.block}
        />
        <AppTextInput
          isSearch
          label={translate('customer_code')}
          maxLength={200}
          mode="outlined"
          onChangeText={text => onChange({ code: text.trim() })}
          onSubmitEditing={onFind}
          style={styles.code}
          value={asked.code}
        />
        <AppButton disabled={!onFind} onPress={onFind}>
          {translate('check_info')}
        </AppButton>
      </AppView>
    </AppView>
  )
}

function CustomerNotFound() {
  return (
    <AppView style={[styles.card, styles.box, styles.notFound]}>
      <AppImage resizeMode="contain" source={AppImages.IC_NOT_FOUND} style={styles.picture} />
      <AppText style={styles.text}>{translate('customer_not_found')}</AppText>
    </AppView>
  )
}

/**
 * `box` gives the loading, error and "not found" states the same height, so the area doesn't jump
 * between them.
 */
const styles = StyleSheet.create({
  box: { height: 250 },
  card: { backgroundColor: colors.white, borderRadius: radii.card },
  code: { ...type.body, flex: 2 },
  notFound: { alignItems: 'center', gap: spacing.normal, justifyContent: 'center' },
  picture: { height: 150, width: 150 },
  result: { gap: spacing.normal },
  search: { flexDirection: 'row', gap: spacing.normal, padding: spacing.normal },
  text: { color: COLORS.labelTextColor, textAlign: 'center' },
})
