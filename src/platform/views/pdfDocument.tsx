import Pdf from 'react-native-pdf'

export type PdfDocumentProps = {
  /** On the device: nothing is fetched here. */
  uri: string
  /** 1 shows a whole page. */
  zoom?: number
  maxZoom?: number
}

/** The pages of a PDF, one below the other; it fills the box that it is given. */
export function PdfDocument({ uri, zoom = 1, maxZoom = 3 }: PdfDocumentProps) {
  return <Pdf maxScale={maxZoom} scale={zoom} source={{ uri }} style={{ flex: 1 }} trustAllCerts={false} />
}
