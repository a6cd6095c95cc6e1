import type { PdfDocumentProps } from './pdfDocument'

/** Shows a PDF in the browser's own viewer. */
export function PdfDocument({ uri, zoom = 1 }: PdfDocumentProps) {
  return (
    <iframe
      src={`${uri}#toolbar=0&navpanes=0&zoom=${100 * zoom}`}
      style={{ border: 0, flex: 1, width: '100%' }}
      title="Tài liệu PDF"
    />
  )
}
