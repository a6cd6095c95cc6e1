import { StyleSheet } from 'react-native'
import type { CustomerKeys } from '#/company/data/customerDetailTypes'
import { furtherMiningInformationSlice } from '#/company/data/furtherMiningInformationSlice'
import { FurtherMiningPanel } from '#/company/FurtherMiningPanel'
import { NoteTable } from '#/company/NoteTable'
import { SubTabs } from '#/components/tabs/SubTabs'
import { spacing } from '#/theme/tokens'
import { useAppNavigation } from '#/utils/navigation'
import { CustomerContacts } from './CustomerContacts'

/** Tab with the customer's contact details, activity log and additional information. */
export function FurtherInformationTab({ customerCode, identifiedNumber, taxCode }: CustomerKeys) {
  const navigation = useAppNavigation()
  return (
    <SubTabs
      keepsMounted
      style={styles.tab}
      tabs={[
        {
          key: 'record',
          label: 'Thông tin khai thác thêm',
          panel: (
            <FurtherMiningPanel
              businessRegistrationNumber={identifiedNumber}
              onEdit={() =>
                navigation.navigate('EditFurtherMiningInformationTab', {
                  businessRegistrationNumber: identifiedNumber,
                })
              }
              slice={furtherMiningInformationSlice}
              style={[styles.panel, { height: 400 }]}
            />
          ),
        },
        {
          key: 'contacts',
          label: 'Thông tin liên hệ',
          panel: (
            <CustomerContacts
              customerCode={customerCode}
              style={[styles.panel, { height: 450 }]}
              taxCode={taxCode}
            />
          ),
        },
        {
          key: 'notes',
          label: 'Lịch sử hoạt động',
          panel: (
            <NoteTable
              owner={{ customerCode }}
              slice={furtherMiningInformationSlice}
              style={[styles.panel, { height: 410 }]}
            />
          ),
        },
      ]}
    />
  )
}

const styles = StyleSheet.create({
  // Lets the panels shrink if the screen isn't tall enough.
  panel: { flexGrow: 0, flexShrink: 1, marginTop: spacing.normal },
  tab: { flex: 1 },
})
