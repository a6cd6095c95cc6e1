import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { AppButton } from '#/components/buttons/AppButton'
import { AppTextInput } from '#/components/fields/AppTextInput'
import { SearchField } from '#/components/fields/SearchField'
import { translate } from '#/i18n/translate'
import { useCommon } from '#/session/AppCommonProvider'
import { usePermission } from '#/session/usePermission'
import { textScale } from '#/theme/textScale'
import { colors, radii, sizes, spacing } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'
import { useAppNavigation } from '#/utils/navigation'
import { leadCriteria } from './leadCriteria'
import type { LeadSearchRequest } from './leadTypes'

const { COMMON_CODE, RS_NAME } = AppConstants

const searchFields = [
  { text: 'Mã khách hàng', value: 'customerCode', key: 0 },
  { text: 'Tên khách hàng', value: 'customerName', key: 1 },
  { text: 'Mã số thuế', value: 'taxCode', key: 2 },
]

const filters = [
  { label: 'Trạng thái', field: 'status', category: COMMON_CODE.LEAD_STATUS },
  { label: 'Phân khúc', field: 'segment', category: COMMON_CODE.REVENUE_CUSTOMER_SEGMENT },
  { label: 'Nguồn khách hàng', field: 'sourceLead', category: COMMON_CODE.LEAD_SOURCE },
] as const

/** Search panel of the lead list. Selecting a filter doesn't start a search. */
export function SearchBar({ onSearch }: { onSearch: (criteria: LeadSearchRequest) => void }) {
  const navigation = useAppNavigation()
  const { listCommonByCode } = useCommon()
  const { rsId } = usePermission(RS_NAME.RM)
  const [searchField, setSearchField] = useState('customerCode')
  const [text, setText] = useState('')
  const [selected, setSelected] = useState({ status: '', segment: '', sourceLead: '' })

  const buttons = [styles.buttons, { width: 266 * textScale() }]

  const search = () => {
    onSearch(
      leadCriteria({
        ...selected,
        leadCode: (searchField === 'customerCode' && text.trim()) || null,
        // Combine letters and accents, because some keyboards type accents as separate characters.
        fullName: searchField === 'customerName' ? text.normalize('NFC') : '',
        taxCode: searchField === 'taxCode' ? text.trim() : '',
        rsId,
      }),
    )
  }

  return (
    <AppView style={styles.panel}>
      <AppView style={styles.row}>
        <AppView style={styles.wide}>
          <AppTextInput
            isSearch
            keyboardType={searchField === 'customerCode' ? 'number-pad' : 'default'}
            label={translate('search')}
            maxLength={300}
            onChangeText={setText}
            onSubmitEditing={search}
            returnKeyType="search"
            style={styles.field}
            value={text}
          />
        </AppView>
        <AppView style={styles.cell}>
          <SearchField
            kind="menu"
            label="Tìm theo"
            onChange={value => {
              if (value === 'customerCode') setText('')
              setSearchField(value)
            }}
            options={searchFields}
            value={() => searchField}
          />
        </AppView>
        <AppView style={buttons}>
          <AppButton icon="magnify" onPress={search}>
            {translate('search')}
          </AppButton>
        </AppView>
      </AppView>
      <AppView style={styles.row}>
        {filters.map(({ label, field, category }) => (
          <AppView key={field} style={styles.cell}>
            <SearchField
              kind="menu"
              label={label}
              onChange={value => setSelected({ ...selected, [field]: value })}
              options={[
                { text: 'Tất cả', value: '', key: 'ALL' },
                ...(listCommonByCode(category) ?? []).map(({ code, name }) => ({
                  text: name,
                  value: code,
                  key: code,
                })),
              ]}
              value={() => selected[field]}
            />
          </AppView>
        ))}
        <AppView style={buttons}>
          <AppButton
            accessibilityLabel="Thêm mới KHTN"
            icon="plus-circle"
            mode="quiet"
            onPress={() => navigation.navigate('PotentialCustomerCreate')}
          />
          <AppButton mode="quiet" onPress={() => navigation.navigate('CategoryDailog')}>
            Thêm KHTN vào danh mục
          </AppButton>
        </AppView>
      </AppView>
    </AppView>
  )
}

const styles = StyleSheet.create({
  buttons: { alignItems: 'flex-end', flexDirection: 'row', gap: spacing.sm },
  cell: { flex: 1 },
  field: { height: sizes.searchField },
  panel: {
    backgroundColor: colors.white,
    borderRadius: radii.card,
    gap: 20,
    paddingHorizontal: 20,
    paddingVertical: spacing.lg,
  },
  row: { flexDirection: 'row', gap: spacing.lg },
  // As wide as two `cell`s and the gap between them.
  wide: { flexBasis: spacing.lg, flexGrow: 2, flexShrink: 1 },
})
