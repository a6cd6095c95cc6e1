import { AppViewWithErrorAndLoading } from '#/components/feedback/AppViewWithErrorAndLoading'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { spacing } from '#/theme/tokens'
import type { StoredId } from '../../saleFlowTypes'
import { inOrderOfRoles } from '../roleHolder'
import { fetchListIndetify } from '../selectRoleSlice'
import { RoleInfoItem } from './RoleInfoItem'

/** Everybody who acts for the customer, the legal representative first. */
export function IdentifyInfo({ onBoardingAccountId }: { onBoardingAccountId: StoredId }) {
  const dispatch = useAppDispatch()
  const { listIdentify, loadingIndentify, responseErrListId } = useAppSelector(state => state.selectRoleState)
  return (
    <AppViewWithErrorAndLoading
      errorString={responseErrListId.error}
      loading={loadingIndentify}
      retryPress={() => dispatch(fetchListIndetify({ onBoardingAccountId }))}
      style={{ gap: spacing.normal }}
    >
      {inOrderOfRoles(listIdentify).map((holder, index) => (
        <RoleInfoItem info={holder} key={index} />
      ))}
    </AppViewWithErrorAndLoading>
  )
}
