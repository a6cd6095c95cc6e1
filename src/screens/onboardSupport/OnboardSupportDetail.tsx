import { type RouteProp, useRoute } from '@react-navigation/native'
import { useLayoutEffect, useState } from 'react'
import { StyleSheet } from 'react-native'
import { useLoad } from '#/api/useLoad'
import { AppView } from '#/components/basics/AppView'
import { AppViewWithErrorAndLoading } from '#/components/feedback/AppViewWithErrorAndLoading'
import { AppViewWithFullScreenLoading } from '#/components/feedback/AppViewWithFullScreenLoading'
import { DetailHeader } from '#/components/headers/DetailHeader'
import { uuid } from '#/platform/runtime/random'
import { useCommon } from '#/session/AppCommonProvider'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { colors, spacing } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'
import type { RootRoutes } from '#/utils/navigation'
import { useIsMounted } from '#/utils/useIsMounted'
import { useIsTopmostOfRoute } from '#/utils/useIsTopmostOfRoute'
import { ActionBar } from './ActionBar'
import { CAStep } from './CAStep'
import { OCRStep } from './ocr/OCRStep'
import { useCorrections } from './ocr/useCorrections'
import { onboardSupportApi } from './onboardSupportApi'
import {
  clearUpdateParamCA,
  noRequest,
  setDetailInfo,
  toggleEnableSendRequestCA,
} from './onboardSupportSlice'
import type { RequestId } from './onboardSupportTypes'
import { codeName } from './supportCodes'
import { useSupportPermission } from './useSupportPermission'

/** Detail screen of one support request, for its RM or for the manager who approves it. */
export function OnboardSupportDetail() {
  const { params } = useRoute<RouteProp<RootRoutes, 'OnboardSupportDetail'>>()
  const { id = 0, isApprove } = params ?? {}
  return <Request id={id} isApprove={isApprove} key={id} />
}

type Props = { id: RequestId; isApprove?: boolean }

/**
 * The RM's corrections are kept here, because `Detail` unmounts while another support request is open on top.
 */
function Request(props: Props) {
  const corrections = useCorrections()
  return useIsTopmostOfRoute() && <Detail {...props} corrections={corrections} />
}

function Detail({ id, isApprove, corrections }: Props & { corrections: ReturnType<typeof useCorrections> }) {
  const [visit] = useState(uuid)
  const dispatch = useAppDispatch()
  const { listCommonByCode } = useCommon()
  const permission = useSupportPermission()
  const isChanging = useAppSelector(state => state.onboardSupportState.isLoadingUpdateDetail)
  const { step } = useAppSelector(state => state.onboardSupportState.requestSupportInfo)
  const isOpen = useIsMounted()
  const { loading, errorString, retryPress } = useLoad({
    key: ['supportRequest', id, permission.rsId, visit],
    load: () => onboardSupportApi.getSupportRequestInfo(id, permission),
    store: request => isOpen() && dispatch(setDetailInfo(request)),
  })
  // Clear the previous support request. Otherwise, `ActionBar` would show the old data until the new support
  // request has loaded.
  useLayoutEffect(() => {
    dispatch(setDetailInfo(noRequest))
    dispatch(toggleEnableSendRequestCA(false))
    return () => {
      dispatch(clearUpdateParamCA())
    }
  }, [dispatch])

  const steps = listCommonByCode(AppConstants.ONBOARDING_QELTO.STEP_QELTO)
  const who = isApprove ? 'Phê duyệt hỗ trợ' : 'Hỗ trợ'
  const where = step ? `/ ${codeName(steps, step)}` : ''
  return (
    <AppViewWithFullScreenLoading isLoading={isChanging} textLoading="Xin vui lòng đợi...">
      <AppView style={styles.screen}>
        <DetailHeader title={`${who} khách hàng Onboarding QELTO / Thông tin chi tiết ${where}`} />
        <ActionBar />
        <AppViewWithErrorAndLoading
          errorString={errorString}
          loading={loading}
          retryPress={retryPress}
          style={styles.body}
          styleError={styles.body}
          styleLoading={styles.body}
        >
          {step === '01' && <OCRStep corrections={corrections} id={id} isApprove={isApprove} />}
          {step === '07' && <CAStep isApprove={isApprove} />}
        </AppViewWithErrorAndLoading>
      </AppView>
    </AppViewWithFullScreenLoading>
  )
}

const styles = StyleSheet.create({
  body: { flex: 1 },
  screen: {
    backgroundColor: colors.clearBlue,
    flex: 1,
    gap: spacing.normal,
    paddingHorizontal: spacing.normal,
    paddingTop: spacing.normal,
  },
})
