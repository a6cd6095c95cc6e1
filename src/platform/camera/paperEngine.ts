import axios from 'axios'
import { type ChosenFile, filePart } from '#/platform/files/chooseFiles'
import { buildConfig } from '#/platform/runtime/buildConfig'
import { linkedPaperEngine } from './linkedPaperEngine'
import { pathOf, photographSides } from './paperSides'

/**
 * Photographs an identity document and reads its text. `request` is a JSON string with the type of document
 * and the credentials for the text recognition. Resolves to a JSON string with the recognised fields and the
 * paths of the photos, or to "" if the user cancels.
 */
export async function OCR(request: string): Promise<string> {
  if (linkedPaperEngine) return linkedPaperEngine.OCR(request)
  // Without the native module, live and UAT builds can't scan identity documents, and the app shows an error.
  if (buildConfig.LIVE === '1' || buildConfig.IS_UAT === '1') return JSON.stringify({})
  return readByStandIn(request)
}

async function readByStandIn(request: string) {
  const [front, back] = await photographSides()
  if (!front) return ''
  // If a chosen file can't be used as a photo, `{}` makes the app show that OCR has failed.
  if ([front, back].some(side => side?.type === '')) return JSON.stringify({})
  return JSON.stringify({
    ...(await read(request, front, back)),
    imageFront: pathOf(front.uri),
    imageRear: back && pathOf(back.uri),
  })
}

async function read(request: string, front: ChosenFile, back?: ChosenFile): Promise<object> {
  const form = new FormData()
  form.append('request', request)
  form.append('front', await filePart(front))
  if (back) form.append('back', await filePart(back))
  try {
    const address = `${buildConfig.BASE_URL}paper-engine`
    return (await axios.post(address, form, { timeout: 60_000 })).data
  } catch (error) {
    return { networkProblem: !axios.isAxiosError(error) || !error.response }
  }
}
