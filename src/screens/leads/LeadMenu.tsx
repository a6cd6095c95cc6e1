/*
 * Offers two actions on a lead and checks permission when one is pressed, not when the menu is
 * drawn. A refused action opens `DiaLogSLA` with the reason; an allowed one opens the edit screen
 * or the `ExtendSLA` dialog with the lead's keys.
 */
import { AppMaterialIcon } from '#/components/basics/AppMaterialIcon'
import { AppText } from '#/components/basics/AppText'
import { IconSquare } from '#/components/buttons/IconSquare'
import { AppPopupMenu } from '#/components/menus/AppPopupMenu'
import { translate } from '#/i18n/translate'
import { useAppUser } from '#/session/AppUserProvider'
import { sizes } from '#/theme/tokens'
import { convertString } from '#/utils/empty'
import { useAppNavigation } from '#/utils/navigation'
import type { LeadDTO } from './leadTypes'

/** Menu of a lead in the list, for editing the lead or extending its time limit. */
export function LeadMenu({ lead }: { lead: LeadDTO }) {
  const navigation = useAppNavigation()
  const userCode = convertString(useAppUser().getBasiclUserLoginInfo()?.code).trim()
  // `rmCode` may have more text after a hyphen: "1234 - North" gives "1234", which is compared
  // with the user's code. The check for an empty user code matters, because a lead without
  // `rmCode` also gives "" and would otherwise count as the user's own.
  const isOwn = userCode !== '' && convertString(lead.rmCode).split('-')[0]?.trim() === userCode
  const { leadCode, businessRegistrationNumber, fullName, retryExtendTime, id } = lead
  const leadKeys = {
    leadCode: convertString(leadCode),
    businessRegistrationNumber: convertString(businessRegistrationNumber),
  }

  // Either `isFix` or ownership is enough to edit, whereas extending below requires ownership.
  const edit = () => {
    if (lead.isFix || isOwn) navigation.navigate('PotentialCustomerDetail', { action: 'UPDATE', ...leadKeys })
    else navigation.navigate('DiaLogSLA', { tile: 'Bạn không có quyền chỉnh sửa bản ghi này' })
  }
  const extend = () => {
    if (!isOwn) {
      navigation.navigate('DiaLogSLA', { tile: 'Bạn không có quyền gia hạn SLA' })
      return
    }
    // The order matters: `leadCode` after the spread replaces the text version from `leadKeys`.
    // With the spread last, it would be text again.
    navigation.navigate('ExtendSLA', {
      action: 'UPDATE',
      ...leadKeys,
      fullName: convertString(fullName),
      retryExtendTime: convertString(retryExtendTime),
      // `ExtendSLA` sends these two values to the server. They may be numbers, so don't convert them to text.
      leadCode: leadCode ?? '',
      id: id ?? '',
    })
  }

  return (
    <AppPopupMenu
      accessibilityLabel={`Thao tác ${leadKeys.leadCode}`}
      customElementMenu={({ icon, text }) => (
        <>
          <AppMaterialIcon name={icon} />
          <AppText>{text}</AppText>
        </>
      )}
      data={[
        { icon: 'pencil-outline' as const, text: 'Chỉnh sửa', run: edit },
        { icon: 'history' as const, text: translate('extend_SLA'), run: extend },
      ]}
      onPress={({ run }) => run()}
      triggerElement={<IconSquare name="dots-vertical" size={sizes.iconLarge} />}
    />
  )
}
