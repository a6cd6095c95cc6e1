/*
 * Shows contact people in a table of seven columns, with "-" where a value is null, undefined or
 * empty. The component keeps no state: the rows are the `people` it is given, and a press on a
 * phone number or e-mail address hands the whole person back to the caller. The columns are built
 * inside the component because those two cells need the caller's handlers.
 */
import { DataTable } from '#/components/tables/DataTable'
import type { TableColumn } from '#/components/tables/TableRow'
import { ContactLink } from './ContactLink'

type Text = string | null | undefined

/** A contact person with all values formatted for display. */
export type ContactPerson = Partial<
  Record<'name' | 'position' | 'idCard' | 'phone' | 'email' | 'birthday' | 'gender', Text>
>

type Props<Person> = {
  /**
   * `Person` is the caller's own record type, so `onCall` and `onMail` receive its extra fields
   * too.
   */
  people: Person[]
  /** If set, phone numbers are links. */
  onCall?: (person: Person) => void
  onMail?: (person: Person) => void
  onRefresh?: () => void
}

/** Table of a company's contact persons. */
export function ContactTable<Person extends ContactPerson>({
  people,
  onCall,
  onMail,
  onRefresh,
}: Props<Person>) {
  const link = (label: string, value: Text, onPress?: () => void) => (
    <ContactLink label={label} placeholder="-" onPress={onPress} value={value} />
  )
  const columns: TableColumn<Person>[] = [
    { title: 'Họ và tên', weight: 2, cell: person => person.name || '-', bold: true },
    { title: 'Chức danh', weight: 1.5, cell: person => person.position || '-' },
    { title: 'Giấy tờ tùy thân', weight: 1.5, cell: person => person.idCard || '-' },
    {
      title: 'Số điện thoại',
      weight: 1.5,
      // Without `onCall` this passes undefined instead of a function, so the link has no press
      // handler at all.
      cell: person => link('Số điện thoại', person.phone, onCall && (() => onCall(person))),
    },
    {
      title: 'Email',
      weight: 1.5,
      cell: person => link('Email', person.email, onMail && (() => onMail(person))),
    },
    { title: 'Ngày sinh', weight: 1.5, align: 'center', cell: person => person.birthday || '-' },
    { title: 'Giới tính', align: 'center', cell: person => person.gender || '-' },
  ]
  return <DataTable columns={columns} rows={people} onRefresh={onRefresh} />
}
