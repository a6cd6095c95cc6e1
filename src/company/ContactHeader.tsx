import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { openWebsite } from '#/platform/device/links'
import { spacing } from '#/theme/tokens'
import { ContactLink } from './ContactLink'

type Text = string | null | undefined

type Props = {
  phone: Text
  email: Text
  website: Text
  /** Called when the phone number is tapped. If omitted, the number is plain text. */
  onCall?: () => void
  onMail?: () => void
  /** Buttons at the right end of the row. */
  children?: ReactNode
}

/** Row with a company's phone number, e-mail address and website. */
export function ContactHeader({ phone, email, website, onCall, onMail, children }: Props) {
  const items = [
    { label: 'Số điện thoại:', value: phone, onPress: onCall },
    { label: 'Email:', value: email, onPress: onMail },
    { label: 'Website:', value: website, onPress: website ? () => openWebsite(website) : undefined },
  ]
  return (
    <AppView style={styles.line}>
      {items.map(item => (
        <AppView key={item.label} style={styles.item}>
          <AppText>{item.label}</AppText>
          <ContactLink {...item} placeholder="---" />
        </AppView>
      ))}
      <AppView style={styles.buttons}>{children}</AppView>
    </AppView>
  )
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: spacing.sm, marginLeft: 'auto' },
  item: { alignItems: 'center', flexDirection: 'row', flexShrink: 1, gap: spacing.xs },
  line: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: spacing.lg,
    minHeight: 56,
    paddingHorizontal: 20,
    paddingVertical: spacing.sm,
  },
})
