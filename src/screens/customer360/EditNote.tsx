import { type RouteProp, useRoute } from '@react-navigation/native'
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { activityApi } from '#/activity/activityApi'
import { getcheckCallApiKHTNV3 } from '#/company/data/furtherMiningInformationKHTNSlice'
import { getcheckCallApiV3 } from '#/company/data/furtherMiningInformationSlice'
import { AppButton } from '#/components/buttons/AppButton'
import { DialogCard } from '#/components/dialogs/DialogCard'
import { useSave } from '#/components/feedback/useSave'
import { AppTextInput } from '#/components/fields/AppTextInput'
import { translate } from '#/i18n/translate'
import { useAppDispatch } from '#/store/hooks'
import { colors, motion } from '#/theme/tokens'
import { type RootRoutes, useAppNavigation } from '#/utils/navigation'

/** Dialog to add a note to the activity log of a customer or lead, or to edit an existing note. */
export function EditNote() {
  const { params = {} } = useRoute<RouteProp<RootRoutes, 'EditNote'>>()
  return <Note key={JSON.stringify(params)} {...params} />
}

function Note({
  content = '',
  customerCode,
  leadCode = '',
  rsId = '',
  id,
  type,
}: NonNullable<RootRoutes['EditNote']>) {
  const navigation = useAppNavigation()
  const dispatch = useAppDispatch()
  const { busy, save } = useSave()
  const [text, setText] = useState(content)

  const owner = customerCode ? { customerCode } : { leadCode }
  const setNotesLoaded = customerCode ? getcheckCallApiV3 : getcheckCallApiKHTNV3
  const entry = id ? { logId: id, type } : {}
  const saveNote = () =>
    save({
      call: () => activityApi.createNewNote({ ...owner, rsId, content: text, scope: 'VIEW', ...entry }),
      toast: id ? 'Cập nhật ghi chú thành công!' : translate('create_note_success'),
      toastTime: motion.toastShort,
      onSaved: () => dispatch(setNotesLoaded(false)),
    })

  return (
    <DialogCard
      busy={busy}
      footer={
        <AppButton loading={busy} onPress={saveNote} style={styles.save}>
          Lưu
        </AppButton>
      }
      onClose={navigation.goBack}
      style={styles.card}
      title={translate(id ? 'Edit_Note' : 'Note')}
    >
      <AppTextInput
        autoFocus
        maxLength={200}
        multiline
        onChangeText={setText}
        onEndEditing={() => setText(text.trim())}
        outlineColor={colors.lightGrey}
        placeholder="Nhập nội dung"
        style={styles.text}
        value={text}
      />
    </DialogCard>
  )
}

const styles = StyleSheet.create({
  card: { maxHeight: '80%', maxWidth: '60%', width: 532 },
  save: { backgroundColor: colors.BluePrimary },
  text: { height: 130 },
})
