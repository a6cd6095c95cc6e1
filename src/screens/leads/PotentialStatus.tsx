import { StyleSheet } from 'react-native'
import type { CommonItem } from '#/api/loginTypes'
import { AppMaterialIcon } from '#/components/basics/AppMaterialIcon'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppLoadingIndicator } from '#/components/feedback/AppLoadingIndicator'
import { useSave } from '#/components/feedback/useSave'
import { AppPopupMenu } from '#/components/menus/AppPopupMenu'
import { useCommon } from '#/session/AppCommonProvider'
import { useAppDispatch } from '#/store/hooks'
import { borders, colors, radii, sizes, spacing } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'
import { displayData } from '#/utils/empty'
import type { LeadDTO } from './leadTypes'
import { potentialCustomerApi } from './potentialCustomerApi'
import { setLeadStatus } from './potentialCustomerSlice'

/** Menu in the lead list that shows and changes the status of a lead. */
export function PotentialStatus({ lead: { leadCode, status } }: { lead: LeadDTO }) {
  const dispatch = useAppDispatch()
  const statuses = useCommon().listCommonByCode(AppConstants.COMMON_CODE.LEAD_STATUS) ?? []
  const { busy, save } = useSave()

  const change = ({ code, name }: CommonItem) =>
    save({
      call: () => potentialCustomerApi.changeLeadStatus(leadCode, code),
      next: () => dispatch(setLeadStatus({ leadCode, status: name })),
    })

  return (
    <AppPopupMenu
      accessibilityLabel={`Trạng thái ${displayData(status)}`}
      data={statuses.map(item => ({ ...item, text: item.name }))}
      disable={busy}
      onPress={change}
      triggerElement={
        <AppView style={styles.status}>
          <AppText numberOfLines={1} style={styles.text}>
            {displayData(status)}
          </AppText>
          {busy ? <AppLoadingIndicator size={sizes.icon} /> : <AppMaterialIcon name="chevron-down" />}
        </AppView>
      }
    />
  )
}

const styles = StyleSheet.create({
  status: {
    alignItems: 'center',
    borderColor: colors.fieldBorder,
    borderRadius: radii.control,
    borderWidth: borders.thin,
    flexDirection: 'row',
    gap: spacing.xs,
    height: sizes.touch,
    paddingLeft: spacing.md,
    paddingRight: spacing.sm,
  },
  text: { flex: 1 },
})
