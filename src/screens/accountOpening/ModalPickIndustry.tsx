import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { useLoad } from '#/api/useLoad'
import { DialogCard } from '#/components/dialogs/DialogCard'
import { AppViewWithErrorAndLoading } from '#/components/feedback/AppViewWithErrorAndLoading'
import { OptionRow } from '#/components/menus/OptionRow'
import { SearchBox } from '#/components/menus/SearchBox'
import { AppFlatList } from '#/components/scrolling/AppFlatList'
import { listBox } from '#/platform/views/listRoles'
import { borders, colors } from '#/theme/tokens'
import { useAppNavigation } from '#/utils/navigation'
import { normaliseCase } from '#/utils/text'
import { type IndustryItem, saleApi } from './saleApi'

/** Dialog for choosing the enterprise's industry, either from an industry group or by searching. */
export function ModalPickIndustry() {
  const navigation = useAppNavigation()
  const [textSearch, setTextSearch] = useState<string>()
  const [group, setGroup] = useState<IndustryItem>()
  const { data = [], ...load } = useLoad({ key: ['openingIndustries'], load: saleApi.fetchIndustry })

  const wanted = normaliseCase(textSearch?.trim())
  const found = data.filter(item => !isGroup(item) && normaliseCase(item.loanPurpose).includes(wanted))
  const groups = data.filter(
    item => isGroup(item) && (textSearch === undefined || found.some(({ loai }) => loai === item.id)),
  )
  const industries = group ? found.filter(({ loai }) => loai === group.id) : found

  const choose = ({ id, loanPurpose, loai }: IndustryItem) => {
    const parent = groups.find(item => item.id === loai)
    navigation.navigate('SaleFlow', {
      Career: {
        parentBusiness: parent?.id,
        business: id,
        parentBusinessName: parent?.loanPurpose,
        businessName: loanPurpose,
      },
    })
  }
  return (
    <DialogCard onClose={navigation.goBack} scrolls={false} style={styles.card} title="Ngành nghề">
      <SearchBox
        onChangeText={text => {
          setTextSearch(text)
          setGroup(undefined)
        }}
        placeholder="Tìm kiếm"
        style={styles.search}
        value={textSearch ?? ''}
      />
      <AppViewWithErrorAndLoading
        {...load}
        isNodata={found.length === 0}
        style={styles.columns}
        styleError={styles.body}
        styleLoading={styles.body}
        styleNodata={styles.body}
      >
        <AppFlatList
          data={groups}
          keyExtractor={(_, index) => String(index)}
          renderItem={({ item }) => (
            <OptionRow
              bold
              chosen={item === group}
              onPress={() => setGroup(item)}
              role="option"
              style={styles.row}
              text={item.loanPurpose}
            />
          )}
          style={styles.groups}
          {...listBox('Nhóm ngành')}
        />
        <AppFlatList
          data={industries}
          keyExtractor={(_, index) => String(index)}
          renderItem={({ item }) => (
            <OptionRow
              onPress={() => choose(item)}
              role="option"
              style={styles.row}
              text={item.loanPurpose}
            />
          )}
          style={styles.body}
          {...listBox('Ngành nghề')}
        />
      </AppViewWithErrorAndLoading>
    </DialogCard>
  )
}

const isGroup = (item: IndustryItem) => !('loai' in item)

const styles = StyleSheet.create({
  body: { flex: 1 },
  card: { height: '90%', width: '75%' },
  columns: { flex: 1, flexDirection: 'row' },
  groups: { borderRightColor: colors.borderGrey, borderRightWidth: borders.thin, flex: 1 },
  row: { borderBottomColor: colors.borderGrey, borderBottomWidth: borders.thin },
  search: { margin: 0 },
})
