/*
 * Runs the four-step wizard, from loading its data to saving changes before the user leaves.
 * `loadRequest` fetches the saved request and the customer, and `Wizard` puts both into the store
 * before the steps mount, because they read it for their initial state. `Steps` owns the unsaved
 * edits and the documents and passes the same objects to each step. Closing the wizard clears the
 * store slice, and a response that arrives later is dropped.
 */
import { type RouteProp, useRoute } from '@react-navigation/native'
import { useId, useState } from 'react'
import { StyleSheet } from 'react-native'
import type { Permission } from '#/api/loginTypes'
import { useLoad } from '#/api/useLoad'
import { AppView } from '#/components/basics/AppView'
import { errorDialog } from '#/components/dialogs/errorDialog'
import { AppViewWithErrorAndLoading } from '#/components/feedback/AppViewWithErrorAndLoading'
import { AppViewWithFullScreenLoading } from '#/components/feedback/AppViewWithFullScreenLoading'
import { useSaveBeforeLeaving } from '#/components/feedback/useSaveBeforeLeaving'
import { Header } from '#/components/headers/Header'
import { AppStepIndicator } from '#/components/tabs/AppStepIndicator'
import { Pager } from '#/components/tabs/Pager'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { colors, spacing } from '#/theme/tokens'
import type { RootRoutes } from '#/utils/navigation'
import { useEffectOnce } from '#/utils/useEffectOnce'
import { useIsMounted } from '#/utils/useIsMounted'
import { RequestEdits } from './RequestEdits'
import { StepCompany } from './StepCompany'
import { StepIdentifyCard } from './StepIdentifyCard'
import type { StepProps } from './StepPage'
import { StepPreview } from './StepPreview'
import { StepUpload } from './StepUpload'
import { upgradeCardApi } from './upgradeCardApi'
import { clearState, setCustomerInfo, setLoadingInfo, setSavedInfo } from './upgradeCardSlice'
import { useCardPermission } from './useCardPermission'
import { useDocuments } from './useDocuments'

type Params = NonNullable<RootRoutes['UpgradeCard']>

/**
 * When a saved card-linking request is opened, the app waits this many milliseconds before it loads the
 * customer.
 */
const CUSTOMER_DELAY = 250

/**
 * The labels are in the same order as the pages in `Steps`, and `tabIndex` counts through both
 * from 0 to 3. A new step needs an entry in both places.
 */
const steps = ['Thông tin\ndoanh nghiệp', 'Thông tin\nđịnh danh thẻ', 'Upload giấy tờ', 'Xác nhận']

/** Wizard for a request to link bank cards to a business customer. */
export function UpgradeCard() {
  const params = useRoute<RouteProp<RootRoutes, 'UpgradeCard'>>().params ?? {}
  // The key restarts the wizard for another customer or card-linking request.
  return <Wizard key={JSON.stringify(params)} params={params} />
}

function Wizard({ params }: { params: Params }) {
  const dispatch = useAppDispatch()
  const permission = useCardPermission()
  const isWaiting = useAppSelector(state => state.upgradeCardSlice.loadingInfo)
  const [tabIndex, changeTab] = useState(0)

  // Use a new key each time the wizard opens. Otherwise, `useLoad` could wait for the previous wizard's
  // response, which is discarded, and this wizard would get no data.
  const visit = useId()
  const isOpen = useIsMounted()
  const { loading, errorString, retryPress } = useLoad({
    key: ['upgradeCard', visit],
    load: () => loadRequest(params, permission),
    // The pair arrives in the order of the `Promise.all` in `loadRequest`: the request first, then
    // the customer.
    store: ([request, customer]) => {
      // A closed wizard has already cleared the store. Without this check, its late response would
      // fill the store again, possibly while another customer's wizard is open.
      if (!isOpen()) return
      dispatch(setSavedInfo(request))
      dispatch(setCustomerInfo(customer))
      // Comes last because it ends the waiting state that hides the steps. By then, the request
      // and the customer are both in the store.
      dispatch(setLoadingInfo(false))
    },
  })
  // Opening the wizard does nothing here. The returned function is the cleanup that empties the
  // store slice when the wizard closes.
  useEffectOnce(() => () => {
    dispatch(clearState())
  })

  return (
    <AppView style={styles.screen}>
      <Header title="Bán hàng/ Mở tài khoản thanh toán và định danh thẻ cho khách hàng doanh nghiệp" />
      <AppStepIndicator
        currentPosition={tabIndex}
        customStyles={{ finishedColor: colors.primary }}
        labels={steps}
        stepCount={steps.length}
      />
      <AppViewWithErrorAndLoading
        errorString={errorString}
        // The wizard's steps take their initial state from the store, so wait until it is filled.
        loading={loading || (isWaiting && !errorString)}
        retryPress={retryPress}
        style={styles.steps}
        styleError={styles.steps}
        styleLoading={styles.steps}
      >
        <Steps changeTab={changeTab} tabIndex={tabIndex} />
      </AppViewWithErrorAndLoading>
    </AppView>
  )
}

