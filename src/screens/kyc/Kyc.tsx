/*
 * Switches between the KYC wizard and the customer page by the slice's tab index: 1 shows the
 * wizard, and any other value shows the customer page.
 */
import { useAppSelector } from '#/store/hooks'
import { logStandaloneUsage } from '#/store/usageLog'
import { useEffectOnce } from '#/utils/useEffectOnce'
import { CustomerPage } from './CustomerPage'
import { MainStepper } from './wizard/MainStepper'

/** Tab with the KYC forms for international payments. */
export function Kyc() {
  const isCreating = useAppSelector(state => state.kycSlice.tabIndex === 1)
  useEffectOnce(() => logStandaloneUsage('KYC', 'KYC TTQT'))
  return isCreating ? <MainStepper /> : <CustomerPage />
}
