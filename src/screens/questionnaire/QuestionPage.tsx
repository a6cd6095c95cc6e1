/*
 * Renders the sections of one page and validates them when the parent calls `validateAll` through
 * `ref`. Answers come from the store, so each change renders the page again, whereas the visible
 * errors are local state. A failed check fills that state, and later renders only take errors
 * away. The supplier table checks its own rows, and its result is combined with that of the
 * questions.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { CompWrapper } from '#/components/cards/CompWrapper'
import { AppScrollView } from '#/components/scrolling/AppScrollView'
import { useAppSelector } from '#/store/hooks'
import { spacing } from '#/theme/tokens'
import { type AnswerErrors, validateAnswer } from './answers'
import { PartnerTable } from './PartnerTable'
import { QuestionBlock } from './QuestionBlock'
import type { LendingRecord, PageHandle } from './questionnaireTypes'
import type { Section } from './questions/questionTypes'
import { readRecord, storedHeading } from './record'

type Props = { sections: Section[]; enableEdit: boolean; ref: Ref<PageHandle> }

/** A page of the questionnaire, rendered from `sections`. */
export function QuestionPage({ sections, enableEdit, ref }: Props) {
  const record = useAppSelector(state => state.zoriLendingFormState.updateParams)
  // Stays null on a page without a supplier table.
  const partners = useRef<PageHandle>(null)
  const [errors, setErrors] = useState<AnswerErrors>({})

  // Remove errors that the user has corrected. New errors only appear when `validateAll` runs.
  const currentErrors = validateSections(sections, record)
  // If the state has errors for questions 1 and 2 and the user answers question 1, only the second
  // key is left. Errors of questions that are no longer shown go too.
  const remaining = Object.entries(errors).filter(([key]) => key in currentErrors)
  // Setting state during rendering makes React render again at once. The comparison of lengths
  // stops the loop: the next render finds nothing more to remove.
  if (remaining.length < Object.keys(errors).length) setErrors(Object.fromEntries(remaining))

  useImperativeHandle(ref, () => ({
    validateAll() {
      // Reads the answers at the time of the call, as `record` is from the last render and may be
      // older.
      const newErrors = validateSections(sections, readRecord())
      setErrors(newErrors)
      // Runs before the results are combined. Inside the `&&`, a missing answer could skip it, and
      // the table wouldn't show its errors.
      const arePartnersComplete = partners.current?.validateAll() ?? true
      return arePartnersComplete && Object.keys(newErrors).length === 0
    },
  }))

  return (
    <AppScrollView contentContainerStyle={styles.page} showsVerticalScrollIndicator={false}>
      {sections.map(({ title, blocks }) => (
        <CompWrapper key={title} title={title}>
          <AppView style={styles.blocks}>
            {blocks.map((block, index) => (
              <QuestionBlock
                block={block}
                disabled={!enableEdit}
                errors={errors}
                key={block.title}
                number={index + 1}
                record={record}
              >
                {block.showsPartnerTable && (
                  <PartnerTable enableEdit={enableEdit} label={storedHeading(block)} ref={partners} />
                )}
              </QuestionBlock>
            ))}
          </AppView>
        </CompWrapper>
      ))}
    </AppScrollView>
  )
}

/**
 * Skips the questions of hidden blocks, so that an answer the user can't see doesn't block the
 * page.
 */
function validateSections(sections: Section[], record: LendingRecord): AnswerErrors {
  const asked = sections
    .flatMap(({ blocks }) => blocks)
    .filter(({ isShown }) => isShown?.(record) ?? true)
    .flatMap(({ questions }) => questions)
  // A valid answer adds an empty object. Error keys start with the question's key, so questions
  // don't overwrite each other's errors.
  return Object.assign({}, ...asked.map(question => validateAnswer(question, record[question.key])))
}

const styles = StyleSheet.create({
  blocks: { gap: spacing.lg },
  page: { gap: spacing.normal, paddingBottom: spacing.normal },
})
