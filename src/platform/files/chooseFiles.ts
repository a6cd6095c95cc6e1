import { getDocumentAsync } from 'expo-document-picker'
import { File } from 'expo-file-system'
import {
  CameraType,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from 'expo-image-picker'
import { uuid } from '#/platform/runtime/random'
import { watchCache } from './cache'
import { deleteCopy } from './files'

export type ChosenFile = {
  /** Tells one choice of a file from the next. */
  id: string
  uri: string
  name: string
  type: string
  /** In bytes, where the device tells it. */
  size?: number
}

export type FileChoice = {
  source: 'documents' | 'gallery' | 'camera'
  /** Of the documents; the other two give pictures. */
  types?: string[]
  multiple?: boolean
  // Of the gallery; a browser can be asked for none of them.
  /** How many pictures it gives at most. */
  limit?: number
  /** Of the pictures as JPEG, from 0 to 1. */
  quality?: number
  /** Has the pictures tell where they were taken. */
  withPlace?: boolean
}

/** What the user chooses or photographs: nothing, if he thinks better of it or refuses the camera. */
export async function chooseFiles(choice: FileChoice): Promise<ChosenFile[]> {
  const cache = watchCache()
  const files = await choose(choice)
  if (!cache.wasEmptied()) return files
  // The session has run out behind the camera or the picker.
  for (const { uri } of files) deleteCopy(uri)
  return []
}

async function choose({ source, types, ...choice }: FileChoice): Promise<ChosenFile[]> {
  const { multiple = false, limit = 0, quality = 1, withPlace = false } = choice
  if (source === 'documents') {
    const { assets } = await getDocumentAsync({ type: types, multiple })
    return (assets ?? []).map(({ uri, name, mimeType, size }) => ({
      id: uuid(),
      uri,
      name,
      type: mimeType ?? '',
      size,
    }))
  }
  const { assets } = await (source === 'camera'
    ? photograph()
    : launchImageLibraryAsync({
        allowsMultipleSelection: multiple,
        selectionLimit: limit,
        quality,
        // The newer gallery takes the place out of every picture.
        legacy: withPlace,
      }))
  return (assets ?? []).map(({ uri, fileName, mimeType }) => ({
    id: uuid(),
    uri,
    name: (source === 'gallery' && fileName) || `${Date.now()}.jpeg`,
    type: mimeType ?? 'image/jpeg',
    // The gallery tells the size before it has packed the picture.
    size: new File(uri).size,
  }))
}

async function photograph() {
  const { granted } = await requestCameraPermissionsAsync()
  return granted ? launchCameraAsync({ cameraType: CameraType.back }) : { assets: null }
}

/** A chosen file as a form takes it: React Native reads it at its address, of which the browser's types know nothing. */
export async function filePart({ uri, name, type }: ChosenFile): Promise<Blob> {
  return { uri, name, type } as unknown as Blob
}
