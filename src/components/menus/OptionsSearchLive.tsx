import { type ReactNode, useState } from 'react'
import { StyleSheet } from 'react-native'
import { useLoad } from '#/api/useLoad'
import { AppView } from '#/components/basics/AppView'
import { AppButton } from '#/components/buttons/AppButton'
import { AppLoadingIndicator } from '#/components/feedback/AppLoadingIndicator'
import type { Schema } from '#/components/fields/schema'
import { foldCase } from '#/utils/text'
import { OptionList } from './OptionList'
import { OptionRow } from './OptionRow'
import { isTicked, textAndKey, tick } from './rmChoice'
import { SearchBox } from './SearchBox'

type Props<T> = {
  schema: Schema
  /** The owner's rows. */
  dataLevel?: readonly T[]
  /** Whether the owner's rows hold even when there are none. */
  checkApi?: boolean
  /** Gives the rows where the owner has none. */
  api?: () => Promise<readonly T[]>
  rowText: (row: T) => string
  /** What is ticked at first. */
  oldData?: readonly T[]
  onChangeSelected: (chosen: T[]) => void
  headerOption?: ReactNode
  placeholderSearch?: string
}

/** A list to tick several rows in; the choice counts once it is confirmed. */
export function OptionsSearchLive<T extends { hrsCode?: string | null }>(props: Props<T>) {
  const { schema, dataLevel = [], checkApi = false, api, rowText, oldData = [], onChangeSelected } = props
  const [chosen, setChosen] = useState(oldData)
  const [wanted, setWanted] = useState('')
  const asks = !checkApi && dataLevel.length === 0 && !!api
  const { data = [], loading } = useLoad({
    key: ['OptionsSearchLive'],
    load: async () => (await api?.()) ?? [],
    enabled: asks,
  })
  const rows = (asks ? data : dataLevel).filter(row => foldCase(textAndKey(row, schema)).includes(wanted))

  return (
    <AppView style={styles.box}>
      {props.headerOption}
      <SearchBox
        onSubmitEditing={event => setWanted(foldCase(event.nativeEvent.text.trim()))}
        placeholder={props.placeholderSearch}
        returnKeyType="search"
        style={null}
      />
      {loading && <AppLoadingIndicator />}
      <OptionList
        data={rows}
        emptyText=""
        renderRow={row => (
          <OptionRow
            chosen={isTicked(chosen, row, schema)}
            onPress={() => setChosen(tick(chosen, row, schema))}
            role="checkbox"
            text={rowText(row)}
          />
        )}
        rowRole="checkbox"
        separators
      />
      {rows.length > 0 && <AppButton onPress={() => onChangeSelected([...chosen])}>Xác nhận</AppButton>}
    </AppView>
  )
}

const styles = StyleSheet.create({ box: { flexShrink: 1, gap: 10, margin: 10, maxHeight: 350 } })
