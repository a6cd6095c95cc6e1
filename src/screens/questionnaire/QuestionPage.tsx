import { type Ref, useImperativeHandle, useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { CompWrapper } from '#/components/cards/CompWrapper'
import { AppScrollView } from '#/components/scrolling/AppScrollView'
import { useAppSelector } from '#/store/hooks'
import { spacing } from '#/theme/tokens'
import { type Faults, faultsOf } from './answers'
import { PartnerTable } from './PartnerTable'
import { QuestionBlock } from './QuestionBlock'
import type { LendingRecord, PageHandle } from './questionnaireTypes'
import type { Section } from './questions/questionTypes'
import { labelOf, readRecord } from './record'

type Props = { sections: Section[]; enableEdit: boolean; ref: Ref<PageHandle> }

/** A page of questions, which are all in its `sections`. */
export function QuestionPage({ sections, enableEdit, ref }: Props) {
  const record = useAppSelector(state => state.zoriLendingFormState.updateParams)
  const partners = useRef<PageHandle>(null)
  const [faults, setFaults] = useState<Faults>({})

  // A message goes with its reason and comes back only by the next check.
  const reasons = faultsIn(sections, record)
  const left = Object.entries(faults).filter(([key]) => key in reasons)
  if (left.length < Object.keys(faults).length) setFaults(Object.fromEntries(left))

  useImperativeHandle(ref, () => ({
    validateAll() {
      const found = faultsIn(sections, readRecord())
      setFaults(found)
      const hasPartners = partners.current?.validateAll() ?? true
      return hasPartners && Object.keys(found).length === 0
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
                faults={faults}
                key={block.title}
                number={index + 1}
                record={record}
              >
                {block.hasPartners && (
                  <PartnerTable enableEdit={enableEdit} label={labelOf(block)} ref={partners} />
                )}
              </QuestionBlock>
            ))}
          </AppView>
        </CompWrapper>
      ))}
    </AppScrollView>
  )
}

function faultsIn(sections: Section[], record: LendingRecord): Faults {
  const asked = sections
    .flatMap(({ blocks }) => blocks)
    .filter(({ isAsked }) => isAsked?.(record) ?? true)
    .flatMap(({ questions }) => questions)
  return Object.assign({}, ...asked.map(question => faultsOf(question, record[question.key])))
}

const styles = StyleSheet.create({
  blocks: { gap: spacing.lg },
  page: { gap: spacing.normal, paddingBottom: spacing.normal },
})