function Steps(currentStep: Pick<StepProps, 'tabIndex' | 'changeTab'>) {
  // The initializer creates one `RequestEdits` and keeps it across renders. Creating it directly
  // in the body would give a new object on each render and lose track of unsaved edits.
  const [edits] = useState(() => new RequestEdits())
  const [isLeaving, setIsLeaving] = useState(false)
  // Kept here and not in `StepUpload`, because the preview and the check before leaving need the
  // documents too.
  const documents = useDocuments()
  useSaveBeforeLeaving({
    isSaved: () => edits.isSaved() && !documents.isPending,
    save: async () => {
      // Documents come first. If their changes fail, this returns false without waiting for the
      // edits. It returns true only after both are done.
      const areDocumentsSaved = await documents.waitForChanges()
      if (areDocumentsSaved) await edits.waitUntilSaved()
      return areDocumentsSaved
    },
    isLoading: isLeaving,
    setIsLoading: setIsLeaving,
    createErrorDialog: message => errorDialog(message, 'Có lỗi xảy ra'),
  })

  const step = { ...currentStep, edits, documents }
  return (
    <AppViewWithFullScreenLoading isLoading={isLeaving}>
      <Pager page={currentStep.tabIndex}>
        {[
          <StepCompany {...step} key="company" />,
          <StepIdentifyCard {...step} key="cards" />,
          <StepUpload {...step} key="documents" />,
          <StepPreview {...step} key="preview" />,
        ]}
      </Pager>
    </AppViewWithFullScreenLoading>
  )
}

function loadRequest(params: Params, permission: Permission) {
  const { textSearch = '', typeSearch, code, taxCode = '', customerCode = '' } = params
  // A search fills just one of the two fields: `typeSearch` 'mst' with `textSearch` '123' gives
  // `taxCode` '123' and an empty `customerCode`. Without `typeSearch`, both values come from the
  // route parameters.
  const customer = typeSearch
    ? {
        taxCode: typeSearch === 'mst' ? textSearch : '',
        customerCode: typeSearch === 'code' ? textSearch : '',
      }
    : { taxCode, customerCode }
  // A function and not a started request, so that the call can be postponed when there is a
  // `code`.
  const loadCustomer = () => upgradeCardApi.fetchCustomerInfo({ ...customer, ...permission })
  // Both parts start together, so the delay counts from the start and not from the arrival of the
  // request's details. Without a `code`, the request is an empty object and the customer loads at
  // once. If either part fails, the whole load fails.
  return Promise.all([
    code ? upgradeCardApi.getDetailIdentificationInfo({ code, ...permission }) : {},
    code ? new Promise(resolve => setTimeout(resolve, CUSTOMER_DELAY)).then(loadCustomer) : loadCustomer(),
  ])
}

const styles = StyleSheet.create({
  screen: {
    backgroundColor: colors.clearBlue,
    flex: 1,
    gap: spacing.md,
    paddingBottom: spacing.normal,
    paddingHorizontal: spacing.normal,
  },
  steps: { flex: 1 },
})
