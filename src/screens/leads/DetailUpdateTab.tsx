import { useRef } from 'react'
import { type ScrollView, StyleSheet } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { AppViewWithErrorAndLoading } from '#/components/feedback/AppViewWithErrorAndLoading'
import { AppScrollView } from '#/components/scrolling/AppScrollView'
import type { LoadState } from '#/components/tabs/SubTabPanel'
import { useAppSelector } from '#/store/hooks'
import { spacing } from '#/theme/tokens'
import { BusinessInfo } from './BusinessInfo'
import { DetailCICInfo } from './DetailCICInfo'
import { LeadContactSection } from './LeadContactSection'
import { LeadGeneralInfoForm } from './LeadGeneralInfoForm'
import { SystemInfo } from './SystemInfo'
import { UpdateHeader } from './UpdateHeader'

type Props = LoadState & { hasLead: boolean; businessRegistrationNumber: string; backAction: () => void }

/** A lead to be changed. */
export function DetailUpdateTab({ hasLead, businessRegistrationNumber, backAction, ...load }: Props) {
  // The form is filled a moment after the lead has arrived. Before that there is nothing to show or to save.
  const isFilled = useAppSelector(state => !!state.potentialCustomerState.potentialGeneralInfo.leadCode)
  const page = useRef<ScrollView>(null)
  const yearsTop = useRef(0)
  // The fields say what they lack, but they may be out of sight.
  const showRefusal = (card: 'lead' | 'years') =>
    page.current?.scrollTo({ y: card === 'lead' ? 0 : yearsTop.current })
  return (
    <>
      <UpdateHeader backAction={backAction} disabled={!isFilled} onRefuse={showRefusal} />
      <AppScrollView contentContainerStyle={styles.form} ref={page}>
        <AppViewWithErrorAndLoading
          {...load}
          isNodata={!hasLead}
          loading={load.loading || (hasLead && !isFilled)}
          style={styles.sections}
          styleError={styles.box}
          styleLoading={styles.box}
          styleNodata={styles.box}
        >
          <LeadGeneralInfoForm />
          <LeadContactSection />
          <AppView
            onLayout={({ nativeEvent }) => {
              yearsTop.current = nativeEvent.layout.y
            }}
          >
            <BusinessInfo />
          </AppView>
          <SystemInfo />
          <DetailCICInfo businessRegistrationNumber={businessRegistrationNumber} />
        </AppViewWithErrorAndLoading>
      </AppScrollView>
    </>
  )
}

const styles = StyleSheet.create({
  box: { flexGrow: 1 },
  form: { flexGrow: 1, paddingBottom: spacing.normal },
  sections: { gap: spacing.normal },
})
