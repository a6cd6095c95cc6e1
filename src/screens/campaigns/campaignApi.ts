import { apiClient } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'

type Rating = { channel: 'APP'; rating: number; reason: string; suggestion: string; rsId: string }

export const campaignApi = {
  /** The answer to the satisfaction survey; `rsId` names the function that it rates. */
  postEvaluate: (rating: Rating) => apiClient.post(ApiEndpoints.MS_CATEGORY.EALUATE, rating),
}
