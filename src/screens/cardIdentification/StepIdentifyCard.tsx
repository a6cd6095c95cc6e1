/*
 * Collects the releaser, the payment account, the deduction rate and the card fields, and hands
 * them to `saveDraft` as one request. The local state starts from `saveInfo` in the store, so the
 * store must be filled before this step mounts. The buttons don't submit directly: they only
 * record `pressed`, and an effect calls `finishPress` once no serial number is being checked.
 * `finishPress` then decides from the latest form state whether to submit.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { useLoad } from '#/api/useLoad'
import { AppViewWithFullScreenLoading } from '#/components/feedback/AppViewWithFullScreenLoading'
import { useAppSelector } from '#/store/hooks'
import { convertString, isSameText } from '#/utils/empty'
import { isComplete } from './cardForms'
import { InfoIdentificationCard } from './InfoIdentificationCard'
import { InfoReleaserCCV } from './InfoReleaserCCV'
import { StatusAction } from './StatusAction'
import { StepPage, type StepProps } from './StepPage'
import { upgradeCardApi } from './upgradeCardApi'
import { useCardForms } from './useCardForms'
import { useCardPermission } from './useCardPermission'
import { useSaveDraft } from './useSaveDraft'

/** Second step of the wizard: the bank cards to link to the customer's accounts. */
export function StepIdentifyCard({ tabIndex, changeTab, edits }: StepProps) {
  const { customerInfo, saveInfo } = useAppSelector(state => state.upgradeCardSlice)
  // `submit` gives all cards the same deduction rate and payment account, so the first saved card
  // is enough to restore both.
  const [firstCard] = saveInfo.accounts ?? []
  const [user, setUser] = useState(() => convertString(saveInfo.releaserId))
  // `||` also replaces an empty rate with 'F'. An empty payment account stays empty and keeps
  // `isReady` false until the user picks one.
  const [deductionRate, setDeductionRate] = useState(firstCard?.deductionRate || 'F')
  const [paymentAccount, setPaymentAccount] = useState(firstCard?.paymentAccount ?? '')
  const cards = useCardForms()
  const listAccount = useAccounts()
  const saveDraft = useSaveDraft(edits)
  const [pressed, setPressed] = useState<'save' | 'next'>()

  const submit = (showsResult: boolean) => {
    // If no releaser matches, `releaserId` becomes undefined and the other releaser fields become
    // empty strings, so the details of an earlier releaser in `saveInfo` are overwritten.
    const releaser = customerInfo.listReleaser.find(({ id }) => isSameText(id, user))
    saveDraft(
      {
        ...saveInfo,
        releaserId: releaser?.id,
        releaserUserId: releaser?.userId ?? '',
        releaserName: releaser?.userName ?? '',
        releaserIdNumber: releaser?.identityNo ?? '',
        releaserIdIssueDate: releaser?.dateIssue ?? '',
        releaserIdIssueAddress: releaser?.placeIssue ?? '',
        releaserPhone: releaser?.phone ?? '',
        releaserEmail: releaser?.email ?? '',
        taxcode: customerInfo.registrationNumber ?? '',
        customercode: customerInfo.customerCode ?? '',
        accountDTOS: cards.forms.map(form => ({
          ...form.card,
          validate: isComplete(form),
          code: saveInfo.code ?? '',
          deductionRate,
          paymentAccount,
        })),
      },
      showsResult,
    )
  }
  // `isComplete` ignores a field's old error while the field is edited or checked. This can
  // therefore be true during a check and turn false when the result arrives.
  const isReady = user !== '' && paymentAccount !== '' && cards.forms.every(isComplete)
  const isChecking = cards.forms.some(({ checkState }) => checkState.cardSerial === 'checking')
  const finishPress = useEffectEvent(() => {
    // Clear the press first, so that it is used up even if the form is incomplete. `pressed` keeps
    // its value from this render, so the lines below can still read it.
    setPressed(undefined)
    // If the check has found an error, the user stays on this step and nothing is saved.
    if (!isReady) return
    if (pressed === 'next') changeTab(tabIndex + 1)
    submit(pressed === 'save')
  })
  // Pressing a button moves the focus out of the serial number field, which starts a check on the server.
  // Wait for the result of this check.
  useEffect(() => {
    if (pressed && !isChecking) finishPress()
  }, [pressed, isChecking])

  return (
    <StepPage
      bar={
        <StatusAction
          backTab={changeTab}
          isDisable={!isReady}
          nextTab={() => setPressed('next')}
          onSave={() => setPressed('save')}
          status={customerInfo.status}
          tabIndex={tabIndex}
        />
      }
    >
      <InfoReleaserCCV
        deductionRate={deductionRate}
        listAccount={listAccount}
        listUser={customerInfo.listReleaser}
        paymentAccount={paymentAccount}
        setDeductionRate={setDeductionRate}
        setPaymentAccount={setPaymentAccount}
        setUser={setUser}
        user={user}
      />
      {cards.forms.map((item, index) => (
        <InfoIdentificationCard
          cards={cards}
          index={index}
          item={item}
          key={item.card.position}
          listAccount={listAccount}
        />
      ))}
      <AppViewWithFullScreenLoading isLoading={pressed !== undefined && isChecking} />
    </StepPage>
  )
}

/** Returns the customer's accounts as picker options, or an empty array until they have loaded. */
function useAccounts() {
  const customerId = useAppSelector(state => state.upgradeCardSlice.customerInfo.customerCode) ?? ''
  const permission = useCardPermission()
  const { data } = useLoad({
    key: ['cardAccounts', customerId],
    load: () => upgradeCardApi.fetchCustomerAccount({ customerId, ...permission }),
  })
  // Only the first entry of the response is read. An empty response gives no options.
  const accounts = data?.data[0]?.accountInfos ?? []
  return accounts.map(({ accountNumber }) => ({ key: accountNumber, text: accountNumber }))
}
