/*
 * Loads one lead by its id and shows it as a basic information card above three tabs. The contact
 * persons come from the parent with a load state of their own, so they don't hold up the rest of
 * the screen.
 */
import { useLoad } from '#/api/useLoad'
import { CompanyTabs } from '#/company/CompanyTabs'
import { CreditPanels } from '#/company/CreditPanels'
import { creditOf } from '#/company/creditSource'
import { contactListApi } from '#/company/data/contactListApi'
import type { EntryProps } from '#/company/data/contactListTypes'
import { ShareholderTable } from '#/company/ShareholderTable'
import { BasicInfor } from './BasicInfor'
import { ContentInfoContact } from './ContentInfoContact'
import { EntryScreen } from './EntryScreen'

/** Screen of a lead in the phone book. */
export function LeadEntry({ id, taxCode, contacts }: EntryProps) {
  // Until the lead has loaded, `company` is an empty object and the title is "". The shareholder
  // tab uses the tax code from the route, while the credit tab uses the one in the loaded record.
  const { data: company = {}, ...load } = useLoad({
    key: ['phoneBookLead', id],
    load: () => contactListApi.fetchBasicInfor(id),
    enabled: id !== '',
    isUrgent: true,
  })
  return (
    <EntryScreen {...load} title={company.corpNm ?? ''}>
      <CompanyTabs
        cards={isOpen => <BasicInfor company={company} tabOn={isOpen} />}
        tabs={[
          {
            title: 'Thông tin liên hệ',
            page: <ContentInfoContact company={company} contacts={contacts} />,
          },
          { title: 'Thông tin mối quan hệ', page: <ShareholderTable taxCode={taxCode} /> },
          {
            title: 'Tình hình quan hệ TCTD khác',
            page: <CreditPanels source={creditOf(company.taxCode ?? '')} />,
          },
        ]}
      />
    </EntryScreen>
  )
}
