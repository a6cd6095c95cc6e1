import { expect, test } from 'vitest'
import { rightsOf } from './opportunityRights'
import type { SalesOpportunityRow } from './opportunityTypes'

const ha = { username: 'ha.nt', fullName: 'Nguyễn Thu Hà', code: 'RM00412', hrsCode: '1041237', branch: 'B1' }
/** Manages B1 and has no RM code. */
const lan = { username: 'lan.pt', fullName: 'Phạm Thị Lan', code: '', hrsCode: '1041238', branch: 'B2' }

const branches = (type: number) => [{ code: 'B1', name: 'CN Đống Đa', type }]

const others = { createdBy: 'an.nv', memberCode: 'RM9', memberHrsCode: '9', memberName: 'an.nv' }
const foreign: SalesOpportunityRow = { code: 'CH1', branchCode: 'B3', statusSale: 'NEW', ...others }
const asked = { source: 'ZORI', opportunityQuestionsStatus: 'DRAFT' }

const cases: [string, Partial<SalesOpportunityRow>, object][] = [
  ['of somebody else', asked, { canEdit: false, canAsk: false }],
  [
    'handled by personnel key alone',
    { ...asked, memberHrsCode: '1041237' },
    { canEdit: false, canAsk: true },
  ],
  ['handled by login name', { memberName: 'ha.nt' }, { canEdit: true, canAsk: false }],
  ['of the own branch', { ...asked, branchCode: 'B1' }, { canEdit: false, canAsk: true }],
  [
    'created, without a questionnaire yet',
    { source: 'ZORI', createdBy: 'ha.nt' },
    { canEdit: true, canAsk: false },
  ],
  ['created, from a source without one', { ...asked, source: 'RM', createdBy: 'ha.nt' }, { canAsk: false }],
  [
    'cancelled Zori',
    { ...asked, createdBy: 'ha.nt', statusSale: 'CANCELED' },
    { canEdit: true, isLocked: false },
  ],
  [
    'cancelled pre-approval',
    { ...asked, source: 'PRE_APPROVE', createdBy: 'ha.nt', statusSale: 'CANCELED' },
    { canEdit: true, canAsk: true, isLocked: true },
  ],
]

test.each(cases)('what an RM may do with an opportunity %s', (_, row, rights) => {
  expect(rightsOf({ ...foreign, ...row }, ha, '0', branches(1))).toMatchObject({ canTake: false, ...rights })
})

test('a manager sees a questionnaire once its RM has handed it in', () => {
  const seen = ['UNRECEIVED', 'DRAFT', 'UNAPPROVED', 'APPROVED'].filter(opportunityQuestionsStatus => {
    const row = { ...foreign, source: 'ZORI', opportunityQuestionsStatus, branchCode: 'B1' }
    return rightsOf(row, lan, '0', branches(2)).canAsk
  })
  expect(seen).toEqual(['UNAPPROVED', 'APPROVED'])
})

test('only an RM takes opportunities over, and nobody owns one by codes that both lack', () => {
  expect(rightsOf(foreign, ha, '1', []).canTake).toBe(true)
  const unassigned = { ...foreign, ...asked, memberCode: '', memberName: null, memberHrsCode: null }
  expect(rightsOf(unassigned, lan, '1', [])).toMatchObject({ canTake: false, canAsk: false, canEdit: false })
})
