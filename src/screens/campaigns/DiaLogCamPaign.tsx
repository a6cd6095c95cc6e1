/*
 * Lets the user write or pick a note and sends it to the server together with the chosen contact
 * result. The route parameters supply the row's id, the result and the existing note; only the
 * note can change here. Whether saving succeeds or fails, a store flag is raised that makes the
 * campaign's customer tab load its list again.
 */
import { type RouteProp, useRoute } from '@react-navigation/native'
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { AppButton } from '#/components/buttons/AppButton'
import { Chip } from '#/components/buttons/Chip'
import { useDialog } from '#/components/dialogs/AppDialogProvider'
import { DialogCard } from '#/components/dialogs/DialogCard'
import { errorDialog } from '#/components/dialogs/errorDialog'
import { useSave } from '#/components/feedback/useSave'
import { AppTextInput } from '#/components/fields/AppTextInput'
import { HorizontalScroll } from '#/components/scrolling/HorizontalScroll'
import { translate } from '#/i18n/translate'
import { useCommon } from '#/session/AppCommonProvider'
import { useAppDispatch } from '#/store/hooks'
import { motion, spacing } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'
import { type RootRoutes, useAppNavigation } from '#/utils/navigation'
import { campaignApi } from './campaignApi'
import { getloadTab3 } from './campaignSlice'

/** Maps the result of contacting a customer to its group of suggested notes. */
const hintGroups: Record<string, string> = { 'Tạm dừng': 'CAR_TAM_DUNG', 'Từ chối': 'CAR_TU_CHOI' }

/**
 * Dialog for a note on the result of contacting a customer. The close button also saves, unless saving has
 * already failed.
 */
export function DiaLogCamPaign() {
  const { params } = useRoute<RouteProp<RootRoutes, 'DiaLogCamPaign'>>()
  const { labelExploit, valueExploit, campaignId, id } = params
  const { goBack } = useAppNavigation()
  const dispatch = useAppDispatch()
  const { showDialog } = useDialog()
  const { busy, save } = useSave()
  // Stays as it came, possibly null, until the user types or picks a hint. Only the text field
  // turns null into an empty string.
  const [note, setNote] = useState(params.note)
  // Never goes back to false. After one failure the close button just leaves, so the user is not
  // trapped in a dialog that cannot save, while the save button can still try again.
  const [hasFailed, setHasFailed] = useState(false)
  // Undefined for results that have no suggestions, which hides the row of hints. For 'Từ chối' it
  // is 'CAR_TU_CHOI', and only hints with exactly that value become chips. Pressing a chip
  // replaces the whole note.
  const group = hintGroups[labelExploit]
  const hints = useCommon().listCommonByCode(AppConstants.COMMON_CODE.HINT_NOTE_CAMPAIGN) ?? []

  // The customer tab watches this flag and lowers it again when it reloads.
  const reloadCustomers = () => dispatch(getloadTab3(true))
  // Sends the value of the result, not its label. The label serves only to find the hints.
  const saveResult = () =>
    save({
      call: () =>
        campaignApi.putUpdateCampaign(
          {
            campaignId,
            note,
            approachingResult: valueExploit,
            id,
            type: 'CALL',
            rmCode: '',
            rmBranchCode: '',
          },
          campaignId,
        ),
      toast: 'Update thành công',
      toastTime: motion.toastShort,
      onSaved: reloadCustomers,
      onError: message => {
        setHasFailed(true)
        showDialog(errorDialog(message))
        // Saving failed, but the customer list already shows the new contact result. Reload the list to undo
        // that.
        reloadCustomers()
      },
    })

  return (
    <DialogCard
      busy={busy}
      footer={
        <AppButton loading={busy} onPress={saveResult}>
          {translate('save')}
        </AppButton>
      }
      onClose={hasFailed ? goBack : saveResult}
      style={styles.card}
      title={translate('node_Campaign')}
    >
      <AppTextInput
        autoFocus
        maxLength={200}
        multiline
        numberOfLines={5}
        onChangeText={setNote}
        placeholder="Nhập mô tả (tối đa 200 ký tự)"
        value={note ?? ''}
      />
      {group && (
        <HorizontalScroll contentContainerStyle={styles.hints} hasRoomForFocusRing>
          {hints
            .filter(({ value }) => value === group)
            .map(({ code, name }) => (
              <Chip key={code} onPress={() => setNote(name)}>
                {name}
              </Chip>
            ))}
        </HorizontalScroll>
      )}
    </DialogCard>
  )
}

const styles = StyleSheet.create({
  card: { width: 700 + 2 * spacing.normal },
  hints: { flexGrow: 1, gap: spacing.sm, justifyContent: 'flex-end' },
})
