/*
 * Loads the user's branches, the customer and the request separately, merges the last two in
 * `summaryOf` and shows them through `CardRequestSummary`. A user with at least one branch counts
 * as a manager and gets `StatusAction`, whose buttons lead to `decide`. A successful decision
 * opens a dialog that is given `close`, which leaves the screen and reloads the requests. A failed
 * one keeps the screen open, shows the reason and refreshes the request.
 */
import { type RouteProp, useRoute } from '@react-navigation/native'
import { StyleSheet } from 'react-native'
import type { AppError } from '#/api/appError'
import { useLoad } from '#/api/useLoad'
import { AppView } from '#/components/basics/AppView'
import { useDialog } from '#/components/dialogs/AppDialogProvider'
import { errorDialog } from '#/components/dialogs/errorDialog'
import { infoDialog } from '#/components/dialogs/infoDialog'
import { AppViewWithErrorAndLoading } from '#/components/feedback/AppViewWithErrorAndLoading'
import { AppViewWithFullScreenLoading } from '#/components/feedback/AppViewWithFullScreenLoading'
import { useSave } from '#/components/feedback/useSave'
import { Header } from '#/components/headers/Header'
import { useAppDispatch } from '#/store/hooks'
import { colors, spacing } from '#/theme/tokens'
import { formatMoment } from '#/utils/dates'
import { convertString, getValue, isSameText } from '#/utils/empty'
import { type RootRoutes, useAppNavigation } from '#/utils/navigation'
import { publish } from '#/utils/pubSub'
import { CardRequestSummary } from './CardRequestSummary'
import { reloadRequests } from './pendingRequests'
import { StatusAction } from './StatusAction'
import { StepPage } from './StepPage'
import { upgradeCardApi } from './upgradeCardApi'
import type { CardCustomerInfo, CardIdentificationRequest } from './upgradeCardTypes'
import { useCardPermission } from './useCardPermission'

/**
 * Detail screen of a card-linking request. Managers can approve or reject a request that waits for approval.
 */
export function DetailIdentificationVisa() {
  const { params } = useRoute<RouteProp<RootRoutes, 'DetailIdentificationVisa'>>()
  // Parameters that are missing become empty strings, which the loads below send as they are.
  const { code = '', taxCode = '', customerCode = '' } = params ?? {}
  const navigation = useAppNavigation()
  const dispatch = useAppDispatch()
  const { showDialog } = useDialog()
  const permission = useCardPermission()
  const { busy, save } = useSave()

  const branches = useLoad({
    key: ['cardBranches', code],
    load: () => upgradeCardApi.getBranchByUser(permission),
  })
  // All three route values are in the key because the customer is looked up by tax code and
  // customer code, for this one request.
  const customer = useLoad({
    key: ['cardCustomer', code, taxCode, customerCode],
    load: () => upgradeCardApi.fetchCustomerInfo({ taxCode, customerCode, ...permission }),
  })
  const detail = useLoad({
    key: ['cardRequest', code],
    load: () => upgradeCardApi.getDetailIdentificationInfo({ code, ...permission }),
  })
  // The order sets which error is shown: `findLast` prefers the request's error, then the
  // customer's, then the branches'. If the branches and the request both fail, the user reads the
  // request's error.
  const loads = [branches, customer, detail]
  // False until the branches have arrived, and also if they fail to load, so the decision buttons
  // stay hidden until then.
  const isManager = !!branches.data?.length

  // Passed to the success dialogs instead of being called directly, so that the message can be
  // read before the screen goes away.
  const close = () => {
    navigation.goBack()
    dispatch(reloadRequests)
  }
  const decide = (approved: boolean, note: string) =>
    save({
      // The code comes from the loaded request and not from the route, so the decision applies to
      // the request on display.
      call: () =>
        upgradeCardApi.approveIdentification({
          approved,
          code: detail.data?.code ?? '',
          note,
          ...permission,
        }),
      // `close` isn't used here: the manager stays on the screen and sees the request's refreshed
      // status.
      onError: (_, error) => {
        showDialog(errorDialog(reasonOf(error), 'Đã có lỗi xảy ra'))
        // Another manager may have approved or rejected the request already.
        detail.refresh()
        // Subscribers must use this exact spelling, including the lowercase `i`.
        publish('RELOAD_LiST_IDENTIFICATION_VISA')
      },
      // An approval shows the server's message under a fixed title, while a rejection shows a
      // fixed text and ignores the response.
      next: response =>
        showDialog(
          approved
            ? infoDialog(response.message, close, 'Phê duyệt thành công!')
            : infoDialog('Từ chối thành công!', close),
        ),
    })

  // Only the request's own loading state hides the page. The customer's data and the manager's
  // buttons can therefore appear a little later, and the title then changes too.
  return (
    <AppViewWithFullScreenLoading isLoading={busy} textLoading="Xin vui lòng đợi...">
      <AppView style={styles.screen}>
        <Header
          title={`Bán hàng/ ${isManager ? 'Phê duyệt' : 'Thông tin'} định danh thẻ cho khách hàng doanh nghiệp`}
        />
        <AppViewWithErrorAndLoading
          errorString={loads.findLast(({ errorString }) => errorString)?.errorString}
          loading={detail.loading}
          retryPress={() => {
            // Retries all three loads, since the single error on screen may hide another one.
            for (const { retryPress } of loads) retryPress()
          }}
          style={styles.body}
          styleError={styles.body}
          styleLoading={styles.body}
        >
          <StepPage
            bar={
              isManager && (
                <StatusAction
                  isManager
                  onApprove={() => decide(true, '')}
                  onReject={reason => decide(false, reason)}
                  status={detail.data?.status}
                />
              )
            }
          >
            <CardRequestSummary {...summaryOf(detail.data, customer.data)} />
          </StepPage>
        </AppViewWithErrorAndLoading>
      </AppView>
    </AppViewWithFullScreenLoading>
  )
}

