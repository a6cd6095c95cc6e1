import { NoteButton } from '#/components/buttons/NoteButton'
import { COLORS } from '#/theme/tokens'

const kinds = {
  complete: {
    label: 'Hoàn thành',
    title: 'Ghi chú hoàn thành',
    emptyText: 'Ghi chú không được để trống!',
  },
  reject: {
    label: 'Từ chối',
    color: COLORS.primaryRed,
    title: 'Lý do từ chối',
    emptyText: 'Lý do không được để trống!',
    suggestions: ['Hồ sơ không hợp lệ', 'RM nhập sai thông tin'],
  },
}

type Props = {
  kind: keyof typeof kinds
  /** Texts to take over whole. */
  suggestions?: string[]
  onConfirm: (reason: string) => void
}

/** A button that ends the work on a request, with a note on how. */
export function NoteAction({ kind, ...props }: Props) {
  return <NoteButton maxLength={1000} {...kinds[kind]} {...props} />
}
