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
  /** Ready-made notes that the user can select instead of typing one. */
  suggestions?: string[]
  onConfirm: (reason: string) => void
}

/** Button that completes or rejects a support request after the user has entered a note. */
export function NoteAction({ kind, ...props }: Props) {
  return <NoteButton maxLength={1000} {...kinds[kind]} {...props} />
}
