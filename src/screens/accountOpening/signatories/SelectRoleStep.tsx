/*
 * Lets the user choose the approval level and add, edit or delete signatories, then saves the
 * level when the wizard moves on. The list lives in the store: it is fetched when the step opens
 * and reset when it closes, and the tiles, the table and the checks all read it. The level is
 * local state until `nextStep`, called through the ref, sends it to the server. Adding and editing
 * share one path, which fills the store before it opens the AddRole screen.
 */
import { type Ref, useImperativeHandle, useState } from 'react'
import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { CompWrapper } from '#/components/cards/CompWrapper'
import { errorDialog } from '#/components/dialogs/errorDialog'
import { useScreenDialog } from '#/components/dialogs/useScreenDialog'
import { AppViewWithErrorAndLoading } from '#/components/feedback/AppViewWithErrorAndLoading'
import { AppViewWithFullScreenLoading } from '#/components/feedback/AppViewWithFullScreenLoading'
import { useSave } from '#/components/feedback/useSave'
import { AppRadioButton } from '#/components/fields/AppRadioButton'
import { AppRadioButtonGroup } from '#/components/fields/AppRadioButtonGroup'
import { AppScrollView } from '#/components/scrolling/AppScrollView'
import { translate } from '#/i18n/translate'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { COLORS, spacing } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'
import { AppImages } from '#/utils/images'
import { useAppNavigation } from '#/utils/navigation'
import { publish } from '#/utils/pubSub'
import { useEffectOnce } from '#/utils/useEffectOnce'
import type { SelectRoleHandle } from '../pageHandles'
import { saleApi } from '../saleApi'
import { HolderTable } from './HolderTable'
import { RoleTile } from './RoleTile'
import { isChiefAccountant, type PageKind, pageOf, type RoleHolder, rolesOf } from './roleHolder'
import { fetchListIndetify, resetListIdentify, setRole, setTypeOfPageAddRole } from './selectRoleSlice'
import { useDeleteHolder } from './useDeleteHolder'

const { KEY_SMALLER_20, LEVEL1, LEVEL2, keys } = AppConstants

/**
 * `as const` keeps each `page` a literal type, so it can be passed on as a `PageKind` and compared
 * with the result of `pageOf`.
 */
const tiles = [
  { page: 'pageRepresentative', image: AppImages.LEGAL_REP, title: 'Người đại diện hợp pháp' },
  {
    page: 'pageChiefAccountant',
    image: AppImages.CHIEF_ACC,
    title: 'Người phụ trách kế toán\nNgười được kế toán trưởng ủy quyền',
  },
  { page: 'pageAccountant', image: AppImages.ACCOUNTANT, title: 'Kế toán viên' },
] as const

/**
 * Page 3 of the wizard: the customer's signatories, and whether one or two people must approve an e-banking
 * transaction.
 */
