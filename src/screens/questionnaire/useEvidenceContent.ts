import { usePermission } from '#/session/usePermission'
import { AppConstants } from '#/utils/constants'
import type { EvidenceEntry } from './questionnaireTypes'
import { zoriLendingFormApi } from './zoriLendingFormApi'

/** Fetches what is in a file of the evidence. */
export function useEvidenceContent() {
  const { rsId } = usePermission(AppConstants.RS_NAME.KH360)
  return (docId: string) => zoriLendingFormApi.getFile({ docId, rsId })
}

/** Where a file can be drawn from: this device if it was chosen here, else its content. */
export function evidenceAddress({ uri, fileBase64, fileType }: Partial<EvidenceEntry>) {
  if (uri) return uri
  return fileBase64 ? `data:${fileType};base64,${fileBase64}` : undefined
}
