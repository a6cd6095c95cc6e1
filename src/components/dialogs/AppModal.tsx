import { type ComponentProps, useLayoutEffect } from 'react'
import { Modal } from 'react-native'
import { UsableArea } from '#/components/layout/UsableArea'
import { stopClickPropagation } from '#/platform/input/stopClickPropagation'
import { useTheme } from '#/theme/ThemeProvider'
import { dropPress } from '#/utils/editing'

/** Modal above all screens. Its content isn't covered by the system bars or the soft keyboard. */
export function AppModal({ children, visible = true, ...modal }: ComponentProps<typeof Modal>) {
  const { frame } = useTheme()
  useLayoutEffect(() => {
    if (visible) dropPress()
  }, [visible])
  return (
    <Modal
      {...stopClickPropagation}
      backdropColor={frame.background}
      navigationBarTranslucent
      statusBarTranslucent
      visible={visible}
      {...modal}
    >
      <UsableArea>{children}</UsableArea>
    </Modal>
  )
}