/** Returns the `message` from the server's response or, if there is none, the error's own message. */
const reasonOf = ({ errorData, message }: AppError) =>
  convertString(getValue(errorData, 'message', '')) || message || 'Vui lòng thử lại!'

/**
 * Combines a saved card-linking request with its customer's data. Values saved with the request take
 * precedence.
 */
function summaryOf(request: CardIdentificationRequest = {}, info: Partial<CardCustomerInfo> = {}) {
  // Split off because the summary's `customer` excludes the list; just the matching entry is
  // needed.
  const { listReleaser, ...customer } = info
  // Undefined if the list is missing or has no match. The releaser is then described by the values
  // saved with the request alone.
  const releaser = listReleaser?.find(({ id }) => isSameText(id, request.releaserId))
  // `||` makes an empty saved text fall back as well: a `customername` of '' gives the customer's
  // `customerName`. The RM is the exception. Its code and name come from the request alone and
  // replace the customer's even when undefined. `registrationIssuedDate` is formatted here because
  // the summary doesn't do it, while `dateOfIssue` is left for the summary to format.
  return {
    customer: {
      ...customer,
      customerName: request.customername || customer.customerName,
      registrationNumber: request.registrationNumber || customer.registrationNumber,
      registrationIssuedDate: formatMoment(
        request.issueDate || customer.registrationIssuedDate,
        'DD/MM/YYYY',
      ),
      registrationIssuedAddress: request.issueAddress || customer.registrationIssuedAddress,
      customerCode: request.customercode || customer.customerCode,
      rmCode: request.rmCode,
      rmName: request.rmName,
      cardUserName: request.cardholderName || customer.cardUserName,
      identificationNumber: request.cardholderIdNumber || customer.identificationNumber,
      dateOfIssue: request.cardholderIdIssueDate || customer.dateOfIssue,
      placeOfIssue: request.cardholderIdIssueAddress || customer.placeOfIssue,
    },
    request,
    releaser: {
      userId: request.releaserUserId || releaser?.userId,
      userName: request.releaserName || releaser?.userName,
      identityNo: request.releaserIdNumber || releaser?.identityNo,
      dateIssue: request.releaserIdIssueDate || releaser?.dateIssue,
      placeIssue: request.releaserIdIssueAddress || releaser?.placeIssue,
      phone: request.releaserPhone || releaser?.phone,
      email: request.releaserEmail || releaser?.email,
    },
    cards: request.accounts,
    documents: request.attachments,
  }
}

const styles = StyleSheet.create({
  body: { flex: 1 },
  screen: {
    backgroundColor: colors.clearBlue,
    flex: 1,
    gap: spacing.md,
    paddingBottom: spacing.normal,
    paddingHorizontal: spacing.normal,
  },
})
