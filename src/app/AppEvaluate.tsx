/*
 * Shows a survey while a flag in the store is set, and sends the answers to the server. `Survey`
 * is only mounted while the flag is set, so each opening starts with empty fields. Its answers are
 * local state, and only the id sent with them comes from the store. After a successful request it
 * clears the flag and opens another screen; after a failure it stays open with the message and the
 * answers.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { toAppError } from '#/api/createAppError'
import { AppMaterialIcon } from '#/components/basics/AppMaterialIcon'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppButton } from '#/components/buttons/AppButton'
import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { ModalSheet } from '#/components/dialogs/ModalSheet'
import { AppTextInput } from '#/components/fields/AppTextInput'
import { translate } from '#/i18n/translate'
import { campaignApi } from '#/screens/campaigns/campaignApi'
import { getReloading } from '#/session/evaluateSlice'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { COLORS, colors, sizes, spacing } from '#/theme/tokens'
import { useAppNavigation } from '#/utils/navigation'

/**
 * The label of each star contains the fixed text "/5", so it must be changed together with this
 * list.
 */
const ratings = [1, 2, 3, 4, 5]

/** Survey in which the user rates a feature of the app. */
export function AppEvaluate() {
  // Despite its name, `reloading` decides whether the survey is open.
  const isOpen = useAppSelector(state => state.evaluateSlice.reloading)
  return isOpen && <Survey />
}

function Survey() {
  const rsId = useAppSelector(state => state.evaluateSlice.value)
  const dispatch = useAppDispatch()
  const navigation = useAppNavigation()
  // 0 means that no star has been chosen, which keeps the send button disabled. With a rating of
  // 3, stars 1 to 3 are drawn filled, but only the third is marked as checked for screen readers.
  const [rating, setRating] = useState(0)
  const [reason, setReason] = useState('')
  const [suggestion, setSuggestion] = useState('')
  const [isSending, setSending] = useState(false)
  const [error, setError] = useState('')

  const close = () => dispatch(getReloading(false))
  // `close` only runs if nothing is being sent. Otherwise the survey could disappear before the
  // user learns that the request has failed.
  const dismiss = () => isSending || close()
  const send = async () => {
    setSending(true)
    // Removes the message of an earlier attempt, so that it isn't shown during the new one.
    setError('')
    try {
      await campaignApi.postEvaluate({ channel: 'APP', rating, reason, suggestion, rsId })
      // `isSending` stays true here, because clearing the flag unmounts the survey. This also
      // keeps the button from sending the same answers twice.
      close()
      navigation.navigate('ExtendSLA', { Evaluate: true })
    } catch (failure) {
      setError(toAppError(failure).message)
      // Enables the send button and closing again, so that the user can retry with the same
      // answers or give up.
      setSending(false)
    }
  }

  return (
    <ModalSheet
      title={translate('evaluate_title')}
      busy={isSending}
      onClose={dismiss}
      onRequestClose={dismiss}
      style={styles.sheet}
      footer={
        <AppButton mode="contained" disabled={rating === 0} loading={isSending} onPress={send}>
          {translate('evaluate_send')}
        </AppButton>
      }
    >
      <AppView style={styles.stars} role="radiogroup">
        {ratings.map(stars => (
          <AppTouchableOpacity
            key={stars}
            role="radio"
            aria-checked={stars === rating}
            accessibilityLabel={`${stars}/5`}
            style={styles.star}
            onPress={() => setRating(stars)}
          >
            <AppMaterialIcon
              name={stars <= rating ? 'star' : 'star-outline'}
              size={40}
              color={stars <= rating ? colors.darkYellow : COLORS.greyBorder}
            />
          </AppTouchableOpacity>
        ))}
      </AppView>
      <AppTextInput
        label={translate('evaluate_reason')}
        value={reason}
        onChangeText={setReason}
        maxLength={500}
      />
      <AppTextInput
        label={translate('evaluate_suggestion')}
        value={suggestion}
        onChangeText={setSuggestion}
        maxLength={500}
        multiline
        numberOfLines={3}
      />
      {error !== '' && (
        <AppText role="alert" style={{ color: colors.red }}>
          {error}
        </AppText>
      )}
    </ModalSheet>
  )
}

const styles = StyleSheet.create({
  sheet: { width: 480 },
  stars: { flexDirection: 'row', justifyContent: 'center', gap: spacing.sm },
  star: { minWidth: sizes.touch, minHeight: sizes.touch, alignItems: 'center', justifyContent: 'center' },
})
