import { useSave } from '#/components/feedback/useSave'
import { useAppDispatch } from '#/store/hooks'
import { motion } from '#/theme/tokens'
import { load_KHTN } from './potentialCustomerSlice'

/** Saves a change made in a dialog of the lead list, then reloads the list. */
export function useLeadSave() {
  const dispatch = useAppDispatch()
  const { busy, save } = useSave()
  return {
    busy,
    save: (call: () => Promise<unknown>, toast: string) =>
      save({
        call,
        toast,
        toastTime: motion.toastShort,
        onSaved: () => dispatch(load_KHTN({ loadKHTN: true })),
      }),
  }
}
