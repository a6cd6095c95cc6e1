import { useEffect, useEffectEvent } from 'react'
import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { CompWrapper } from '#/components/cards/CompWrapper'
import { useDialog } from '#/components/dialogs/AppDialogProvider'
import { errorDialog } from '#/components/dialogs/errorDialog'
import { AppRadioButton } from '#/components/fields/AppRadioButton'
import { AppRadioButtonGroup } from '#/components/fields/AppRadioButtonGroup'
import { FieldRow } from '#/components/fields/FieldRow'
import { COLORS, spacing } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'
import { dayjs } from '#/utils/dates'
import {
  removeExceptTextAndNumbers,
  removeExceptTextAndSpace,
  removeExceptTextNumSpaceStrikeForwardslashCommasDot,
} from '#/utils/text'
import { useToday } from '#/utils/useToday'
import { isExpired, type RoleHolder } from '../roleHolder'
import { HolderChoice, HolderDay, HolderText } from './HolderFields'
import { useHolder } from './useHolder'

const { CCCD, CMND, RESIDENCE, SEX, TYPES_IDENTIFICATION } = AppConstants

/** Fields for the data on a signatory's identity document, filled by OCR or by hand. */
export function IdentityDocumentInfo({ role }: { role: number }) {
  const { holder, change } = useHolder(role)
  const { identityPaperType: kind } = holder
  useExpiryCheck(role)

  /** Data that was edited by hand no longer counts as read by OCR. */
  const edit = (fields: RoleHolder) => change({ ...fields, isOcr: false })
  const isOffered = TYPES_IDENTIFICATION.some(({ key }) => key === kind)
  const editIfOffered = isOffered ? edit : change
  const today = dayjs(useToday())
  const yesterday = today.subtract(1, 'day')

  return (
    <CompWrapper title="Thông tin giấy tờ tùy thân">
      <AppView style={styles.rows}>
        <FieldRow>
          <HolderText
            filter={removeExceptTextAndSpace}
            label="Họ tên"
            maxLength={35}
            onChangeText={fullName => edit({ fullName })}
            value={holder.fullName}
          />
          <HolderText
            filter={removeExceptTextNumSpaceStrikeForwardslashCommasDot}
            label="Địa chỉ"
            maxLength={50}
            onChangeText={address => edit({ address })}
            value={holder.address}
          />
          <HolderText
            filter={removeExceptTextAndSpace}
            label="Quốc tịch"
            maxLength={35}
            onChangeText={nationality => editIfOffered({ nationality })}
            value={holder.nationality}
          />
          <AppRadioButtonGroup
            accessibilityLabel="Giới tính"
            onValueChange={gender => editIfOffered({ gender: Number(gender) })}
            style={styles.gender}
            value={holder.gender ?? ''}
          >
            <AppText style={styles.label}>Giới tính</AppText>
            <AppRadioButton value={SEX.NAM}>Nam</AppRadioButton>
            <AppRadioButton value={SEX.NU}>Nữ</AppRadioButton>
          </AppRadioButtonGroup>
        </FieldRow>
        <FieldRow>
          <HolderDay
            max={yesterday}
            onChange={dateOfBirth => edit({ dateOfBirth })}
            start={yesterday}
            title="Ngày sinh"
            value={holder.dateOfBirth}
          />
          <HolderChoice
            chosen={holder.residence}
            onChange={residence => change({ residence })}
            options={RESIDENCE}
            title="Nơi cư trú"
          />
          <HolderChoice
            chosen={kind}
            onChange={identityPaperType => edit({ identityPaperType })}
            options={TYPES_IDENTIFICATION}
            title="Loại giấy tờ"
          />
          <HolderText
            filter={removeExceptTextAndNumbers}
            label="Số giấy tờ"
            maxLength={kind === CCCD || kind === CMND ? 12 : 15}
            onChangeText={identityPaperNumber => edit({ identityPaperNumber })}
            value={holder.identityPaperNumber}
          />
        </FieldRow>
        <FieldRow columns={4}>
          <HolderText
            filter={removeExceptTextNumSpaceStrikeForwardslashCommasDot}
            label="Nơi cấp"
            maxLength={50}
            onChangeText={issuedAddress => edit({ issuedAddress })}
            value={holder.issuedAddress}
          />
          <HolderDay
            max={today}
            onChange={issuedDate => edit({ issuedDate })}
            title="Ngày cấp"
            value={holder.issuedDate}
          />
          <HolderDay
            onChange={expiryDate => edit({ expiryDate })}
            title="Ngày hết hạn"
            value={holder.expiryDate}
          />
        </FieldRow>
      </AppView>
    </CompWrapper>
  )
}

/** Shows an error if the identity document has expired. */
function useExpiryCheck(role: number) {
  const { showDialog } = useDialog()
  const { holder, change } = useHolder(role)
  const check = useEffectEvent((expiryDate: string) => {
    const isErrorExpiryDate = isExpired(expiryDate)
    if (isErrorExpiryDate) showDialog(errorDialog('Giấy tờ tùy thân đã hết hiệu lực'))
    change({ isErrorExpiryDate })
  })
  useEffect(() => {
    if (holder.expiryDate) check(holder.expiryDate)
  }, [holder.expiryDate])
}

const styles = StyleSheet.create({
  rows: { gap: spacing.normal },
  gender: { alignItems: 'center', flexDirection: 'row' },
  label: { color: COLORS.labelTextColor },
})
