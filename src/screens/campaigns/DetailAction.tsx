/*
 * Lays out three labelled values in one line with a vertical rule between them. It keeps no state
 * and also renders for a campaign that has not loaded yet, when missing values read "---".
 */
import { Fragment } from 'react'
import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { COLORS, colors, radii, spacing } from '#/theme/tokens'
import { withCode } from '#/utils/withCode'
import { campaignStatus } from './campaignStatus'
import type { CampaignRecord } from './campaignTypes'

/** Bar with the campaign's creator, branch and status. */
export function DetailAction({ campaign }: { campaign: CampaignRecord }) {
  const { rmCode, fullName, branchCode, branchName, status } = campaign
  // The order matters: the first two entries are styled as names that may be cut, and the third as
  // the status, which keeps its full width. A branch without a name yields no text even if it has
  // a code. An empty status skips the lookup, so the bar shows "---" and not the text of some
  // status.
  const items = [
    ['Người tạo chiến dịch:', withCode(rmCode, fullName)],
    ['Đơn vị:', branchName && withCode(branchCode, branchName)],
    ['Trạng Thái:', status && campaignStatus(status).text],
  ]
  return (
    <AppView style={styles.bar}>
      {items.map(([label, value], index) => (
        <Fragment key={label}>
          {index > 0 && <AppText style={styles.rule}>|</AppText>}
          <AppText style={styles.label}>{label}</AppText>
          <AppText boldOrLight="bold" numberOfLines={1} style={index < 2 ? styles.name : styles.status}>
            {value || '---'}
          </AppText>
        </Fragment>
      ))}
    </AppView>
  )
}

const styles = StyleSheet.create({
  bar: {
    alignItems: 'center',
    backgroundColor: colors.white,
    borderRadius: radii.card,
    flexDirection: 'row',
    gap: spacing.sm,
    minHeight: 56,
    paddingHorizontal: spacing.normal,
  },
  label: { color: COLORS.labelTextColor, flexShrink: 0 },
  // Only names are cut if the bar is too narrow.
  name: { flexShrink: 1 },
  rule: { color: colors.greyBorder, marginHorizontal: spacing.sm },
  status: { flexShrink: 0 },
})
