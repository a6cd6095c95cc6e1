/*
 * Draws a card for each person in `listIdentify`, in the order that `inOrderOfRoles` gives. The
 * list comes from the Redux store and is not requested on mount here: `ConfirmAccountStep` does
 * that, and this component fetches only on a retry.
 */
import { AppViewWithErrorAndLoading } from '#/components/AppViewWithErrorAndLoading'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { spacing } from '#/theme/tokens'
import { inOrderOfRoles } from '../roleHolder'
import { fetchListIndetify } from '../selectRoleSlice'
import { RoleInfoItem } from './RoleInfoItem'

/** Everybody who acts for the customer, the legal representative first. */
export function IdentifyInfo({ onBoardingAccountId }: { onBoardingAccountId?: number }) {
  const dispatch = useAppDispatch()
  // List, loading flag and error come from the same slice, so a retry updates all of them here.
  const { listIdentify, loadingIndentify, responseErrListId } = useAppSelector(state => state.selectRoleState)
  return (
    <AppViewWithErrorAndLoading
      errorString={responseErrListId.error}
      loading={loadingIndentify}
      retryPress={() => dispatch(fetchListIndetify({ onBoardingAccountId }))}
      style={{ gap: spacing.normal }}
    >
      {inOrderOfRoles(listIdentify).map(holder => (
        <RoleInfoItem info={holder} key={holder.id} />
      ))}
    </AppViewWithErrorAndLoading>
  )
}
