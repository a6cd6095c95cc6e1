import { type ReactNode, useEffect } from 'react'
import { StatusBar } from 'react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { UsableArea } from '#/components/layout/UsableArea'
import { UserActivity } from '#/platform/input/userActivity'
import { ignoreUncaughtErrors } from '#/platform/runtime/start'
import { localTimeout } from '#/session/localTimeout'
import { useTheme } from '#/theme/ThemeProvider'

/**
 * Root view. Provides the background behind the system bars, and restarts the session's time-out when the
 * user is active.
 */
export function AppWindow({ children }: { children: ReactNode }) {
  const { name, frame } = useTheme()
  useEffect(ignoreUncaughtErrors, [])
  return (
    <SafeAreaProvider style={{ backgroundColor: frame.background }}>
      <StatusBar barStyle={name === 'dark' ? 'light-content' : 'dark-content'} />
      <UserActivity onActivity={() => localTimeout.touch()}>
        <UsableArea>{children}</UsableArea>
      </UserActivity>
    </SafeAreaProvider>
  )
}
