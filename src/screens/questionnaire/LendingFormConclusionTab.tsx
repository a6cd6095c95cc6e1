import { type Ref, useImperativeHandle, useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { CompWrapper } from '#/components/cards/CompWrapper'
import { ChoiceControl } from '#/components/fields/ChoiceControl'
import { Labelled } from '#/components/fields/LabelledField'
import { AppScrollView } from '#/components/scrolling/AppScrollView'
import { useAppSelector } from '#/store/hooks'
import { COLORS, sizes, spacing } from '#/theme/tokens'
import { Fault } from './AnswerError'
import { AnswerText } from './AnswerText'
import { toggled } from './answers'
import { conclusionOf, conclusionQuestion, conclusions, givenReason, REFUSED, reasons } from './conclusion'
import { EvidenceStrip } from './EvidenceStrip'
import type { Conclusion, PageHandle } from './questionnaireTypes'
import { readRecord, updateRecord } from './record'
import type { useEvidence } from './useEvidence'

const hints = [
  'DN phù hợp để cấp tín dụng và chỉ sử dụng Thấu chi tự động tín chấp: Đáp ứng',
  'DN phù hợp để cấp tín dụng và có thêm nhu cầu tín dụng khác ngoài Thấu chi tự động tín chấp: Không đáp ứng (tích chọn : Có nhu cầu với các sản phẩm khác của Korvel)',
  'DN không phù hợp để cấp tín dụng: Không đáp ứng (Nêu rõ lý do)',
]

const reasonField = { name: 'reason', placeholder: 'Nhập nội dung khác', maxLength: 1000, lines: 2 }

/** The manager's decision, by the status of the questionnaire. */
const decisions: Record<string, string> = { QUALIFY: 'Đáp ứng', UNQUALIFY: 'Không đáp ứng' }

type Faults = { conclusion?: string; reason?: string; text?: string; evidence?: string }
type Props = { evidence: ReturnType<typeof useEvidence>; enableEdit: boolean; ref: Ref<PageHandle> }

/** The evidence of the RM's visit and what the RM concludes from all answers. */
export function LendingFormConclusionTab({ evidence, enableEdit, ref }: Props) {
  const { updateParams, opportunityQuestionsStatus } = useAppSelector(state => state.zoriLendingFormState)
  const { conclude } = updateParams
  const answer = conclude?.answer ?? ''
  const given = givenReason(updateParams)
  const [faults, setFaults] = useState<Faults>({})

  // What the record leaves out comes back: the reasons with the next refusal, a text with the tick of its reason.
  const [heldReasons, setHeldReasons] = useState(conclude?.reason ?? [])
  const heldTexts = useRef({ reason1Text: conclude?.reason1Text, reason2Text: conclude?.reason2Text })
  const ticked = conclude?.answer === REFUSED ? conclude.reason : heldReasons
  if (given && !heldReasons.includes(given)) setHeldReasons([...heldReasons, given])

  const store = (change: Partial<Conclusion>) =>
    updateRecord(now => ({ conclude: conclusionOf({ ...now.conclude, reason: ticked, ...change }) }))
  const choose = (newAnswer: string) => {
    setHeldReasons(ticked)
    store({ answer: newAnswer })
  }
  const tick = (position: string, text: 'reason1Text' | 'reason2Text') => {
    if (ticked.includes(position)) heldTexts.current[text] = conclude?.[text]
    store({ reason: toggled(ticked, position), [text]: heldTexts.current[text] })
  }

  useImperativeHandle(ref, () => ({
    validateAll() {
      const { conclude: now } = readRecord()
      const isRefused = now?.answer === REFUSED
      const lacksText = isRefused && now.reason.includes('1') && !now.reason2Text && given === '1'
      const found: Faults = {
        conclusion: now?.answer ? undefined : 'Kết luận bắt buộc nhập',
        reason: isRefused && now.reason.length === 0 ? 'Lý do không được để trống!' : undefined,
        text: lacksText ? 'Nội dung khác không được để trống!' : undefined,
        evidence: evidence.files.length > 0 ? undefined : 'Bắt buộc upload tối thiểu 1 ảnh',
      }
      setFaults(found)
      return Object.values(found).every(fault => fault === undefined)
    },
  }))

  return (
    <AppScrollView contentContainerStyle={styles.page} showsVerticalScrollIndicator={false}>
      <CompWrapper isRequired title="V. Hình ảnh">
        <EvidenceStrip enableEdit={enableEdit} evidence={evidence} />
        <AppText style={styles.warning}>Lưu ý: Tổi thiếu 1 ảnh chụp RM và có bảng hiệu công ty</AppText>
        <Fault style={styles.flush} text={faults.evidence} />
      </CompWrapper>
      <CompWrapper isRequired title="VI. Kết luận">
        <AppView style={styles.conclusion}>
          <AppText boldOrLight="bold" size="title">
            {conclusionQuestion}
          </AppText>
          <AppView>
            {['Note:', ...hints.map(hint => `•  ${hint}`)].map(line => (
              <AppText key={line} size="note" style={styles.hint}>
                {line}
              </AppText>
            ))}
          </AppView>
          <AppView>
            <AppView aria-label={conclusionQuestion} role="radiogroup" style={styles.row}>
              {conclusions.map((label, index) => (
                <ChoiceControl
                  checked={answer === String(index)}
                  disabled={!enableEdit || evidence.isUploading}
                  key={label}
                  kind="radio"
                  onPress={() => choose(String(index))}
                >
                  {label}
                </ChoiceControl>
              ))}
            </AppView>
            <Fault text={faults.conclusion} />
          </AppView>
          {answer === REFUSED && (
            <Labelled isRequired label="Lý do:">
              <AppView style={styles.row}>
                {reasons.map(({ label, mark, text }, index) => {
                  const position = String(index)
                  const isTicked = ticked.includes(position)
                  return (
                    <AppView key={label} style={styles.reason}>
                      <ChoiceControl
                        checked={isTicked}
                        disabled={!enableEdit || given === position}
                        kind="checkbox"
                        onPress={() => tick(position, text)}
                      >
                        {label + mark}
                      </ChoiceControl>
                      {isTicked && (
                        <AnswerText
                          disabled={!enableEdit}
                          fault={text === 'reason2Text' ? faults.text : undefined}
                          field={reasonField}
                          onEnd={newText => store({ [text]: newText })}
                          style={styles.text}
                          value={conclude?.[text]}
                        />
                      )}
                    </AppView>
                  )
                })}
              </AppView>
              <Fault text={faults.reason} />
            </Labelled>
          )}
          {opportunityQuestionsStatus in decisions && (
            <AppText boldOrLight="bold" size="title">
              {`Ý kiến phê duyệt của CBQL: ${decisions[opportunityQuestionsStatus]}`}
            </AppText>
          )}
        </AppView>
      </CompWrapper>
    </AppScrollView>
  )
}

const styles = StyleSheet.create({
  conclusion: { gap: spacing.md },
  flush: { paddingHorizontal: 0 },
  hint: { color: COLORS.labelTextColor },
  page: { gap: spacing.normal, paddingBottom: spacing.normal },
  reason: { flex: 1 },
  row: { columnGap: spacing.normal, flexDirection: 'row' },
  text: { marginLeft: sizes.touch, width: '80%' },
  warning: { color: COLORS.primaryRed, marginTop: spacing.sm },
})
