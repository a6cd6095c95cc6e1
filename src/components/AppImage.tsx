import { Image, type ImageProps } from 'react-native'

export function AppImage(props: ImageProps) {
  return <Image {...props} />
}
