import { type RouteProp, useRoute } from '@react-navigation/native'
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { customerApi } from '#/company/data/customerApi'
import { furtherMiningInformationKHTNSlice } from '#/company/data/furtherMiningInformationKHTNSlice'
import { furtherMiningInformationSlice } from '#/company/data/furtherMiningInformationSlice'
import type { FurtherMiningInfoDTO } from '#/company/data/furtherMiningTypes'
import { type FurtherMiningSlice, useFurtherMining } from '#/company/useFurtherMining'
import { AppView } from '#/components/basics/AppView'
import { AppButton } from '#/components/buttons/AppButton'
import { useDialog } from '#/components/dialogs/AppDialogProvider'
import { errorDialog } from '#/components/dialogs/errorDialog'
import { AppViewWithErrorAndLoading } from '#/components/feedback/AppViewWithErrorAndLoading'
import { LoadingCalendar } from '#/components/feedback/LoadingCalendar'
import { useSave } from '#/components/feedback/useSave'
import { AppTextInput } from '#/components/fields/AppTextInput'
import { BackHeader } from '#/components/headers/BackHeader'
import { AppScrollView } from '#/components/scrolling/AppScrollView'
import { useAppDispatch } from '#/store/hooks'
import { colors, radii, sizes, spacing } from '#/theme/tokens'
import { checkNull } from '#/utils/empty'
import { type RootRoutes, useAppNavigation } from '#/utils/navigation'
import { specialCharacter } from '#/utils/text'
import { usePreventLeaving } from '#/utils/usePreventLeaving'

/** Screen to edit the additional information about a customer. */
export function EditFurtherMiningInformationTab() {
  return <Editor slice={furtherMiningInformationSlice} />
}

/** Screen to edit the additional information about a lead. */
export function EditFurtherMiningInformationTabKHTN() {
  return <Editor isLead slice={furtherMiningInformationKHTNSlice} />
}

type Props = { slice: FurtherMiningSlice; isLead?: boolean }

function Editor({ slice, isLead }: Props) {
  const { businessRegistrationNumber = '' } =
    useRoute<RouteProp<RootRoutes, 'EditFurtherMiningInformationTab'>>().params
  const { record, ...load } = useFurtherMining(slice, businessRegistrationNumber)
  return (
    <AppView style={styles.screen}>
      <BackHeader plain={isLead} title="Chỉnh sửa thông tin" />
      {record ? (
        <Form
          key={businessRegistrationNumber}
          businessRegistrationNumber={businessRegistrationNumber}
          isLead={isLead}
          record={record}
          slice={slice}
        />
      ) : (
        <AppViewWithErrorAndLoading {...load} isNodata styleError={styles.card} styleLoading={styles.card} />
      )}
    </AppView>
  )
}

type Texts = { [Field in keyof FurtherMiningInfoDTO]?: string }

type FormProps = Props & { businessRegistrationNumber: string; record: FurtherMiningInfoDTO }

function Form({ slice, isLead, businessRegistrationNumber, record }: FormProps) {
  const navigation = useAppNavigation()
  const dispatch = useAppDispatch()
  const { showDialog } = useDialog()
  const { busy, save } = useSave()
  usePreventLeaving(busy)
  const [initialTexts] = useState(() => knownTexts(record))
  const [changes, setChanges] = useState<Texts>({})
  const texts = { ...initialTexts, ...changes }

  const change = (field: keyof Texts, text: string | undefined) => {
    if (field === 'totalEmployees' && text && specialCharacter.test(text)) {
      showDialog(errorDialog('Giá trị không được chứa ký tự đặc biệt!'))
    } else {
      setChanges(previous => ({ ...previous, [field]: text }))
    }
  }
  const saveTexts = () =>
    save({
      call: async () => {
        // The request contains the whole record. Load the record again, to keep what colleagues have changed.
        const stored = knownTexts(await customerApi.furtherMiningInformation(businessRegistrationNumber))
        return customerApi.furtherMiningInformationUpdate({
          ...stored,
          ...changes,
          businessRegistrationNumber,
        })
      },
      toast: 'Cập nhật thông tin khai thác thêm thành công!',
      onError: 'toast',
      onSaved: () => dispatch(slice.actions.getloadingData(true)),
    })

  return (
    <>
      <AppScrollView contentContainerStyle={styles.form} style={styles.card}>
        {lines.map((fields, index) => (
          <AppView key={index} style={styles.line}>
            {fields.map(({ name, ...field }) => (
              <AppTextInput
                key={name}
                {...field}
                {...(isLead && leadDifferences[name])}
                onChangeText={text => change(name, text)}
                onEndEditing={() => name in changes && change(name, changes[name]?.trim())}
                outlineColor={colors.lightGrey}
                placeholder={field.multiline && 'Nhập nội dung'}
                style={[styles.field, field.multiline ? styles.tall : styles.low]}
                value={texts[name] ?? ''}
              />
            ))}
            {fields.length === 1 && <AppView style={styles.field} />}
          </AppView>
        ))}
        <AppView style={styles.buttons}>
          <AppButton color={colors.black} mode="quiet" onPress={navigation.goBack} style={styles.cancel}>
            Huỷ
          </AppButton>
          <AppButton loading={busy} onPress={saveTexts} style={styles.save}>
            Lưu
          </AppButton>
        </AppView>
      </AppScrollView>
      {busy && <LoadingCalendar />}
    </>
  )
}

