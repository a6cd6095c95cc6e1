import { useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import { useLoad } from '#/api/useLoad'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { useDialog } from '#/components/dialogs/AppDialogProvider'
import { errorDialog } from '#/components/dialogs/errorDialog'
import { infoDialog } from '#/components/dialogs/infoDialog'
import { Pager } from '#/components/tabs/Pager'
import { useAppSelector } from '#/store/hooks'
import { innerFocusRing } from '#/theme/innerFocusRing'
import { COLORS, colors, radii, sizes, spacing } from '#/theme/tokens'
import { useEffectOnce } from '#/utils/useEffectOnce'
import { usePubSub } from '#/utils/usePubSub'
import { CACustomerInfoTab } from './CACustomerInfoTab'
import { CAContractTab } from './ca/CAContractTab'
import { CAServiceTab } from './ca/CAServiceTab'
import type { ContractTabHandle } from './ca/InfoContract'
import { onboardSupportApi } from './onboardSupportApi'
import type { ValidationHandle } from './onboardSupportTypes'
import { isIdentified, patchRequest, sortSteps } from './openRequest'
import { useSaveDraft } from './useSaveDraft'
import { useStatusAction } from './useStatusAction'

const titles = ['Thông tin khách hàng', 'Đăng ký thông tin dịch vụ', 'Thông tin hợp đồng dịch vụ']

/** Three tabs for registering a company for online banking. */
export function CAStep({ isApprove }: { isApprove?: boolean }) {
  const { showDialog } = useDialog()
  const request = useAppSelector(state => state.onboardSupportState.requestSupportInfo)
  const id = request.id ?? 0
  const [shownTab, setShownTab] = useState(0)
  const [editable, setEditable] = useState(false)
  const [enableAction, setEnableAction] = useState(true)
  const customer = useRef<ValidationHandle>(null)
  const service = useRef<ValidationHandle>(null)
  const contract = useRef<ContractTabHandle>(null)
  const { saveDraft, sendDraft, finishBeforeLeaving, runAfterSaving } = useSaveDraft(id)
  const changeStatus = useStatusAction()

  useLoad({
    key: ['registerSteps', id],
    load: () => onboardSupportApi.getCARegisterInfo({ id }),
    // Ignore the response if the approval steps have changed while it was loading.
    store: reply =>
      patchRequest(request.id, ({ infoApproves }) =>
        infoApproves === request.infoApproves ? { infoApproves: sortSteps(reply.infoApproves) } : {},
      ),
  })

  const showAlreadyIdentified = () =>
    showDialog(infoDialog('Khách hàng đã được định danh', () => setEnableAction(false), 'Thông báo!'))
  useEffectOnce(() => {
    if (isIdentified(request)) showAlreadyIdentified()
  })

  usePubSub('COVER_SUPPORT_REQUEST', (_, waits) => {
    if (editable) saveDraft()
    waits.push(new Promise<void>(runAfterSaving))
  })
  const selectTab = (tab: number) => {
    setShownTab(tab)
    if (editable) saveDraft()
  }
  const pressEdit = () => {
    setEditable(!editable)
    if (editable) saveDraft({ showsError: true })
  }
  const send = () => {
    // Validate both tabs before combining the results, so that each tab shows its errors.
    const isValid = [customer, service].map(tab => tab.current?.validateAll()).every(Boolean)
    if (!isValid) return showDialog(errorDialog('Dữ liệu chưa được validate!', 'Đã có lỗi xảy ra!'))
    if (isIdentified(request)) return showAlreadyIdentified()
    changeStatus({ call: sendDraft, successMessage: 'Đã gửi duyệt thành công!', tabIndex: 6 })
  }

  const tab = { editable, isApprove, enableAction, onPressEdit: pressEdit, onSendApprove: send }
  return (
    <AppView style={styles.step}>
      <AppView role="tablist" style={styles.tabs}>
        {titles.map((title, index) => (
          <AppTouchableOpacity
            aria-selected={index === shownTab}
            key={title}
            onPress={() => selectTab(index)}
            role="tab"
            style={[styles.tab, index === shownTab && styles.selectedTab, innerFocusRing]}
          >
            <AppText
              boldOrLight="bold"
              numberOfLines={1}
              size="title"
              style={{ color: index === shownTab ? colors.primary : COLORS.labelTextColor }}
            >
              {title}
            </AppText>
          </AppTouchableOpacity>
        ))}
      </AppView>
      <Pager page={shownTab}>
        <CACustomerInfoTab
          {...tab}
          onChangeAccountant={answer => contract.current?.checkEnableSubmit(answer)}
          ref={customer}
        />
        <CAServiceTab {...tab} ref={service} />
        <CAContractTab {...tab} finishBeforeLeaving={finishBeforeLeaving} ref={contract} />
      </Pager>
    </AppView>
  )
}

const underline = 4

const styles = StyleSheet.create({
  selectedTab: { borderBottomColor: colors.primary },
  step: { flex: 1, gap: spacing.normal },
  tab: {
    alignItems: 'center',
    borderBottomColor: colors.white,
    borderBottomWidth: underline,
    flex: 1,
    justifyContent: 'center',
    minHeight: sizes.touch + underline,
    paddingHorizontal: spacing.sm,
  },
  tabs: {
    backgroundColor: colors.white,
    borderRadius: radii.card,
    flexDirection: 'row',
    overflow: 'hidden',
  },
})
