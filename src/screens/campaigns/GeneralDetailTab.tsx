/*
 * Renders one campaign as rows of properties, a table of targets, its HTML description and its
 * attachments. The record and the loading state come from the parent, so nothing is fetched or
 * kept here. The loading wrapper gets the state unchanged, and the helpers at the end turn lists
 * and day counts into text. Empty text is passed on as it is, because the property rows print
 * "---" for it.
 */
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppAutoHeightWebView } from '#/components/cards/AppAutoHeightWebView'
import { AppViewWithErrorAndLoading } from '#/components/feedback/AppViewWithErrorAndLoading'
import { AttachmentItem } from '#/components/files/AttachmentItem'
import { AppScrollView } from '#/components/scrolling/AppScrollView'
import { borders, colors, radii, spacing } from '#/theme/tokens'
import { showTime } from '#/utils/showTime'
import { CampaignProperties } from './CampaignProperties'
import type { CampaignRecord } from './campaignTypes'
import { TargetTable } from './TargetTable'

/**
 * Apart from the campaign, these props are exactly what the loading wrapper takes: the component
 * spreads them into it, so a prop added here would reach the wrapper too.
 */
type Props = { campaign: CampaignRecord; loading: boolean; errorString: string; retryPress: () => void }

/** Tab with a campaign's properties, targets and documents. */
export function GeneralDetailTab({ campaign, ...load }: Props) {
  // The content below is built on every render, even while loading or after an error. The record
  // therefore needs real arrays for its levels, branch codes and attachments from the start;
  // undefined would throw on map before the wrapper could show anything.
  const { content, campaignAttachments } = campaign
  // The spans 3 and 2 add up to the five columns of the rows above and below, so the edges line
  // up. The wide cell covers three columns and the two gaps between them, and the other covers two
  // columns and one gap.
  return (
    <AppView style={styles.card}>
      <AppViewWithErrorAndLoading
        {...load}
        style={styles.fill}
        styleError={styles.fill}
        styleLoading={styles.fill}
      >
        <AppScrollView contentContainerStyle={styles.content}>
          <CampaignProperties
            properties={{
              'Chiến dịch liên quan': campaign.parentCampaign,
              'Mã chiến dịch': campaign.code,
              'Tên chiến dịch': campaign.name,
              'Ngày bắt đầu': showTime(campaign.startDate, 'DD/MM/YYYY'),
              'Ngày kết thúc': showTime(campaign.endDate, 'DD/MM/YYYY'),
            }}
          />
          <CampaignProperties
            properties={{
              'Chỉ tiêu chiến dịch': campaign.itemName,
              'Đối tượng tham gia': list(campaign.campaignRmLevels.map(level => level.rmLevelName)),
            }}
            spans={[3, 2]}
          />
          <TargetTable targets={campaign.campaignItemAllocations} />
          <CampaignProperties
            properties={{
              'SLA phân giao KH (ngày)': days(campaign.slaManager),
              'SLA tiếp cận KH (ngày)': days(campaign.slaRm),
              'Quy mô chiến dịch': campaign.scope === 'CHI_NHANH' ? 'Vùng' : 'Toàn hàng',
              'Khu vực': campaign.areaCode,
              'Chi nhánh': list(campaign.campaignBranchCodes.map(branch => branch.branchCode)),
            }}
          />
          <AppView style={styles.sections}>
            <Section title="Nội dung">
              {content ? (
                <AppAutoHeightWebView
                  links="https"
                  scrollEnabled={false}
                  source={{ html: content }}
                  startInLoadingState
                  style={styles.text}
                />
              ) : (
                <AppViewWithErrorAndLoading isNodata />
              )}
            </Section>
            <Section title="Văn bản liên quan chiến dịch">
              {campaignAttachments.map(({ fileId, fileName }, index) => (
                <AttachmentItem item={{ fileId, name: fileName }} key={index} />
              ))}
            </Section>
          </AppView>
        </AppScrollView>
      </AppViewWithErrorAndLoading>
    </AppView>
  )
}

/**
 * Two of these stand side by side and share the width equally. The box keeps a minimum height, so
 * a section without attachments still shows as a frame.
 */
function Section({ title, children }: { title: string; children: ReactNode }) {
  return (
    <AppView style={styles.section}>
      <AppText boldOrLight="bold" role="heading">
        {title}
      </AppText>
      <AppView style={styles.box}>{children}</AppView>
    </AppView>
  )
}

/** Joins names or codes with commas. After each comma, an invisible zero-width space allows a line break. */
const list = (names: string[]) => names.filter(Boolean).join(',\u200B')
/**
 * A count of 3 gives "3 Ngày". Zero or a missing count gives an empty string, which the property
 * row shows as "---", so "0 Ngày" never appears.
 */
const days = (count: number) => (count ? `${count} Ngày` : '')

const styles = StyleSheet.create({
  box: {
    borderColor: colors.borderGrey,
    borderRadius: radii.card,
    borderWidth: borders.thin,
    flexGrow: 1,
    minHeight: 130,
  },
  card: { backgroundColor: colors.white, borderRadius: radii.card, flex: 1, overflow: 'hidden' },
  content: { flexGrow: 1, gap: spacing.normal, padding: spacing.normal },
  fill: { flex: 1 },
  section: { flex: 1, gap: spacing.sm },
  sections: { flexDirection: 'row', flexGrow: 1, gap: spacing.normal },
  text: { margin: spacing.md },
})
