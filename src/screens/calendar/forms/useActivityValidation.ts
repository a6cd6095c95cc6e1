/*
 * Checks an activity's values before they are sent. Missing fields turn on `showsErrors`, whereas
 * times in the wrong order open a dialog; in both cases `validate` returns false and the caller
 * must stop.
 */
import { useState } from 'react'
import { useDialog } from '#/components/dialogs/AppDialogProvider'
import { errorDialog } from '#/components/dialogs/errorDialog'
import type { ActivityValues } from './activityValues'

/** Validates an activity. If required fields are empty, the form highlights them. */
export function useActivityValidation() {
  const { showDialog } = useDialog()
  const [showsErrors, setShowsErrors] = useState(false)

  const validate = ({ start, end, description }: ActivityValues, hasKind = true) => {
    if (!hasKind || !start || !end || !description.trim()) {
      setShowsErrors(true)
      return false
    }
    // Equal times pass. Both are known to be filled in here.
    if (new Date(start) > new Date(end)) {
      showDialog(errorDialog('Ngày bắt đầu không được lớn hơn ngày kết thúc'))
      return false
    }
    setShowsErrors(false)
    return true
  }

  return { showsErrors, validate }
}
