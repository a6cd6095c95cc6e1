import type { ComponentType } from 'react'
import { contactListApi } from '#/company/data/contactListApi'
import type { EntryProps, TypeCustomer } from '#/company/data/contactListTypes'
import { CustomerEntry } from './CustomerEntry'
import { LeadEntry } from './LeadEntry'

type CustomerGroup = {
  text: string
  search: typeof contactListApi.fetchContactData
  /** Whether the list has a column for the customer's status. */
  showsStatus: boolean
  /** Screen with the details of the company selected in the list. */
  Entry: ComponentType<EntryProps>
}

/** The two groups in the phone book. 0: leads. 1: customers. */
export const customerGroups: Record<TypeCustomer, CustomerGroup> = {
  0: {
    text: 'KH chưa có code tại Korvel',
    search: contactListApi.fetchContactData,
    showsStatus: false,
    Entry: LeadEntry,
  },
  1: {
    text: 'KH đã có code tại Korvel',
    search: contactListApi.fetchContactDataKHHH,
    showsStatus: true,
    Entry: CustomerEntry,
  },
}
