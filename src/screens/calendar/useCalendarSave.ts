import { type Save, useSave } from '#/components/feedback/useSave'
import { publish } from '#/utils/pubSub'

/** Saves a change and then reloads the working calendar. */
export function useCalendarSave() {
  const { busy, save } = useSave()
  return {
    busy,
    save: <Answer>({ onSaved, ...rest }: Save<Answer>) =>
      save({
        ...rest,
        onSaved: answer => {
          publish('RELOAD_CALENDAR')
          onSaved?.(answer)
        },
      }),
  }
}
