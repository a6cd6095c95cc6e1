/*
 * Runs three separate loads and stacks their results in one scrolling panel: the rates, the
 * margins and the explanatory texts. Each section receives the result of its own load, so one can
 * show an error while the others show data. Rates and margins are also written to the store and
 * offered back to the loader as cached values when the panel opens again. The two collapse flags
 * live in the same store slice, so the sections open as the user left them.
 */
import { useRef } from 'react'
import { type ScrollView, StyleSheet } from 'react-native'
import { useLoad } from '#/api/useLoad'
import { AppView } from '#/components/basics/AppView'
import { PanelHeader } from '#/components/headers/PanelHeader'
import { AppScrollView } from '#/components/scrolling/AppScrollView'
import { translate } from '#/i18n/translate'
import { PullToRefresh } from '#/platform/input/pullToRefresh'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { colors, spacing } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'
import { formatDateTime } from '#/utils/dates'
import { AppImages } from '#/utils/images'
import { InterbankBoundary } from './InterbankBoundary'
import { InterbankList } from './InterbankList'
import { InterbankTemplate } from './InterbankTemplate'
import { interbankApi } from './interbankApi'
import { setCollapseConcept, setCollapseExample, setDataBoundary, setDataInterbank } from './interbankSlice'

/** Position, in pixels, to which the panel scrolls when the user expands the example. */
const exampleOffset = 500

/** Panel with the interbank exchange rates and the margins for customers. */
export function InterBankRate() {
  // These constants select which set of explanatory texts the server returns.
  const { COMMON, INTERBANK } = AppConstants.TEMPLATE_CONFIG_PARAM
  const interbank = useAppSelector(state => state.interbankState)
  const dispatch = useAppDispatch()
  const scrollView = useRef<ScrollView>(null)

  // The store starts with an empty list, which here means that nothing has been loaded yet. It is
  // passed as undefined, since an empty array would otherwise count as a cached result.
  const rates = useLoad({
    key: ['interbankRates'],
    load: interbankApi.fetchInterbankData,
    cached: interbank.dataInterbank.length > 0 ? interbank.dataInterbank : undefined,
    // The time is taken here because a reducer must be pure and may not read the clock. It is
    // stored as an ISO string, since a Date object isn't serializable Redux state.
    store: rows => dispatch(setDataInterbank({ rates: rows, receivedAt: new Date().toISOString() })),
  })
  // The initial boundary object always exists, so the test has to look at the list inside it.
  // Checking the object alone would offer the blank initial value as cached data.
  const boundary = useLoad({
    key: ['interbankBoundary'],
    load: interbankApi.fetchBoundaryData,
    cached: interbank.dataBoundary.exchangeOutputs.length > 0 ? interbank.dataBoundary : undefined,
    store: response => dispatch(setDataBoundary(response)),
  })
  // The texts are not kept in the store, so this load has no cached value to start from.
  const templates = useLoad({
    key: ['interbankTemplates'],
    load: () => interbankApi.fetchInterbankTemplate({ type: COMMON, refType: INTERBANK }),
  })
  // Retries all three loads, including those that succeeded. The pull indicator is never kept
  // spinning, because each section gets the loading state of its own load.
  const refresh = () => {
    for (const { retryPress } of [rates, boundary, templates]) retryPress()
  }

  // The texts are told apart only by position: the first is the concept and the second the
  // example. With a response of one text, example is undefined and its section gets no HTML, which
  // it treats as no data.
  const [concept, example] = templates.data ?? []
  return (
    <AppView style={styles.panel}>
      <PanelHeader
        icon={AppImages.IC_INTERBANK_RATE}
        note={translate('updated_date') + formatDateTime(interbank.receivedAt, 'HH:mm - DD/MM/YYYY')}
        title={translate('interbank_rate')}
      />
      <AppScrollView
        ref={scrollView}
        contentContainerStyle={styles.content}
        refreshControl={<PullToRefresh onRefresh={refresh} refreshing={false} />}
      >
        <InterbankList {...rates} />
        <InterbankTemplate
          {...templates}
          html={concept?.content}
          isCollapsed={interbank.collapseConcept}
          onPress={() => dispatch(setCollapseConcept(!interbank.collapseConcept))}
          title={translate('concept')}
        />
        <InterbankBoundary {...boundary} />
        <InterbankTemplate
          {...templates}
          html={example?.content}
          isCollapsed={interbank.collapseExample}
          onPress={() => dispatch(setCollapseExample(!interbank.collapseExample))}
          onPressExpand={() => scrollView.current?.scrollTo({ y: exampleOffset })}
          title={translate('interbank_example')}
        />
      </AppScrollView>
    </AppView>
  )
}

/**
 * The gap separates the four sections, so they need no margins of their own.
 */
const styles = StyleSheet.create({
  content: { gap: spacing.normal, padding: spacing.normal },
  panel: { backgroundColor: colors.white, flex: 1 },
})
