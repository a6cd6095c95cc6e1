/*
 * Defines the columns for a customer's KYC records and leaves the rows, loading state, errors and
 * retry to the caller, whose props go on to `DataTable`. Type and status codes become text in two
 * steps: a map gives the translation key, and `translate` gives the text.
 */
import type { ComponentProps } from 'react'
import { DataTable } from '#/components/tables/DataTable'
import type { TableColumn } from '#/components/tables/TableRow'
import { translate } from '#/i18n/translate'
import { showTime } from '#/utils/showTime'
import { type KycHistoryRow, KycStatus, KycType } from './kycTypes'

/** Table of a customer's previous KYC checks. */
export function HistoryTable(props: Omit<ComponentProps<typeof DataTable<KycHistoryRow>>, 'columns'>) {
  // Built during render, so the titles are translated each time and not just once on import.
  const columns: TableColumn<KycHistoryRow>[] = [
    { title: 'STT', weight: 0.5, cell: (_, index) => index + 1 },
    { title: translate('kyc_type'), weight: 2, cell: row => translateCode(types, row.kycType), bold: true },
    { title: translate('kyc_approve_level'), weight: 2, cell: row => row.approvalLevel },
    {
      title: translate('kyc_create_date'),
      weight: 1.5,
      align: 'center',
      cell: row => formatDay(row.createdAt),
    },
    {
      title: translate('kyc_expired_date'),
      weight: 1.5,
      align: 'center',
      cell: row => formatDay(row.expirationDate),
    },
    { title: translate('kyc_status'), weight: 2, cell: row => translateCode(statuses, row.status) },
  ]
  return <DataTable {...props} columns={columns} />
}

const types: Record<string, string> = {
  [KycType.TTR_TT]: 'kyc_ttr_type',
  [KycType.TTBT3]: 'kyc_ttb3_type',
  [KycType.KDCK]: 'kyc_kdck_type',
}

const statuses: Record<string, string> = {
  [KycStatus.DRAF_KYC]: 'kyc_draft_status',
  [KycStatus.WAITING_APPROVAL_KYC]: 'waitApproval',
  [KycStatus.APPROVED]: 'kyc_approved_status',
  // Despite its name, this status means that the KYC was rejected.
  [KycStatus.APPROVED_BLD_CIB]: 'kyc_reject_status',
}

/**
 * A code that isn't in the map gives an empty cell, not the raw code. A new type or status
 * therefore stays invisible until it has an entry in its map.
 */
const translateCode = (keys: Record<string, string>, code: string) => {
  const key = keys[code]
  return key ? translate(key) : ''
}

/**
 * A missing time gives an empty cell and never reaches `showTime`.
 */
const formatDay = (time: KycHistoryRow['createdAt']) => (time ? showTime(time, 'DD/MM/YYYY') : '')
