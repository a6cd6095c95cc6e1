const statuses: Record<string, { text: string; color: string }> = {
  ACTIVATED: { text: 'Đã kích hoạt', color: '#434BDB' },
  IN_PROGRESS: { text: 'Đang soạn thảo', color: '#1FB266' },
}

/** How a campaign stands: whatever is neither under way nor in preparation is over. */
export function campaignStatus(status: string) {
  return statuses[status] ?? { text: 'Đã hết hạn', color: 'red' }
}
