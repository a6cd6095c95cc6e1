import { useStayWhile } from '#/utils/usePreventLeaving'
import { DialogSheet, type DialogSheetProps } from './DialogSheet'

type Props = DialogSheetProps & {
  /** Covers the dialog as `busy` does, but the back key still leaves it. */
  loading?: boolean
}

/** A dialog that is a screen of its own; while `busy` nothing closes it. */
export function DialogCard({ busy = false, loading = false, onClose, style, ...sheet }: Props) {
  useStayWhile(busy)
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
