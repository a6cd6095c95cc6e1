import { useAppSelector } from '#/store/hooks'
import { logApart } from '#/store/usageLog'
import { useEffectOnce } from '#/utils/useEffectOnce'
import { CustomerPage } from './CustomerPage'
import { MainStepper } from './wizard/MainStepper'

/** The tab of the KYC for international payments. */
export function Kyc() {
  const isCreating = useAppSelector(state => state.kycSlice.tabIndex === 1)
  useEffectOnce(() => logApart('KYC', 'KYC TTQT'))
  return isCreating ? <MainStepper /> : <CustomerPage />
}
