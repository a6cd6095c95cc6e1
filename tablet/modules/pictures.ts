/*
 * Replaces everything that can supply a picture. The pickers and the camera share `take`, which
 * saves the next chosen file in the cache folder and describes it to the app. The image encoder
 * works on such saved files.
 */
import { randomUUID } from 'node:crypto'
import { readFileSync } from 'node:fs'
import { extname } from 'node:path'
import type { Screen } from '../system/screen'
import { CACHE, type Disk } from './disk'
import type { Expo } from './expo'

export type UsersFile = { name: string; type: string; content: Uint8Array<ArrayBuffer> }

const photograph: UsersFile = {
  name: 'anh.jpg',
  type: 'image/jpeg',
  content: readFileSync('e2e/questionnaire.jpg'),
}

/**
 * Simulates the file pickers, the camera and the image encoder. Add files to the returned list to choose what
 * is selected next. If the list is empty, a sample photo is selected.
 */
export function simulatePictures(expo: Expo, screen: Screen, disk: Disk) {
  const choices: UsersFile[] = []

  const take = () => {
    // `shift` uses up the choice: after two files were added, the third selection returns the
    // sample again.
    const { name, type, content } = choices.shift() ?? photograph
    // The random name keeps two selections of the same file apart. Only the extension survives,
    // here `.jpg` from `anh.jpg`.
    const uri = disk.write(CACHE + randomUUID() + extname(name), content)
    return { uri, name, fileName: name, mimeType: type, size: content.length, width: 800, height: 600 }
  }
  const pick = async () => ({ canceled: false, assets: [take()] })

  expo.addModule('ExpoDocumentPicker', { getDocumentAsync: pick })
  expo.addModule('ExponentImagePicker', {
    launchImageLibraryAsync: pick,
    launchCameraAsync: pick,
    requestCameraPermissionsAsync: async () => ({ granted: true }),
  })
  expo.addModule('ExpoCamera', { ViewPrototypes: { ExpoCamera: { takePicture: async () => take() } } })
  // The app hears that the camera is ready as soon as its view is mounted.
  screen.on.mount.push(view => view.name.includes('ExpoCamera') && screen.send(view, 'topCameraReady'))
  expo.addModule('ExpoImageManipulator', {
    manipulate(source: string) {
      // Copies the bytes unchanged to a new `.jpg` file, whatever their format.
      const saveAsync = async () => ({ uri: disk.write(`${CACHE}${randomUUID()}.jpg`, disk.read(source)) })
      return { renderAsync: async () => ({ saveAsync, release() {} }), release() {} }
    },
  })
  return choices
}
