/*
 * Shows one calendar event in a dialog and sends the user's edits or a deletion to the server. The
 * edits live in `changes`, apart from the event, and each render merges the two into `values`,
 * which fills the fields. Saving builds its request from the same event and changes, while
 * deleting uses the event alone. Both requests run through one `save`, which gets `leave` as its
 * next step. What the user may do follows from `eventRights`, so the same dialog serves creators,
 * assignees and other users.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppButton } from '#/components/buttons/AppButton'
import { DialogCard } from '#/components/dialogs/DialogCard'
import { useScreenDialog } from '#/components/dialogs/useScreenDialog'
import { AppCheckBox } from '#/components/fields/AppCheckBox'
import { AppTextInput } from '#/components/fields/AppTextInput'
import { joinFields } from '#/components/fields/schema'
import { translate } from '#/i18n/translate'
import { useAppUser } from '#/session/AppUserProvider'
import { logUsage } from '#/store/usageLog'
import { colors, radii, sizes, spacing, type } from '#/theme/tokens'
import { AppImages } from '#/utils/images'
import { useEffectOnce } from '#/utils/useEffectOnce'
import { calendarApi } from '../calendarApi'
import { eventRights } from '../eventRights'
import { useActivityKinds } from '../useActivityKinds'
import { useCalendarSave } from '../useCalendarSave'
import { EventFields } from './EventFields'
import { addChange, type EventChanges, toDeleteBody, toUpdateBody, withChanges } from './eventValues'
import { Performers } from './Performers'
import { PictureRow } from './PictureRow'
import { useActivityValidation } from './useActivityValidation'
import { useFormOpening, useNewestEvent } from './useNewestEvent'

/**
 * Shows an event. Its creator can change or delete it, an assignee can complete it, and other users can
 * comment on it.
 */
