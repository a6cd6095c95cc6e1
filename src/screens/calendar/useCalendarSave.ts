/*
 * Wraps useSave so that the rest of the calendar hears how a save ended. Success publishes
 * RELOAD_CALENDAR before the caller's own onSaved runs, and a not-found error publishes
 * EVENT_DELETED.
 */
import { toAppError } from '#/api/createAppError'
import { type Save, useSave } from '#/components/feedback/useSave'
import { AppConstants } from '#/utils/constants'
import { publish } from '#/utils/pubSub'

/** Saves a change and then reloads the working calendar. */
export function useCalendarSave() {
  const { busy, save } = useSave()
  return {
    busy,
    save: <Answer>({ call, onSaved, ...rest }: Save<Answer>) =>
      save({
        ...rest,
        call: () =>
          call().catch(error => {
            // The error is thrown again after the message, so that useSave still treats the save
            // as failed.
            if (toAppError(error).code === AppConstants.API_STATUS_CODE.NOT_FOUND) publish('EVENT_DELETED')
            throw error
          }),
        onSaved: answer => {
          publish('RELOAD_CALENDAR')
          onSaved?.(answer)
        },
      }),
  }
}
