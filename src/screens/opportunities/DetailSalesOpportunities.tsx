/*
 * Loads the opportunity named in the route and shows its customer, its details and its activities.
 * `useOpportunity` supplies both the data and the loading state, which decides whether the content
 * and the header buttons appear. The activity panel and the contact buttons get their owner from
 * `getOwner`, so both refer to the same customer or lead. A flag in the store makes the screen
 * load again after a change elsewhere.
 */
import { type RouteProp, useRoute } from '@react-navigation/native'
import { StyleSheet } from 'react-native'
import { ActivityPanel } from '#/activity/ActivityPanel'
import { ContactActions } from '#/activity/ContactActions'
import { AppView } from '#/components/basics/AppView'
import { AppButton } from '#/components/buttons/AppButton'
import { AppViewWithErrorAndLoading } from '#/components/feedback/AppViewWithErrorAndLoading'
import { AppScrollView } from '#/components/scrolling/AppScrollView'
import { useAppUser } from '#/session/AppUserProvider'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { useFlagEffect } from '#/store/useFlagEffect'
import { colors, spacing } from '#/theme/tokens'
import { convertString } from '#/utils/empty'
import type { RootRoutes } from '#/utils/navigation'
import { CustomerCard } from './CustomerCard'
import { getCheckQuestionnaire } from './detailSalesOpportunitiesSlice'
import { opportunityToFormValues } from './formValues'
import { OpportunityCards } from './OpportunityCards'
import { OpportunityScreen } from './OpportunityScreen'
import { isCreatorOrHandler } from './opportunityRights'
import type { SalesOpportunityDetail } from './opportunityTypes'
import { isCanceledPreApproveOrScfPre, isZoriOrPreApproveOrScfPre } from './saleOpportunityEnums'
import { questionnaireParams, useOpenQuestionnaire } from './useOpenQuestionnaire'
import { useOpportunity } from './useOpportunity'

/** Details of an opportunity, with buttons to contact its customer or lead. */
export function DetailSalesOpportunities() {
  const { code = '' } = useRoute<RouteProp<RootRoutes, 'DetailSalesOpportunities'>>().params
  const dispatch = useAppDispatch()
  // `load` keeps everything except the data, including `loading`, `errorString` and `retryPress`,
  // and is handed on whole to the view that shows these states.
  const { data, ...load } = useOpportunity(code)
  const isChanged = useAppSelector(state => state.detailSalesOpportunitiesSlice.checkQuestionnaire)
  // Passes the flag, the action that clears it and the reload. Without clearing it, the flag would
  // stay true and a second change couldn't be told from the first.
  useFlagEffect(isChanged, () => dispatch(getCheckQuestionnaire(false)), load.retryPress)

  // Checks more than `data`, because data from an earlier load may still be there during a reload
  // or after an error. The buttons must not act on it then.
  const isShown = data && !load.loading && !load.errorString
  return (
    <OpportunityScreen actions={isShown && <Actions opportunity={data} />} title="Chi tiết cơ hội bán">
      <AppViewWithErrorAndLoading
        {...load}
        isNodata={!data}
        style={styles.content}
        styleError={styles.content}
        styleLoading={styles.content}
        styleNodata={styles.content}
      >
        {data && (
          <>
            <AppScrollView contentContainerStyle={styles.cards}>
              <CustomerCard
                customer={opportunityToFormValues(data)}
                rightFields={['TENKH', 'MaKHHH', 'LHDN', 'resBranchCode', 'address']}
              />
              <OpportunityCards opportunity={data} />
            </AppScrollView>
            <ActivityPanel owner={getOwner(data)} />
          </>
        )}
      </AppViewWithErrorAndLoading>
    </OpportunityScreen>
  )
}

/**
 * The customer code takes precedence: an opportunity with both codes belongs to the customer. The
 * lead code is used only if the customer code is missing or empty.
 */
const getOwner = ({ customerCode, leadCode }: SalesOpportunityDetail) =>
  customerCode ? { customerCode } : { leadCode: convertString(leadCode) }

/**
 * Buttons for the header, rendered only with a loaded opportunity, so no field needs a loading
 * state here. `customerInfo` can still be missing, in which case mail, phone and segment are
 * undefined.
 */
function Actions({ opportunity }: { opportunity: SalesOpportunityDetail }) {
  const user = useAppUser().getBasiclUserLoginInfo()
  const openQuestionnaire = useOpenQuestionnaire()
  // `source` and the user's role decide whether the questionnaire button exists at all. `status`
  // together with `source` only disables it, so for a cancelled opportunity it stays visible but
  // can't be pressed.
  const { source, status, customerName, customerInfo, businessRegistrationNumber } = opportunity
  return (
    <AppView style={styles.actions}>
      {isZoriOrPreApproveOrScfPre(source) && isCreatorOrHandler(opportunity, user) && (
        <AppButton
          accessibilityLabel="Bảng hỏi"
          disabled={isCanceledPreApproveOrScfPre(status, source)}
          icon="format-list-bulleted"
          onPress={() =>
            openQuestionnaire(
              questionnaireParams(opportunity, businessRegistrationNumber, customerInfo?.segment),
            )
          }
          style={styles.questionnaire}
        />
      )}
      <ContactActions
        logsPlan
        mail={customerInfo?.email}
        name={customerName}
        owner={getOwner(opportunity)}
        phone={customerInfo?.phone}
      />
    </AppView>
  )
}

/**
 * `content` is used for the loaded, loading, error and empty states alike, so the area keeps its
 * size when one replaces another.
 */
const styles = StyleSheet.create({
  actions: { flexDirection: 'row', gap: spacing.sm },
  cards: { gap: spacing.normal, paddingBottom: spacing.normal },
  content: { flex: 1 },
  questionnaire: { backgroundColor: colors.primaryBlue },
})
