import Pdf from 'react-native-pdf'

export type PdfDocumentProps = {
  /** URI of the PDF on the device. */
  uri: string
  /** Initial zoom. On Android, 1 fits the PDF page into the view; in the browser, 1 is its original size. */
  zoom?: number
  maxZoom?: number
}

/** Shows the pages of a PDF below each other. Fills its parent. */
export function PdfDocument({ uri, zoom = 1, maxZoom = 3 }: PdfDocumentProps) {
  return <Pdf maxScale={maxZoom} scale={zoom} source={{ uri }} style={{ flex: 1 }} trustAllCerts={false} />
}
