/*
 * Runs the questionnaire from opening to completion. It fills the store, then mounts four pages
 * that read from it, and clears the update parameters when it unmounts. The role, the status and
 * the route parameters decide whether the header offers decision buttons, editing buttons or
 * neither. A single evidence object is shared by the save hook and the conclusion page, so both
 * work on the same files. Completing passes `validate` to the save hook, which reaches the pages
 * through their refs.
 */
import { useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import { AppMaterialIcon } from '#/components/basics/AppMaterialIcon'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppButton } from '#/components/buttons/AppButton'
import { AppViewWithFullScreenLoading } from '#/components/feedback/AppViewWithFullScreenLoading'
import { AppScrollView } from '#/components/scrolling/AppScrollView'
import { PagedTabs } from '#/components/tabs/PagedTabs'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { borders, COLORS, colors, radii, sizes, spacing } from '#/theme/tokens'
import { useAppNavigation } from '#/utils/navigation'
import { useEffectOnce } from '#/utils/useEffectOnce'
import { LendingFormConclusionTab } from './LendingFormConclusionTab'
import { LendingFormHeader } from './LendingFormHeader'
import { type LendingFormParams, openQuestionnaire } from './openQuestionnaire'
import { QuestionPage } from './QuestionPage'
import type { PageHandle } from './questionnaireTypes'
import { business } from './questions/business'
import { creditNeeds } from './questions/creditNeeds'
import { governance } from './questions/governance'
import { useEvidence } from './useEvidence'
import { useQuestionnaireSave } from './useQuestionnaireSave'
import { clearUpdateParams } from './zoriLendingFormSlice'

type Props = {
  params: LendingFormParams
  rsId: string
  /** The questionnaire loaded from the server. Omit it to start an empty one. */
  stored?: Parameters<typeof openQuestionnaire>[0]
}

