import { usePermission } from '#/session/usePermission'
import { AppConstants } from '#/utils/constants'
import type { EvidenceEntry } from './questionnaireTypes'
import { zoriLendingFormApi } from './zoriLendingFormApi'

/** Returns a function that loads the content of an evidence file. */
export function useEvidenceContent() {
  const { rsId } = usePermission(AppConstants.RS_NAME.KH360)
  return (docId: string) => zoriLendingFormApi.getFile({ docId, rsId })
}

/** Returns a URI for displaying an evidence file. A local copy is preferred to the downloaded content. */
export function evidenceUri({ uri, fileBase64, fileType }: Partial<EvidenceEntry>) {
  if (uri) return uri
  return fileBase64 ? `data:${fileType};base64,${fileBase64}` : undefined
}
