import { AppScrollView } from '#/components/scrolling/AppScrollView'
import { useAppSelector } from '#/store/hooks'
import { colors, radii, spacing } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'
import { Level1 } from './Level1'
import { Level3 } from './Level3'
import { hasReachedApproval } from './openingProgress'

type Props = {
  /** Called when the user presses "Thử lại" (try again) to resume an interrupted account opening. */
  onResume?: () => void
}

/** Page 6 of the wizard: opens the account. */
export function OpenAccountStep({ onResume }: Props) {
  const account = useAppSelector(state => state.saleFlowState.account)
  return (
    <AppScrollView contentContainerStyle={content} style={page}>
      {hasReachedApproval(account) ? (
        <Level3 />
      ) : (
        Number(account.step) >= AppConstants.STEP5 && <Level1 onResume={onResume} />
      )}
    </AppScrollView>
  )
}

const page = { backgroundColor: colors.white, borderRadius: radii.card, flex: 1 }
const content = { alignItems: 'center', gap: spacing.lg, padding: spacing.lg } as const
