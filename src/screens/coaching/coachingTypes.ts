/** One indicator in which an RM stays below the standard of a level. */
export type CoachingSuggestionRow = {
  rmCode: string
  rmLevelCode: string
  fullname?: string | null
  hrisCode?: string | null
  /** The RM's unit: code, " - " and name. */
  branch?: string | null
  rmLevelName?: string | null
  rmTitleName?: string | null
  topicName?: string | null
  /** In percent. */
  entrustPoint?: number | string | null
  monthYear?: string | null
  topicPropose?: string | null
}

/** What an RM is to reach in one topic within a month. Further fields go back to the server as they came. */
export type CoachingPlanRow = {
  rmCode: string
  rmLevelCode: string
  rmTitleCode: string
  coachingTopicCode: string
  rmName?: string | null
  hrsCode?: string | null
  branchCode?: string | null
  branchName?: string | null
  rmLevelName?: string | null
  rmTitleName?: string | null
  month?: string | null
  coachingTopicName?: string | null
  /** In percent of the KPI assigned. */
  target?: number | null
  notes?: string | null
  /** Empty once a target has been entered. */
  error?: ''
}
