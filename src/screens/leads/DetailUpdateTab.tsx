/*
 * Shows the edit form of a lead as a scrolling column of cards below a header that can save. The
 * cards take their values from the store rather than from props, so the form waits for the store
 * as well as for the load. The header reports an invalid card by its key, and the screen scrolls
 * to the position that the card's last layout recorded.
 */
import { useRef } from 'react'
import { type LayoutChangeEvent, type ScrollView, StyleSheet } from 'react-native'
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

/** Form that edits a lead. */
export function DetailUpdateTab({ hasLead, businessRegistrationNumber, backAction, ...load }: Props) {
  // The form is filled one render after the lead has loaded. Until then, there is nothing to show or save.
  const isFilled = useAppSelector(state => !!state.potentialCustomerState.potentialGeneralInfo.leadCode)
  const scrollView = useRef<ScrollView>(null)
  // Vertical positions of the cards. `lead` stays 0 because its card comes first. A ref is enough,
  // since the positions are only read when scrolling and a change needs no new render.
  const tops = useRef({ lead: 0, contacts: 0, years: 0 })
  // Makes the layout handler for one card. `layout.y` is relative to the card's parent, so it only
  // works as a scroll offset while that parent starts at the top of the scroll view. Content added
  // above it would shift the target.
  const rememberTop =
    (card: keyof typeof tops.current) =>
    ({ nativeEvent }: LayoutChangeEvent) => {
      tops.current[card] = nativeEvent.layout.y
    }
  // Scrolls to a card of the form that has a validation error, because the error may be out of view.
  const scrollToCard = (card: keyof typeof tops.current) =>
    scrollView.current?.scrollTo({ y: tops.current[card] })
  // A lead that exists but isn't in the store yet counts as loading. Without a lead, that
  // condition is false, so the no-data view can appear instead of an endless wait.
  return (
    <>
      <UpdateHeader backAction={backAction} disabled={!isFilled} onInvalid={scrollToCard} />
      <AppScrollView contentContainerStyle={styles.form} ref={scrollView}>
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
          <AppView onLayout={rememberTop('contacts')}>
            <LeadContactSection />
          </AppView>
          <AppView onLayout={rememberTop('years')}>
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
