/*
 * Takes the result of `useCustomer` and spreads it over three cards that share one error text and
 * one retry action but wait for different loading flags. The customer card waits for
 * `loadingRecord` alone, so it can appear while the rest is still loading, with '…' in place of
 * the manager.
 */
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { GeneralRepresentativeInfo } from '#/company/GeneralRepresentativeInfo'
import { AppView } from '#/components/basics/AppView'
import { AppViewWithErrorAndLoading } from '#/components/feedback/AppViewWithErrorAndLoading'
import { colors, radii, spacing } from '#/theme/tokens'
import { GeneralBusinessInfo } from './GeneralBusinessInfo'
import { GeneralCustomerInfo } from './GeneralCustomerInfo'
import type { useCustomer } from './useCustomer'

type Props = { customer: ReturnType<typeof useCustomer>; segment: string }

/** Tab that shows the customer's data in three boxes. */
export function GeneralTab({ customer, segment }: Props) {
  const { customerData, rmManagement, turnover, status, error, refresh } = customer
  const { loadingRecord, loading, loadingTurnover } = customer
  // Wraps one card, waiting for `loading` unless told otherwise. The content element is created
  // before the wrapper decides what to show, so `customerData` must be an object even during
  // loading or after an error.
  const card = (content: ReactNode, isLoading = loading) => (
    <AppViewWithErrorAndLoading
      errorString={error}
      loading={isLoading}
      retryPress={refresh}
      styleError={styles.box}
      styleLoading={styles.box}
    >
      {content}
    </AppViewWithErrorAndLoading>
  )
  return (
    <AppView style={styles.cards}>
      {card(
        <GeneralCustomerInfo
          customerData={customerData}
          rmManagement={loading ? '…' : rmManagement}
          segment={segment}
          status={status}
        />,
        loadingRecord,
      )}
      {card(<GeneralRepresentativeInfo customerData={customerData} />)}
      {card(
        <GeneralBusinessInfo openCodeDate={customerData.customerInfo?.openCodeDate} turnover={turnover} />,
        loading || loadingTurnover,
      )}
    </AppView>
  )
}

const styles = StyleSheet.create({
  box: { backgroundColor: colors.white, borderRadius: radii.card, minHeight: 150 },
  cards: { gap: spacing.normal },
})
