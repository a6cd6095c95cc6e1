/*
 * Renders one block from its description: the numbered title, optional extra content, and an
 * answer field for each question. Values come from `record`, and changes go back through
 * `updateAnswer`, so the block holds no answers itself. Text questions become an `AnswerText`, all
 * others a `ChoiceAnswer`. The caller validates the answers and passes in the errors.
 */
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { LabelledField } from '#/components/fields/LabelledField'
import { COLORS, spacing } from '#/theme/tokens'
import { AnswerText } from './AnswerText'
import { type AnswerErrors, errorKey, textOrEmpty } from './answers'
import { ChoiceAnswer } from './ChoiceAnswer'
import type { LendingRecord } from './questionnaireTypes'
import type { Block, Question } from './questions/questionTypes'
import { updateAnswer } from './record'

type Props = {
  block: Block
  /**
   * Shown before the title. The page counts from 1 within each section.
   */
  number: number
  /**
   * The whole record, not just this block's answers, because `isShown` takes it to decide whether
   * the questions appear.
   */
  record: LendingRecord
  /**
   * Has keys from `errorKey`, such as "question2.answer3Text1".
   */
  errors: AnswerErrors
  disabled: boolean
  /** Content below the block's title, such as a table of suppliers. */
  children?: ReactNode
}

/** A block of the questionnaire: a numbered title, its questions and their answer fields. */
export function QuestionBlock({ block, number, record, errors, disabled, children }: Props) {
  const { title, isRequired, questions, inColumns, isShown } = block

  const renderAnswer = (question: Question) => {
    // Undefined until the question has an answer. A text field then shows an empty text.
    const entry = record[question.key]
    if (question.kind === 'text') {
      return (
        <AnswerText
          disabled={disabled}
          errorText={errors[errorKey(question)]}
          field={question.text}
          onEndEditing={answer => updateAnswer(block, question, () => ({ answer }))}
          style={!question.text.lines && styles.shortText}
          value={textOrEmpty(entry?.answer)}
        />
      )
    }
    // Gets all the errors, not a single message, because the follow-up fields of a choice have
    // errors of their own. A question without a caption is labelled with the block's title.
    return (
      <ChoiceAnswer
        disabled={disabled}
        entry={entry}
        errors={errors}
        label={question.caption ?? title}
        onAnswer={change => updateAnswer(block, question, change)}
        question={question}
      />
    )
  }
  // A block without `isShown` always shows its questions. The condition covers neither the title
  // nor `children`, so a supplier table stays visible when the questions are hidden.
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
      {(isShown?.(record) ?? true) && (
        <AppView style={[styles.questions, inColumns && styles.columns]}>
          {questions.map(question =>
            question.caption ? (
              <LabelledField
                isRequired={question.isRequired}
                key={question.key}
                label={question.caption}
                style={inColumns && (question.kind === 'text' ? styles.column : styles.line)}
              >
                {renderAnswer(question)}
              </LabelledField>
            ) : (
              <AppView key={question.key}>{renderAnswer(question)}</AppView>
            ),
          )}
        </AppView>
      )}
    </AppView>
  )
}

/**
 * In a block with columns, a basis of 30% allows at most three text fields on a line, as four
 * would need 120%. They grow to fill what is left, while choices with a caption take a full line.
 */
const styles = StyleSheet.create({
  block: { gap: spacing.sm },
  column: { flexBasis: '30%', flexGrow: 1 },
  columns: { flexDirection: 'row', flexWrap: 'wrap' },
  line: { width: '100%' },
  questions: { gap: spacing.normal },
  shortText: { maxWidth: 400 },
  star: { color: COLORS.primaryRed },
})
