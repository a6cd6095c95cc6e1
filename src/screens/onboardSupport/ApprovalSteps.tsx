/*
 * Lists the outcome of each approval step in a dialog and lets the manager repeat a failed one.
 * The steps live in the store as `infoApproves`. `ApprovalSteps` renders one `StepRow` per entry,
 * and a successful repeat patches that entry, so the row switches to its green mark without
 * reloading the request. Each row tracks its own running request, so several steps can be repeated
 * independently.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { toAppError } from '#/api/createAppError'
import { AppMaterialIcon } from '#/components/basics/AppMaterialIcon'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppButton } from '#/components/buttons/AppButton'
import { useDialog } from '#/components/dialogs/AppDialogProvider'
import { infoDialog } from '#/components/dialogs/infoDialog'
import { ModalSheet } from '#/components/dialogs/ModalSheet'
import { useAppSelector } from '#/store/hooks'
import { borders, COLORS, colors, radii, sizes, spacing } from '#/theme/tokens'
import { isSameText } from '#/utils/empty'
import { Decision } from './ApproveInfo'
import { onboardSupportApi } from './onboardSupportApi'
import type { ApprovalStep } from './onboardSupportTypes'
import { patchRequest } from './openRequest'
import { failureDialog } from './useStatusAction'
import { useSupportPermission } from './useSupportPermission'

/**
 * Looked up by step name minus one: a step named "3" gets `titles[2]`, "Đăng ký biến động số dư".
 * The order must therefore match the numbering of the steps. A name outside 1 to 5 leaves the
 * title blank.
 */
const titles = [
  'Cập nhật thông tin khách hàng trên T24',
  'Cập nhật category cho tài khoản thanh toán',
  'Đăng ký biến động số dư',
  'Đăng ký sổ phụ điện tử',
  'Cập nhật gói hạn mức trên QELTO',
]

/** Button that opens a dialog with the results of the approval steps. Hidden if there are no steps. */
export function ApprovalSteps({ isApprove }: { isApprove?: boolean }) {
  const steps = useAppSelector(state => state.onboardSupportState.requestSupportInfo.infoApproves)
  const [isOpen, setIsOpen] = useState(false)
  const close = () => setIsOpen(false)
  // Has to come after the hooks, because React requires the same hooks to run on each render, and
  // the steps can arrive later.
  if (steps.length === 0) return null
  // The sheet is mounted only while open, so the rows lose their busy state when it closes. The
  // index works as a key because a repeat replaces a step in place and keeps the order.
  return (
    <>
      <AppButton mode="plain" onPress={() => setIsOpen(true)}>
        Xem chi tiết
      </AppButton>
      {isOpen && (
        <ModalSheet onClose={close} onRequestClose={close} style={styles.sheet} title="Thông tin phê duyệt">
          <Decision />
          <AppView>
            {steps.map((step, index) => (
              <StepRow isApprove={isApprove} key={index} step={step} />
            ))}
          </AppView>
        </ModalSheet>
      )}
    </>
  )
}

/** One step of a support request's approval. The manager can run a failed step again. */
function StepRow({ step: { name, status: isDone }, isApprove }: { step: ApprovalStep; isApprove?: boolean }) {
  // `status` is the code of the whole request here. The step's own `status` is a boolean and was
  // renamed to `isDone` in the parameters.
  const { id, sector, status } = useAppSelector(state => state.onboardSupportState.requestSupportInfo)
  const { showDialog } = useDialog()
  const permission = useSupportPermission()
  const [isBusy, setIsBusy] = useState(false)
  // Turns false as soon as the step is patched to done, which removes the button.
  const canRun = isApprove && !isDone && sector === '1906' && status === '02'

  const runAgain = () => {
    setIsBusy(true)
    // The error handler is the second argument of `then`, so it handles a failed request but not
    // an exception thrown in the success handler.
    onboardSupportApi.recallRegisterCA({ id: id ?? 0, name, ...permission }).then(
      reply => {
        setIsBusy(false)
        // A request that succeeds can still report a failed step. If the reply has a `date`, it is
        // used as the minutes to wait: 5 gives "Vui lòng thử lại sau 5 phút!". Otherwise, the
        // general message appears.
        if (!reply.status) {
          const wait = reply.date && `Vui lòng thử lại sau ${reply.date} phút!`
          return showDialog(failureDialog(wait || 'Đã có lỗi khi gọi đến service!'))
        }
        // Maps over the steps that the store holds at this moment, not those from when the button
        // was pressed. A step that finished in the meantime keeps its result.
        patchRequest(id, ({ infoApproves }) => ({
          infoApproves: infoApproves.map(step =>
            isSameText(step.name, name) ? { name, status: true } : step,
          ),
        }))
        showDialog(infoDialog('Đã cập nhật thành công!'))
      },
      error => {
        setIsBusy(false)
        showDialog(failureDialog(toAppError(error).message))
      },
    )
  }
  // The mark consists of a colour and an icon only, so the label carries the result for screen
  // readers.
  return (
    <AppView style={styles.step}>
      <AppText boldOrLight="bold" style={styles.title}>
        {titles[Number(name) - 1]}
      </AppText>
      {canRun && (
        <AppButton loading={isBusy} mode="plain" onPress={runAgain}>
          Thử lại
        </AppButton>
      )}
      <AppView
        accessibilityLabel={isDone ? 'Thành công' : 'Chưa thành công'}
        role="img"
        style={[styles.mark, { backgroundColor: isDone ? COLORS.primaryGreen : COLORS.primaryRed }]}
      >
        <AppMaterialIcon color={colors.white} name={isDone ? 'check' : 'close'} size={sizes.iconSmall} />
      </AppView>
    </AppView>
  )
}

/**
 * `minHeight` keeps rows without a button from becoming lower than `sizes.row`.
 */
const styles = StyleSheet.create({
  mark: {
    alignItems: 'center',
    borderRadius: radii.round,
    height: sizes.iconLarge,
    justifyContent: 'center',
    width: sizes.iconLarge,
  },
  sheet: { width: 800 },
  step: {
    alignItems: 'center',
    borderTopColor: colors.borderGrey,
    borderTopWidth: borders.thin,
    flexDirection: 'row',
    gap: spacing.sm,
    minHeight: sizes.row,
  },
  title: { flex: 1 },
})
