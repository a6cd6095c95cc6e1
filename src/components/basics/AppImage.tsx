/*
 * Passes its props unchanged to the image component of React Native.
 */
import type { ComponentPropsWithRef } from 'react'
import { Image } from 'react-native'

export function AppImage(props: ComponentPropsWithRef<typeof Image>) {
  return <Image {...props} />
}
