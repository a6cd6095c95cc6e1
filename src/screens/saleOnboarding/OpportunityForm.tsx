/*
 * Edits an opportunity draft that lives in the store slice passed in, so the same form serves
 * creating and editing. Each field reads from the slice and writes back through one helper, which
 * also clears the mark for a missing field. Products are kept as three lists: those to compare
 * against, those on view and the pending changes, and the last two must be updated together. The
 * form doesn't submit the draft.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppButton } from '#/components/buttons/AppButton'
import { useScreenDialog } from '#/components/dialogs/useScreenDialog'
import { AppTextInput } from '#/components/fields/AppTextInput'
import { Table } from '#/components/tables/Table'
import { TableHeader, TableRow } from '#/components/tables/TableRow'
import { translate } from '#/i18n/translate'
import { useCommon } from '#/session/AppCommonProvider'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { COLORS, colors, spacing, type } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'
import { CodePicker } from './CodePicker'
import type { OpportunityDraftSlice } from './opportunityDraftSlices'
import { productColumns } from './productColumns'
import { byNumber, byText, isSameCode, productChanges } from './products'
import { SearchProduct } from './SearchProduct'
import type { OpportunityProduct } from './saleTypes'
import { useBranchRm } from './useBranchRm'

type Props = {
  slice: OpportunityDraftSlice
  /** Code of the opportunity to edit. Omit it to create a new one. */
  opportunityCode?: string
}

/** Form for creating or editing an opportunity. */
export function OpportunityForm({ slice, opportunityCode }: Props) {
  const dispatch = useAppDispatch()
  // The rest pattern gathers the remaining state, from which the product lists are taken below.
  const { oppBranchValue, oppRmValue, statusValue, missingField, ...products } = useAppSelector(
    slice.selectSlice,
  )
  // The first list is the baseline for working out changes. This component reads it but doesn't
  // write it.
  const { listProductUpdate: existing, listProductView, listProductPush } = products
  // Clears missingField on each edit, so the message disappears even if the user changed a
  // different field. The draft is spread last and could therefore still set it.
  const change = (draft: Parameters<typeof slice.actions.setDraft>[0]) =>
    dispatch(slice.actions.setDraft({ missingField: undefined, ...draft }))
  // The RM options follow the chosen branch. When the branch changes, the RM is replaced in the
  // same update by the first one of the new branch, so that an RM of the old branch isn't left
  // selected.
  const { branches, rmsOf, firstRmOf } = useBranchRm()
  const statuses = useCommon().listCommonByCode(AppConstants.COMMON_CODE.OPP_STATUS) ?? []
  const [isSelecting, setIsSelecting] = useState(false)
  // The same order is used for the table, the product search and the pending changes after a
  // selection.
  const order = opportunityCode === undefined ? byNumber : byText
  const required = translate('required_select')

  // Works out the pending changes afresh from the baseline and the full new selection, instead of
  // adding to the earlier ones. Changes that were pending before are therefore replaced, not
  // repeated.
  const selectProducts = (wanted: OpportunityProduct[]) =>
    change({ listProductView: wanted, listProductPush: productChanges(existing, wanted).sort(order) })
  // Takes one product out of the view and brings the pending changes in line, leaving those for
  // other products as they are.
  const remove = (product: OpportunityProduct) => {
    const isOther = (other: OpportunityProduct) => !isSameCode(other, product)
    // Holds the product if the baseline has it. It is empty for a product that was added in this
    // draft.
    const removed = existing.filter(other => !isOther(other))
    // The product's old pending entries go first, then come the changes that lead from having it
    // to not having it. Example: with A in the baseline and B newly added, deleting B drops its
    // pending entry and leaves A alone, while deleting A puts A's removal in place of any earlier
    // entry.
    change({
      listProductView: listProductView.filter(isOther),
      listProductPush: [...listProductPush.filter(isOther), ...productChanges(removed, [])],
    })
  }
  return (
    <AppView style={styles.form}>
      <AppView style={styles.row}>
        {opportunityCode !== undefined && (
          <AppTextInput
            disabled
            label={translate('opportunity_code')}
            mode="outlined"
            style={styles.field}
            value={opportunityCode}
          />
        )}
        <CodePicker
          error={missingField === 'branch' ? required : undefined}
          isHaveSearch
          label={translate('opportunity_branch')}
          onChange={branch => change({ oppBranchValue: branch, oppRmValue: firstRmOf(branch) })}
          options={branches}
          value={oppBranchValue}
        />
        <CodePicker
          error={missingField === 'rm' ? required : undefined}
          isHaveSearch
          label={translate('rm_opportunity')}
          onChange={rm => change({ oppRmValue: rm })}
          options={rmsOf(oppBranchValue)}
          value={oppRmValue}
        />
        {opportunityCode !== undefined && (
          <CodePicker
            label={translate('customer_status')}
            onChange={status => change({ statusValue: status })}
            // The user can't select status 3, which means "converted into a sales target".
            options={statuses.filter(({ code }) => code !== '3')}
            value={statusValue}
          />
        )}
        <AppButton
          icon={opportunityCode === undefined ? 'plus' : 'pencil'}
          mode="quiet"
          onPress={() => setIsSelecting(true)}
        >
          {translate('product_sale')}
        </AppButton>
      </AppView>
      {missingField === 'products' && (
        <AppText accessibilityLiveRegion="polite" style={styles.missing}>
          {`* ${translate('no_data_add_product')}`}
        </AppText>
      )}
      <SelectedProducts onDelete={remove} products={[...listProductView].sort(order)} />
      <SearchProduct
        selected={listProductView}
        existing={existing}
        onConfirm={selectProducts}
        order={order}
        setVisible={setIsSelecting}
        visible={isSelecting}
      />
    </AppView>
  )
}