/**
 * Returns a record's texts for the input fields. Fields without a value are left out, so that saving doesn't
 * change them.
 */
function knownTexts(record: FurtherMiningInfoDTO): Texts {
  const known = lines.flat().filter(({ name }) => !checkNull(record[name]))
  return Object.fromEntries(known.map(({ name }) => [name, String(record[name])]))
}

type Field = {
  name: keyof FurtherMiningInfoDTO
  label: string
  maxLength: number
  keyboardType?: 'default' | 'numeric'
  multiline?: true
}

const lines: Field[][] = [
  [
    { name: 'operator', label: 'Người điều hành chính', maxLength: 2000 },
    { name: 'operatorExp', label: 'Kinh nhiệm người điều hành(năm)', maxLength: 2000 },
  ],
  [
    { name: 'accountingStaff', label: 'Nhân sự kế toán', maxLength: 2000, keyboardType: 'numeric' },
    { name: 'industry', label: 'Lĩnh vực hoạt động', maxLength: 2000 },
  ],
  [
    { name: 'mainProduct', label: 'Sản phẩm chính', maxLength: 2000 },
    { name: 'marketDistribution', label: 'Thị trường phân phối', maxLength: 2000 },
  ],
  [
    { name: 'seasonalFactors', label: 'Yếu tố mùa vụ', maxLength: 2000 },
    { name: 'address', label: 'Địa chỉ thực tế', maxLength: 1000 },
  ],
  [
    { name: 'enterpriseCapacity', label: 'Năng lực doanh nghiệp', maxLength: 1000, multiline: true },
    { name: 'competitiveCriteria', label: 'Tiêu chí cạnh tranh', maxLength: 1000, multiline: true },
  ],
  [{ name: 'totalEmployees', label: 'Tổng số nhân sự', maxLength: 10, keyboardType: 'numeric' }],
  [
    { name: 'otherInfo', label: 'Hoạt động kinh doanh khác', maxLength: 1000, multiline: true },
    { name: 'infrastructure', label: 'Cơ sở vật chất', maxLength: 1000, multiline: true },
  ],
]

const leadDifferences: Partial<Record<keyof FurtherMiningInfoDTO, Partial<Field>>> = {
  accountingStaff: { keyboardType: 'default' },
  mainProduct: { label: 'sản phẩm chính' },
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: 20, justifyContent: 'center', marginTop: spacing.normal },
  cancel: { backgroundColor: colors.lightGrey, paddingHorizontal: 20 },
  card: { backgroundColor: colors.white, borderRadius: radii.card, flex: 1 },
  field: { borderRadius: radii.menu, flex: 1 },
  form: { gap: 15, padding: 20 },
  line: { flexDirection: 'row', gap: 20 },
  low: { height: sizes.field },
  save: { backgroundColor: colors.BluePrimary },
  screen: { backgroundColor: colors.lightGrey, flex: 1, gap: 15, padding: 15 },
  tall: { height: 120 },
})
