/*
 * Checks which actions `getOpportunityRights` allows. A base row that gives the first user no
 * rights is varied one or two fields at a time, so each case shows what a single link to the
 * opportunity brings. Two further tests cover managers and taking over.
 */
import { expect, test } from 'vitest'
import { getOpportunityRights } from './opportunityRights'
import type { SalesOpportunityRow } from './opportunityTypes'

const ha = { username: 'ha.nt', fullName: 'Nguyễn Thu Hà', code: 'RM00412', hrsCode: '1041237', branch: 'B1' }
/** A user from branch B2 who has no RM code. */
const lan = { username: 'lan.pt', fullName: 'Phạm Thị Lan', code: '', hrsCode: '1041238', branch: 'B2' }

/** The user has access to branch B1. With `type` 2, the user also manages it. */
const branches = (type: number) => [{ code: 'B1', name: 'CN Đống Đa', type }]

/**
 * None of these values matches a user below or above, so any right in a case comes from the fields
 * which that case overrides.
 */
const others = { createdBy: 'an.nv', memberCode: 'RM9', memberHrsCode: '9', memberName: 'an.nv' }
/**
 * Branch B3 is neither user's own branch and is not in `branches`, so the branch gives no rights
 * either.
 */
const othersRow: SalesOpportunityRow = { code: 'CH1', branchCode: 'B3', statusSale: 'NEW', ...others }
/**
 * The source and the stage that a questionnaire needs. What is left to decide is whether the user
 * is involved.
 */
const asked = { source: 'ZORI', opportunityQuestionsStatus: 'DRAFT' }

/**
 * Each entry holds the end of the test's name, the fields to override and the rights to expect.
 * Rights that an entry leaves out are not checked.
 */
const cases: [string, Partial<SalesOpportunityRow>, object][] = [
  ['of somebody else', asked, { canEdit: false, canOpenQuestionnaire: false }],
  [
    'handled by personnel key alone',
    { ...asked, memberHrsCode: '1041237' },
    { canEdit: false, canOpenQuestionnaire: true },
  ],
  ['handled by login name', { memberName: 'ha.nt' }, { canEdit: true, canOpenQuestionnaire: false }],
  ['of the own branch', { ...asked, branchCode: 'B1' }, { canEdit: false, canOpenQuestionnaire: true }],
  [
    'created, without a questionnaire yet',
    { source: 'ZORI', createdBy: 'ha.nt' },
    { canEdit: true, canOpenQuestionnaire: false },
  ],
  [
    'created, from a source without one',
    { ...asked, source: 'RM', createdBy: 'ha.nt' },
    { canOpenQuestionnaire: false },
  ],
  [
    'cancelled Zori',
    { ...asked, createdBy: 'ha.nt', statusSale: 'CANCELED' },
    { canEdit: true, isLocked: false },
  ],
  [
    'cancelled pre-approval',
    { ...asked, source: 'PRE_APPROVE', createdBy: 'ha.nt', statusSale: 'CANCELED' },
    { canEdit: true, canOpenQuestionnaire: true, isLocked: true },
  ],
]

// View "0" rules out taking over, and type 1 gives access to branch B1 without managing it.
test.each(cases)('rights of an RM for an opportunity %s', (_, row, rights) => {
  expect(getOpportunityRights({ ...othersRow, ...row }, ha, '0', branches(1))).toMatchObject({
    canTakeOver: false,
    ...rights,
  })
})

test('a manager can open a questionnaire once the RM has submitted it', () => {
  // This user's own branch is B2, so only managing B1 links them to the row. Managers are refused
  // at the stages UNRECEIVED and DRAFT, which leaves two of the four.
  const seen = ['UNRECEIVED', 'DRAFT', 'UNAPPROVED', 'APPROVED'].filter(opportunityQuestionsStatus => {
    const row = { ...othersRow, source: 'ZORI', opportunityQuestionsStatus, branchCode: 'B1' }
    return getOpportunityRights(row, lan, '0', branches(2)).canOpenQuestionnaire
  })
  expect(seen).toEqual(['UNAPPROVED', 'APPROVED'])
})

test('only an RM can take over opportunities, and missing codes give no rights', () => {
  expect(getOpportunityRights(othersRow, ha, '1', []).canTakeOver).toBe(true)
  // Here the row's `memberCode` and the user's `code` are both empty. A plain comparison would
  // call them equal and make the user the handler.
  const unassigned = { ...othersRow, ...asked, memberCode: '', memberName: null, memberHrsCode: null }
  expect(getOpportunityRights(unassigned, lan, '1', [])).toMatchObject({
    canTakeOver: false,
    canOpenQuestionnaire: false,
    canEdit: false,
  })
})
