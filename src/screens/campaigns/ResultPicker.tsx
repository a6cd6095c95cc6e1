/*
 * Offers the common list of contact results in a popup menu and passes the chosen one to the
 * parent. The choice is kept locally, apart from the row, so it shows at once.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { CompPopupAnim } from '#/components/menus/CompPopupAnim'
import { useCommon } from '#/session/AppCommonProvider'
import { spacing, type } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'
import { convertString } from '#/utils/empty'
import { AppImages } from '#/utils/images'
import type { CampaignCustomerRow } from './campaignTypes'

type Props = {
  customer: CampaignCustomerRow
  disabled: boolean
  onChoose: (label: string, value: string) => void
}

/** Picker for the result of contacting a customer. Shows a new result at once, before it is saved. */
export function ResultPicker({ customer, disabled, onChoose }: Props) {
  const { approachingResult, customerName } = customer
  // The row's result is read only on mounting; later changes to the prop are ignored. Undoing an
  // unsaved choice therefore takes a fresh mount, which the customer tab brings about by changing
  // the list's key.
  const [chosen, setChosen] = useState(approachingResult)
  const results = useCommon().listCommonByCode(AppConstants.COMMON_CODE.CAMPAIGN_APPROACHING_RESULT) ?? []
  const options = results.map(({ name, value }) => ({ text: name, key: convertString(value) }))
  // False while the list of results is missing, or if the stored result is no longer in it. The
  // menu then gets no selection.
  const hasResult = options.some(({ key }) => key === chosen)
  return (
    <CompPopupAnim
      accessibilityLabel={`Kết quả tiếp cận ${customerName}`}
      disabled={disabled}
      imageName={AppImages.DROP_DOWN_V2}
      isHaveSearch={false}
      listOption={options}
      onPress={({ key, text }) => {
        setChosen(key)
        onChoose(text, key)
      }}
      popupMenuStyle={styles.menu}
      prompt="Chọn kết quả"
      notifiesOnReselect
      selectedIndex={hasResult ? chosen : ''}
      styleProps={styles.field}
      styleTriggerText={styles.text}
    />
  )
}

const styles = StyleSheet.create({
  field: { alignSelf: 'stretch', marginRight: 0 },
  menu: { width: 220 },
  text: { ...type.body, marginLeft: spacing.md },
})
