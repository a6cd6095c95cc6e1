/*
 * Collects the evidence and the final conclusion, and checks both when the parent calls
 * `validateAll`. The answers live in the shared record: handlers change it through `store`, which
 * passes the merged values to `buildConclusion`, and the page renders again from the Redux state.
 * Local state holds just the error messages and whatever should survive while the rejection
 * reasons are hidden. A reason can also be implied by the answers on other pages, in which case
 * its checkbox is locked.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { CompWrapper } from '#/components/cards/CompWrapper'
import { ChoiceControl } from '#/components/fields/ChoiceControl'
import { LabelledField } from '#/components/fields/LabelledField'
import { AppScrollView } from '#/components/scrolling/AppScrollView'
import { useAppSelector } from '#/store/hooks'
import { COLORS, sizes, spacing } from '#/theme/tokens'
import { AnswerError } from './AnswerError'
import { AnswerText } from './AnswerText'
import { toggled } from './answers'
import {
  buildConclusion,
  conclusionQuestion,
  conclusions,
  getImpliedReason,
  reasons,
  UNQUALIFIED,
} from './conclusion'
import { EvidenceStrip } from './EvidenceStrip'
import type { Conclusion, PageHandle } from './questionnaireTypes'
import { readRecord, updateRecord } from './record'
import type { useEvidence } from './useEvidence'

/**
 * Each line is also used as a React key, so no two may be equal.
 */
const hints = [
  'DN phù hợp để cấp tín dụng và chỉ sử dụng Thấu chi tự động tín chấp: Đáp ứng',
  'DN phù hợp để cấp tín dụng và có thêm nhu cầu tín dụng khác ngoài Thấu chi tự động tín chấp: Không đáp ứng (tích chọn : Có nhu cầu với các sản phẩm khác của Korvel)',
  'DN không phù hợp để cấp tín dụng: Không đáp ứng (Nêu rõ lý do)',
]

const reasonField = { name: 'reason', placeholder: 'Nhập nội dung khác', maxLength: 1000, lines: 2 }

/** The manager's possible decisions, by the resulting status of the lending questionnaire. */
const decisions: Record<string, string> = { QUALIFY: 'Đáp ứng', UNQUALIFY: 'Không đáp ứng' }

/**
 * An undefined field means that its check passed, which is what `validateAll` tests for.
 */
type PageErrors = { conclusion?: string; reason?: string; text?: string; evidence?: string }
type Props = { evidence: ReturnType<typeof useEvidence>; enableEdit: boolean; ref: Ref<PageHandle> }

