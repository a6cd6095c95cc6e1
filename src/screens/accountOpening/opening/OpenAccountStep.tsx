import { AppScrollView } from '#/components/scrolling/AppScrollView'
import { useAppSelector } from '#/store/hooks'
import { colors, radii, spacing } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'
import { Level1 } from './Level1'
import { Level3 } from './Level3'

/** Page 6: the bank opens the account; at level 3 its manager has to approve it. */
export function OpenAccountStep() {
  const { step, processDone, customerLevel } = useAppSelector(state => state.saleFlowState.account)
  const isToApprove =
    customerLevel === AppConstants.CUSTOMER_LEVEL.LEVEL_3 && (Number(step) >= 8 || !!processDone)
  return (
    <AppScrollView contentContainerStyle={content} style={page}>
      {isToApprove ? <Level3 /> : Number(step) >= AppConstants.STEP5 && <Level1 />}
    </AppScrollView>
  )
}

const page = { backgroundColor: colors.white, borderRadius: radii.card, flex: 1 }
const content = { alignItems: 'center', gap: spacing.lg, padding: spacing.lg } as const
