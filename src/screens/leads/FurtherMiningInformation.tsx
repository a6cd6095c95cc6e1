/*
 * Groups three panels about a lead into sub-tabs. The record panel is identified by the business
 * registration number, while contacts and notes belong to the lead code, so both identifiers are
 * needed. The record and notes panels receive the same slice, and contacts come straight from the
 * lead that was passed in.
 */
import { StyleSheet } from 'react-native'
import { ContactPanel } from '#/company/ContactPanel'
import { furtherMiningInformationKHTNSlice } from '#/company/data/furtherMiningInformationKHTNSlice'
import { FurtherMiningPanel } from '#/company/FurtherMiningPanel'
import { NoteTable } from '#/company/NoteTable'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { SubTabs } from '#/components/tabs/SubTabs'
import { COLORS, colors, radii, spacing } from '#/theme/tokens'
import { useAppNavigation } from '#/utils/navigation'
import type { LeadDTO } from './leadTypes'

/**
 * `identifiedNumber` is passed separately and isn't read from `data`, so the caller must make sure
 * that both describe the same lead.
 */
type Props = {
  data: LeadDTO
  leadCode: string
  /** Business registration number. */
  identifiedNumber: string
}

/** Tabs with the additional information, contacts and activity log of a lead. */
export function FurtherMiningInformation({ data, leadCode, identifiedNumber }: Props) {
  const navigation = useAppNavigation()
  // One constant for both panels that use the slice, so that they can't end up with different
  // ones.
  const slice = furtherMiningInformationKHTNSlice
  // The edit screen receives only the registration number, not the record itself.
  const edit = () =>
    navigation.navigate('EditFurtherMiningInformationTabKHTN', {
      businessRegistrationNumber: identifiedNumber,
    })
  // `isFix` decides whether the contacts are shown. If it is false or missing, `ContactPanel`
  // isn't mounted and a message takes its place; the other two tabs don't depend on it. A lead
  // without a contact list gives an empty one.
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
            <AppView style={[styles.panel, styles.noPermission]}>
              <AppText style={styles.noPermissionText}>Bạn không có quyền xem thông tin này!</AppText>
            </AppView>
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
  noPermission: {
    alignItems: 'center',
    backgroundColor: colors.white,
    borderRadius: radii.card,
    justifyContent: 'center',
  },
  noPermissionText: { color: COLORS.labelTextColor },
  tab: { flex: 1 },
})
