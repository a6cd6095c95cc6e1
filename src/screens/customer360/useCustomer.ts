import { useDeferredValue, useEffect, useState } from 'react'
import { useLoad } from '#/api/useLoad'
import { customerApi } from '#/company/data/customerApi'
import type { CustomerDetailDTO, CustomerKeys } from '#/company/data/customerDetailTypes'
import { setCustomerDetail } from '#/company/data/customerSlice'
import { useAfterHeadStart } from '#/company/useDeferUntilCardShown'
import { useAppDispatch } from '#/store/hooks'
import { aesHelper } from '#/utils/aesHelper'

const unknown: CustomerDetailDTO = {}

/**
 * The record of the customer on screen, then its RM, then its turnover. The first card waits for the record alone. The
 * store gets the record while it holds this customer: `isHeld`.
 */
export function useCustomer(opened: CustomerKeys, isHeld: boolean) {
  const { customerCode } = opened
  const dispatch = useAppDispatch()
  const [encryptedCode] = useState(() => aesHelper.encryptCustomerCode(customerCode))
  const record = useLoad({
    key: ['customerDetail', customerCode],
    load: () => customerApi.customerDetail(encryptedCode),
    isUrgent: true,
  })
  // The tap is answered by the header alone; the body is drawn while the record is on its way, or with it.
  const hasBody = useDeferredValue(true, false) || record.data !== undefined
  const isComplete = useAfterHeadStart(hasBody, record.loading)

  const hasRecord = record.data !== undefined && !record.loading
  const manager = useLoad({
    key: ['rmManagement', customerCode],
    load: () => customerApi.rmManagement(encryptedCode),
    enabled: isComplete && hasRecord,
  })

  const { businessInfo, remainingInfo, customerInfo, systemInfo } = record.data ?? {}
  const ownTaxCode = businessInfo?.taxCode || remainingInfo?.vatInvSerial || ''
  const taxCode = opened.taxCode || ownTaxCode
  const identifiedNumber = opened.identifiedNumber || customerInfo?.registrationNumber || ''
  const branchCode = opened.branchCode || systemInfo?.branchCode || ''

  const status = useLoad({
    key: ['customerStatus', taxCode],
    load: () => customerApi.getStatusKHTN({ taxCode }),
    enabled: isComplete && taxCode !== '',
  })

  const year = new Date().getFullYear() - 1
  const turnover = useLoad({
    key: ['turnover', ownTaxCode, year],
    load: () => customerApi.getTurnoverAmount({ taxCode: ownTaxCode, year }),
    enabled: ownTaxCode !== '' && manager.data !== undefined,
  })

  const customerData = record.data ?? unknown
  const rmManagement = manager.data ?? ''
  const loading = record.loading || manager.loading || (hasRecord && !isComplete)
  useEffect(() => {
    if (isHeld && !loading) dispatch(setCustomerDetail({ customerDetail: customerData, rmManagement }))
  }, [dispatch, isHeld, loading, customerData, rmManagement])

  return {
    hasBody,
    /** Whether all that is not the record has had its turn: the bar of tabs, the other pages and their loads. */
    isComplete,
    /** Those that the opener didn't know are taken from the record. */
    keys: { customerCode, taxCode, identifiedNumber, branchCode },
    customerData,
    rmManagement,
    turnover: turnover.data?.data.findLast(row => row.year === String(year)),
    status: status.data?.[0]?.NOIDUNGTRANGTHAI ?? '',
    /** The name and what the action bar needs. */
    loadingRecord: record.loading,
    loading,
    loadingTurnover: turnover.loading,
    error: record.errorString || manager.errorString,
    refresh: () => {
      // What waits for the record follows by itself.
      record.retryPress()
      status.retryPress()
    },
  }
}
