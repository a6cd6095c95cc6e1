import { useState } from 'react'
import { StyleSheet, useWindowDimensions } from 'react-native'
import { useLoad } from '#/api/useLoad'
import { AppView } from '#/components/basics/AppView'
import { AppButton } from '#/components/buttons/AppButton'
import { FoldingCard } from '#/components/cards/CollapsibleCard'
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

const kinds = [
  { value: 'mst', text: 'Mã số thuế/ đăng ký kinh doanh/ số quyết định thành lập' },
  { value: 'code', text: 'Code khách hàng' },
]

const papers = [
  { key: 'MST', text: 'Mã số thuế' },
  { key: 'DKKD', text: 'Đăng ký kinh doanh' },
  { key: 'QDTL', text: 'Quyết định thành lập' },
]

/** Looks a business customer up, and tells what can be done for it. */
export function CheckInfo() {
  const dispatch = useAppDispatch()
  const navigation = useAppNavigation()
  const { width } = useWindowDimensions()
  const [text, setText] = useState('')
  const [kind, setKind] = useState('mst')
  const [paper, setPaper] = useState('MST')
  /** When the check was asked for whose answer is in sight. */
  const [askedAt, setAskedAt] = useState<number>()
  const isByCode = kind === 'code'

  const { data, loading, errorString } = useLoad({
    key: ['accountCheck', askedAt],
    load: () => saleApi.fetchAccountInfoV2(paper, text, isByCode ? 1 : 2),
    enabled: askedAt !== undefined,
  })
  const check = () => setAskedAt(Date.now())

  const write = (typed: string) => {
    const newText = removeExceptTextNumStrikeForwardslash(typed)
    setText(newText)
    dispatch(setTaxCode(newText))
    setAskedAt(undefined)
  }
  return (
    <FoldingCard title={translate('pls_input_info')}>
      {loading ? (
        <AppLoadingIndicator style={styles.loading} />
      ) : (
        <AppView style={styles.body}>
          <AppView style={styles.row}>
            <AppRadioButtonGroup
              onValueChange={newKind => {
                setKind(newKind)
                setAskedAt(undefined)
              }}
              style={styles.kinds}
              value={kind}
            >
              {kinds.map(({ value, text }) => (
                <AppRadioButton key={value} value={value}>
                  {text}
                </AppRadioButton>
              ))}
            </AppRadioButtonGroup>
            <AppView style={{ width: width / 6 }}>
              <Picker chosen={paper} label="Loại giấy tờ" listItem={papers} setValue={setPaper} />
            </AppView>
          </AppView>
          <AppView style={styles.row}>
            <TextInputAnimation
              keyboardType={isByCode ? 'numeric' : 'default'}
              label="Nhập thông tin..."
              maxLength={20}
              onChangeText={write}
              style={styles.text}
              value={text}
            />
            <AppButton disabled={!(isByCode ? /^\d+$/ : /^[A-Za-z0-9/-]{6,}$/).test(text)} onPress={check}>
              {translate('check_info')}
            </AppButton>
          </AppView>
          {askedAt !== undefined && (
            <AppViewWithErrorAndLoading errorString={errorString} retryPress={check}>
              {data && (
                <TypeAccount
                  account={data}
                  isByCode={isByCode}
                  onIdentify={() =>
                    navigation.navigate('UpgradeCard', { textSearch: text, typeSearch: kind })
                  }
                />
              )}
            </AppViewWithErrorAndLoading>
          )}
        </AppView>
      )}
    </FoldingCard>
  )
}

const styles = StyleSheet.create({
  body: { gap: spacing.md, padding: spacing.normal },
  kinds: { flex: 1, flexDirection: 'row', gap: spacing.normal },
  // As high as the form without an answer: the list below stays where it is.
  loading: { height: 150 },
  row: { alignItems: 'flex-end', flexDirection: 'row', gap: spacing.normal },
  text: { flex: 1 },
})
