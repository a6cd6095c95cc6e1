/*
 * Keeps a draft of a multiple selection and hands it over only on confirmation. Rows come from
 * `dataLevel` or, failing that, from `api`; they are filtered by the submitted search text and
 * shown as checkboxes through `OptionList`. A tap replaces the draft with the result of
 * `toggleRow`, and the confirm button passes it to `onChangeSelected`. Closing the surrounding
 * menu is up to the caller.
 */
import { type ReactNode, useState } from 'react'
import { StyleSheet } from 'react-native'
import { useLoad } from '#/api/useLoad'
import { AppView } from '#/components/basics/AppView'
import { AppButton } from '#/components/buttons/AppButton'
import { AppLoadingIndicator } from '#/components/feedback/AppLoadingIndicator'
import type { Schema } from '#/components/fields/schema'
import { normaliseCase } from '#/utils/text'
import { OptionList } from './OptionList'
import { OptionRow } from './OptionRow'
import { isSelected, joinTextAndKey, toggleRow } from './rmChoice'
import { SearchBox } from './SearchBox'

type Props<T> = {
  schema: Schema
  /** Rows to select from. */
  dataLevel?: readonly T[]
  /** Despite the name, true means that `api` is never called. */
  checkApi?: boolean
  /** Loads the rows. Used if `dataLevel` is empty. */
  api?: () => Promise<readonly T[]>
  /**
   * Affects only what is displayed. The search uses the fields named by `schema`, so a row can
   * match by its key even if this text omits it.
   */
  rowText: (row: T) => string
  /** Initially selected rows. */
  oldData?: readonly T[]
  /**
   * Receives a new array, since the draft is read-only. It can include rows that the current
   * search hides, because filtering doesn't touch the draft.
   */
  onChangeSelected: (chosen: T[]) => void
  headerOption?: ReactNode
  placeholderSearch?: string
}

/** List for selecting several rows. The selection takes effect when the user presses "Xác nhận" (confirm). */
export function OptionsSearchLive<T extends { hrsCode?: string | null }>(props: Props<T>) {
  const { schema, dataLevel = [], checkApi = false, api, rowText, oldData = [], onChangeSelected } = props
  // `oldData` counts only on the first render. If it changes while the list stays mounted, the
  // draft doesn't follow.
  const [chosen, setChosen] = useState(oldData)
  // Set on submit, not while typing, and already normalised the same way as the row texts it is
  // compared with.
  const [wanted, setWanted] = useState('')
  // Rows passed in take precedence: with a non-empty `dataLevel`, `api` isn't used even if it is
  // given.
  const usesApi = !checkApi && dataLevel.length === 0 && !!api
  const { data = [], loading } = useLoad({
    key: ['OptionsSearchLive'],
    load: async () => (await api?.()) ?? [],
    enabled: usesApi,
  })
  // Filters on each render, so newly loaded rows are subject to the search at once. If nothing
  // matches, the confirm button disappears together with the rows.
  const rows = (usesApi ? data : dataLevel).filter(row =>
    normaliseCase(joinTextAndKey(row, schema)).includes(wanted),
  )

  return (
    <AppView style={styles.box}>
      {props.headerOption}
      <SearchBox
        onSubmitEditing={event => setWanted(normaliseCase(event.nativeEvent.text.trim()))}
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
            chosen={isSelected(chosen, row, schema)}
            onPress={() => setChosen(toggleRow(chosen, row, schema))}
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
