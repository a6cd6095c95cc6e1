/*
 * Loads a lead's credit information and shows it in a card that can be collapsed. The response
 * goes from `useLoad` through an effect into the store, and the summary reads it from there. The
 * detailed view doesn't use that copy: `panelSource` gives `CreditPanels` requests and keys of its
 * own. Whether the card is collapsed and which view it shows are independent of each other.
 */
import { useEffect, useState } from 'react'
import { StyleSheet } from 'react-native'
import { useLoad } from '#/api/useLoad'
import { CreditPanels } from '#/company/CreditPanels'
import type { CreditSource } from '#/company/creditSource'
import { customerApi } from '#/company/data/customerApi'
import { AppView } from '#/components/basics/AppView'
import { AppButton } from '#/components/buttons/AppButton'
import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { CardTitle } from '#/components/cards/CardTitle'
import { DetailColumns } from '#/components/cards/GeneralDetailItem'
import { AppViewWithErrorAndLoading } from '#/components/feedback/AppViewWithErrorAndLoading'
import { AppCollapsible } from '#/components/layout/AppCollapsible'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { colors, radii, spacing } from '#/theme/tokens'
import { aesHelper } from '#/utils/aesHelper'
import { convertString } from '#/utils/empty'
import { parseNumberToString } from '#/utils/numbers'
import { setCICObject } from './potentialCustomerSlice'

/**
 * Called without its object from here on, so the function must not rely on `this`.
 */
const { encryptCustomerCode } = aesHelper

type Props = { businessRegistrationNumber: string }

/** Debts of the lead at other credit institutions, as a summary or in detail. */
export function DetailCICInfo({ businessRegistrationNumber }: Props) {
  const dispatch = useAppDispatch()
  const [isCollapsed, setIsCollapsed] = useState(false)
  const [showsDetails, setShowsDetails] = useState(false)
  // The registration number is part of the key, so two leads don't share a result. It is encrypted
  // only for the request. What remains in `load` is passed to the wrapper that shows loading and
  // errors.
  const { data, ...load } = useLoad({
    key: ['leadCredit', businessRegistrationNumber],
    load: () => customerApi.creditInfomation(encryptCustomerCode(businessRegistrationNumber)),
  })
  // Don't use the `store` option of `useLoad` here. It would also save a response that arrives after the form
  // has closed.
  useEffect(() => {
    // There is no data until the response has arrived, and the store is left alone until then. A
    // new response runs the effect again.
    if (data) dispatch(setCICObject(data))
  }, [dispatch, data])

  const toggleCollapsed = () => setIsCollapsed(!isCollapsed)
  // While loading or after an error there is no content to give the card its height, so those
  // states get a fixed one. The button labels name what a press will do, not the present state,
  // and must be switched together with the icons. The details are mounted only while they are
  // chosen.
  return (
    <AppViewWithErrorAndLoading
      {...load}
      style={styles.card}
      styleError={[styles.card, styles.box]}
      styleLoading={[styles.card, styles.box]}
    >
      {/* Tapping the header expands or collapses the card. Screen readers use the header's buttons instead. */}
      <AppTouchableOpacity accessible={false} focusable={false} onPress={toggleCollapsed} role="none">
        <CardTitle
          badge={
            <>
              <AppButton
                accessibilityLabel={showsDetails ? 'Xem tổng hợp' : 'Xem chi tiết'}
                icon={showsDetails ? 'text' : 'table-of-contents'}
                mode="quiet"
                onPress={() => setShowsDetails(!showsDetails)}
                style={styles.button}
              />
              <AppButton
                accessibilityLabel={isCollapsed ? 'Mở rộng' : 'Thu gọn'}
                aria-expanded={!isCollapsed}
                icon={isCollapsed ? 'chevron-up' : 'chevron-down'}
                mode="quiet"
                onPress={toggleCollapsed}
                style={styles.button}
              />
            </>
          }
          title="Thông tin CIC"
        />
      </AppTouchableOpacity>
      <AppCollapsible collapsed={isCollapsed}>
        {showsDetails ? (
          <CreditPanels source={panelSource(businessRegistrationNumber)} />
        ) : (
          <GeneralCICInfo />
        )}
      </AppCollapsible>
    </AppViewWithErrorAndLoading>
  )
}

/**
 * Takes no props and relies on the effect above to fill the store. In the render that first has
 * the data, that effect hasn't run yet, so this shows what the store held before. `cicObject` must
 * therefore exist from the start, as its fields are read without a check.
 */
function GeneralCICInfo() {
  const cic = useAppSelector(state => state.potentialCustomerState.cicObject)
  return (
    <AppView style={styles.summary}>
      <DetailColumns
        columns={[
          [
            { label: 'Nhóm nợ max theo CIC', value: parseNumberToString(cic.debtCIC, 0) },
            { label: 'Tổng dư nợ (tr.đ)', value: parseNumberToString(cic.amountLoanAndBonds, 2) },
            { label: 'Cam kết ngoại bảng', value: parseNumberToString(cic.totalCommtAmt, 2) },
          ],
          [
            { label: 'Số lượng TCTD có dư nợ vay', value: cic.numberTCTDLoan },
            { label: 'Tổng trái phiếu (tr.đ)', value: parseNumberToString(cic.totalBondAmt, 2) },
            { label: 'Thời điểm tra CIC', value: convertString(cic.cicCheckTime) },
          ],
        ]}
      />
    </AppView>
  )
}

/** Tells `CreditPanels` how to load and display the lead's debts and collateral. */
function panelSource(identifiedNumber: string): CreditSource {
  // The key of the debts differs from the summary's "leadCredit" because the request differs too:
  // it passes a second argument. With the same key, one view could be given the other's answer.
  // Both keys contain the number, so a different lead gets different entries.
  return {
    credit: {
      key: ['leadCreditPanel', identifiedNumber],
      load: () =>
        customerApi.creditInfomation(encryptCustomerCode(identifiedNumber), encryptCustomerCode('')),
    },
    collateral: {
      key: ['leadCollateralPanel', identifiedNumber],
      load: () => customerApi.collateralInfo(encryptCustomerCode(identifiedNumber)),
    },
    untitled: true,
    isInForm: true,
    boxHeight: 200,
  }
}

/**
 * The negative margin keeps the buttons from making the header taller by their full height.
 * `overflow` clips the content at the card's rounded corners.
 */
const styles = StyleSheet.create({
  box: { height: 200 },
  button: { marginVertical: -spacing.sm },
  card: { backgroundColor: colors.white, borderRadius: radii.card, overflow: 'hidden' },
  summary: { paddingVertical: spacing.sm },
})
