/*
 * Loads the customer's collateral through the store cache and shows it as a table with one row per
 * asset. Each row carries a panel with a second, one-row table of that asset's details. Codes for
 * group and type are turned into names with the common lists before they reach the tables.
 */
import { useLoad } from '#/api/useLoad'
import { customerApi } from '#/company/data/customerApi'
import { setCacheRiskCollateralData } from '#/company/data/customerSlice'
import type { RiskCollateralDTO } from '#/company/data/riskTypes'
import { CardTitle } from '#/components/cards/CardTitle'
import { type FigureColumn, FigureTable } from '#/components/tables/FigureTable'
import { SubTabPanel } from '#/components/tabs/SubTabPanel'
import { translate } from '#/i18n/translate'
import { useCommon } from '#/session/AppCommonProvider'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { aesHelper } from '#/utils/aesHelper'
import { displayDateTime } from '#/utils/dates'
import { displayData } from '#/utils/empty'
import { parseNumberToString } from '#/utils/numbers'

/** Table of the assets that the customer has pledged to the bank. */
export function RiskManageCollateral({ customerCode }: { customerCode: string }) {
  const dispatch = useAppDispatch()
  const { listCommonByCode } = useCommon()
  const { data, ...load } = useLoad({
    key: ['riskCollateral', customerCode],
    // The request gets the encrypted code, while the load key and the cache use the plain one.
    // Mixing them up would make cache lookups miss.
    load: () => customerApi.riskManagementCollateral(aesHelper.encryptCustomerCode(customerCode)),
    cached: useAppSelector(state => state.customerState.riskCollateralCollection.listData[customerCode]),
    store: collateralData => dispatch(setCacheRiskCollateralData({ customerCode, collateralData })),
  })
  // Gives undefined if the category has no list or the list lacks the code, so callers must accept
  // a missing name.
  const nameOf = (category: string, code: string) =>
    listCommonByCode(category)?.find(item => item.code === code)?.name
  // `data` may still be undefined, and an empty list keeps the row mapping below working.
  const assets = data ?? []
  return (
    <SubTabPanel {...load} isEmpty={assets.length === 0}>
      <CardTitle title={translate('collateral')} />
      <FigureTable
        columns={[
          { title: translate('asset_code') },
          { title: translate('asset_group'), weight: 3, align: 'left' },
        ]}
        rows={assets.map(asset => ({
          label: asset.cltId,
          figures: [nameOf('ASSET_GROUP', asset.cltCd)],
          panel: <Asset asset={asset} type={nameOf('ASSET_TYPE', asset.cltType)} />,
        }))}
      />
    </SubTabPanel>
  )
}

/**
 * Details of one asset. `type` is the name already looked up by the parent, because the asset
 * itself holds only a code.
 */
function Asset({ asset, type }: { asset: RiskCollateralDTO; type: string | undefined }) {
  // Seven columns: the row's label fills the first and the six figures fill the others.
  const columns: FigureColumn[] = [
    { title: translate('asset_type'), weight: 3 },
    { title: translate('asset_value'), weight: 2 },
    { title: translate('asset_currency'), align: 'center' },
    { title: translate('ar_id'), weight: 2, align: 'left' },
    { title: translate('asset_guarantee_percent'), align: 'center' },
    { title: translate('asset_due_date'), weight: 1.5, align: 'center' },
    { title: translate('asset_description'), weight: 4, align: 'left' },
  ]
  // The order must match the columns after the first. Adding or moving a figure means changing
  // `columns` in the same way, or values end up under the wrong title.
  const figures = [
    parseNumberToString(asset.balFcy, 2),
    asset.currency,
    asset.arId,
    `${displayData(asset.percent)}%`,
    displayDateTime(asset.matDt, 'YYYY-MM-DD', 'DD/MM/YYYY'),
    asset.description,
  ]
  return <FigureTable columns={columns} rows={[{ label: type ?? '', figures }]} />
}
