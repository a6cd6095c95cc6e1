/*
 * Looks up a ready-made set of button props by kind, so that callers choose a meaning and not an
 * icon or a colour.
 */
import { StyleSheet } from 'react-native'
import { colors, sizes } from '#/theme/tokens'
import { AppButton } from './AppButton'

type Props = { kind: keyof typeof looks; onPress: () => void }

/** Button that adds or removes a group of form fields. */
export function RowButton({ kind, onPress }: Props) {
  return <AppButton {...looks[kind]} onPress={onPress} />
}

const button = { height: sizes.field }

const styles = StyleSheet.create({
  add: { ...button, backgroundColor: colors.primaryBlue },
  remove: { ...button, backgroundColor: colors.darkRed },
})

/**
 * These buttons show no text, so each entry needs its own accessibility label. `as const` keeps
 * the icon names as literals, which the icon type of AppButton requires.
 */
const looks = {
  add: { accessibilityLabel: 'Thêm dòng', icon: 'plus-circle', style: styles.add },
  remove: { accessibilityLabel: 'Xoá dòng', icon: 'minus-circle', style: styles.remove },
  delete: { accessibilityLabel: 'Xoá người liên hệ', icon: 'delete', style: styles.remove },
} as const
