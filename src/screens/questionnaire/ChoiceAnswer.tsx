/*
 * Draws a choice question and translates taps and typed text into changes of its answer entry. The
 * entry itself belongs to the caller: each handler passes `onAnswer` a function from the current
 * entry to the next one. Options are identified by their position as a string, "0" for the first.
 * The only thing kept here is a memory of follow-up answers, which is filled and read when an
 * option is chosen.
 */
import { useRef } from 'react'
import { StyleSheet } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { ChoiceControl } from '#/components/fields/ChoiceControl'
import { sizes, spacing } from '#/theme/tokens'
import { widthInWrappingRow } from '#/theme/widthInWrappingRow'
import { AnswerError } from './AnswerError'
import { AnswerText } from './AnswerText'
import {
  type AnswerErrors,
  buildChoiceEntry,
  errorKey,
  isSelected,
  listOrEmpty,
  savedFollowUps,
  textOrEmpty,
  toggled,
  updateFollowUpText,
} from './answers'
import type { AnswerEntry } from './questionnaireTypes'
import type { CheckboxGroup, ChoiceQuestion } from './questions/questionTypes'

type Props = {
  question: ChoiceQuestion
  /** Accessibility label of the question. */
  label: string
  /**
   * Holds the chosen position or positions in `answer` and the follow-up answers under their field
   * names.
   */
  entry?: AnswerEntry
  errors: AnswerErrors
  disabled: boolean
  /**
   * Takes a function instead of a finished entry, so that two changes in quick succession, such as
   * a text field losing focus and a tap, can build on each other.
   */
  onAnswer: (change: (entry: AnswerEntry) => AnswerEntry) => void
}

/** Radio buttons or checkboxes for a question. A selected option also shows its follow-up fields. */
export function ChoiceAnswer({ question, label, entry = {}, errors, disabled, onAnswer }: Props) {
  const { kind, options, inRow, lastOptionFirst } = question
  /**
   * Remembers the follow-up answers of each option. They are restored when the user selects the option again.
   */
  const savedFollowUpAnswers = useRef<AnswerEntry>({})

  const choose = (position: string) => {
    onAnswer(now => {
      // This must run before the new entry is built, because that entry may no longer contain the
      // follow-ups of an option being deselected. `Object.assign` overwrites the names found in
      // the current entry and keeps the rest from earlier choices.
      Object.assign(savedFollowUpAnswers.current, savedFollowUps(question, now))
      // A radio button replaces the answer with its position, while a checkbox adds its position
      // to the list or takes it out.
      const answer = kind === 'one' ? position : toggled(listOrEmpty(now.answer), position)
      return buildChoiceEntry(question, answer, savedFollowUpAnswers.current)
    })
  }
  // Ticking a follow-up checkbox leaves the main answer as it is. The current entry serves as the
  // source of follow-ups here, with just this group's list replaced, so the other fields keep
  // their values.
  const tick = ({ name }: CheckboxGroup, position: string) =>
    onAnswer(now =>
      buildChoiceEntry(question, now.answer ?? '', {
        ...now,
        [name]: toggled(listOrEmpty(now[name]), position),
      }),
    )

  const controls = options.map((option, index) => (
    <ChoiceControl
      checked={isSelected(entry.answer, index)}
      disabled={disabled}
      key={option.label}
      kind={kind === 'one' ? 'radio' : 'checkbox'}
      onPress={() => choose(String(index))}
      style={inRow && styles.cell}
    >
      {option.label}
    </ChoiceControl>
  ))
  // The result has one element for each option, with null where there is nothing to show, because
  // `rows` below pairs it with the controls by index. The suffix in the key keeps it distinct from
  // the control's key, as both end up side by side in one array.
  const followUps = options.map((option, index) => {
    const { texts, checkboxes } = option
    if (!isSelected(entry.answer, index) || !(texts || checkboxes)) return null
    return (
      <AppView key={`${option.label} opened`} style={styles.followUps}>
        {texts?.map(field => (
          <AnswerText
            disabled={disabled}
            errorText={errors[errorKey(question, field.name)]}
            field={field}
            key={field.name}
            onEndEditing={text => onAnswer(now => updateFollowUpText(now, option, field.name, text))}
            style={[styles.text, !field.lines && styles.shortText]}
            value={textOrEmpty(entry[field.name])}
          />
        ))}
        {checkboxes?.options.map((product, productIndex) => (
          <ChoiceControl
            checked={isSelected(entry[checkboxes.name], productIndex)}
            disabled={disabled}
            key={product}
            kind="checkbox"
            onPress={() => tick(checkboxes, String(productIndex))}
          >
            {product}
          </ChoiceControl>
        ))}
        {checkboxes && <AnswerError text={errors[errorKey(question, checkboxes.name)]} />}
      </AppView>
    )
  })
  // Positions were fixed before any reordering, so reversing three rows shows options 2, 1, 0
  // while each still saves its own position. In a row layout, all controls come first and the
  // follow-ups come after them, so an opened option doesn't split the row of choices.
  const rows = controls.map((control, index) => [control, followUps[index]])
  return (
    <AppView aria-label={label} role={kind === 'one' ? 'radiogroup' : 'group'} style={inRow && styles.row}>
      {inRow ? [controls, followUps] : lastOptionFirst ? [...rows].reverse() : rows}
      <AnswerError text={errors[errorKey(question)]} />
    </AppView>
  )
}

/**
 * In the wrapping row, the full width of `followUps` moves each opened block onto a line of its
 * own. `shortText` limits fields that set no number of lines.
 */
const styles = StyleSheet.create({
  cell: { width: widthInWrappingRow(1 / 4) },
  followUps: {
    columnGap: spacing.normal,
    flexDirection: 'row',
    flexWrap: 'wrap',
    paddingBottom: spacing.sm,
    paddingLeft: sizes.touch,
    width: '100%',
  },
  row: { flexDirection: 'row', flexWrap: 'wrap' },
  shortText: { maxWidth: 400 },
  text: { flex: 1 },
})
