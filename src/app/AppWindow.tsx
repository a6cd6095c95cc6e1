import type { ReactNode } from 'react'
import { StatusBar } from 'react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { UsableArea } from '#/components/layout/UsableArea'
import { UserActivity } from '#/platform/input/userActivity'
import { localTimeout } from '#/session/localTimeout'
import { useTheme } from '#/theme/ThemeProvider'

/** All that is drawn stands in it: the system's bars lie on the theme's frame, and any touch keeps the session. */
export function AppWindow({ children }: { children: ReactNode }) {
  const { name, frame } = useTheme()
  return (
    <SafeAreaProvider style={{ backgroundColor: frame.ground }}>
      <StatusBar barStyle={name === 'dark' ? 'light-content' : 'dark-content'} />
      <UserActivity onActivity={() => localTimeout.touch()}>
        <UsableArea>{children}</UsableArea>
      </UserActivity>
    </SafeAreaProvider>
  )
}
