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

/** What can be done with a lead of the list, by whom it may be done. */
export function LeadMenu({ lead }: { lead: LeadDTO }) {
  const navigation = useAppNavigation()
  const userCode = convertString(useAppUser().getBasiclUserLoginInfo()?.code).trim()
  const isOwn = userCode !== '' && convertString(lead.rmCode).split('-')[0]?.trim() === userCode
  const { leadCode, businessRegistrationNumber, fullName, retryExtendTime, id } = lead
  const keys = {
    leadCode: convertString(leadCode),
    businessRegistrationNumber: convertString(businessRegistrationNumber),
  }

  const edit = () => {
    if (lead.isFix || isOwn) navigation.navigate('PotentialCustomerDetail', { action: 'UPDATE', ...keys })
    else navigation.navigate('DiaLogSLA', { tile: 'Bạn không có quyền chỉnh sửa bản ghi này' })
  }
  const extend = () => {
    if (!isOwn) {
      navigation.navigate('DiaLogSLA', { tile: 'Bạn không có quyền gia hạn SLA' })
      return
    }
    navigation.navigate('ExtendSLA', {
      action: 'UPDATE',
      ...keys,
      fullName: convertString(fullName),
      retryExtendTime: convertString(retryExtendTime),
      // These two go back to the server as they came.
      leadCode: leadCode ?? '',
      id: id ?? '',
    })
  }

  return (
    <AppPopupMenu
      accessibilityLabel={`Thao tác ${keys.leadCode}`}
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
