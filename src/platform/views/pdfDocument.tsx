import Pdf from 'react-native-pdf'

export type PdfDocumentProps = {
  /** Local address of the PDF. */
  uri: string
  /**
   * Initial zoom. On Android, 1 fits the page into the view. In the browser, 1 is the page's original size.
   */
  zoom?: number
  maxZoom?: number
}

/** Shows the pages of a PDF below each other. Fills its parent. */
export function PdfDocument({ uri, zoom = 1, maxZoom = 3 }: PdfDocumentProps) {
  return <Pdf maxScale={maxZoom} scale={zoom} source={{ uri }} style={{ flex: 1 }} trustAllCerts={false} />
}
