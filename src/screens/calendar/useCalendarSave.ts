import { type Save, useSave } from '#/components/useSave'
import { publish } from '#/utils/pubSub'
import { refuseError } from './calendarApi'

/** Saves what the working calendar shows, which then loads anew. */
export function useCalendarSave() {
  const { busy, save } = useSave()
  return {
    busy,
    save: <Answer>({ call, onSaved, ...rest }: Save<Answer>) =>
      save({
        ...rest,
        call: () => refuseError(call()),
        onSaved: answer => {
          publish('RELOAD_CALENDAR')
          onSaved?.(answer)
        },
      }),
  }
}
