/*
 * Shows a sales target as labelled values, for reading as well as editing. The loading, error and
 * retry props go straight to `RecordCard`.
 */
import type { ReactNode } from 'react'
import { useCommon } from '#/session/AppCommonProvider'
import { AppConstants } from '#/utils/constants'
import { RecordCard } from './RecordCard'
import type { SellTargetDetail } from './saleTypes'

type Props = {
  loading: boolean
  errorString: string
  retryPress: () => void
  target: SellTargetDetail | undefined
  /** Input fields that replace the branch, RM and status texts during editing. */
  fields?: { branch?: ReactNode; rm?: ReactNode; status?: ReactNode }
  emptyText?: string
}

export function TargetCard({ target, fields, ...card }: Props) {
  const statuses = useCommon().listCommonByCode(AppConstants.COMMON_CODE.TARGET_STATUS)
  // The target holds a status code, and its name is undefined while the common list or the target
  // is missing.
  const status = statuses?.find(({ code }) => code === target?.targetStatus)?.name
  // `??` falls back to the text only if a field is null or undefined, so a caller can replace the
  // status alone and leave the branch and RM as text.
  return (
    <RecordCard
      {...card}
      lines={[
        ['target_code', target?.targetCode, 'product_sale', target?.product],
        [
          'target_branch',
          fields?.branch ?? target?.targetBranchName,
          'target_rm',
          fields?.rm ?? target?.targetRMCode,
        ],
        ['customer_status', fields?.status ?? status, 'activity_type', target?.action],
        ['created_date', target?.createdDate, 'created_user', target?.createdBy],
      ]}
      title="target_info"
    />
  )
}
