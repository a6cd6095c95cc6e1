/** The tablet itself draws the notifications that the application raises. */
export function LocalNotices() {
  return null
}
