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
  /** Unique per selection: selecting the same file twice gives different ids. */
  id: string
  uri: string
  name: string
  /** MIME type. Empty if it is unknown, or if the file can't be used. */
  type: string
  /** Size in bytes, if known. */
  size?: number
}

export type FileChoice = {
  source: 'documents' | 'gallery' | 'camera'
  /** MIME types that the user can select if `source` is "documents". The other sources only offer images. */
  types?: string[]
  multiple?: boolean
  // The following options only work on Android, and only for the gallery.
  /** Maximum number of images. */
  limit?: number
  /** JPEG quality, from 0 to 1. */
  quality?: number
  /** Keeps the location in the images' Exif data. */
  withLocation?: boolean
}

/**
 * Lets the user select files or take a photo. Returns an empty array if the user cancels or denies the camera
 * permission.
 */
export async function chooseFiles(choice: FileChoice): Promise<ChosenFile[]> {
  const cache = watchCache()
  const files = await choose(choice)
  if (!cache.wasEmptied()) return files
  // The session ended while the camera or the picker was open, so delete the files instead of returning them.
  for (const { uri } of files) deleteCopy(uri)
  return []
}

async function choose({ source, types, ...choice }: FileChoice): Promise<ChosenFile[]> {
  const { multiple = false, limit = 0, quality = 1, withLocation = false } = choice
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
        // Android's newer photo picker removes the location from images.
        legacy: withLocation,
      }))
  return (assets ?? []).map(({ uri, fileName, mimeType }) => ({
    id: uuid(),
    uri,
    name: (source === 'gallery' && fileName) || `${Date.now()}.jpeg`,
    type: mimeType ?? 'image/jpeg',
    // The image picker's `fileSize` is the size before compression.
    size: new File(uri).size,
  }))
}

async function photograph() {
  const { granted } = await requestCameraPermissionsAsync()
  return granted ? launchCameraAsync({ cameraType: CameraType.back }) : { assets: null }
}

/** In React Native, `FormData` accepts a file as an object with a `uri`. */
export async function filePart({ uri, name, type }: ChosenFile): Promise<Blob> {
  return { uri, name, type } as unknown as Blob
}
