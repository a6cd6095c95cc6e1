import { type Ref, useImperativeHandle, useRef } from 'react'
import { StyleSheet } from 'react-native'
import { useLoad } from '#/api/useLoad'
import { AppViewWithErrorAndLoading } from '#/components/feedback/AppViewWithErrorAndLoading'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { CATabFooter } from '../CATabFooter'
import { CardScroll } from '../CardScroll'
import { InfoSector } from '../CollapsibleInfoCard'
import { onboardSupportApi } from '../onboardSupportApi'
import { setCAServiceInfo } from '../onboardSupportSlice'
import type { CATabProps, ValidationHandle } from '../onboardSupportTypes'
import { isOpenRequest } from '../openRequest'
import { useSupportPermission } from '../useSupportPermission'
import { BalanceSmsCard } from './BalanceSmsCard'
import { EStatementCard } from './EStatementCard'
import { ServicePackageCard } from './ServicePackageCard'

/** Tab with the online services that the customer registers for. */
export function CAServiceTab({ ref, ...tab }: CATabProps & { ref?: Ref<ValidationHandle> }) {
  const id = useAppSelector(state => state.onboardSupportState.requestSupportInfo.id)
  const permission = useSupportPermission()
  const dispatch = useAppDispatch()
  const servicePackage = useRef<ValidationHandle>(null)
  const eStatement = useRef<ValidationHandle>(null)

  const { data, loading, errorString } = useLoad({
    key: ['caServiceInfo', id, permission.rsId],
    load: () => onboardSupportApi.getCAServiceInfo({ id: id ?? 0, ...permission }),
    store: services => isOpenRequest(id) && dispatch(setCAServiceInfo(services)),
  })

  useImperativeHandle(ref, () => ({
    validateAll: () => {
      // Validate both cards before combining the results, so that each shows its errors.
      const results = [servicePackage, eStatement].map(card => card.current?.validateAll() ?? false)
      return results.every(Boolean)
    },
  }))

  return (
    <AppViewWithErrorAndLoading
      errorString={errorString || (data === undefined ? 'Đã có lỗi xảy ra vui lòng thử lại!' : '')}
      loading={loading}
      loadingSize={20}
      style={styles.tab}
      styleError={styles.tab}
      styleLoading={styles.tab}
    >
      <CardScroll>
        <InfoSector title="BIẾN ĐỘNG SỐ DƯ">
          <BalanceSmsCard editable={tab.editable} />
        </InfoSector>
        <InfoSector title="INTERNET BANKING">
          <ServicePackageCard editable={tab.editable} ref={servicePackage} />
        </InfoSector>
        <InfoSector title="SỔ PHỤ ĐIỆN TỬ">
          <EStatementCard editable={tab.editable} ref={eStatement} />
        </InfoSector>
        <CATabFooter {...tab} />
      </CardScroll>
    </AppViewWithErrorAndLoading>
  )
}

const styles = StyleSheet.create({ tab: { flex: 1 } })
