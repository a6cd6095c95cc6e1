import { type ComponentType, useEffect, useState } from 'react'
import { StyleSheet } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { AppLoadingIndicator } from '#/components/feedback/AppLoadingIndicator'
import { fetchSharedCode } from '#/platform/runtime/sharedCode'
import { colors } from '#/theme/tokens'

export type LazyScreen = ComponentType & {
  /** Fetches the code ahead, so that the first opening is as quick as any other. */
  preload: () => Promise<ComponentType>
}

/** A screen whose code is fetched when it is first opened. Suspense would show its spinner for 300 ms at least. */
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

  // The boundary around the screen tells of it, and its retry begins here anew.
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
