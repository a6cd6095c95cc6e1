/*
 * Shows one opportunity and switches the same screen between reading and editing. The route
 * parameters identify the record, a load keyed by its code supplies the details, and the draft
 * slice in the store holds the edited values. The slice's `enableUpdate` flag decides which
 * buttons and which card appear. Editing starts with a permission check and a load of the
 * products, which together with the loaded details fill the draft; saving checks the draft and
 * sends it after a confirmation. The draft is cleared on cancel and on unmount.
 */
import { type RouteProp, useRoute } from '@react-navigation/native'
import { useState } from 'react'
import { appError } from '#/api/appError'
import { useLoad } from '#/api/useLoad'
import { AppButton } from '#/components/buttons/AppButton'
import { translate } from '#/i18n/translate'
import { useCommon } from '#/session/AppCommonProvider'
import { usePermission } from '#/session/usePermission'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { AppConstants } from '#/utils/constants'
import { checkNullOrEmpty, convertString } from '#/utils/empty'
import type { RootRoutes } from '#/utils/navigation'
import { useEffectOnce } from '#/utils/useEffectOnce'
import { OpportunityCustomerCard } from './OpportunityCustomerCard'
import { OpportunityForm } from './OpportunityForm'
import { OpportunityProducts } from './OpportunityProducts'
import { saleOpportunityDetailSlice } from './opportunityDraftSlices'
import { allProducts } from './productPage'
import { RecordCard } from './RecordCard'
import { RecordButton, RecordScreen } from './RecordScreen'
import { saleOpportunityApi } from './saleOpportunityApi'
import { saleOpportunitySlice, saleTabs } from './saleOpportunitySlice'
import type { OpportunityDetail } from './saleTypes'
import { codeOf } from './useBranchRm'
import { useRecordActions } from './useRecordActions'

const { COMMON_CODE, RS_NAME } = AppConstants
const { clearDraft, setDraft } = saleOpportunityDetailSlice.actions

/** Detail screen of an opportunity, which can be edited or converted into a target. */
export function SaleOpportunityDetail() {
  const { params } = useRoute<RouteProp<RootRoutes, 'SaleOpportunityDetail'>>()
  // The key makes React mount a new `Opportunity` when the id changes. Local state such as
  // `failedSaves` then starts afresh, and the unmount cleanup clears the previous record's draft.
  return <Opportunity key={params.id} {...params} />
}

function Opportunity(params: RootRoutes['SaleOpportunityDetail']) {
  const { id, opportunityCode, customerCode, fullname, status } = params
  const dispatch = useAppDispatch()
  const { listCommonByCode } = useCommon()
  const { enableUpdate } = useAppSelector(saleOpportunityDetailSlice.selectSlice)
  // `load` collects everything except the data and is spread into `RecordCard`, so the card can
  // show the state of this load itself.
  const { data: opportunity, ...load } = useLoad({
    key: ['saleOpportunity', opportunityCode],
    load: () => saleOpportunityApi.fetchDataDetail({ opportunityCode }),
  })
  // The hook needs the loaded opportunity as well as the parameters, because `edit` fills the
  // draft from it and `save` compares the draft's RM with it.
  const { busy, isDone, failedSaves, edit, convert, save } = useOpportunityActions(params, opportunity)
  // The effect only returns a cleanup, which runs on unmount. The draft lives in the store and
  // outlives the screen, so without this step the next opportunity could open in editing mode with
  // the values of this one.
  useEffectOnce(() => () => {
    dispatch(clearDraft())
  })

  // `status` comes from the route and stays the same while the screen is open, so a record opened
  // with status '2' stays locked whatever the load returns. The empty check keeps the buttons
  // locked until the details are there, since `edit` copies them into the draft.
  const isLocked = status !== '1' || checkNullOrEmpty(opportunity) || isDone
  // The record holds only a status code, and the name comes from the common list. The result is
  // undefined while either of them is missing, or if the list lacks the code.
  const statusName = listCommonByCode(COMMON_CODE.OPP_STATUS)?.find(
    ({ code }) => code === opportunity?.status,
  )?.name
  return (
    <RecordScreen
      actions={
        enableUpdate ? (
          <>
            <AppButton disabled={isDone} mode="quiet" onPress={() => dispatch(clearDraft())}>
              {translate('cancel_2')}
            </AppButton>
            <AppButton disabled={isDone} onPress={save}>
              {translate('save')}
            </AppButton>
          </>
        ) : (
          <>
            <RecordButton
              disabled={isLocked}
              icon="swap-horizontal"
              label="Chuyển sang mục tiêu bán"
              onPress={convert}
            />
            <RecordButton disabled={isLocked} icon="pencil" label="Chỉnh sửa" onPress={edit} />
          </>
        )
      }
      busy={busy}
      code={enableUpdate ? undefined : opportunityCode}
      isEditing={enableUpdate}
      record={
        enableUpdate ? (
          <RecordCard title="sale_opportunity_info">
            <OpportunityForm opportunityCode={opportunityCode} slice={saleOpportunityDetailSlice} />
          </RecordCard>
        ) : (
          <RecordCard
            {...load}
            lines={[
              [
                'opportunity_code',
                opportunity?.opportunityCode,
                'branch_name',
                opportunity?.opportunityBranch,
              ],
              ['rm_opportunity', opportunity?.assignTo, 'customer_status', statusName],
            ]}
            title="sale_opportunity_info"
          >
            <OpportunityProducts opportunityId={id} />
          </RecordCard>
        )
      }
      failedSaves={failedSaves}
      title={enableUpdate ? translate('update_opportunity_title') : fullname}
    >
      <OpportunityCustomerCard customerCode={customerCode} />
    </RecordScreen>
  )
}

