/*
 * Offers the user's own divisions, limited to the two codes that the dashboards support, and
 * reports the chosen code to the parent. The selected division is read from the store but not
 * written here, so the parent has to store it.
 */
import { translate } from '#/i18n/translate'
import { useAppUser } from '#/session/AppUserProvider'
import { useAppSelector } from '#/store/hooks'
import { toChoices } from './filterChoices'
import { LabelledPicker } from './LabelledPicker'

/** Picker for the division that a dashboard shows: SME or CIB. */
export function BlockPicker({ onChoose }: { onChoose: (block: string) => void }) {
  const block = useAppSelector(state => state.dashboardState.TypeDashboard)
  const blocks = useAppUser().getBlockByRm() ?? []
  const offered = blocks.filter(({ code }) => code === 'SME' || code === 'CIB')
  // The field's text comes from the stored code, not from the offered choices, so it is filled
  // even if the user has no divisions. Any code other than SME is shown as CIB.
  return (
    <LabelledPicker
      choices={toChoices(offered.map(({ code, name }) => ({ value: code, text: name })))}
      label={translate('kpi_dashboard_division')}
      onChoose={({ value }) => onChoose(value)}
      text={`Khách hàng doanh nghiệp ${block === 'SME' ? 'SME' : 'CIB'}`}
      value={block}
      width={240}
    />
  )
}
