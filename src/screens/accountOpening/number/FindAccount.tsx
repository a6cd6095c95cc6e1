/*
 * Renders the search field for account numbers with its messages and button, and a link that opens
 * a dialog about prices. The text and the selected lengths belong to the parent; only the error
 * and the open dialog are local state. The keyboard's submit key and the button both run `search`,
 * which checks the input before it calls `onSearch`. The dialog is mounted only while it is open.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { useLoad } from '#/api/useLoad'
import { tariffApi } from '#/catalogue/tariffApi'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppButton } from '#/components/buttons/AppButton'
import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { AppAutoHeightWebView } from '#/components/cards/AppAutoHeightWebView'
import { CompWrapper } from '#/components/cards/CompWrapper'
import { ModalSheet } from '#/components/dialogs/ModalSheet'
import { AppViewWithErrorAndLoading } from '#/components/feedback/AppViewWithErrorAndLoading'
import { AppHelperText } from '#/components/fields/AppHelperText'
import { AppTextInput } from '#/components/fields/AppTextInput'
import { translate } from '#/i18n/translate'
import { colors, radii, spacing } from '#/theme/tokens'
import { removeExceptTextAndNumbers } from '#/utils/text'

/**
 * Shortest text that can be searched for, in characters.
 */
const MIN_LENGTH = 4

/** Id of the product catalogue's entry about vanity account numbers. */
const BEAUTIFUL_NUMBER_PRODUCT = 26162

type Props = {
  /**
   * Selected account number lengths as texts. May be empty, which blocks the search.
   */
  lengths: string[]
  expectedString: string
  onChangeText: (text: string) => void
  /** `longest` is the largest of the selected `lengths`, such as "13". */
  onSearch: (longest: string) => void
}

/** Field to search for available account numbers by part of the number. */
export function FindAccount({ lengths, expectedString, onChangeText, onSearch }: Props) {
  const [error, setError] = useState('')
  const [isOpen, setIsOpen] = useState(false)
  const isTooShort = expectedString.length < MIN_LENGTH
  // Also limits how much can be typed. The lengths "9" and "13" give 13. The fallback is needed
  // because `Math.max` without arguments returns `-Infinity`, which would then become the field's
  // `maxLength`.
  const longest = Math.max(...(lengths.length > 0 ? lengths : ['13']).map(Number))

  // A short text disables the button but not the submit key, so the length has to be checked here
  // as well.
  const search = () => {
    // A missing length is reported before a short text, so the user sees one message at a time.
    const errorKey =
      lengths.length === 0 ? 'account_length_missing' : isTooShort ? 'account_input_missing' : undefined
    // Runs on success too, to remove the message of an earlier failed attempt.
    setError(errorKey ? translate(errorKey) : '')
    if (!errorKey) onSearch(String(longest))
  }
  return (
    <CompWrapper title="Dãy số mong muốn">
      <AppTextInput
        accessibilityLabel="Dãy số mong muốn"
        error={error !== ''}
        filter={removeExceptTextAndNumbers}
        isSearch
        keyboardType="numeric"
        maxLength={longest}
        onChangeText={onChangeText}
        onSubmitEditing={search}
        placeholder={translate('search')}
        value={expectedString}
      />
      <AppHelperText type={error ? 'error' : 'info'}>
        {error || (lengths.length > 0 && `Điền tối đa ${longest} chữ số`)}
      </AppHelperText>
      <AppTouchableOpacity onPress={() => setIsOpen(true)} style={styles.link}>
        <AppText>
          {translate('find_account_helper_text')} <AppText style={styles.here}>{translate('here')}</AppText>
        </AppText>
      </AppTouchableOpacity>
      <AppButton disabled={isTooShort} onPress={search}>
        {translate('search')}
      </AppButton>
      {isOpen && <ShowSalekitTKSD onClose={() => setIsOpen(false)} />}
    </CompWrapper>
  )
}

/** Dialog with price information about vanity account numbers. */
function ShowSalekitTKSD({ onClose }: { onClose: () => void }) {
  // The rest of the result goes unchanged to `AppViewWithErrorAndLoading`, which shows the
  // dialog's progress and errors.
  const { data, ...load } = useLoad({
    key: ['luckyNumbers'],
    load: () => tariffApi.fetchProductDetail(BEAUTIFUL_NUMBER_PRODUCT),
  })
  // Undefined until the data has arrived, and also if the product has no attributes. Both cases,
  // like an empty content, set `isNodata` below.
  const html = data?.attributes[0]?.content
  return (
    <ModalSheet
      onClose={onClose}
      onRequestClose={onClose}
      style={styles.sheet}
      title={translate('beautiful_account')}
    >
      <AppViewWithErrorAndLoading {...load} isNodata={!html}>
        <AppView>
          <AppAutoHeightWebView scrollEnabled={false} source={{ html: html ?? '' }} startInLoadingState />
        </AppView>
      </AppViewWithErrorAndLoading>
    </ModalSheet>
  )
}

const styles = StyleSheet.create({
  here: { color: colors.primaryBlue },
  link: { borderRadius: radii.control, paddingVertical: spacing.sm },
  sheet: { width: '80%' },
})
