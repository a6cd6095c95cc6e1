import { type Save, useSave } from '#/components/feedback/useSave'
import { publish } from '#/utils/pubSub'

/** Saves what the working calendar shows, which then loads anew. */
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
