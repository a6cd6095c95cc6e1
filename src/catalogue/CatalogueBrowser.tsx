import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { useLoad } from '#/api/useLoad'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppViewWithErrorAndLoading } from '#/components/feedback/AppViewWithErrorAndLoading'
import { AppSectionList } from '#/components/scrolling/AppSectionList'
import { translate } from '#/i18n/translate'
import { listBox } from '#/platform/views/listRoles'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { COLORS, colors, radii, spacing } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'
import { AppImages } from '#/utils/images'
import { CatalogueRow } from './CatalogueRow'
import type { ProductInfo } from './catalogueTypes'
import { ProductDetail } from './ProductDetail'
import { type CatalogueKind, fetchCategory, setCategoriesData, setProductDetail } from './tariffSlice'
import { useProductDetail } from './useProductDetail'

const { TARIFF } = AppConstants.SALEKIT_TYPE

/** List of the bank's fees or lending rates, with the details of the selected entry beside it. */
export function CatalogueBrowser({ type }: { type: CatalogueKind }) {
  const dispatch = useAppDispatch()
  const { tariffCategory, interestCategories, tariffProductDetail } = useAppSelector(
    state => state.tariffState,
  )
  const cachedCatalogue = type === TARIFF ? tariffCategory : interestCategories
  const { data, ...load } = useLoad({
    key: ['catalogue', type],
    load: () => fetchCategory(type),
    cached:
      cachedCatalogue.sectionListData.length > 0 ? { type, tariffCategory: cachedCatalogue } : undefined,
    store: catalogue => dispatch(setCategoriesData(catalogue)),
  })
  const { sectionListData: sections = [], product } = data?.tariffCategory ?? {}
  const [chosenId, setChosenId] = useState<string>()
  const selectedId = chosenId ?? product?.list[0]
  const detail = useProductDetail(selectedId, tariffProductDetail, info => dispatch(setProductDetail(info)))

  const choose = (id: string) => {
    if (id === selectedId && detail.errorString) detail.retryPress()
    setChosenId(id)
  }
  return (
    <AppViewWithErrorAndLoading
      {...load}
      isNodata={sections.length === 0}
      style={styles.panes}
      styleError={styles.box}
      styleLoading={styles.box}
      styleNodata={styles.box}
    >
      <AppSectionList
        contentContainerStyle={styles.rows}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item: ids, section: { title } }) => (
          <AppView {...listBox(title)}>
            {ids.map((id, index) => (
              <CatalogueRow
                chosen={id === selectedId}
                icon={type === TARIFF ? AppImages.IC_DOCS : undefined}
                key={`${id}-${index}`}
                onPress={() => choose(id)}
                text={product?.byIds[id]?.shortName}
              />
            ))}
          </AppView>
        )}
        renderSectionHeader={({ section: { title } }) => (
          <AppText accessibilityRole="header" boldOrLight="bold" size="note" style={styles.section}>
            {title}
          </AppText>
        )}
        // Put all products of a section into one item, because each item becomes a separate `listbox` in the
        // browser.
        sections={sections.map(({ title, data }) => ({ title, data: [data] }))}
        stickySectionHeadersEnabled
        style={styles.list}
      />
      <AppView style={styles.pane}>
        <ProductDetail datesOf={datesOf} detail={detail} />
      </AppView>
    </AppViewWithErrorAndLoading>
  )
}

/** Returns the update date and the effective date of a product, or no dates if either is missing. */
function datesOf({ upDatedDate, effectiveDate }: ProductInfo) {
  if (!upDatedDate || !effectiveDate) return []
  return [
    { label: translate('updated_date'), date: upDatedDate },
    { label: translate('effective_date'), date: effectiveDate },
  ]
}

const styles = StyleSheet.create({
  box: { backgroundColor: colors.white, borderRadius: radii.card, flex: 1 },
  list: { backgroundColor: colors.white, borderRadius: radii.card, flex: 1 },
  pane: { flex: 4 },
  panes: { flex: 1, flexDirection: 'row', gap: spacing.normal },
  rows: { paddingBottom: spacing.sm },
  section: {
    backgroundColor: colors.white,
    color: COLORS.labelTextColor,
    paddingBottom: spacing.xs,
    paddingHorizontal: spacing.normal,
    paddingTop: spacing.normal,
  },
})
