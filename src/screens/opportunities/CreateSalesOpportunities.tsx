/*
 * Looks up a customer or lead by block and code and prepares the form for the next step. A
 * successful search goes through `startForm`, which writes the customer and the default values
 * into the slice that `CreateSalesOpportuniti` reads, and then opens that screen. A failure opens
 * a dialog that offers to create a lead instead. While the search runs, `busy` shows the loading
 * indicator and is passed to `usePreventLeaving`.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { toAppError } from '#/api/createAppError'
import { AppMaterialIcon } from '#/components/basics/AppMaterialIcon'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppButton } from '#/components/buttons/AppButton'
import { LoadingCalendar } from '#/components/feedback/LoadingCalendar'
import { AppTextInput } from '#/components/fields/AppTextInput'
import { AppDropdownPicker } from '#/components/menus/AppDropdownPicker'
import { AppPopupMenu } from '#/components/menus/AppPopupMenu'
import { useCommon } from '#/session/AppCommonProvider'
import { useAppUser } from '#/session/AppUserProvider'
import { useAppDispatch } from '#/store/hooks'
import { COLORS, colors, radii, sizes, spacing } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'
import { convertString } from '#/utils/empty'
import { useAppNavigation } from '#/utils/navigation'
import { usePreventLeaving } from '#/utils/usePreventLeaving'
import { customerToFormValues } from './formValues'
import { OpportunityScreen } from './OpportunityScreen'
import { createSalesOpportunitiSlice } from './opportunityFormSlices'
import type { SalesOpportunityCheckBody, SalesOpportunityCheckResult } from './opportunityTypes'
import { saleOpportunityApi } from './saleOpportunityApi'

/** First step of creating an opportunity: the user searches for the customer or lead. */
export function CreateSalesOpportunities() {
  const navigation = useAppNavigation()
  const startForm = useStartForm()
  const blocks = useAppUser().getBlockByRm() ?? []
  const [isPickerOpen, setIsPickerOpen] = useState(false)
  // Empty until the user picks a block, which keeps the button disabled. The next screen takes an
  // empty `blockCode` to mean that no customer was selected, so a search must not start without a
  // block.
  const [block, setBlock] = useState('')
  // Holds the label together with the request type, so the text on the field and the `type` that
  // is sent can't differ.
  const [keyType, setKeyType] = useState(DKKD)
  const [code, setCode] = useState('')
  const [busy, setBusy] = useState(false)
  usePreventLeaving(busy)

  // Runs when editing ends, not on every keystroke, so that the user can type a space between two
  // words.
  const trim = () => setCode(code.trim())
  // Trims the code itself because the button can be pressed while the state still contains the
  // spaces. Block, code and type are those of the render in which the button was pressed, so the
  // form gets the same block that was searched.
  const check = async () => {
    setBusy(true)
    try {
      startForm(
        await saleOpportunityApi.postCheckSearch({ block, code: code.trim(), type: keyType.type }),
        block,
      )
      // Must come after `startForm`: the next screen reads `blockCode` from the store once, when
      // it mounts, and returns here if it is empty.
      navigation.navigate('CreateSalesOpportuniti')
    } catch (error) {
      // Every error in the `try` block ends up here, so a lost connection offers to create a lead
      // just as an unknown code does.
      navigation.navigate('DiaLogCreact', {
        tile: toAppError(error).message,
        textButom: 'close',
        creat: true,
        textButomV2: 'Tạo KHTN',
      })
    }
    // Reached after success and failure alike, because the `catch` block doesn't throw the error
    // again.
    setBusy(false)
  }

  return (
    <OpportunityScreen title="Tạo mới cơ hội bán">
      <AppView style={styles.card}>
        <AppView style={styles.block}>
          <AppText style={styles.label}>Khối</AppText>
          <AppDropdownPicker
            accessibilityLabel="Khối"
            items={blocks}
            open={isPickerOpen}
            placeholder="Chọn khối"
            schema={{ label: 'name', value: 'code' }}
            setOpen={setIsPickerOpen}
            setValue={setBlock}
            value={block}
          />
        </AppView>
        <AppTextInput
          accessibilityLabel={keyType.text}
          isSearch
          left={<AppMaterialIcon name="magnify" />}
          maxLength={50}
          onChangeText={setCode}
          onEndEditing={trim}
          onSubmitEditing={trim}
          right={
            <AppPopupMenu
              accessibilityLabel={`Tìm theo ${keyType.text}`}
              data={keyTypes}
              onPress={setKeyType}
              triggerElement={
                <AppView style={styles.keyType}>
                  <AppText>{keyType.text}</AppText>
                  <AppMaterialIcon name="chevron-down" />
                </AppView>
              }
            />
          }
          style={styles.key}
          value={code}
        />
        <AppButton disabled={!block || !code.trim()} onPress={check}>
          Kiểm tra thông tin
        </AppButton>
      </AppView>
      {busy && <LoadingCalendar />}
    </OpportunityScreen>
  )
}

const DKKD: { text: string; type: SalesOpportunityCheckBody['type'] } = { text: 'Số ĐKKD', type: 'DKKD' }
/**
 * `text` is what the user sees, `type` is what the search receives: choosing "Mã KHTN" sends
 * "KHTN". The first entry is the same object as the initial choice.
 */
const keyTypes: (typeof DKKD)[] = [DKKD, { text: 'Mã KHHH', type: 'KHHH' }, { text: 'Mã KHTN', type: 'KHTN' }]

/** Returns a function that fills in the form for a new opportunity. */
function useStartForm() {
  const dispatch = useAppDispatch()
  const { listCommonByCode } = useCommon()
  const user = useAppUser().getBasiclUserLoginInfo()
  const { SOURCE_SALE_OPPORTUNITY, STATUS_SALE_OPPORTUNITY } = AppConstants.COMMON_CODE

  // Later entries win: the block, branch and staff codes replace any values of the same name from
  // the customer. `source` and `status` are left out when no item matches, so that undefined
  // doesn't overwrite a value.
  return (customer: SalesOpportunityCheckResult, blockCode: string) => {
    // The item must have this exact name and its `value` must contain the chosen block. If several
    // match, the first one counts.
    const source = listCommonByCode(SOURCE_SALE_OPPORTUNITY)?.find(
      ({ name, value }) => name === 'Tự khai thác' && value?.includes(blockCode),
    )
    // Matched by its displayed name, so renaming the item in the common list would leave new
    // opportunities without this default.
    const status = listCommonByCode(STATUS_SALE_OPPORTUNITY)?.find(({ name }) => name === 'Chưa tiếp cận')
    dispatch(
      createSalesOpportunitiSlice.actions.getAllCreate({
        ...customerToFormValues(customer),
        blockCode,
        BranchCode: convertString(user?.branch),
        NXL: convertString(user?.hrsCode),
        NGT: convertString(user?.hrsCode),
        ...(source && { source: source.code }),
        ...(status && { status: status.code }),
      }),
    )
  }
}

const styles = StyleSheet.create({
  block: { width: 320 },
  card: {
    alignItems: 'flex-end',
    backgroundColor: colors.white,
    borderRadius: radii.card,
    flexDirection: 'row',
    gap: spacing.normal,
    padding: 20,
  },
  key: { flex: 1 },
  keyType: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: spacing.xs,
    height: sizes.touch,
    paddingHorizontal: spacing.sm,
  },
  label: { color: COLORS.labelTextColor, marginBottom: spacing.xs },
})
