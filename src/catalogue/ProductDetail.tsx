import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { CardTitle } from '#/components/cards/CardTitle'
import { HtmlCard } from '#/components/cards/HtmlCard'
import { AppViewWithErrorAndLoading } from '#/components/feedback/AppViewWithErrorAndLoading'
import { AttachmentItem } from '#/components/files/AttachmentItem'
import { AppScrollView } from '#/components/scrolling/AppScrollView'
import { translate } from '#/i18n/translate'
import { colors, radii, spacing } from '#/theme/tokens'
import type { ProductInfo } from './catalogueTypes'
import type { useProductDetail } from './useProductDetail'

type Props = {
  detail: ReturnType<typeof useProductDetail>
  datesOf: (product: ProductInfo) => { label: string; date: string }[]
  /** Button beside the product's name. */
  action?: ReactNode
}

/** Details of a product, with its attached files. */
export function ProductDetail({ detail: { data: product, ...load }, datesOf, action }: Props) {
  return (
    <AppViewWithErrorAndLoading
      {...load}
      isNodata={!product}
      style={styles.pane}
      styleError={styles.box}
      styleLoading={styles.box}
      styleNodata={styles.box}
    >
      {product && (
        <>
          <AppView style={[styles.card, styles.header]}>
            <AppView style={styles.title}>
              <AppText accessibilityRole="header" boldOrLight="bold" size="header">
                {product.name}
              </AppText>
              <Dates dates={datesOf(product)} />
            </AppView>
            {action}
          </AppView>
          <AppScrollView contentContainerStyle={styles.content} key={product.id} style={styles.scroller}>
            {product.attributes.map(
              ({ name, content }, index) => content && <HtmlCard html={content} key={index} title={name} />,
            )}
            {product.attachments.length > 0 && (
              <AppView style={styles.card}>
                <CardTitle title={translate('attachment')} />
                {product.attachments.map((file, index) => (
                  <AttachmentItem installs item={file} key={index} />
                ))}
              </AppView>
            )}
          </AppScrollView>
        </>
      )}
    </AppViewWithErrorAndLoading>
  )
}

function Dates({ dates }: { dates: ReturnType<Props['datesOf']> }) {
  return (
    <AppText>
      {dates.map(
        ({ label, date }) =>
          date && (
            <AppText key={label}>
              <AppText boldOrLight="light">{label}</AppText>
              {`${date} `}
            </AppText>
          ),
      )}
    </AppText>
  )
}

const styles = StyleSheet.create({
  pane: { flex: 1, gap: spacing.normal },
  box: { flex: 1, backgroundColor: colors.white, borderRadius: radii.card },
  card: { backgroundColor: colors.white, borderRadius: radii.card },
  header: { alignItems: 'center', flexDirection: 'row', gap: spacing.normal, padding: spacing.normal },
  title: { flex: 1, gap: spacing.xs },
  scroller: { borderRadius: radii.card, flex: 1 },
  content: { gap: spacing.normal },
})
