import { type ComponentProps, useLayoutEffect } from 'react'
import { Modal } from 'react-native'
import { UsableArea } from '#/components/layout/UsableArea'
import { keepClicks } from '#/platform/input/stopClickPropagation'
import { useTheme } from '#/theme/ThemeProvider'
import { dropPress } from '#/utils/editing'

/** A layer over every screen. Like them it keeps clear of the system's bars and the keyboard. */
export function AppModal({ children, visible = true, ...modal }: ComponentProps<typeof Modal>) {
  const { frame } = useTheme()
  useLayoutEffect(() => {
    if (visible) dropPress()
  }, [visible])
  return (
    <Modal
      {...keepClicks}
      backdropColor={frame.ground}
      navigationBarTranslucent
      statusBarTranslucent
      visible={visible}
      {...modal}
    >
      <UsableArea>{children}</UsableArea>
    </Modal>
  )
}
