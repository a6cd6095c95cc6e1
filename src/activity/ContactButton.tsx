import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { AppPopupMenu } from '#/components/AppPopupMenu'
import { AppText } from '#/components/AppText'
import { AppTouchableOpacity } from '#/components/AppTouchableOpacity'
import { useCommon } from '#/session/AppCommonProvider'
import { colors } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'
import type { CustomerContactPoint } from './activityTypes'

type Target = string | null | undefined
type Props = {
  accessibilityLabel: string
  /** The party's own number or address. */
  own: Target
  contactPoints?: CustomerContactPoint[]
  field: 'phone' | 'mail'
  /** `person` is the contact person whose number or address it is. */
  onPress: (target: Target, person?: CustomerContactPoint) => void
  children: ReactNode
}

/** Reaches a customer or a lead by itself, or offers its contact persons where some have a number or an address. */
export function ContactButton(props: Props) {
  const { accessibilityLabel, own, contactPoints = [], field, onPress, children } = props
  const positions = useCommon().listCommonByCode(AppConstants.COMMON_CODE.CONTACT_POSITION)
  const reachable = contactPoints.filter(point => point[field])
  if (reachable.length === 0) {
    return (
      <AppTouchableOpacity accessibilityLabel={accessibilityLabel} onPress={() => onPress(own)}>
        {children}
      </AppTouchableOpacity>
    )
  }
  return (
    <AppPopupMenu
      accessibilityLabel={accessibilityLabel}
      customElementMenu={point => (
        <>
          <AppText style={styles.position}>
            {positions?.find(({ code }) => code === point.position)?.name}
          </AppText>
          <AppText style={styles.target}>{point[field]}</AppText>
        </>
      )}
      data={reachable}
      onPress={point => onPress(point[field], point)}
      triggerElement={children}
    />
  )
}

const styles = StyleSheet.create({
  position: { width: 120 },
  target: { color: colors.codeLink, textDecorationLine: 'underline' },
})
