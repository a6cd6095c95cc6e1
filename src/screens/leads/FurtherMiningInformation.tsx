import { StyleSheet } from 'react-native'
import { ContactPanel } from '#/company/ContactPanel'
import { FurtherMiningPanel } from '#/company/FurtherMiningPanel'
import { NoteTable } from '#/company/NoteTable'
import { AppText } from '#/components/AppText'
import { SubTabs } from '#/components/SubTabs'
import { COLORS, spacing } from '#/theme/tokens'
import { useAppNavigation } from '#/utils/navigation'
import { furtherMiningInformationKHTNSlice } from './furtherMiningInformationKHTNSlice'
import type { LeadDTO } from './leadTypes'

type Props = {
  data: LeadDTO
  leadCode: string
  /** Business registration number. */
  identifiedNumber: string
}

/** What the RM knows of a lead beyond its registration. */
export function FurtherMiningInformation({ data, leadCode, identifiedNumber }: Props) {
  const navigation = useAppNavigation()
  const slice = furtherMiningInformationKHTNSlice
  const edit = () =>
    navigation.navigate('EditFurtherMiningInformationTabKHTN', {
      businessRegistrationNumber: identifiedNumber,
    })
  return (
    <SubTabs
      keepsPanels
      style={styles.tab}
      tabs={[
        {
          key: 'record',
          label: 'Thông tin khai thác thêm',
          panel: (
            <FurtherMiningPanel
              businessRegistrationNumber={identifiedNumber}
              onEdit={edit}
              slice={slice}
              style={styles.panel}
            />
          ),
        },
        {
          key: 'contacts',
          label: 'Thông tin liên hệ',
          panel: data.isFix ? (
            <ContactPanel
              company={data}
              contacts={data.leadCorpContacts ?? []}
              owner={{ leadCode }}
              style={styles.panel}
            />
          ) : (
            <AppText style={styles.refusal}>Bạn không có quyền xem thông tin này!</AppText>
          ),
        },
        {
          key: 'notes',
          label: 'Lịch sử hoạt động',
          panel: <NoteTable owner={{ leadCode }} slice={slice} style={styles.panel} />,
        },
      ]}
    />
  )
}

const styles = StyleSheet.create({
  panel: { flex: 1, marginTop: spacing.normal },
  refusal: { color: COLORS.labelTextColor, marginTop: spacing.xl, textAlign: 'center' },
  tab: { flex: 1 },
})
