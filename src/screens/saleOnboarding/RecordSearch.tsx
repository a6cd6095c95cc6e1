/*
 * Renders a controlled search form that keeps no state of its own. The values shown come from
 * `criteria`, and each edit leaves through `onChange` as a partial change that holds just the
 * edited field. The owner must merge that change and pass the result back, or the inputs won't
 * show it. The search button and the submit key of a text field call `onSearch` without arguments,
 * so the owner searches with the criteria it already holds. Picking a status or a unit reports a
 * change but doesn't call `onSearch`.
 */
import { StyleSheet } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { AppButton } from '#/components/buttons/AppButton'
import { AppTextInput } from '#/components/fields/AppTextInput'
import { translate } from '#/i18n/translate'
import { useCommon } from '#/session/AppCommonProvider'
import { useAppSelector } from '#/store/hooks'
import { spacing, type } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'
import { CodePicker } from './CodePicker'
import type { Criteria } from './criteria'

const { ADVANCE_SEARCH_TYPE, QUICKSEARCH_TYPE } = AppConstants

type Props = {
  codeLabel: string
  statusLabel: string
  /** Code of the list of statuses, such as "OPP_STATUS" for opportunities. */
  statuses: string
  criteria: Criteria
  /**
   * Gets the changed fields alone. Merge them into `criteria`, because replacing the whole object
   * would lose the other fields.
   */
  onChange: (change: Partial<Criteria>) => void
  onSearch: () => void
  /** Cleans up a search text while the user types. By default, removes spaces at both ends. */
  cleanText?: (text: string) => string
}

/**
 * Runs on every change of a text, not on submit: " 12 " is reported as "12", while spaces inside
 * the text stay.
 */
const trim = (text: string) => text.trim()

/** Search panel for opportunities, targets or sales. */
export function RecordSearch({ codeLabel, statusLabel, statuses, criteria, onChange, ...panel }: Props) {
  const { onSearch, cleanText = trim } = panel
  const { listCommonByCode } = useCommon()
  const blocks = useAppSelector(state => state.saleOpportunityState.lstDivisionCode)
  // Switching back to quick search changes just `advanceSearch`. The second row disappears, but
  // `adKeywordSearch` and `adSearchType` keep their values in `criteria`.
  const { advanceSearch, adSearchType } = criteria
  // Serves both as the options of the keyword picker and as the source of the label of the
  // advanced text field. If `adSearchType` matches neither code, that field has no label.
  const keywords = [
    { code: QUICKSEARCH_TYPE.CUSTOMER_CODE, name: translate('customer_code') },
    { code: QUICKSEARCH_TYPE.BUSINESS_REGISTRATION_NUMBER, name: translate('business_registration_code') },
  ]
  // The "all" option is added here, so the status picker offers it even if `listCommonByCode` has
  // no list for `statuses`.
  return (
    <AppView style={styles.panel}>
      <AppTextInput
        isSearch
        label={codeLabel}
        maxLength={200}
        mode="outlined"
        onChangeText={text => onChange({ codeKeywordSearch: cleanText(text) })}
        onSubmitEditing={onSearch}
        style={type.body}
        value={criteria.codeKeywordSearch}
      />
      <AppView style={styles.row}>
        <CodePicker
          label={statusLabel}
          onChange={status => onChange({ status })}
          options={[
            { code: ADVANCE_SEARCH_TYPE.ALL, name: translate('all') },
            ...(listCommonByCode(statuses) ?? []),
          ]}
          value={criteria.status}
        />
        <AppView style={styles.block}>
          <CodePicker
            label={translate('unit')}
            onChange={blockValue => onChange({ blockValue })}
            options={blocks.map(({ code }) => ({ code, name: code }))}
            value={criteria.blockValue}
          />
        </AppView>
      </AppView>
      {advanceSearch && (
        <AppView style={styles.row}>
          <AppTextInput
            isSearch
            label={keywords.find(({ code }) => code === adSearchType)?.name}
            maxLength={200}
            mode="outlined"
            onChangeText={text => onChange({ adKeywordSearch: cleanText(text) })}
            onSubmitEditing={onSearch}
            style={[styles.field, type.body]}
            value={criteria.adKeywordSearch}
          />
          <CodePicker
            hasNoTitle
            label="Tìm theo"
            menuWidth={160}
            onChange={code => onChange({ adSearchType: code })}
            options={keywords}
            value={adSearchType}
          />
        </AppView>
      )}
      <AppView style={styles.row}>
        <AppButton icon="magnify" onPress={onSearch} style={styles.button}>
          {translate('search')}
        </AppButton>
        <AppButton
          icon="tune"
          mode="outlined"
          onPress={() => onChange({ advanceSearch: !advanceSearch })}
          style={[styles.button, styles.field]}
        >
          {translate(advanceSearch ? 'quick_search' : 'advance_search')}
        </AppButton>
      </AppView>
    </AppView>
  )
}

const styles = StyleSheet.create({
  block: { flexDirection: 'row', width: 96 },
  button: { paddingHorizontal: spacing.sm },
  field: { flex: 1 },
  panel: { gap: spacing.normal, paddingHorizontal: spacing.md, paddingVertical: spacing.normal },
  row: { flexDirection: 'row', gap: spacing.sm },
})
