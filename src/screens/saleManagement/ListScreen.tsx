import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { getValueE } from '#/session/evaluateSlice'
import { usePermission } from '#/session/usePermission'
import { useAppDispatch } from '#/store/hooks'
import { logApart, logUsage } from '#/store/usageLog'
import { colors, spacing } from '#/theme/tokens'
import { useEffectOnce } from '#/utils/useEffectOnce'

type Props = {
  /** The permission to see the list, which is also what the satisfaction survey then rates. */
  permission: string
  /** What opening the list is logged as. */
  code: string
  name: string
  /** Logs it a second time by itself. */
  logsTwice?: boolean
  children: ReactNode
}

/** A search panel above its list. */
export function ListScreen({ permission, code, name, logsTwice, children }: Props) {
  const dispatch = useAppDispatch()
  const { rsId } = usePermission(permission)
  useEffectOnce(() => {
    logUsage(code, name)
    if (logsTwice) logApart(code, name)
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
