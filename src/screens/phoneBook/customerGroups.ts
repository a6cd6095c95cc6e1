import type { ComponentType } from 'react'
import { contactListApi } from '#/company/data/contactListApi'
import type { EntryProps, TypeCustomer } from '#/company/data/contactListTypes'
import { CustomerEntry } from './CustomerEntry'
import { LeadEntry } from './LeadEntry'

type Population = {
  text: string
  search: typeof contactListApi.fetchContactData
  /** Whether the list tells how a business stands with the bank. */
  showsStatus: boolean
  /** All that the detail shows of a business. */
  Entry: ComponentType<EntryProps>
}

/** Those whom the phone book holds. */
export const populations: Record<TypeCustomer, Population> = {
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