export function SelectRoleStep({ ref }: { ref: Ref<SelectRoleHandle> }) {
  const dispatch = useAppDispatch()
  const navigation = useAppNavigation()
  const showDialog = useScreenDialog()
  const { id, approvalLevel, segmentByRevenue } = useAppSelector(state => state.saleFlowState.account)
  const { listIdentify, loadingIndentify, responseErrListId } = useAppSelector(state => state.selectRoleState)
  // A missing or zero `approvalLevel` starts as LEVEL1. The stored value is read only for the
  // first render, so a later change in the store doesn't overwrite the user's choice.
  const [level, setLevel] = useState<number>(approvalLevel || LEVEL1)
  const deletion = useDeleteHolder()
  const { busy, save } = useSave()

  // Used for the first load and again as the retry action of the table's error view.
  const load = () => dispatch(fetchListIndetify({ onBoardingAccountId: id }))
  useEffectOnce(() => {
    load()
    return () => {
      dispatch(resetListIdentify())
    }
  })

  // Gives the first holder with this role, or undefined if nobody has it yet.
  const holderOf = (role: number) => listIdentify.find(holder => holder.role === role)
  const accountant = holderOf(keys.accountant)
  const chief = holderOf(keys.chiefAccountant)

  // Going to one level is immediate unless both a chief accountant and an accountant are saved,
  // because that level allows only one of them. In that case the user must first agree to delete
  // the accountant. Going to two levels never asks.
  const onSelectLevel = (chosen: number) => {
    if (chosen !== LEVEL1 || !chief || !accountant) return setLevel(chosen)
    showDialog({
      dialogType: 'error',
      title: translate('message'),
      message:
        'Khi chọn chế độ 1 cấp duyệt và đã có kế toán trưởng, hệ thống sẽ tự động xoá kế toán viên. Bạn có muốn tiếp tục không?',
      buttonCancel: { label: translate('cancel_2') },
      buttonAccept: {
        label: translate('confirm_account'),
        // The level changes only in the callback given to `deleteHolder`. If the user cancels the
        // dialog, both the accountant and the old level stay.
        onPress: () => deletion.deleteHolder(accountant, () => setLevel(LEVEL1)),
      },
    })
  }

  // Opens the page for a kind of signatory. A tile passes only the page, while a table row also
  // passes the role of its holder.
  const onAddRole = (page: PageKind, role?: number) => {
    // The two accountant pages exclude each other, but only at level 1. For example, with a chief
    // accountant saved, the accountant page gives an error at level 1 and opens at level 2.
    const isTaken = (page === 'pageAccountant' && chief) || (page === 'pageChiefAccountant' && accountant)
    if (level === LEVEL1 && isTaken) {
      return showDialog(
        errorDialog('Chế độ một cấp duyệt chỉ cho phép nhập Kế toán trưởng hoặc Kế toán viên'),
      )
    }
    dispatch(setTypeOfPageAddRole(page))
    // One page can cover several role codes, so every saved holder that belongs to it is copied,
    // not just the one that was pressed.
    const saved = listIdentify.filter(holder => rolesOf(page).some(code => code === holder.role))
    for (const holder of saved) {
      const { usbCASerial, digitalOTPPhone } = holder
      // The two flags are derived from the saved data: a holder with a `usbCASerial` and no
      // `digitalOTPPhone` gets `isCheckUSB` true and `isCheckOTP` false.
      const data = { ...holder, isCheckUSB: !!usbCASerial, isCheckOTP: !!digitalOTPPhone }
      dispatch(setRole({ type: holder.role, data }))
    }
    // The store is filled before this navigation, so the page finds its kind and saved holders
    // there. Comparing with undefined, not truthiness, lets a role code of 0 through.
    navigation.navigate('AddRole', role === undefined ? {} : { role })
  }

  // Asks before any deletion from the table. The text for a chief accountant warns that the
  // authorised person's data is deleted as well.
  const confirmDelete = (holder: RoleHolder) =>
    showDialog({
      dialogType: 'warning',
      title: translate('message'),
      message: isChiefAccountant(holder)
        ? 'Việc xóa thông tin KTT/Người phụ trách kế toán sẽ xóa cả thông tin Người được ủy quyền kế toán. Bạn có chắc chắn xóa?'
        : 'Bạn có chắc chắn muốn xóa vai trò này',
      buttonCancel: { label: translate('no') },
      buttonAccept: { label: translate('accept'), onPress: () => deletion.deleteHolder(holder) },
    })

  const saveLevel = () =>
    save({
      // The server takes a boolean, not the number: true for one level, false for two.
      call: () => saleApi.approvalLevel(id, level === LEVEL1),
      // Tells the wizard to move to the upload page. It is published from `next`, not straight
      // after the call is started.
      next: () => publish('NEXT_TO_UPLOAD'),
    })
  // There is no dependency list, so the handle is rebuilt on each render and `nextStep` sees the
  // current level and list.
  useImperativeHandle(ref, () => ({
    nextStep: () => {
      // An OCR reading of either the legal or the authorised representative is enough.
      const isRead = [keys.legalRepresentative, keys.authorizedRepresentative].some(
        role => holderOf(role)?.isOcr,
      )
      // Only customers in the KEY_SMALLER_20 segment without such a reading see the dialog. It
      // doesn't block them: ignoring it saves the level and goes on, while accepting it opens the
      // representative page instead.
      if (segmentByRevenue !== KEY_SMALLER_20 || isRead) return saveLevel()
      showDialog({
        dialogType: 'error',
        title: translate('message'),
        message: 'Anh/ chị vui lòng OCR GTTT Người đại diện hợp pháp để TKTT đủ điều kiện lên Lv3!',
        buttonCancel: { label: translate('ignore'), onPress: saveLevel },
        buttonAccept: { label: translate('accept'), onPress: () => onAddRole('pageRepresentative') },
      })
    },
  }))

  return (
    <AppViewWithFullScreenLoading isLoading={busy || deletion.busy || loadingIndentify}>
      <AppScrollView contentContainerStyle={styles.page}>
        <CompWrapper title="Chọn vai trò">
          <AppRadioButtonGroup
            accessibilityLabel="Chọn cấp độ phê duyệt"
            onValueChange={value => onSelectLevel(Number(value))}
            style={styles.levels}
            value={level}
          >
            <AppText boldOrLight="bold">Chọn cấp độ phê duyệt</AppText>
            <AppRadioButton value={LEVEL1}>Chế độ 1 cấp duyệt</AppRadioButton>
            <AppRadioButton value={LEVEL2}>Chế độ 2 cấp duyệt</AppRadioButton>
          </AppRadioButtonGroup>
          <AppText style={styles.note}>
            *Chú ý: Yêu cầu bắt buộc phải OCR giấy tờ tùy thân ít nhân 1 vai trò
          </AppText>
        </CompWrapper>
        <AppView style={styles.tiles}>
          {tiles.map(({ page, ...tile }) => (
            <RoleTile
              {...tile}
              isDone={listIdentify.some(({ role }) => pageOf(role) === page)}
              key={page}
              onPress={() => onAddRole(page)}
            />
          ))}
        </AppView>
        <CompWrapper title="Các vai trò đã thêm">
          <AppViewWithErrorAndLoading
            errorString={responseErrListId.error}
            loading={loadingIndentify}
            retryPress={load}
          >
            <HolderTable
              holders={listIdentify}
              level={level}
              onDelete={confirmDelete}
              onOpen={({ role }) => onAddRole(pageOf(role), role)}
            />
          </AppViewWithErrorAndLoading>
        </CompWrapper>
      </AppScrollView>
    </AppViewWithFullScreenLoading>
  )
}

const styles = StyleSheet.create({
  levels: { alignItems: 'center', flexDirection: 'row', gap: spacing.normal },
  note: { color: COLORS.primaryRed },
  page: { gap: spacing.normal },
  tiles: { flexDirection: 'row', gap: spacing.normal },
})