/** The lending questionnaire with its four pages. */
export function LendingForm({ params, rsId, stored }: Props) {
  const navigation = useAppNavigation()
  const dispatch = useAppDispatch()
  const { note, opportunityQuestionsStatus: status } = useAppSelector(state => state.zoriLendingFormState)
  const evidence = useEvidence(params.code)
  const { busy, saveDraft, complete } = useQuestionnaireSave(params, rsId, evidence)
  // Stays false for the first render, in which nothing is shown, and turns true once
  // `openQuestionnaire` has run.
  const [isReady, setIsReady] = useState(false)
  // Zero-based. Pages 0 to 2 show the button to continue, and page 3 shows the one to complete.
  // Swiping is turned off, so the page changes through that button or the tabs.
  const [page, setPage] = useState(0)
  // Each ref gives access to the `validateAll` of one page. A new page needs its own ref here and
  // a place in the array in `validate`, or its answers won't be checked.
  const governancePage = useRef<PageHandle>(null)
  const businessPage = useRef<PageHandle>(null)
  const creditPage = useRef<PageHandle>(null)
  const conclusionPage = useRef<PageHandle>(null)

  // Any non-empty `CBQL` counts as a manager.
  const isManager = !!params.CBQL
  // Has two effects: a manager gets the three decision buttons, while anyone else finds the form
  // read-only until the status changes.
  const awaitsDecision = status === 'UNAPPROVED'
  // All three conditions must hold. For example, a non-manager with status `INCOMPLETE` can edit,
  // unless `statusQuestion` is '1'.
  const enableEdit = !isManager && !awaitsDecision && params.statusQuestion !== '1'

  // Fill the store before the pages mount, because they take their initial state from it.
  useEffectOnce(() => {
    // Must come before `setIsReady`, which lets the pages mount. The returned cleanup runs when
    // the form unmounts, so these update parameters don't linger for the next questionnaire.
    openQuestionnaire(stored)
    setIsReady(true)
    return () => {
      dispatch(clearUpdateParams())
    }
  })

  // Calls every page before combining the results. Calling `validateAll` inside `every` would stop
  // at the first incomplete page, and later pages wouldn't show their errors. A page that isn't
  // mounted gives undefined, which counts as incomplete, so true, true, undefined, true yields
  // false.
  const validate = () => {
    const pages = [governancePage, businessPage, creditPage, conclusionPage]
    const results = pages.map(({ current }) => current?.validateAll())
    return results.every(isComplete => isComplete)
  }
  // Without `button` the dialog gets the header for a note, which is the request for more
  // information. With 'DU' or 'KDU' it gets the header for a confirmation, and the code is passed
  // along as the decision.
  const openDecisionDialog = (button?: string) =>
    navigation.navigate('DiaLogZori', { header: button ? 'kyc_confirm' : 'missa_note', button })

  // Has to stay below all the hooks, because React requires the same hooks to run in each render.
  if (!isReady) return null
  return (
    <>
      <LendingFormHeader>
        {isManager && awaitsDecision && (
          <>
            <AppButton onPress={() => openDecisionDialog()}>Yêu cầu bổ sung</AppButton>
            <AppButton
              onPress={() => openDecisionDialog('KDU')}
              style={{ backgroundColor: COLORS.primaryRed }}
            >
              Không đáp ứng
            </AppButton>
            <AppButton
              onPress={() => openDecisionDialog('DU')}
              style={{ backgroundColor: COLORS.primaryGreen }}
            >
              Đáp ứng
            </AppButton>
          </>
        )}
        {enableEdit && (
          <>
            {note === '' && (
              <AppButton disabled={evidence.isPending} mode="outlined" onPress={saveDraft}>
                Lưu nháp
              </AppButton>
            )}
            {page < 3 ? (
              <AppButton onPress={() => setPage(page + 1)}>Tiếp tục</AppButton>
            ) : (
              <AppButton disabled={evidence.isPending} onPress={() => complete(validate)}>
                Hoàn thành
              </AppButton>
            )}
          </>
        )}
      </LendingFormHeader>
      {status === 'INCOMPLETE' && (
        <AppView style={styles.banner}>
          <AppMaterialIcon color={COLORS.yellow900} name="alert" size={sizes.iconLarge} />
          <AppView style={styles.note}>
            <AppText boldOrLight="bold">Yêu cầu bổ sung</AppText>
            <AppScrollView style={styles.request}>
              <AppText>{note}</AppText>
            </AppScrollView>
          </AppView>
        </AppView>
      )}
      <PagedTabs
        current={page}
        onChange={setPage}
        swipes={false}
        tabs={[
          {
            title: 'Năng lực quản trị',
            page: <QuestionPage enableEdit={enableEdit} ref={governancePage} sections={governance} />,
          },
          {
            title: 'Hoạt động kinh doanh',
            page: <QuestionPage enableEdit={enableEdit} ref={businessPage} sections={business} />,
          },
          {
            title: 'Nhu cầu tín dụng',
            page: <QuestionPage enableEdit={enableEdit} ref={creditPage} sections={creditNeeds} />,
          },
          {
            title: 'Kết luận',
            page: (
              <LendingFormConclusionTab enableEdit={enableEdit} evidence={evidence} ref={conclusionPage} />
            ),
          },
        ]}
        uppercase
      />
      <AppViewWithFullScreenLoading isLoading={busy} textLoading="Xin vui lòng đợi..." />
    </>
  )
}

/**
 * `flexGrow: 0` keeps the scroll view of a short note from taking up more height than its text.
 */
const styles = StyleSheet.create({
  banner: {
    backgroundColor: colors.lightYellow,
    borderColor: COLORS.yellow900,
    borderRadius: radii.card,
    borderWidth: borders.thin,
    flexDirection: 'row',
    gap: spacing.md,
    padding: spacing.md,
  },
  note: { flex: 1 },
  // A long note is cut off in the middle of a line, which shows that it can be scrolled.
  request: { flexGrow: 0, maxHeight: 110 },
})
