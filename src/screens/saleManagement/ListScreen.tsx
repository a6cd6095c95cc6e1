import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { getValueE } from '#/session/evaluateSlice'
import { usePermission } from '#/session/usePermission'
import { useAppDispatch } from '#/store/hooks'
import { logStandaloneUsage, logUsage } from '#/store/usageLog'
import { colors, spacing } from '#/theme/tokens'
import { useEffectOnce } from '#/utils/useEffectOnce'

type Props = {
  /** Name of the list's permission, from `AppConstants.RS_NAME`. */
  permission: string
  /** Code and name that the usage log uses for this list. */
  code: string
  name: string
  logsStandalone?: boolean
  children: ReactNode
}

/** Container for a search panel and its list. Logs that the user has opened the list. */
export function ListScreen({ permission, code, name, logsStandalone, children }: Props) {
  const dispatch = useAppDispatch()
  const { rsId } = usePermission(permission)
  useEffectOnce(() => {
    logUsage(code, name)
    if (logsStandalone) logStandaloneUsage(code, name)
    dispatch(getValueE(rsId))
  })
  return <AppView style={styles.screen}>{children}</AppView>
}

const styles = StyleSheet.create({
  screen: {
    backgroundColor: colors.clearBlue,
    flex: 1,
    gap: spacing.normal,
    paddingHorizontal: 15,
    paddingTop: 15,
  },
})
