import { useRef } from 'react'
import { StyleSheet } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { ChoiceControl } from '#/components/fields/ChoiceControl'
import { sizes, spacing } from '#/theme/tokens'
import { shareOfRow } from '#/theme/widthInWrappingRow'
import { Fault } from './AnswerError'
import { AnswerText } from './AnswerText'
import {
  answersUnder,
  answerWith,
  answerWithText,
  type Faults,
  faultKey,
  isChosen,
  listOf,
  textOf,
  toggled,
} from './answers'
import type { AnswerEntry } from './questionnaireTypes'
import type { ChoiceQuestion, Ticks } from './questions/questionTypes'

type Props = {
  question: ChoiceQuestion
  /** What the question is called. */
  label: string
  entry?: AnswerEntry
  faults: Faults
  disabled: boolean
  onAnswer: (change: (entry: AnswerEntry) => AnswerEntry) => void
}

/** Options to choose from, each with what it asks once it is chosen. */
export function ChoiceAnswer({ question, label, entry = {}, faults, disabled, onAnswer }: Props) {
  const { kind, options, inRow, lastOptionFirst } = question
  /** What has been answered under options that aren't chosen any more. */
  const held = useRef<AnswerEntry>({})

  const choose = (position: string) => {
    onAnswer(now => {
      Object.assign(held.current, answersUnder(question, now))
      const answer = kind === 'one' ? position : toggled(listOf(now.answer), position)
      return answerWith(question, answer, held.current)
    })
  }
  const tick = ({ name }: Ticks, position: string) =>
    onAnswer(now =>
      answerWith(question, now.answer ?? '', { ...now, [name]: toggled(listOf(now[name]), position) }),
    )

  const controls = options.map((option, index) => (
    <ChoiceControl
      checked={isChosen(entry.answer, index)}
      disabled={disabled}
      key={option.label}
      kind={kind === 'one' ? 'radio' : 'checkbox'}
      onPress={() => choose(String(index))}
      style={inRow && styles.cell}
    >
      {option.label}
    </ChoiceControl>
  ))
  const opened = options.map((option, index) => {
    const { texts, ticks } = option
    if (!isChosen(entry.answer, index) || !(texts || ticks)) return null
    return (
      <AppView key={`${option.label} opened`} style={styles.opened}>
        {texts?.map(field => (
          <AnswerText
            disabled={disabled}
            fault={faults[faultKey(question, field.name)]}
            field={field}
            key={field.name}
            onEnd={text => onAnswer(now => answerWithText(now, option, field.name, text))}
            style={[styles.text, !field.lines && styles.shortText]}
            value={textOf(entry[field.name])}
          />
        ))}
        {ticks?.options.map((product, place) => (
          <ChoiceControl
            checked={isChosen(entry[ticks.name], place)}
            disabled={disabled}
            key={product}
            kind="checkbox"
            onPress={() => tick(ticks, String(place))}
          >
            {product}
          </ChoiceControl>
        ))}
        {ticks && <Fault text={faults[faultKey(question, ticks.name)]} />}
      </AppView>
    )
  })
  const lines = controls.map((control, index) => [control, opened[index]])
  return (
    <AppView aria-label={label} role={kind === 'one' ? 'radiogroup' : 'group'} style={inRow && styles.row}>
      {inRow ? [controls, opened] : lastOptionFirst ? [...lines].reverse() : lines}
      <Fault text={faults[faultKey(question)]} />
    </AppView>
  )
}

const styles = StyleSheet.create({
  cell: { width: shareOfRow(1 / 4) },
  opened: {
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
