import type { Ref } from 'react'
import { StyleSheet } from 'react-native'
import { AppScrollView } from '#/components/AppScrollView'
import { spacing } from '#/theme/tokens'
import { CATabFooter } from '../CATabFooter'
import type { CATabProps } from '../onboardSupportTypes'
import { InfoContract } from './InfoContract'

export type ContractTabHandle = {
  /** Drops the documents that another answer about the chief accountant makes needless. */
  checkEnableSubmit: (infoChfAccountant: string) => void
}

/** The contract and the documents that belong to it. */
export function CAContractTab({ ref, ...tab }: CATabProps & { ref?: Ref<ContractTabHandle> }) {
  return (
    <AppScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
      <InfoContract editable={tab.editable} isApprove={tab.isApprove} ref={ref} />
      <CATabFooter {...tab} />
    </AppScrollView>
  )
}

const styles = StyleSheet.create({ content: { gap: spacing.normal } })
