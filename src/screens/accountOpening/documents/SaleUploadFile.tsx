/*
 * Lets the user choose how the profile is signed and shows the upload cards for that choice. The
 * choice lives in the upload slice, where it selects the list in `documentCards` and, through the
 * effect, triggers a new fetch of the uploaded files. The cards read their files from the same
 * slice, so nothing but the card definition is passed down.
 */
import { useEffect } from 'react'
import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppViewWithErrorAndLoading } from '#/components/feedback/AppViewWithErrorAndLoading'
import { AppRadioButton } from '#/components/fields/AppRadioButton'
import { AppRadioButtonGroup } from '#/components/fields/AppRadioButtonGroup'
import { AppScrollView } from '#/components/scrolling/AppScrollView'
import { translate } from '#/i18n/translate'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { colors, radii, spacing } from '#/theme/tokens'
import { fetchListFile, setSignedType } from '../saleUploadFileSlice'
import { CardChooseFile } from './CardChooseFile'
import { documentCards } from './documentCards'

/** Page 4 of the wizard: upload of the customer's documents. */
export function SaleUploadFile() {
  const dispatch = useAppDispatch()
  const id = useAppSelector(state => state.saleFlowState.account.id)
  // These three values share one slice: `signedType` picks the cards, while the other two decide
  // whether the cards, a loading state or an error is shown.
  const { signedType, loadingList, responseError } = useAppSelector(state => state.saleUploadFileState)

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new `signedType` reloads the files
  useEffect(() => {
    // An account that isn't saved yet has no id, so there is nothing to fetch. The effect runs
    // again as soon as the id arrives.
    if (id !== undefined) dispatch(fetchListFile(id))
  }, [dispatch, id, signedType])

  // The radio buttons stand outside the loading and error wrapper, so they stay in place during a
  // reload. A value other than `usb_ca_signed` counts as `freshly_signed`, which narrows the radio
  // value to the two known types. Cards use their title as key, so titles within one list must
  // differ.
  return (
    <AppView style={styles.page}>
      <AppView style={styles.bar}>
        <AppText boldOrLight="bold">{translate('choose_profile')}</AppText>
        <AppRadioButtonGroup
          onValueChange={kind =>
            dispatch(setSignedType(kind === 'usb_ca_signed' ? 'usb_ca_signed' : 'freshly_signed'))
          }
          style={styles.kinds}
          value={signedType}
        >
          <AppRadioButton value="freshly_signed">{translate('freshly_signed_profile')}</AppRadioButton>
          <AppRadioButton value="usb_ca_signed">{translate('usb_ca_signed_profile')}</AppRadioButton>
        </AppRadioButtonGroup>
      </AppView>
      <AppViewWithErrorAndLoading
        errorString={responseError.error}
        loading={loadingList}
        retryPress={() => dispatch(fetchListFile(id))}
        style={styles.body}
        styleError={styles.body}
        styleLoading={styles.body}
      >
        <AppScrollView contentContainerStyle={styles.cards}>
          {documentCards[signedType].map(card => (
            <CardChooseFile card={card} key={card.title} />
          ))}
        </AppScrollView>
      </AppViewWithErrorAndLoading>
    </AppView>
  )
}

/**
 * `body` is given to the content, error and loading states alike, so each fills the space that the
 * bar leaves.
 */
const styles = StyleSheet.create({
  bar: {
    alignItems: 'center',
    backgroundColor: colors.white,
    borderRadius: radii.card,
    flexDirection: 'row',
    gap: spacing.lg,
    padding: spacing.normal,
  },
  body: { flex: 1 },
  cards: { gap: spacing.normal },
  kinds: { flexDirection: 'row', gap: spacing.normal },
  page: { flex: 1, gap: spacing.normal },
})
