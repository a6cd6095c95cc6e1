import { getDocumentAsync } from 'expo-document-picker'
import {
  CameraType,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from 'expo-image-picker'
import { uuid } from './random'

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
}

/** What the user chooses or photographs: nothing, if he thinks better of it or refuses the camera. */
export async function chooseFiles({ source, types, multiple }: FileChoice): Promise<ChosenFile[]> {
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
    : launchImageLibraryAsync({ allowsMultipleSelection: multiple }))
  return (assets ?? []).map(({ uri, fileName, mimeType, fileSize }) => ({
    id: uuid(),
    uri,
    name: (source === 'gallery' && fileName) || `${Date.now()}.jpeg`,
    type: mimeType ?? 'image/jpeg',
    size: fileSize,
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
