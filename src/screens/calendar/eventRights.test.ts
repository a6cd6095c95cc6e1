/*
 * Runs `eventRights` on one event per row and compares the rights it grants with the last column.
 */
import { expect, test } from 'vitest'
import { eventRights } from './eventRights'

test.each([
  ['an own event', 'ha.nt', { createdBy: 'ha.nt', status: 'NEW' }, 'complete delete'],
  ['an own event that is done', 'ha.nt', { createdBy: 'ha.nt', status: 'DONE' }, 'complete'],
  [
    'a job that waits for a reply',
    'ha.nt',
    { createdBy: 'ha.nt', status: 'WAIT', idEventAssign: '7' },
    'reply complete',
  ],
  ['a rejected job', 'ha.nt', { createdBy: 'ha.nt', status: 'REJECT', idEventAssign: '7' }, ''],
  ["another user's event", 'lan.pt', { createdBy: 'ha.nt', status: 'WAIT' }, ''],
  ['an event without a creator, if no user is known', undefined, { status: 'WAIT' }, ''],
])('what the user may do with %s', (_, username, event, allowed) => {
  // The granted rights are joined in the fixed order reply, complete, delete, so the expected text
  // must use that order too. An empty text means that the user may do nothing.
  const { canReply, canComplete, canDelete } = eventRights(event, username)
  const rights = { reply: canReply, complete: canComplete, delete: canDelete }
  const granted = Object.entries(rights).flatMap(([right, isGranted]) => (isGranted ? [right] : []))
  expect(granted.join(' ')).toBe(allowed)
})