/**
 * Provides the screen's actions and their state. `edit` and `convert` pass `run` a step that asks
 * the server and a step that continues with the result. `convert` and `save` ask the user first
 * and leave the actual request to `finish`.
 */
function useOpportunityActions(
  { id, division }: RootRoutes['SaleOpportunityDetail'],
  opportunity: OpportunityDetail | undefined,
) {
  const dispatch = useAppDispatch()
  const { rsId } = usePermission(RS_NAME.OPPORTUNITY)
  const draft = useAppSelector(saleOpportunityDetailSlice.selectSlice)
  const { busy, isDone, run, finish, askToConfirm } = useRecordActions()
  const [failedSaves, setFailedSaves] = useState(0)

  const checkPermission = async () => {
    const isGranted = await saleOpportunityApi.checkRuleUpdate({
      rsId,
      scope: 'VIEW',
      divisionCode: division,
      opportunityId: id,
      isUpdate: true,
    })
    // Throwing instead of returning false stops the caller's async step. In `edit`, this means
    // that the products aren't requested without permission.
    if (!isGranted) throw appError(translate('forbidden_error'))
  }

  // `SearchedTab` reacts to 'searched' by applying the stored search criteria and refreshing its
  // list, so the user returns to the search results with the changed record up to date.
  const onDone = () => dispatch(saleOpportunitySlice.actions.setReload('searched'))

  return {
    busy,
    isDone,
    failedSaves,

    edit: () =>
      run(
        async () => {
          // The permission check must be awaited before the products are loaded, because its error
          // is what ends this step early.
          await checkPermission()
          // The form needs all existing products. Otherwise the user could add a product twice.
          return allProducts(id)
        },
        existing => {
          // Each product gets the id of this opportunity. The spread comes first, so this id
          // replaces one that the product may already have.
          const products = existing.map(product => ({ ...product, opportunityId: id }))
          // The draft holds codes, while the opportunity holds display labels for the branch and
          // RM, so `codeOf` extracts the code. Both product lists start with the same array.
          // `save` checks `listProductView` for emptiness but sends `listProductPush`, which isn't
          // set here.
          dispatch(
            setDraft({
              enableUpdate: true,
              oppBranchValue: codeOf(opportunity?.opportunityBranch),
              oppRmValue: codeOf(opportunity?.assignTo),
              statusValue: convertString(opportunity?.status),
              listProductUpdate: products,
              listProductView: products,
            }),
          )
        },
      ),

    // Runs in three steps: permission check, question to the user, conversion. The question is
    // asked inside the second callback of `run`, so it depends on the check having finished.
    convert: () =>
      run(checkPermission, () =>
        askToConfirm(translate('swap_opportunity_confirm'), 'close', () =>
          finish({
            // The request is wrapped in a function, so it is sent when `finish` calls it and not
            // while the options are being built.
            call: () => saleOpportunityApi.convertOppotunity({ opportunityId: id, rsId, scope: 'UPDATE' }),
            onDone,
            toastText: translate('swap_opportunity_success'),
            tab: saleTabs.targets,
          }),
        ),
      ),

    // Validates the draft before asking for confirmation. An RM counts as missing only if the
    // loaded opportunity had one, so a record without an RM can still be saved without one.
    save: () => {
      // The user can change the opportunity's RM, but can't remove the RM.
      const lacksRm = !draft.oppRmValue && !!codeOf(opportunity?.assignTo)
      const lacksProducts = draft.listProductView.length === 0
      // Only one problem is reported at a time, and the RM goes first. With both the RM and the
      // products missing, the result is 'rm'; 'products' follows at the next attempt, once an RM
      // is chosen.
      const missingField = lacksRm ? 'rm' : lacksProducts ? 'products' : undefined
      // This is dispatched even when nothing is missing, because undefined removes the mark left
      // by an earlier failed attempt.
      dispatch(setDraft({ missingField }))
      // A counter is used because each failed attempt must change the value. Two failures in a row
      // on the same field give 1 and then 2, whereas a boolean would stay true and the second
      // failure would go unnoticed.
      if (missingField) return setFailedSaves(failedSaves + 1)
      askToConfirm(translate('update_opportunity_confirm'), 'cancel', () =>
        finish({
          // The body uses the draft from the render in which the user pressed the button. Its
          // products come from `listProductPush`, not from the list shown on the screen.
          call: () =>
            saleOpportunityApi.updateOppotunity({
              id,
              opportunityBranch: draft.oppBranchValue,
              assignTo: draft.oppRmValue,
              status: draft.statusValue,
              productDTOList: draft.listProductPush,
              rsId,
              scope: 'UPDATE',
              divisionCode: division,
            }),
          onDone,
          toastText: translate('update_opportunity_success'),
        }),
      )
    },
  }
}
