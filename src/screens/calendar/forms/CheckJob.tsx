/*
 * Shows an assigned job read-only and sends the user's answer. `useNewestEvent` supplies the
 * event, from which the displayed values are derived on each render. Accepting replies at once,
 * while refusing first swaps the footer for a reason field. Both answers end in `reply`, which
 * builds the body with `toReply` and hands the request to `save`.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { AppImage } from '#/components/basics/AppImage'
import { AppButton } from '#/components/buttons/AppButton'
import { DialogCard } from '#/components/dialogs/DialogCard'
import { AppTextInput } from '#/components/fields/AppTextInput'
import { LabelledField } from '#/components/fields/LabelledField'
import { translate } from '#/i18n/translate'
import { colors, sizes } from '#/theme/tokens'
import { AppImages } from '#/utils/images'
import { calendarApi } from '../calendarApi'
import type { CalendarEventDetail, JobReplyBody } from '../calendarTypes'
import { useCalendarSave } from '../useCalendarSave'
import { ActivityFields, minimumDialogWidth } from './ActivityFields'
import { valuesOf } from './activityValues'
import { PerformerChips } from './PerformerChips'
import { useFormOpening, useNewestEvent } from './useNewestEvent'

/** Lets the user accept or reject a job that was assigned to them. */
export function CheckJob() {
  // Used twice: it tells `useNewestEvent` what to load, and `reply` which request to send.
  const opening = useFormOpening()
  const { event, loading, isReady, leave, close } = useNewestEvent(opening)
  const { busy, save } = useCalendarSave()
  // Pressing the refuse button only sets this flag. Nothing is sent until a reason is entered and
  // confirmed.
  const [isRejecting, setIsRejecting] = useState(false)
  const [reason, setReason] = useState('')
  const [isReasonMissing, setIsReasonMissing] = useState(false)
  // A name that consists only of spaces counts as missing. This blocks accepting and sending a
  // refusal, but not opening the reason field.
  const canReply = isReady && !!event.name?.trim()
  const values = valuesOf(event)

  const reply = (answer: Pick<JobReplyBody, 'status' | 'reason'>, toast: string) =>
    save({
      call: () => {
        // A single day of a series is answered through its own API method, so that choice must
        // follow how the form was opened.
        const send = opening.isOneDayOfSeries
          ? calendarApi.CheckJobOneCalendarEvent
          : calendarApi.CheckJobCalendarEvent
        return send(toReply(event, answer))
      },
      toast: translate(toast),
      next: leave,
    })
  const reject = () => {
    // A reason of only spaces is trimmed to an empty text, so it marks the field instead of
    // sending. A valid reason is sent as typed, without trimming.
    if (reason.trim()) reply({ status: 'REJECT', reason }, 'refuse_calendar_success')
    else setIsReasonMissing(true)
  }

  return (
    <DialogCard
      busy={busy}
      footer={
        isRejecting ? (
          <>
            <AppTextInput
              autoFocus
              error={isReasonMissing}
              left={<AppImage source={AppImages.ERROR_DONE} style={styles.icon} />}
              maxLength={200}
              onChangeText={text => {
                setReason(text)
                // Typing removes the error mark at once. The text is checked again on the next
                // attempt to send.
                setIsReasonMissing(false)
              }}
              placeholder={translate('refuse_input')}
              style={styles.reason}
              value={reason}
            />
            <AppButton disabled={!canReply} loading={busy} onPress={reject}>
              {translate('Send')}
            </AppButton>
          </>
        ) : (
          <>
            <AppButton
              color={colors.red}
              disabled={busy}
              mode="outlined"
              onPress={() => setIsRejecting(true)}
            >
              {translate('refuse')}
            </AppButton>
            <AppButton
              disabled={!canReply}
              loading={busy}
              onPress={() => reply({ status: 'NEW' }, 'accept_calendar_success')}
            >
              {translate('agree')}
            </AppButton>
          </>
        )
      }
      loading={loading}
      onClose={close}
      style={styles.card}
      title={translate('check_job_header')}
    >
      <ActivityFields values={values} />
      <LabelledField label="Người thực hiện">
        <PerformerChips performers={values.performers} />
      </LabelledField>
    </DialogCard>
  )
}

/**
 * Builds the reply from the event, replacing only its status and reason. When the user accepts,
 * `answer` has no reason, so `reason` is undefined even if the event carries an older one. The
 * event's `comment` is sent as `commentProps`.
 */
function toReply(event: CalendarEventDetail, answer: Pick<JobReplyBody, 'status' | 'reason'>): JobReplyBody {
  // These three come from the form values instead of the event, where start and end may be missing
  // and `repeat` may be a number. The reply needs `repeat` as a string.
  const { start, end, repeat } = valuesOf(event)
  return {
    id: event.id,
    name: event.name,
    description: event.description,
    location: event.location,
    start,
    end,
    userCode: event.userCode,
    fullNameUser: event.fullNameUser,
    level: event.level,
    type: event.type,
    status: answer.status,
    createdBy: event.createdBy,
    repeat,
    code: event.code,
    listEventAssigns: event.listEventAssigns,
    idRoot: event.idRoot,
    result: event.result,
    commentProps: event.comment,
    reason: answer.reason,
    idEventAssign: event.idEventAssign,
  }
}

const styles = StyleSheet.create({
  card: { maxHeight: '95%', minWidth: minimumDialogWidth },
  icon: { height: sizes.icon, width: sizes.icon },
  reason: { flex: 1 },
})
