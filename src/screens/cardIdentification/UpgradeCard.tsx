import { type RouteProp, useRoute } from '@react-navigation/native'
import { useLayoutEffect, useState } from 'react'
import { StyleSheet } from 'react-native'
import { useLoad } from '#/api/useLoad'
import { AppStepIndicator } from '#/components/AppStepIndicator'
import { AppView } from '#/components/AppView'
import { AppViewWithErrorAndLoading } from '#/components/AppViewWithErrorAndLoading'
import { Header } from '#/components/Header'
import { Pager } from '#/components/Pager'
import type { Permission } from '#/session/usePermission'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { colors, spacing } from '#/theme/tokens'
import type { RootRoutes } from '#/utils/navigation'
import { RequestEdits } from './RequestEdits'
import { StepCompany } from './StepCompany'
import { StepIdentifyCard } from './StepIdentifyCard'
import type { StepProps } from './StepPage'
import { StepPreview } from './StepPreview'
import { StepUpload } from './StepUpload'
import { upgradeCardApi } from './upgradeCardApi'
import { clearState, setCustomerInfo, setLoadingInfo, setSavedInfo } from './upgradeCardSlice'
import { useCardPermission } from './useCardPermission'
import { useDocuments } from './useDocuments'

type Params = NonNullable<RootRoutes['UpgradeCard']>

const steps = ['Thông tin\ndoanh nghiệp', 'Thông tin\nđịnh danh thẻ', 'Upload giấy tờ', 'Xác nhận']

/** Takes the cards of a business customer through identification, with a new request or one that was begun. */
export function UpgradeCard() {
  const params = useRoute<RouteProp<RootRoutes, 'UpgradeCard'>>().params ?? {}
  // Another customer or request begins anew.
  return <Wizard key={JSON.stringify(params)} params={params} />
}

function Wizard({ params }: { params: Params }) {
  const dispatch = useAppDispatch()
  const permission = useCardPermission()
  const isWaiting = useAppSelector(state => state.upgradeCardSlice.loadingInfo)
  const [tabIndex, changeTab] = useState(0)

  const { data, loading, errorString, retryPress } = useLoad({
    key: ['upgradeCard', params],
    load: () => loadRequest(params, permission),
  })
  useLayoutEffect(() => {
    if (data) {
      dispatch(setSavedInfo(data.request))
      dispatch(setCustomerInfo(data.customer ?? {}))
      dispatch(setLoadingInfo(false))
    }
    return () => {
      dispatch(clearState())
    }
  }, [data, dispatch])

  return (
    <AppView style={styles.screen}>
      <Header title="Bán hàng/ Mở tài khoản thanh toán và định danh thẻ cho khách hàng doanh nghiệp" />
      <AppStepIndicator
        currentPosition={tabIndex}
        customStyles={{ finishedColor: colors.primary }}
        labels={steps}
        stepCount={steps.length}
      />
      <AppViewWithErrorAndLoading
        errorString={errorString}
        // The steps begin with what the store holds.
        loading={loading || (isWaiting && !errorString)}
        retryPress={retryPress}
        style={styles.steps}
        styleError={styles.steps}
        styleLoading={styles.steps}
      >
        <Steps changeTab={changeTab} tabIndex={tabIndex} />
      </AppViewWithErrorAndLoading>
    </AppView>
  )
}

function Steps(place: Pick<StepProps, 'tabIndex' | 'changeTab'>) {
  const [edits] = useState(() => new RequestEdits())
  const documents = useDocuments()
  const step = { ...place, edits, documents }
  return (
    <Pager page={place.tabIndex}>
      {[
        <StepCompany {...step} key="company" />,
        <StepIdentifyCard {...step} key="cards" />,
        <StepUpload {...step} key="documents" />,
        <StepPreview {...step} key="preview" />,
      ]}
    </Pager>
  )
}

async function loadRequest(params: Params, permission: Permission) {
  const { textSearch = '', typeSearch, code, taxCode = '', customerCode = '' } = params
  const customer = typeSearch
    ? {
        taxCode: typeSearch === 'mst' ? textSearch : '',
        customerCode: typeSearch === 'code' ? textSearch : '',
      }
    : { taxCode, customerCode }
  const [request, info] = await Promise.all([
    code ? upgradeCardApi.getDetailIdentificationInfo({ code, ...permission }) : {},
    upgradeCardApi.fetchCustomerInfo({ ...customer, ...permission }),
  ])
  return { request, customer: info }
}

const styles = StyleSheet.create({
  screen: {
    backgroundColor: colors.clearBlue,
    flex: 1,
    gap: spacing.md,
    paddingBottom: spacing.normal,
    paddingHorizontal: spacing.normal,
  },
  steps: { flex: 1 },
})
