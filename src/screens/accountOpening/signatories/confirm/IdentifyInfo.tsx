/*
 * Shows a card for each signatory in the store, or the loading or error state of that list. It
 * doesn't start the first load: it reads what `selectRoleState` already holds and fetches only
 * when the user retries.
 */
import { AppViewWithErrorAndLoading } from '#/components/feedback/AppViewWithErrorAndLoading'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { spacing } from '#/theme/tokens'
import type { StoredId } from '../../saleFlowTypes'
import { sortByRole } from '../roleHolder'
import { fetchListIndetify } from '../selectRoleSlice'
import { RoleInfoItem } from './RoleInfoItem'

/** The customer's signatories, sorted by role. */
export function IdentifyInfo({ onBoardingAccountId }: { onBoardingAccountId: StoredId }) {
  const dispatch = useAppDispatch()
  const { listIdentify, loadingIndentify, responseErrListId } = useAppSelector(state => state.selectRoleState)
  // The account id is used only for that retry. The cards follow the order given by `sortByRole`,
  // not the order in the store.
  return (
    <AppViewWithErrorAndLoading
      errorString={responseErrListId.error}
      loading={loadingIndentify}
      retryPress={() => dispatch(fetchListIndetify({ onBoardingAccountId }))}
      style={{ gap: spacing.normal }}
    >
      {sortByRole(listIdentify).map((holder, index) => (
        <RoleInfoItem info={holder} key={index} />
      ))}
    </AppViewWithErrorAndLoading>
  )
}