/** Last page of the questionnaire: photos, documents and the RM's conclusion. */
export function LendingFormConclusionTab({ evidence, enableEdit, ref }: Props) {
  const { updateParams, opportunityQuestionsStatus } = useAppSelector(state => state.zoriLendingFormState)
  const { conclude } = updateParams
  // Empty until a choice is made. The radio buttons compare it with their index as a string, so
  // none is checked then.
  const answer = conclude?.answer ?? ''
  const impliedReason = getImpliedReason(updateParams)
  // Set only by `validateAll`, so a message stays visible after the answer is corrected, until the
  // next validation.
  const [errors, setErrors] = useState<PageErrors>({})

  // Remember the rejection reasons and their texts while they are hidden, so that the user needn't enter them
  // again.
  const [previousReasons, setPreviousReasons] = useState(conclude?.reason ?? [])
  // A ref is enough here, because the texts are read only in `tick` and a change needn't cause a
  // render. The reasons above are read while rendering and so need state.
  const previousTexts = useRef({ reason1Text: conclude?.reason1Text, reason2Text: conclude?.reason2Text })
  // The record is the source while the answer is `UNQUALIFIED`. With another answer, or none, the
  // remembered list takes its place.
  const selectedReasons = conclude?.answer === UNQUALIFIED ? conclude.reason : previousReasons
  // Sets state during rendering, which React allows for the component's own state. The `includes`
  // check ends it after one extra render: with ['0'] remembered and '1' implied, the list becomes
  // ['0', '1'] and the condition is false the next time.
  if (impliedReason && !previousReasons.includes(impliedReason))
    setPreviousReasons([...previousReasons, impliedReason])

  // The order of the spreads matters: the current conclusion comes first, then the selected
  // reasons, then the change. A change that carries its own `reason`, as in `tick`, therefore wins
  // over `selectedReasons`.
  const store = (change: Partial<Conclusion>) =>
    updateRecord(now => ({
      conclude: buildConclusion({ ...now.conclude, reason: selectedReasons, ...change }),
    }))
  // Remembers the reasons before the answer changes, because afterwards `selectedReasons` may come
  // from the remembered list. With '0' and '1' ticked, switching to the other answer and back
  // brings both ticks back.
  const choose = (newAnswer: string) => {
    setPreviousReasons(selectedReasons)
    store({ answer: newAnswer })
  }
  // `selectedReasons` still holds the state before the tap, so finding the position in it means
  // that the reason is being unticked. Its text is then remembered first, and ticking the reason
  // again puts that text back.
  const tick = (position: string, text: 'reason1Text' | 'reason2Text') => {
    if (selectedReasons.includes(position)) previousTexts.current[text] = conclude?.[text]
    store({ reason: toggled(selectedReasons, position), [text]: previousTexts.current[text] })
  }

  // Has no dependency list, so the handle is renewed after each render and `validateAll` sees the
  // current files and implied reason.
  useImperativeHandle(ref, () => ({
    validateAll() {
      // Reads the record at the time of the call instead of using the `conclude` of the last
      // render.
      const { conclude: now } = readRecord()
      const isUnqualified = now?.answer === UNQUALIFIED
      // The text is demanded only if reason '1' is both ticked and implied. If the user ticked it
      // without it being implied, an empty text is accepted.
      const lacksText = isUnqualified && now.reason.includes('1') && !now.reason2Text && impliedReason === '1'
      // An answer of '0' passes the first check, because a non-empty string is truthy. Turning it
      // into a number would make that choice look like a missing answer.
      const newErrors: PageErrors = {
        conclusion: now?.answer ? undefined : 'Kết luận bắt buộc nhập',
        reason: isUnqualified && now.reason.length === 0 ? 'Lý do không được để trống!' : undefined,
        text: lacksText ? 'Nội dung khác không được để trống!' : undefined,
        evidence: evidence.files.length > 0 ? undefined : 'Bắt buộc upload tối thiểu 1 ảnh',
      }
      setErrors(newErrors)
      return Object.values(newErrors).every(errorText => errorText === undefined)
    },
  }))

  return (
    <AppScrollView contentContainerStyle={styles.page} showsVerticalScrollIndicator={false}>
      <CompWrapper isRequired title="V. Hình ảnh">
        <EvidenceStrip enableEdit={enableEdit} evidence={evidence} />
        <AppText style={styles.warning}>Lưu ý: Tổi thiếu 1 ảnh chụp RM và có bảng hiệu công ty</AppText>
        <AnswerError style={styles.flush} text={errors.evidence} />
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
            <AnswerError text={errors.conclusion} />
          </AppView>
          {answer === UNQUALIFIED && (
            <LabelledField isRequired label="Lý do:">
              <AppView style={styles.row}>
                {reasons.map(({ label, mark, text }, index) => {
                  // Reasons are recorded by their index as a string, so the second one is '1'.
                  // Reordering `reasons` would change the meaning of answers that are already
                  // stored.
                  const position = String(index)
                  const isTicked = selectedReasons.includes(position)
                  return (
                    <AppView key={label} style={styles.reason}>
                      <ChoiceControl
                        checked={isTicked}
                        disabled={!enableEdit || impliedReason === position}
                        kind="checkbox"
                        onPress={() => tick(position, text)}
                      >
                        {label + mark}
                      </ChoiceControl>
                      {isTicked && (
                        <AnswerText
                          disabled={!enableEdit}
                          errorText={text === 'reason2Text' ? errors.text : undefined}
                          field={reasonField}
                          onEndEditing={newText => store({ [text]: newText })}
                          style={styles.text}
                          value={conclude?.[text]}
                        />
                      )}
                    </AppView>
                  )
                })}
              </AppView>
              <AnswerError text={errors.reason} />
            </LabelledField>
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

/**
 * The left margin of `text` is one touch size, which indents the field below its checkbox.
 */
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
