import { usePreventLeaving } from '#/utils/usePreventLeaving'
import { DialogSheet, type DialogSheetProps } from './DialogSheet'

type Props = DialogSheetProps & {
  /** If true, a loading layer blocks all taps. The back key still closes the dialog. */
  loading?: boolean
}

/** Dialog that is opened with `navigation.navigate`. The user can't close it while `busy` is true. */
export function DialogCard({ busy = false, loading = false, onClose, style, ...sheet }: Props) {
  usePreventLeaving(busy)
  return (
    <DialogSheet
      accessibilityLabel={sheet.title}
      aria-modal
      busy={busy || loading}
      onClose={onClose && (() => busy || onClose())}
      role="dialog"
      style={[{ width: '70%' }, style]}
      {...sheet}
    />
  )
}
