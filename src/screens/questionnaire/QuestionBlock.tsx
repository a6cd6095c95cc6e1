import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { Labelled } from '#/components/fields/LabelledField'
import { COLORS, spacing } from '#/theme/tokens'
import { AnswerText } from './AnswerText'
import { type Faults, faultKey, textOf } from './answers'
import { ChoiceAnswer } from './ChoiceAnswer'
import type { LendingRecord } from './questionnaireTypes'
import type { Block, Question } from './questions/questionTypes'
import { updateAnswer } from './record'

type Props = {
  block: Block
  number: number
  record: LendingRecord
  faults: Faults
  disabled: boolean
  /** What asks for more than options and texts. */
  children?: ReactNode
}

/** A question under its number, with all its parts. */
export function QuestionBlock({ block, number, record, faults, disabled, children }: Props) {
  const { title, isRequired, questions, inColumns, isAsked } = block

  const answerOf = (question: Question) => {
    const entry = record[question.key]
    if (question.kind === 'text') {
      return (
        <AnswerText
          disabled={disabled}
          fault={faults[faultKey(question)]}
          field={question.text}
          onEnd={answer => updateAnswer(block, question, () => ({ answer }))}
          style={!question.text.lines && styles.shortText}
          value={textOf(entry?.answer)}
        />
      )
    }
    return (
      <ChoiceAnswer
        disabled={disabled}
        entry={entry}
        faults={faults}
        label={question.caption ?? title}
        onAnswer={change => updateAnswer(block, question, change)}
        question={question}
      />
    )
  }
  return (
    <AppView style={styles.block}>
      <AppText boldOrLight="bold" size="title">
        {`${number}. ${title}`}
        {isRequired && (
          <AppText size="title" style={styles.star}>
            {' *'}
          </AppText>
        )}
      </AppText>
      {children}
      {(isAsked?.(record) ?? true) && (
        <AppView style={[styles.questions, inColumns && styles.columns]}>
          {questions.map(question =>
            question.caption ? (
              <Labelled
                isRequired={question.isRequired}
                key={question.key}
                label={question.caption}
                style={inColumns && (question.kind === 'text' ? styles.column : styles.line)}
              >
                {answerOf(question)}
              </Labelled>
            ) : (
              <AppView key={question.key}>{answerOf(question)}</AppView>
            ),
          )}
        </AppView>
      )}
    </AppView>
  )
}

const styles = StyleSheet.create({
  block: { gap: spacing.sm },
  column: { flexBasis: '30%', flexGrow: 1 },
  columns: { flexDirection: 'row', flexWrap: 'wrap' },
  line: { width: '100%' },
  questions: { gap: spacing.normal },
  shortText: { maxWidth: 400 },
  star: { color: COLORS.primaryRed },
})
