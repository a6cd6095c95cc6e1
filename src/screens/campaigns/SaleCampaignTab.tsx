import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { Tile } from '#/components/buttons/Tile'
import { BackBar } from '#/components/headers/BackBar'
import { SetNameLogChien_Dich } from '#/screens/salekit/salekitSlice'
import { useAppDispatch } from '#/store/hooks'
import { colors, spacing } from '#/theme/tokens'
import { AppImages } from '#/utils/images'
import { Campaign } from './Campaign'

const title = 'Quản lý chiến dịch'

/** The campaign tab. It shows a tile that opens the list of campaigns. */
export function SaleCampaignTab() {
  const dispatch = useAppDispatch()
  const [isListOpen, setIsListOpen] = useState(false)

  const show = (isOpen: boolean) => {
    setIsListOpen(isOpen)
    // The usage log records this name and code when the user comes back to this tab.
    const [nameLogChien_Dich, codeLogChien_Dich] = isOpen ? [title, 'saleCampaign'] : ['', '']
    dispatch(SetNameLogChien_Dich({ nameLogChien_Dich, codeLogChien_Dich }))
  }

  if (!isListOpen) {
    return (
      <AppView style={[styles.screen, styles.board]}>
        <Tile image={AppImages.IC_OPEN_ACCOUNT} label={title} onPress={() => show(true)} />
      </AppView>
    )
  }
  return (
    <AppView style={styles.screen}>
      <BackBar onBack={() => show(false)} title={`Chiến dịch/ ${title}`} />
      <Campaign />
    </AppView>
  )
}

const styles = StyleSheet.create({
  board: { flexDirection: 'row', padding: spacing.normal },
  screen: { backgroundColor: colors.clearBlue, flex: 1 },
})
