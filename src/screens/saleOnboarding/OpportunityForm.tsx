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
import { ChoiceField } from './CodePicker'
import type { OpportunityDraftSlice } from './opportunityDraftSlices'
import { productColumns } from './productColumns'
import { byNumber, byText, isSameCode, productChanges } from './products'
import { SearchProduct } from './SearchProduct'
import type { OpportunityProduct } from './saleTypes'
import { useBranchRm } from './useBranchRm'

type Props = {
  slice: OpportunityDraftSlice
  /** Of an opportunity that there is already; it has a status, too. */
  opportunityCode?: string
}

/** Where an opportunity belongs, and the products that it is about. */
export function OpportunityForm({ slice, opportunityCode }: Props) {
  const dispatch = useAppDispatch()
  const { oppBranchValue, oppRmValue, statusValue, missing, ...products } = useAppSelector(slice.selectSlice)
  const { listProductUpdate: held, listProductView, listProductPush } = products
  const change = (draft: Parameters<typeof slice.actions.setDraft>[0]) =>
    dispatch(slice.actions.setDraft({ missing: undefined, ...draft }))
  const { branches, rmsOf, firstRmOf } = useBranchRm()
  const statuses = useCommon().listCommonByCode(AppConstants.COMMON_CODE.OPP_STATUS) ?? []
  const [isChoosing, setIsChoosing] = useState(false)
  const order = opportunityCode === undefined ? byNumber : byText
  const required = translate('required_select')

  const choose = (wanted: OpportunityProduct[]) =>
    change({ listProductView: wanted, listProductPush: productChanges(held, wanted).sort(order) })
  const remove = (product: OpportunityProduct) => {
    const stays = (other: OpportunityProduct) => !isSameCode(other, product)
    const leaving = held.filter(other => !stays(other))
    change({
      listProductView: listProductView.filter(stays),
      listProductPush: [...listProductPush.filter(stays), ...productChanges(leaving, [])],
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
        <ChoiceField
          error={missing === 'branch' ? required : undefined}
          isHaveSearch
          label={translate('opportunity_branch')}
          onChange={branch => change({ oppBranchValue: branch, oppRmValue: firstRmOf(branch) })}
          options={branches}
          value={oppBranchValue}
        />
        <ChoiceField
          error={missing === 'rm' ? required : undefined}
          isHaveSearch
          label={translate('rm_opportunity')}
          onChange={rm => change({ oppRmValue: rm })}
          options={rmsOf(oppBranchValue)}
          value={oppRmValue}
        />
        {opportunityCode !== undefined && (
          <ChoiceField
            label={translate('customer_status')}
            onChange={status => change({ statusValue: status })}
            // Only the conversion into a target gives the third.
            options={statuses.filter(({ code }) => code !== '3')}
            value={statusValue}
          />
        )}
        <AppButton
          icon={opportunityCode === undefined ? 'plus' : 'pencil'}
          mode="quiet"
          onPress={() => setIsChoosing(true)}
        >
          {translate('product_sale')}
        </AppButton>
      </AppView>
      {missing === 'products' && (
        <AppText accessibilityLiveRegion="polite" style={styles.missing}>
          {`* ${translate('no_data_add_product')}`}
        </AppText>
      )}
      <ChosenProducts onDelete={remove} products={[...listProductView].sort(order)} />
      <SearchProduct
        chosen={listProductView}
        held={held}
        onChoose={choose}
        order={order}
        setVisible={setIsChoosing}
        visible={isChoosing}
      />
    </AppView>
  )
}

type ChosenProps = { products: OpportunityProduct[]; onDelete: (product: OpportunityProduct) => void }

function ChosenProducts({ products, onDelete }: ChosenProps) {
  const showDialog = useScreenDialog()
  const askToDelete = (product: OpportunityProduct) =>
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
  const columns = [
    ...productColumns(),
    {
      title: translate('action'),
      weight: 0.5,
      align: 'center' as const,
      cell: (product: OpportunityProduct) => (
        <AppButton
          accessibilityLabel={`${translate('delete')} ${product.productName ?? product.productCode}`}
          color={COLORS.primaryRed}
          icon="delete"
          mode="plain"
          onPress={() => askToDelete(product)}
        />
      ),
    },
  ]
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
