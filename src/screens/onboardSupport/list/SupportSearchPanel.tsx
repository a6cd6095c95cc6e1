/*
 * Collects the search text, the field it applies to, the statuses and the step in local state and
 * passes them to `onSearch`. Choosing statuses or a step searches at once, while text waits for
 * the search button. Dates take another path: `SupportDateRange` writes them to the store, and
 * they apply from the next search on.
 */
import { useEffect, useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import type { CommonItem } from '#/api/loginTypes'
import { AppImage } from '#/components/basics/AppImage'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppButton } from '#/components/buttons/AppButton'
import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { AppTextInput } from '#/components/fields/AppTextInput'
import { AppCollapsible } from '#/components/layout/AppCollapsible'
import { CompPopupAnim } from '#/components/menus/CompPopupAnim'
import { translate } from '#/i18n/translate'
import { useCommon } from '#/session/AppCommonProvider'
import { COLORS, colors, radii, sizes, spacing } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'
import { AppImages } from '#/utils/images'
import type { OnboardSupportListRequest } from '../onboardSupportTypes'
import { SupportDateRange } from './SupportDateRange'
import { SupportStatusPicker } from './SupportStatusPicker'
import type { SupportList } from './supportLists'

const { STATUS_QELTO, STEP_QELTO } = AppConstants.ONBOARDING_QELTO

/**
 * The criteria passed to `onSearch` contain no dates, so the receiver has to merge them with the
 * stored ones.
 */
type Props = { list: SupportList; onSearch: (criteria: Partial<OnboardSupportListRequest>) => void }

/** Panel for searching support requests by text, status, registration step or date. */
export function SupportSearchPanel({ list, onSearch }: Props) {
  const { listCommonByCode } = useCommon()
  const [text, setText] = useState('')
  // The list's first search field is selected at first; "mstInfo" only covers a list without
  // search fields.
  const [field, setField] = useState(list.searchFields[0]?.key ?? 'mstInfo')
  const [status, setStatus] = useState(list.initialStatuses)
  const [step, setStep] = useState('')
  const [isCollapsed, setIsCollapsed] = useState(true)
  // True while a date field has the focus. The search button is disabled during that time.
  const [isTypingDay, setIsTypingDay] = useState(false)
  // A ref keeps the timer across renders, so that a later press or the unmount can cancel it.
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  // Cancels a waiting search when the panel goes away, for example when a new `visit` key remounts
  // the list.
  useEffect(() => () => clearTimeout(timer.current), [])

  // Clears the other text criteria before filling the selected one. Without this, a search by
  // phone followed by one by name would still filter by the old phone number, because the receiver
  // merges the criteria. `change` comes last so that it overrides the state.
  const search = (change?: Partial<OnboardSupportListRequest>) =>
    onSearch({ ...list.emptySearchTexts, [field]: text.trim(), status, step, ...change })
  const pressSearch = () => {
    // Each press restarts the wait, so presses at 0 and 100 ms lead to one search at 350 ms. It
    // uses the text and filters as they were when the last press was made.
    clearTimeout(timer.current)
    timer.current = setTimeout(search, 250)
  }

  // Leaves out the statuses that this list never offers, such as "01" and "05" in the manager's
  // list.
  const statuses = toOptions(listCommonByCode(STATUS_QELTO)).filter(
    ({ key }) => !list.hiddenStatuses.includes(key),
  )
  // The empty key stands for no step filter. It equals the initial `step`, so "Tất cả" is selected
  // at first.
  const steps = [{ key: '', text: 'Tất cả' }, ...toOptions(listCommonByCode(STEP_QELTO))]
  return (
    <AppView style={styles.panel}>
      <AppView style={styles.row}>
        <AppTextInput
          isSearch
          keyboardType={field === 'phone' ? 'number-pad' : 'default'}
          label={translate('search')}
          maxLength={100}
          mode="outlined"
          onChangeText={setText}
          style={styles.text}
          value={text}
        />
        <CompPopupAnim
          accessibilityLabel="Tìm theo"
          isHaveSearch={false}
          listOption={list.searchFields}
          onPress={({ key }) => setField(key)}
          popupMenuStyle={styles.menu}
          selectedIndex={field}
          styleProps={styles.choice}
          styleTriggerElement={styles.field}
        />
        <AppButton
          accessibilityLabel={translate('search')}
          disabled={isTypingDay}
          icon="magnify"
          onPress={pressSearch}
          allowsDoubleTap
          style={styles.button}
        />
      </AppView>
      <AppView style={styles.row}>
        <AppText style={styles.label}>Trạng thái</AppText>
        <SupportStatusPicker
          selected={status}
          onSelect={codes => {
            // The new state is visible only after the next render. `search` would still send the
            // previous statuses, so the new codes are passed to it directly.
            setStatus(codes)
            search({ status: codes })
          }}
          options={statuses}
        />
        <AppText style={styles.label}>Dừng bước</AppText>
        <CompPopupAnim
          accessibilityLabel="Dừng bước"
          isHaveSearch={false}
          listOption={steps}
          onPress={({ key }) => {
            // As with the statuses, the new step is passed along because `step` still holds the
            // old one here.
            setStep(key)
            search({ step: key })
          }}
          popupMenuStyle={styles.menu}
          notifiesOnReselect
          selectedIndex={step}
          styleProps={styles.choice}
          styleTriggerElement={styles.field}
        />
      </AppView>
      <AppCollapsible collapsed={isCollapsed}>
        <SupportDateRange list={list} onTyping={setIsTypingDay} />
      </AppCollapsible>
      <AppTouchableOpacity
        accessibilityLabel={isCollapsed ? 'Mở rộng' : 'Thu gọn'}
        aria-expanded={!isCollapsed}
        onPress={() => setIsCollapsed(!isCollapsed)}
        style={styles.collapse}
      >
        <AppImage source={AppImages.IC_SHOW_ALL} style={[styles.arrow, !isCollapsed && styles.turned]} />
      </AppTouchableOpacity>
    </AppView>
  )
}

/**
 * The default covers a code list that is undefined, which gives no options instead of an error.
 */
const toOptions = (items: CommonItem[] = []) => items.map(({ code, name }) => ({ key: code, text: name }))

/**
 * The negative margin of `collapse` lets its tall touch area reach into the space around it, so
 * the panel grows by less than the button's height.
 */
const styles = StyleSheet.create({
  arrow: { height: 12, width: 20 },
  button: { height: sizes.searchField, width: sizes.searchField },
  choice: { flex: 1, marginRight: 0 },
  field: { height: sizes.searchField },
  collapse: {
    alignItems: 'center',
    alignSelf: 'center',
    borderRadius: radii.control,
    height: sizes.touch,
    justifyContent: 'center',
    marginVertical: -spacing.md,
    width: 2 * sizes.touch,
  },
  label: { color: COLORS.labelTextColor },
  menu: { width: '100%' },
  panel: {
    backgroundColor: colors.white,
    borderRadius: radii.card,
    gap: spacing.normal,
    padding: spacing.normal,
  },
  row: { alignItems: 'center', flexDirection: 'row', gap: spacing.normal },
  text: { flex: 2, height: sizes.searchField },
  turned: { transform: [{ rotate: '180deg' }] },
})
