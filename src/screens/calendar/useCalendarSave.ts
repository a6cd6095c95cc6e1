import { type Save, useSave } from '#/components/feedback/useSave'
import { publish } from '#/utils/pubSub'

/** Saves a change and then reloads the working calendar, even if the save failed. */
export function useCalendarSave() {
  const { busy, save } = useSave()
  return {
    busy,
    save: <Answer>({ call, ...rest }: Save<Answer>) =>
      save({ ...rest, call: () => call().finally(() => publish('RELOAD_CALENDAR')) }),
  }
}
