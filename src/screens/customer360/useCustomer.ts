import { useDeferredValue, useEffect, useState } from 'react'
import { useLoad } from '#/api/useLoad'
import { customerApi } from '#/company/data/customerApi'
import type { CustomerDetailDTO, CustomerKeys } from '#/company/data/customerDetailTypes'
import { setCustomerDetail } from '#/company/data/customerSlice'
import { useDeferUntilCardShown } from '#/company/useDeferUntilCardShown'
import { useAppDispatch } from '#/store/hooks'
import { aesHelper } from '#/utils/aesHelper'

const emptyRecord: CustomerDetailDTO = {}

/** Loads a customer's record, status, RM and turnover. */
export function useCustomer(opened: CustomerKeys, isInStore: boolean) {
  const { customerCode } = opened
  const dispatch = useAppDispatch()
  const [encryptedCode] = useState(() => aesHelper.encryptCustomerCode(customerCode))
  const record = useLoad({
    key: ['customerDetail', customerCode],
    load: () => customerApi.customerDetail(encryptedCode),
    isUrgent: true,
  })
  // Render the header first and the body after it, so that the screen opens faster. If the customer's record
  // is already loaded, render both at once.
  const hasBody = useDeferredValue(true, false) || record.data !== undefined
  const isCardShown = useDeferUntilCardShown(hasBody, record.loading)

  const hasRecord = record.data !== undefined && !record.loading
  const manager = useLoad({
    key: ['rmManagement', customerCode],
    load: () => customerApi.rmManagement(encryptedCode),
    enabled: isCardShown && hasRecord,
  })

  const { businessInfo, remainingInfo, customerInfo, systemInfo } = record.data ?? {}
  const ownTaxCode = businessInfo?.taxCode || remainingInfo?.vatInvSerial || ''
  const taxCode = opened.taxCode || ownTaxCode
  const identifiedNumber = opened.identifiedNumber || customerInfo?.registrationNumber || ''
  const branchCode = opened.branchCode || systemInfo?.branchCode || ''

  const status = useLoad({
    key: ['customerStatus', taxCode],
    load: () => customerApi.getStatusKHTN({ taxCode }),
    enabled: isCardShown && taxCode !== '',
  })

  const year = new Date().getFullYear() - 1
  const turnover = useLoad({
    key: ['turnover', ownTaxCode, year],
    load: () => customerApi.getTurnoverAmount({ taxCode: ownTaxCode, year }),
    enabled: ownTaxCode !== '' && manager.data !== undefined,
  })

  const customerData = record.data ?? emptyRecord
  const rmManagement = manager.data ?? ''
  const loading = record.loading || manager.loading || (hasRecord && !isCardShown)
  useEffect(() => {
    if (isInStore && !loading) dispatch(setCustomerDetail({ customerDetail: customerData, rmManagement }))
  }, [dispatch, isInStore, loading, customerData, rmManagement])

  return {
    hasBody,
    /**
     * Becomes true shortly after the current tab has appeared. Less urgent parts of the screen wait for this.
     */
    isCardShown,
    /** The customer's codes, from the previous screen or else from the customer's record. */
    keys: { customerCode, taxCode, identifiedNumber, branchCode },
    customerData,
    rmManagement,
    turnover: turnover.data?.data.findLast(row => row.year === String(year)),
    status: status.data?.[0]?.NOIDUNGTRANGTHAI ?? '',
    loadingRecord: record.loading,
    loading,
    loadingTurnover: turnover.loading,
    error: record.errorString || manager.errorString,
    refresh: () => {
      // `manager` needs no retry here, because it loads automatically after `record`.
      record.retryPress()
      status.retryPress()
    },
  }
}
