import type { RootState } from '#/store/store'

type Usage = { code: string; name: string }

const fixed: Record<string, Usage> = {
  Customer: { code: 'Customer', name: 'Khách hàng' },
  PotentialCustomer: { code: 'PotentialCustomer', name: 'KHTN' },
  Phone_book: { code: 'Phone_book', name: 'Danh bạ' },
  Warning: { code: 'Warning', name: 'Cảnh báo' },
  Kyc: { code: 'KYC', name: 'KYC TTQT' },
  Saleskit: { code: 'Saleskit', name: 'Saleskit' },
}

/**
 * Returns the feature to record in the usage log when a tab is opened. For some tabs, the feature is the view
 * that is open inside the tab.
 */
export function usageOfTab(tab: string, names: RootState['salekitState']): Usage | undefined {
  const shown: Record<string, Usage> = {
    Sale: { code: names.codeLog, name: names.nameLog },
    Dashboard: { code: names.codeLogDashboard, name: names.nameLogDashboard },
    SaleManager: { code: names.codeLogQLB, name: names.nameLogQLB },
    saleCampaign: { code: names.codeLogChien_Dich, name: names.nameLogChien_Dich },
  }
  const usage = fixed[tab] ?? shown[tab]
  return usage?.name ? usage : undefined
}
