import { asRecord, asSent, asText } from '#/api/readers'

/** One indicator in which an RM stays below the standard of a level. */
export const asCoachingSuggestion = asRecord({
  rmCode: asText,
  rmLevelCode: asText,
  fullname: asText,
  hrisCode: asText,
  /** The RM's unit: code, " - " and name. */
  branch: asText,
  rmLevelName: asText,
  rmTitleName: asText,
  topicName: asText,
  /** In percent. */
  entrustPoint: asText,
  monthYear: asText,
  topicPropose: asText,
})
export type CoachingSuggestionRow = ReturnType<typeof asCoachingSuggestion>

/** What an RM is to reach in one topic within a month. The whole row goes back to the server as it came. */
export const asCoachingPlan = asRecord({
  rmCode: asSent,
  rmLevelCode: asSent,
  rmTitleCode: asSent,
  coachingTopicCode: asSent,
  rmName: asSent,
  hrsCode: asSent,
  branchCode: asSent,
  branchName: asSent,
  rmLevelName: asSent,
  rmTitleName: asSent,
  month: asSent,
  coachingTopicName: asSent,
  /** In percent of the KPI assigned. */
  target: asSent,
  notes: asSent,
})

/** `error` is there, and empty, once a target has been entered. */
export type CoachingPlanRow = ReturnType<typeof asCoachingPlan> & { error?: '' }
