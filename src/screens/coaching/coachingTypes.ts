import { asRecord, asText, asTextOrNumber } from '#/api/readers'

/** A coaching topic in which the RM's results are below standard. */
export const asCoachingSuggestion = asRecord({
  rmCode: asText,
  rmLevelCode: asText,
  fullname: asText,
  hrisCode: asText,
  /** The RM's branch as "code - name". */
  branch: asText,
  rmLevelName: asText,
  rmTitleName: asText,
  topicName: asText,
  /** The percentage of the KPI target that the RM has reached. */
  entrustPoint: asText,
  monthYear: asText,
  topicPropose: asText,
})
export type CoachingSuggestionRow = ReturnType<typeof asCoachingSuggestion>

/** An RM's coaching target for one topic in one month. */
export const asCoachingPlan = asRecord({
  rmCode: asTextOrNumber,
  rmLevelCode: asTextOrNumber,
  rmTitleCode: asTextOrNumber,
  coachingTopicCode: asTextOrNumber,
  rmName: asTextOrNumber,
  hrsCode: asTextOrNumber,
  branchCode: asTextOrNumber,
  branchName: asTextOrNumber,
  rmLevelName: asTextOrNumber,
  rmTitleName: asTextOrNumber,
  month: asTextOrNumber,
  coachingTopicName: asTextOrNumber,
  /** The percentage of the assigned KPI that the RM should reach. */
  target: asTextOrNumber,
  notes: asTextOrNumber,
})

/**
 * A row of the plan table. The app never reads `error`, but sends it to the server with each changed target.
 */
export type CoachingPlanRow = ReturnType<typeof asCoachingPlan> & { error?: '' }
