import { AppScrollView } from '#/components/scrolling/AppScrollView'
import { useAppSelector } from '#/store/hooks'
import { colors, radii, spacing } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'
import { Level1 } from './Level1'
import { Level3 } from './Level3'
import { isToApprove } from './openingProgress'

type Props = {
  /** Leads to where an opening that was broken off is signed and screened again. Without it the opening begins. */
  onResume?: () => void
}

/** Page 6: the bank opens the account; at level 3 its manager has to approve it. */
export function OpenAccountStep({ onResume }: Props) {
  const account = useAppSelector(state => state.saleFlowState.account)
  return (
    <AppScrollView contentContainerStyle={content} style={page}>
      {isToApprove(account) ? (
        <Level3 />
      ) : (
        Number(account.step) >= AppConstants.STEP5 && <Level1 onResume={onResume} />
      )}
    </AppScrollView>
  )
}

const page = { backgroundColor: colors.white, borderRadius: radii.card, flex: 1 }
const content = { alignItems: 'center', gap: spacing.lg, padding: spacing.lg } as const