type SelectedProductsProps = {
  products: OpportunityProduct[]
  onDelete: (product: OpportunityProduct) => void
}

/**
 * Lists the chosen products with a delete button in each row. It holds no list of its own: a
 * confirmed delete goes to the form, which updates the draft, and the new list comes back through
 * the props.
 */
function SelectedProducts({ products, onDelete }: SelectedProductsProps) {
  const showDialog = useScreenDialog()
  // Opens the question only. The product stays in the draft until the user accepts, and closing
  // the dialog changes nothing.
  const confirmDelete = (product: OpportunityProduct) =>
    showDialog({
      dialogType: 'error',
      title: translate('message'),
      message: translate('delete_product_confirm'),
      buttonAccept: {
        label: translate('delete'),
        color: colors.darkRed,
        onPress: () => onDelete(product),
      },
      buttonCancel: { label: translate('close') },
    })
  // Header and rows get this same array, so that their cells line up. The action column comes
  // after the shared product columns.
  const columns = [
    ...productColumns(),
    {
      title: translate('action'),
      weight: 0.5,
      align: 'center' as const,
      // The button has only an icon, so its label names the product for screen readers, using the
      // code if the name is null or undefined.
      cell: (product: OpportunityProduct) => (
        <AppButton
          accessibilityLabel={`${translate('delete')} ${product.productName ?? product.productCode}`}
          color={COLORS.primaryRed}
          icon="delete"
          mode="plain"
          onPress={() => confirmDelete(product)}
        />
      ),
    },
  ]
  // The header stays visible when the last product is deleted, with a "no data" text below it.
  return (
    <Table columns={columns}>
      <TableHeader columns={columns} />
      {products.map((product, index) => (
        <TableRow columns={columns} index={index} key={index} row={product} />
      ))}
      {products.length === 0 && <AppText style={styles.empty}>{translate('no_data')}</AppText>}
    </Table>
  )
}

const styles = StyleSheet.create({
  empty: { color: COLORS.labelTextColor, padding: spacing.lg, textAlign: 'center' },
  field: { ...type.body, flex: 1 },
  form: { gap: spacing.normal, paddingVertical: spacing.sm },
  missing: { color: COLORS.primaryRed, paddingHorizontal: spacing.normal },
  row: {
    alignItems: 'flex-start',
    flexDirection: 'row',
    gap: spacing.normal,
    paddingHorizontal: spacing.normal,
  },
})
