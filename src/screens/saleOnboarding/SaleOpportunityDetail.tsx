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

/** One opportunity: to read, to change, or to turn into a target. */
export function SaleOpportunityDetail() {
  const { params } = useRoute<RouteProp<RootRoutes, 'SaleOpportunityDetail'>>()
  return <Opportunity key={params.id} {...params} />
}

function Opportunity(params: RootRoutes['SaleOpportunityDetail']) {
  const { id, opportunityCode, customerCode, fullname, status } = params
  const dispatch = useAppDispatch()
  const { listCommonByCode } = useCommon()
  const { enableUpdate } = useAppSelector(saleOpportunityDetailSlice.selectSlice)
  const { data: opportunity, ...load } = useLoad({
    key: ['saleOpportunity', opportunityCode],
    load: () => saleOpportunityApi.fetchDataDetail({ opportunityCode }),
  })
  const { busy, isDone, refusals, edit, convert, save } = useOpportunityActions(params, opportunity)
  useEffectOnce(() => () => {
    dispatch(clearDraft())
  })

  const isLocked = status !== '1' || checkNullOrEmpty(opportunity) || isDone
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
      isChanging={enableUpdate}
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
      refusals={refusals}
      title={enableUpdate ? translate('update_opportunity_title') : fullname}
    >
      <OpportunityCustomerCard customerCode={customerCode} />
    </RecordScreen>
  )
}

function useOpportunityActions(
  { id, division }: RootRoutes['SaleOpportunityDetail'],
  opportunity: OpportunityDetail | undefined,
) {
  const dispatch = useAppDispatch()
  const { rsId } = usePermission(RS_NAME.OPPORTUNITY)
  const draft = useAppSelector(saleOpportunityDetailSlice.selectSlice)
  const { busy, isDone, run, finish, ask } = useRecordActions()
  const [refusals, setRefusals] = useState(0)

  const check = async () => {
    const isGranted = await saleOpportunityApi.checkRuleUpdate({
      rsId,
      scope: 'VIEW',
      divisionCode: division,
      opportunityId: id,
      isUpdate: true,
    })
    if (!isGranted) throw appError(translate('forbidden_error'))
  }

  const onDone = () => dispatch(saleOpportunitySlice.actions.setReload('searched'))

  return {
    busy,
    isDone,
    refusals,

    edit: () =>
      run(
        async () => {
          await check()
          // All of them: what the form doesn't know it would offer a second time.
          return allProducts(id)
        },
        held => {
          const products = held.map(product => ({ ...product, opportunityId: id }))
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

    convert: () =>
      run(check, () =>
        ask(translate('swap_opportunity_confirm'), 'close', () =>
          finish({
            call: () => saleOpportunityApi.convertOppotunity({ opportunityId: id, rsId, scope: 'UPDATE' }),
            onDone,
            text: translate('swap_opportunity_success'),
            tab: saleTabs.targets,
          }),
        ),
      ),

    save: () => {
      // Another branch may have nobody who could take it over.
      const losesRm = !draft.oppRmValue && !!codeOf(opportunity?.assignTo)
      const lacksProducts = draft.listProductView.length === 0
      const missing = losesRm ? 'rm' : lacksProducts ? 'products' : undefined
      dispatch(setDraft({ missing }))
      if (missing) return setRefusals(refusals + 1)
      ask(translate('update_opportunity_confirm'), 'cancel', () =>
        finish({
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
          text: translate('update_opportunity_success'),
        }),
      )
    },
  }
}
