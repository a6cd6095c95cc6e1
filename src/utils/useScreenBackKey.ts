import { useBackKey } from '#/platform/input/backKey'
import { useAppNavigation } from './navigation'

/** The back key for a screen: what stands above it is asked alone. `handler` answers whether it has used the key. */
export function useScreenBackKey(handler: () => boolean) {
  const navigation = useAppNavigation()
  useBackKey(() => navigation.isFocused() && handler())
}
