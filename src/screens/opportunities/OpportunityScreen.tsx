import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { BackHeader } from '#/components/headers/BackHeader'
import { colors, spacing } from '#/theme/tokens'

type Props = {
  title: string
  /** Buttons to the right of the title. */
  actions?: ReactNode
  children: ReactNode
}

/** Layout of the screens that create, show or edit an opportunity. */
export function OpportunityScreen({ title, actions, children }: Props) {
  return (
    <AppView style={styles.screen}>
      <BackHeader title={title}>{actions}</BackHeader>
      {children}
    </AppView>
  )
}

const styles = StyleSheet.create({
  screen: {
    backgroundColor: colors.clearBlue,
    flex: 1,
    gap: spacing.normal,
    paddingHorizontal: spacing.normal,
    paddingTop: spacing.normal,
  },
})
