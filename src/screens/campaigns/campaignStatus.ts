const statuses: Record<string, { text: string; color: string }> = {
  ACTIVATED: { text: 'Đã kích hoạt', color: '#434BDB' },
  IN_PROGRESS: { text: 'Đang soạn thảo', color: '#1FB266' },
}

/**
 * Returns the text and color for a campaign's status. A status that isn't in `statuses` counts as expired.
 */
export function campaignStatus(status: string) {
  return statuses[status] ?? { text: 'Đã hết hạn', color: 'red' }
}
