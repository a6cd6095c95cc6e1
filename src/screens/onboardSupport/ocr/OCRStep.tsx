import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { AppScrollView } from '#/components/AppScrollView'
import { spacing } from '#/theme/tokens'
import { ApproveInfo } from '../ApproveInfo'
import type { RequestId } from '../onboardSupportTypes'
import { RequestContactInfo } from '../RequestContactInfo'
import { OCRStatusAction } from './OCRStatusAction'
import { RegisterInfo } from './RegisterInfo'
import { useCorrections } from './useCorrections'

type Props = { id: RequestId; isApprove?: boolean }

/** The check of the registration papers: what was read from them, and what the RM makes of it. */
export function OCRStep({ id, isApprove }: Props) {
  const [editable, setEditable] = useState(false)
  const corrections = useCorrections()
  const pressEdit = () => {
    corrections.clear()
    setEditable(!editable)
  }
  return (
    <AppScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
      <RegisterInfo corrections={editable ? corrections : undefined} />
      <RequestContactInfo />
      <ApproveInfo />
      <OCRStatusAction
        editable={editable}
        id={id}
        isApprove={isApprove}
        onPressEdit={pressEdit}
        submit={corrections.canSubmit}
      />
    </AppScrollView>
  )
}

const styles = StyleSheet.create({ content: { gap: spacing.normal } })