export function UpdateCalendarV2() {
  const opening = useFormOpening()
  // `isOneDayOfSeries` picks the endpoint for saving and deleting, and keeps the times fixed in
  // the fields.
  const { opened, isOneDayOfSeries } = opening
  // Until loading succeeds, `event` is the same as `opened`, so it can be replaced by a newer
  // version between two renders.
  const { event, rsId, loading, isReady, leave, close } = useNewestEvent(opening)
  // The loaded calendar event doesn't always show that it was rejected or assigned. So also check `opened`,
  // the event from the previous screen.
  const status = opened.status === 'REJECT' ? opened.status : event.status
  // Uses `||`, so an empty value in the loaded event also falls back to the one in `opened`.
  const idEventAssign = event.idEventAssign || opened.idEventAssign
  const user = useAppUser().getBasiclUserLoginInfo()
  // The corrected `status` and `idEventAssign` come after the spread so that they replace the
  // loaded ones. With the raw event, a rejection known only to `opened` would not count towards
  // the user's rights.
  const { isCreator, canComplete, canDelete } = eventRights(
    { ...event, status, idEventAssign },
    user?.username,
  )
  const { labelOf } = useActivityKinds()
  const ask = useScreenDialog()
  // Updating and deleting share this `busy`, so either request shows as loading on both buttons
  // and on the card.
  const { busy, save } = useCalendarSave()
  const { showsErrors, validate } = useActivityValidation()
  useEffectOnce(() => {
    logUsage('WorkingCalendar', 'Lịch làm việc')
  })

  // Holds only the fields that the user has touched. The others keep following `event`, so they
  // pick up the newer version once it has loaded.
  const [changes, setChanges] = useState<EventChanges>({})
  // Starts from the `changes` of this render. Two calls in one handler would both start from the
  // same object and the second would drop the first, so fields that change together belong in one
  // `part`.
  const change = (part: EventChanges) => setChanges(addChange(event, changes, part))
  const values = withChanges(event, changes)
  const { performers, result, comment, isDone } = values
  // An event with an `idEventAssign` keeps its fields locked even for a user who can complete it.
  // That user still gets the checkbox.
  const canEdit = canComplete && !idEventAssign
  // `isDone` includes the unsaved checkbox, so ticking it locks the fields at once and unticking
  // it opens them again if `canEdit` holds. Edits made before ticking stay in `changes` and are
  // still sent.
  const isLocked = !canEdit || isDone

  const update = () => {
    // Only check the fields if the user can edit them. Other users can still save a comment or a result.
    if (canEdit && !validate(values)) return
    // The status in the body comes from `event` and the checkbox, not from the corrected `status`
    // above, which only feeds the rights check.
    const body = toUpdateBody(event, changes, { rsId, labelOf, user })
    save({
      call: () =>
        isOneDayOfSeries
          ? calendarApi.updateOneCalendarEventV2(body)
          : calendarApi.updateCalendarEventV2(body),
      toast: translate('update_calendar_success'),
      next: leave,
    })
  }
  const remove = () =>
    save({
      call: () => {
        // Built from the event without `changes`. If the user has moved the times but not saved
        // them, the request still names the stored occurrence.
        const body = toDeleteBody(event)
        // The body is the same in both cases; only the choice of endpoint tells one day from the
        // whole event.
        return isOneDayOfSeries
          ? calendarApi.deleteOneCalendarEventV2(body)
          : calendarApi.deleteCalendarEventV2(body)
      },
      toast: translate('delete_calendar_success'),
      next: leave,
    })
  // The delete button only opens this question. The request is sent from the accept button's
  // `onPress`, and the cancel button has no action of its own.
  const askToRemove = () =>
    ask({
      dialogType: 'info',
      title: translate('message'),
      message: 'Bạn có chắc chắn muốn xoá ?',
      buttonAccept: { label: 'Có', color: colors.primaryBlue, onPress: remove },
      buttonCancel: { label: 'Không', color: colors.white },
    })

  // The delete button depends on the stored `event.status`, so ticking the checkbox doesn't hide
  // it. Result and comment swap roles: a creator reads the comment and, with `canComplete`, types
  // the result, while others read the result and type a comment. A text that is only read has no
  // row when it is empty. The result input is disabled while `isDone` is set, so a creator has to
  // untick the checkbox to change the result.
  return (
    <DialogCard
      accessibilityLabel={translate('check_job_header')}
      busy={busy}
      footer={
        <>
          {canComplete && (
            <AppCheckBox
              onPress={() => change({ isDone: !isDone })}
              status={isDone ? 'checked' : 'unchecked'}
              style={styles.done}
            >
              <AppText boldOrLight="bold">Đã hoàn thành</AppText>
            </AppCheckBox>
          )}
          {isCreator && event.status !== 'DONE' && (
            <AppButton disabled={!canDelete || !isReady} loading={busy} mode="outlined" onPress={askToRemove}>
              {translate('delete')}
            </AppButton>
          )}
          <AppButton disabled={!isReady || (isCreator && !canComplete)} loading={busy} onPress={update}>
            {translate('save')}
          </AppButton>
        </>
      }
      loading={loading}
      onClose={close}
      style={styles.card}
    >
      <EventFields
        areTimesFixed={isOneDayOfSeries}
        disabled={isLocked}
        event={event}
        onChange={change}
        showsErrors={showsErrors}
        values={values}
      >
        {!isCreator && (
          <PictureRow picture={AppImages.RM_PROFILE}>
            <AppText style={styles.text}>{joinFields(event, ['userCode', 'fullNameUser'])}</AppText>
          </PictureRow>
        )}
      </EventFields>
      <Performers
        disabled={isLocked}
        isAddingDisabled={!!event.leadCode || !!event.customerCode}
        onChange={chosen => change({ performers: chosen })}
        performers={performers}
      />
      {isCreator ? (
        <>
          {comment !== '' && (
            <PictureRow picture={AppImages.USER}>
              <AppText style={[styles.text, styles.comment]}>{comment}</AppText>
            </PictureRow>
          )}
          {canComplete && (
            <PictureRow picture={AppImages.CHECK_DONE_V2}>
              <AppTextInput
                disabled={isDone}
                maxLength={200}
                onChangeText={text => change({ result: text })}
                placeholder={translate('result_input')}
                value={result}
              />
            </PictureRow>
          )}
        </>
      ) : (
        <>
          {result !== '' && (
            <PictureRow picture={AppImages.CHECK_DONE_V2}>
              <AppText style={styles.text}>{result}</AppText>
            </PictureRow>
          )}
          <PictureRow picture={AppImages.CHAT_BUBBLE}>
            <AppTextInput
              maxLength={200}
              onChangeText={text => change({ comment: text })}
              placeholder="Nhập nhận xét"
              value={comment}
            />
          </PictureRow>
        </>
      )}
    </DialogCard>
  )
}

/**
 * `minWidth` wins over `width` in a narrow window: at 1000 wide, 60% would be 600, so the card
 * takes 740.
 */
const styles = StyleSheet.create({
  card: { maxHeight: '95%', minWidth: 740, width: '60%' },
  comment: { backgroundColor: colors.whisper, borderRadius: radii.control, paddingHorizontal: spacing.md },
  done: { marginRight: 'auto' },
  // Centres a single line of text beside its icon.
  text: { paddingVertical: (sizes.touch - type.body.lineHeight) / 2 },
})
