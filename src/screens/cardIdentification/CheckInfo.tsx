/*
 * Takes a search text and two kinds of search options, looks up the customer and hands the result
 * to `TypeAccount`. Pressing the button stores the current time in `checkedAt`, which enables the
 * load and gives it a new key. Editing the text or switching the search type clears `checkedAt`,
 * which hides the old result. From a result, `onIdentify` opens the `UpgradeCard` screen with the
 * text and search type.
 */
import { useState } from 'react'
import { StyleSheet, useWindowDimensions } from 'react-native'
import { useLoad } from '#/api/useLoad'
import { AppView } from '#/components/basics/AppView'
import { AppButton } from '#/components/buttons/AppButton'
import { CollapsibleCard } from '#/components/cards/CollapsibleCard'
import { AppLoadingIndicator } from '#/components/feedback/AppLoadingIndicator'
import { AppViewWithErrorAndLoading } from '#/components/feedback/AppViewWithErrorAndLoading'
import { AppRadioButton } from '#/components/fields/AppRadioButton'
import { AppRadioButtonGroup } from '#/components/fields/AppRadioButtonGroup'
import { TextInputAnimation } from '#/components/fields/TextInputAnimation'
import { translate } from '#/i18n/translate'
import { saleApi } from '#/screens/accountOpening/saleApi'
import { setTaxCode } from '#/screens/accountOpening/saleFlowSlice'
import { useAppDispatch } from '#/store/hooks'
import { spacing } from '#/theme/tokens'
import { useAppNavigation } from '#/utils/navigation'
import { removeExceptTextNumStrikeForwardslash } from '#/utils/text'
import { Picker } from './Picker'
import { TypeAccount } from './TypeAccount'

/**
 * The values leave this component: `code` is compared in `isByCode`, and either value goes to
 * `UpgradeCard` as `typeSearch`.
 */
const searchTypes = [
  { value: 'mst', text: 'Mã số thuế/ đăng ký kinh doanh/ số quyết định thành lập' },
  { value: 'code', text: 'Code khách hàng' },
]

/**
 * The chosen key is sent with the search as its first argument.
 */
const documentTypes = [
  { key: 'MST', text: 'Mã số thuế' },
  { key: 'DKKD', text: 'Đăng ký kinh doanh' },
  { key: 'QDTL', text: 'Quyết định thành lập' },
]

/** Searches for a business customer, and shows whether bank cards can be linked to the customer. */
export function CheckInfo() {
  const dispatch = useAppDispatch()
  const navigation = useAppNavigation()
  const { width } = useWindowDimensions()
  const [text, setText] = useState('')
  const [searchType, setSearchType] = useState('mst')
  const [documentType, setDocumentType] = useState('MST')
  /** Time of the last customer search. If undefined, no search result is shown. */
  const [checkedAt, setCheckedAt] = useState<number>()
  // Decides the keyboard, the API argument and the pattern that enables the button. For example,
  // `12345` is accepted as a customer code, but the other search type needs at least six
  // characters and also allows letters, slashes and hyphens.
  const isByCode = searchType === 'code'

  // The key holds the time of the search and not its inputs, so typing doesn't start a request,
  // and searching again for the same text does.
  const { data, loading, errorString } = useLoad({
    key: ['accountCheck', checkedAt],
    // The last argument is 1 for a search by customer code and 2 otherwise. `documentType` is
    // passed in both cases.
    load: () => saleApi.fetchAccountInfoV2(documentType, text, isByCode ? 1 : 2),
    enabled: checkedAt !== undefined,
  })
  // Also used as the retry after an error, where the new time starts another load.
  const check = () => setCheckedAt(Date.now())

  // The text goes to the store on every change, whichever search type is selected, as well as to
  // the local state.
  const changeText = (newText: string) => {
    setText(newText)
    dispatch(setTaxCode(newText))
    setCheckedAt(undefined)
  }
  // While loading, the indicator replaces the whole form. The inputs survive this because their
  // state lives in this component and not in the fields.
  return (
    <CollapsibleCard title={translate('pls_input_info')}>
      {loading ? (
        <AppLoadingIndicator style={styles.loading} />
      ) : (
        <AppView style={styles.body}>
          <AppView style={styles.row}>
            <AppRadioButtonGroup
              onValueChange={newKind => {
                setSearchType(newKind)
                // The text is kept, but a result found with the other search type must not stay on
                // screen.
                setCheckedAt(undefined)
              }}
              style={styles.searchTypes}
              value={searchType}
            >
              {searchTypes.map(({ value, text }) => (
                <AppRadioButton key={value} value={value}>
                  {text}
                </AppRadioButton>
              ))}
            </AppRadioButtonGroup>
            <AppView style={{ width: width / 6 }}>
              <Picker
                selectedKey={documentType}
                label="Loại giấy tờ"
                listItem={documentTypes}
                setValue={setDocumentType}
              />
            </AppView>
          </AppView>
          <AppView style={styles.row}>
            <TextInputAnimation
              filter={removeExceptTextNumStrikeForwardslash}
              isSearch
              keyboardType={isByCode ? 'numeric' : 'default'}
              label="Nhập thông tin..."
              maxLength={20}
              onChangeText={changeText}
              style={styles.text}
              value={text}
            />
            <AppButton disabled={!(isByCode ? /^\d+$/ : /^[A-Za-z0-9/-]{6,}$/).test(text)} onPress={check}>
              {translate('check_info')}
            </AppButton>
          </AppView>
          {checkedAt !== undefined && (
            <AppViewWithErrorAndLoading errorString={errorString} retryPress={check}>
              {data && (
                <TypeAccount
                  account={data}
                  isByCode={isByCode}
                  onIdentify={() =>
                    navigation.navigate('UpgradeCard', { textSearch: text, typeSearch: searchType })
                  }
                />
              )}
            </AppViewWithErrorAndLoading>
          )}
        </AppView>
      )}
    </CollapsibleCard>
  )
}

const styles = StyleSheet.create({
  body: { gap: spacing.md, padding: spacing.normal },
  searchTypes: { flex: 1, flexDirection: 'row', gap: spacing.normal },
  // The loading indicator is about as high as the search form that it replaces.
  loading: { height: 150 },
  row: { alignItems: 'flex-end', flexDirection: 'row', gap: spacing.normal },
  text: { flex: 1 },
})
