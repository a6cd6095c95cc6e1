/*
 * Shows the record of one company as labelled values, two to a line, below a header with an edit
 * button. The record comes from `useFurtherMining`, and the wrapper handles the loading, error and
 * no-data states. The slice also carries a flag, `loadingData`, through which a reload can be
 * requested from outside the panel. `lines` sets the layout and `textOf` prepares each value.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import type { FurtherMiningInfoDTO } from '#/company/data/furtherMiningTypes'
import { AppView } from '#/components/basics/AppView'
import { AppButton } from '#/components/buttons/AppButton'
import { CompWrapper } from '#/components/cards/CompWrapper'
import { GeneralDetailItem } from '#/components/cards/GeneralDetailItem'
import { AppViewWithErrorAndLoading } from '#/components/feedback/AppViewWithErrorAndLoading'
import { AppScrollView } from '#/components/scrolling/AppScrollView'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { useFlagEffect } from '#/store/useFlagEffect'
import { colors, radii, spacing } from '#/theme/tokens'
import { type FurtherMiningSlice, useFurtherMining } from './useFurtherMining'

type Props = {
  /**
   * Both the selector and the action that resets the flag come from this slice, so the panel works
   * with whichever slice it is given.
   */
  slice: FurtherMiningSlice
  businessRegistrationNumber: string
  onEdit: () => void
  style?: StyleProp<ViewStyle>
}

/**
 * Panel with the additional information that employees have collected about a company. The edit button
 * appears once the information has loaded.
 */
export function FurtherMiningPanel({ slice, businessRegistrationNumber, onEdit, style }: Props) {
  const dispatch = useAppDispatch()
  const { record, ...load } = useFurtherMining(slice, businessRegistrationNumber)
  const { loadingData } = useAppSelector(slice.selectSlice)
  // Passes on the flag, the action that clears it and the reload to run. The flag has to return to
  // false, otherwise setting it to true again would change nothing.
  useFlagEffect(loadingData, () => dispatch(slice.actions.getloadingData(false)), load.retryPress)
  // Shared by the loading, error and no-data states. The caller's style comes last, so it wins
  // over the background and corner radius set here.
  const box = [styles.box, style]
  return (
    <AppViewWithErrorAndLoading
      {...load}
      isNodata={!record}
      style={style}
      styleLoading={box}
      styleError={box}
      styleNodata={box}
    >
      <CompWrapper
        title="Thông tin"
        rightHeaderComp={
          <AppButton
            accessibilityLabel="Chỉnh sửa"
            icon="square-edit-outline"
            mode="quiet"
            onPress={onEdit}
          />
        }
        style={styles.sheet}
        stylesHeader={styles.header}
      >
        <AppScrollView contentContainerStyle={styles.text}>
          {lines.map((items, index) => (
            <AppView key={index} style={styles.line}>
              {items.map(([label, field]) => (
                <AppView key={field} style={styles.item}>
                  <GeneralDetailItem label={label} lines={0} value={textOf(record, field)} />
                </AppView>
              ))}
            </AppView>
          ))}
        </AppScrollView>
      </CompWrapper>
    </AppViewWithErrorAndLoading>
  )
}

type Field = keyof FurtherMiningInfoDTO

/**
 * Each inner array is one line on the screen. An item is half a line wide, so a line holds at most
 * two, and a single one such as `totalEmployees` leaves the right half empty. The field is also
 * the React key, so it must not occur twice in a line.
 */
const lines: [label: string, field: Field][][] = [
  [
    ['Người điều hành chính', 'operator'],
    ['Kinh nghiệm người điều hành (năm)', 'operatorExp'],
  ],
  [
    ['Nhân sự kế toán', 'accountingStaff'],
    ['Lĩnh vực hoạt động', 'industry'],
  ],
  [
    ['Sản phẩm chính', 'mainProduct'],
    ['Thị trường phân phối', 'marketDistribution'],
  ],
  [
    ['Yếu tố mùa vụ', 'seasonalFactors'],
    ['Địa chỉ thực tế', 'address'],
  ],
  [
    ['Năng lực doanh nghiệp', 'enterpriseCapacity'],
    ['Tiêu chí cạnh tranh', 'competitiveCriteria'],
  ],
  [['Tổng số nhân sự', 'totalEmployees']],
  [
    ['Hoạt động kinh doanh thông tin khác', 'otherInfo'],
    ['Cơ sở vật chất', 'infrastructure'],
  ],
]

/**
 * Only these fields are unpacked by `textOf`. In all others, parentheses and semicolons are shown
 * as they are.
 */
const lists: Field[] = ['enterpriseCapacity', 'competitiveCriteria', 'otherInfo', 'infrastructure']

/** Returns a field's text. In list fields, "(first);(second)" becomes two lines. */
function textOf(record: FurtherMiningInfoDTO | undefined, field: Field) {
  // The fallback to empty text keeps a missing record or field from being shown as "undefined" or
  // "null".
  const text = String(record?.[field] || '')
  // "(a);(b)" first loses its outer parentheses and becomes "a);(b", then each ");(" becomes a
  // line break, which gives "a" and "b" on two lines. The `s` flag lets the pattern match entries
  // that contain line breaks themselves.
  return lists.includes(field) ? text.replace(/^\((.*)\)$/s, '$1').replaceAll(');(', '\n') : text
}

const styles = StyleSheet.create({
  box: { backgroundColor: colors.white, borderRadius: radii.card },
  header: { marginBottom: spacing.sm },
  item: { width: '50%' },
  line: { flexDirection: 'row' },
  sheet: { flex: 1, paddingBottom: 0 },
  text: { paddingBottom: spacing.sm },
})
