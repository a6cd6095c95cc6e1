import { useEffect, useState } from 'react'
import { useLoad } from '#/api/useLoad'
import { useAppDispatch } from '#/store/hooks'
import { aesHelper } from '#/utils/aesHelper'
import { customerApi } from './customerApi'
import type { CustomerDetailDTO, CustomerKeys } from './customerDetailTypes'
import { setCustomerDetail } from './customerSlice'

const unknown: CustomerDetailDTO = {}

/** The record of the customer on screen. No part of it waits for another that it does not need. */
export function useCustomer({ customerCode, taxCode }: CustomerKeys) {
  const dispatch = useAppDispatch()
  const [encryptedCode] = useState(() => aesHelper.encryptCustomerCode(customerCode))
  const record = useLoad({
    key: ['customerDetail', customerCode],
    load: () => customerApi.customerDetail(encryptedCode),
  })
  const manager = useLoad({
    key: ['rmManagement', customerCode],
    load: () => customerApi.rmManagement(encryptedCode),
  })
  const status = useLoad({
    key: ['customerStatus', taxCode],
    load: () => customerApi.getStatusKHTN({ taxCode }),
    enabled: taxCode !== '',
  })

  const year = new Date().getFullYear() - 1
  const { businessInfo, remainingInfo } = record.data ?? {}
  const turnoverCode = businessInfo?.taxCode || remainingInfo?.vatInvSerial || ''
  const turnover = useLoad({
    key: ['turnover', turnoverCode, year],
    load: () => customerApi.getTurnoverAmount({ taxCode: turnoverCode, year }),
    enabled: turnoverCode !== '',
  })

  const customerData = record.data ?? unknown
  const rmManagement = manager.data ?? ''
  const loading = record.loading || manager.loading
  useEffect(() => {
    if (!loading) dispatch(setCustomerDetail({ customerDetail: customerData, rmManagement }))
  }, [dispatch, loading, customerData, rmManagement])

  return {
    customerData,
    rmManagement,
    turnover: turnover.data?.data?.findLast(row => row.year === String(year)),
    status: status.data?.[0]?.NOIDUNGTRANGTHAI ?? '',
    /** The name and what the action bar needs. */
    loadingRecord: record.loading,
    loading,
    loadingTurnover: turnover.loading,
    error: record.errorString || manager.errorString,
    refresh: () => {
      record.retryPress()
      manager.retryPress()
      if (taxCode) status.retryPress()
    },
  }
}
