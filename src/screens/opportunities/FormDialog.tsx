import { type RouteProp, useRoute } from '@react-navigation/native'
import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppButton } from '#/components/buttons/AppButton'
import { DialogCard } from '#/components/dialogs/DialogCard'
import { translate } from '#/i18n/translate'
import { useAppDispatch } from '#/store/hooks'
import { colors } from '#/theme/tokens'
import { type RootRoutes, useAppNavigation } from '#/utils/navigation'
import {
  createSalesOpportunitiSlice,
  type OpportunityFormSlice,
  updateSalesOpportunitiesSlice,
} from './opportunityFormSlices'

/** Dialog for messages and questions while the user creates an opportunity. */
export function DiaLogCreact() {
  return <FormDialog slice={createSalesOpportunitiSlice} />
}

/** Dialog for messages and questions while the user edits an opportunity. */
export function DiaLogUpdate() {
  return <FormDialog slice={updateSalesOpportunitiesSlice} />
}

/**
 * Dialog with a message. If `creat` is true, a second button saves the opportunity. If `textButomV2` is also
 * set, the second button opens the form for a new lead instead.
 */
function FormDialog({ slice }: { slice: OpportunityFormSlice }) {
  const { tile, textButom, creat, textButomV2 } = useRoute<RouteProp<RootRoutes, 'DiaLogCreact'>>().params
  const navigation = useAppNavigation()
  const dispatch = useAppDispatch()
  const accept = () => {
    if (textButomV2) {
      navigation.navigate('PotentialCustomerCreate')
      return
    }
    navigation.goBack()
    // Tells the form behind the dialog to save the opportunity.
    dispatch(slice.actions.getCreatButtom(true))
  }
  return (
    <DialogCard
      footer={
        <>
          <AppButton
            color={creat ? colors.black : undefined}
            mode={creat ? 'quiet' : 'contained'}
            onPress={navigation.goBack}
          >
            {translate(textButom)}
          </AppButton>
          {creat && <AppButton onPress={accept}>{translate(textButomV2 ?? 'save')}</AppButton>}
        </>
      }
      onClose={navigation.goBack}
      style={styles.card}
      title={translate('message')}
    >
      <AppText boldOrLight="bold" size="heading" style={styles.text}>
        {tile}
      </AppText>
    </DialogCard>
  )
}

const styles = StyleSheet.create({
  card: { maxHeight: '50%', width: '40%' },
  text: { textAlign: 'center' },
})
