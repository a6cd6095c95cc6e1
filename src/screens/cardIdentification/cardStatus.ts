/** The statuses of a card-linking request. There is no status "3". */
export const cardStatuses = [
  { key: '0', text: 'Đang xử lý' },
  { key: '1', text: 'Chờ phê duyệt' },
  { key: '2', text: 'Đã phát hành' },
  { key: '4', text: 'Từ chối' },
]

export function cardStatusText(status: string | number | null | undefined, unknown: string) {
  return cardStatuses.find(({ key }) => key === String(status))?.text ?? unknown
}
