import { CompWrapper } from '#/components/cards/CompWrapper'
import { FieldRow } from '#/components/fields/FieldRow'
import { dayjs } from '#/utils/dates'
import { removeExceptTextNumSpaceStrikeForwardslashCommasDot } from '#/utils/text'
import { useToday } from '#/utils/useToday'
import { HolderDay, HolderText } from './HolderFields'
import { useHolder } from './useHolder'

/** Fields for a signatory's authorisation document. */
export function AuthorizationInformation({ role }: { role: number }) {
  const { holder, change } = useHolder(role)
  const today = dayjs(useToday())
  const tomorrow = today.add(1, 'day')
  return (
    <CompWrapper title="Thông tin ủy quyền">
      <FieldRow>
        <HolderText
          filter={removeExceptTextNumSpaceStrikeForwardslashCommasDot}
          label="Văn bản ủy quyền"
          maxLength={35}
          onChangeText={authorizationDoc => change({ authorizationDoc })}
          value={holder.authorizationDoc}
        />
        <HolderDay
          max={today}
          onChange={authorizationStartDate => change({ authorizationStartDate })}
          title="Ngày hiệu lực của VBUQ"
          value={holder.authorizationStartDate}
        />
        <HolderDay
          min={tomorrow}
          onChange={authorizationEndDate => change({ authorizationEndDate })}
          start={tomorrow}
          title="Ngày hết hiệu lực của VBUQ"
          value={holder.authorizationEndDate}
        />
      </FieldRow>
    </CompWrapper>
  )
}
