import { useState } from 'react'
import { useDialog } from '#/components/dialogs/AppDialogProvider'
import { errorDialog } from '#/components/dialogs/errorDialog'
import type { ActivityValues } from './activityValues'

/** Whether an activity can be saved. Once it was refused, the form marks what is missing. */
export function useActivityCheck() {
  const { showDialog } = useDialog()
  const [showsFaults, setShowsFaults] = useState(false)

  const accepts = ({ start, end, description }: ActivityValues, hasKind = true) => {
    if (!hasKind || !start || !end || !description.trim()) {
      setShowsFaults(true)
      return false
    }
    if (new Date(start) > new Date(end)) {
      showDialog(errorDialog('Ngày bắt đầu không được lớn hơn ngày kết thúc'))
      return false
    }
    setShowsFaults(false)
    return true
  }

  return { showsFaults, accepts }
}
