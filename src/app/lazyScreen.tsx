import { type ComponentType, useEffect, useState } from 'react'
import { StyleSheet } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { AppLoadingIndicator } from '#/components/feedback/AppLoadingIndicator'
import { fetchSharedCode } from '#/platform/runtime/sharedCode'
import { colors } from '#/theme/tokens'

export type LazyScreen = ComponentType & {
  /** Loads the screen's code in advance, so that it opens without delay. */
  preload: () => Promise<ComponentType>
}

/**
 * Creates a screen whose code is loaded when it first opens. `React.lazy` isn't used because Suspense shows
 * its fallback for at least 300 ms.
 */
export function lazyScreen(load: () => Promise<ComponentType>): LazyScreen {
  let loaded: ComponentType | undefined
  const preload = async () => {
    await fetchSharedCode()
    loaded ??= await load()
    return loaded
  }
  return Object.assign(() => <WhenLoaded loaded={loaded} preload={preload} />, { preload })
}

function WhenLoaded({ loaded, preload }: { loaded?: ComponentType; preload: LazyScreen['preload'] }) {
  const [{ Screen, failure }, setCode] = useState<{ Screen?: ComponentType; failure?: unknown }>({
    Screen: loaded,
  })
  useEffect(() => {
    if (Screen) return
    preload().then(
      arrived => setCode({ Screen: arrived }),
      error => setCode({ failure: error }),
    )
  }, [Screen, preload])

  // Throw during rendering, so that the error boundary catches the error.
  if (failure) throw failure
  if (Screen) return <Screen />
  return (
    <AppView style={styles.waiting}>
      <AppLoadingIndicator />
    </AppView>
  )
}

const styles = StyleSheet.create({
  waiting: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.clearBlue },
})
