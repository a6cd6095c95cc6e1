/*
 * Shows a card for each section of `fileSections` and a `FileBox` for each of its groups. The
 * boxes report updates of their own list, which `change` merges into the record while marking the
 * generated KYC file as outdated.
 */
import { FormCard } from '#/components/cards/FormCard'
import { AppScrollView } from '#/components/scrolling/AppScrollView'
import { translate } from '#/i18n/translate'
import { markKycFileOutdated } from '../kycRecord'
import type { ChangeKyc, KycFileEntry, KycRecord } from '../kycTypes'
import { FileBox } from './FileBox'
import { type FileGroup, fileSections } from './fileGroups'
import { KycStyles } from './KycStyles'

/** Third page of the wizard: the documents. They are uploaded as soon as they are chosen. */
export function StepThree({ kycData, onChange }: { kycData: KycRecord; onChange: ChangeKyc }) {
  // `list` names the record field, so one function serves all groups. `update` gets the list from
  // the latest record instead of the one last rendered, so a second update keeps the result of the
  // first.
  const change = ({ list }: FileGroup, update: (files: KycFileEntry[]) => KycFileEntry[]) =>
    onChange(record => markKycFileOutdated({ ...record, [list]: update(record[list]) }))
  return (
    <AppScrollView contentContainerStyle={KycStyles.page}>
      {fileSections.map(({ title, groups }) => (
        <FormCard key={title} title={translate(title)}>
          {groups.map(group => (
            <FileBox
              group={group}
              kycData={kycData}
              key={group.list}
              onChange={update => change(group, update)}
            />
          ))}
        </FormCard>
      ))}
    </AppScrollView>
  )
}
