import { type NavigationAction, StackRouter } from '@react-navigation/native'
import { expect, test } from 'vitest'
import { stackRules } from './stackRules'

const original = StackRouter({}) as unknown as Parameters<typeof stackRules<NavigationAction>>[0]
const router = { ...original, ...stackRules(original) } as typeof original
type State = ReturnType<typeof router.getInitialState>
/** Returns the next state of the navigation stack. `past` contains all states so far. */
type Step = (state: State, past: State[]) => State

const config = (...routeNames: string[]) => ({
  routeNames,
  routeParamList: {},
  routeGetIdList: {},
  routeKeyChanges: [],
})
const loggedIn = config('AppTab', 'Overlay', 'CustomerDetail', 'EditNote', 'CampaignDetails')

const act =
  (type: string, source?: string, name?: string): Step =>
  state => {
    // Screens inside the tabs, such as the dashboard, have no key in `state.routes`. Use their name instead.
    const key = state.routes.findLast(route => route.name === source)?.key ?? source
    return router.getStateForAction(state, { type, payload: { name }, source: key }, loggedIn) as State
  }
const navigate = (source: string, name: string) => act('NAVIGATE', source, name)
const replace = (source: string, name: string) => act('REPLACE', source, name)
const goBack = (source: string) => act('GO_BACK', source)
const notify = (name: string) => act('NAVIGATE', undefined, name)
const logInAgain: Step = state =>
  router.getStateForRouteNamesChange(router.getStateForRouteNamesChange(state, config('Login')), loggedIn)
/** Simulates the browser's "forward" button. `past[1]` is the state after the first step of the test. */
const goForward: Step = (state, past) =>
  router.getStateForAction(state, { type: 'RESET', payload: past[1] }, loggedIn) as State

const openCustomer = navigate('Dashboard', 'CustomerDetail')

test.each<[title: string, steps: Step[], screens: string[]]>([
  [
    'navigating to an open screen closes the screens above it',
    [openCustomer, navigate('CustomerDetail', 'EditNote'), navigate('EditNote', 'CustomerDetail')],
    ['CustomerDetail'],
  ],
  [
    'a notification opens its screen again if it is already open',
    [openCustomer, notify('CustomerDetail')],
    ['CustomerDetail', 'CustomerDetail'],
  ],
  [
    'a screen opened by a notification leaves the screens below as they are',
    [openCustomer, notify('CampaignDetails'), navigate('CampaignDetails', 'CustomerDetail')],
    ['CustomerDetail', 'CampaignDetails', 'CustomerDetail'],
  ],
  [
    'going to the tabs from a screen opened by a notification returns to the screens below',
    [openCustomer, notify('CampaignDetails'), navigate('CampaignDetails', 'AppTab')],
    ['CustomerDetail'],
  ],
  [
    'a notification that opens a tab closes all screens',
    [openCustomer, notify('CampaignDetails'), notify('AppTab')],
    [],
  ],
  [
    'a notification opens no new layer while only the tabs are open',
    [notify('CampaignDetails'), navigate('Dashboard', 'CampaignDetails')],
    ['CampaignDetails'],
  ],
  [
    'a notification picked in the utility drawer opens in the layer of the drawer',
    [
      openCustomer,
      navigate('CustomerDetail', 'Overlay'),
      notify('CampaignDetails'),
      navigate('CampaignDetails', 'CustomerDetail'),
    ],
    ['CustomerDetail'],
  ],
  [
    'a covered screen navigates within its own layer',
    [openCustomer, notify('CampaignDetails'), navigate('CustomerDetail', 'EditNote')],
    ['CustomerDetail', 'EditNote', 'CampaignDetails'],
  ],
  [
    'a screen inside the tabs navigates within the first layer',
    [openCustomer, notify('CampaignDetails'), navigate('Dashboard', 'EditNote')],
    ['CustomerDetail', 'EditNote', 'CampaignDetails'],
  ],
  [
    'a covered screen replaces itself',
    [openCustomer, notify('CampaignDetails'), replace('CustomerDetail', 'EditNote')],
    ['EditNote', 'CampaignDetails'],
  ],
  [
    'a covered screen closes itself, and only once',
    [openCustomer, notify('EditNote'), notify('CampaignDetails'), goBack('EditNote'), goBack('EditNote')],
    ['CustomerDetail', 'CampaignDetails'],
  ],
  [
    'the browser can restore a screen',
    [openCustomer, goBack('CustomerDetail'), goForward],
    ['CustomerDetail'],
  ],
  ['the browser cannot restore a screen of the previous session', [openCustomer, logInAgain, goForward], []],
])('%s', (_, steps, screens) => {
  const past = [router.getInitialState(loggedIn)]
  for (const step of steps) past.push(step(past.at(-1) as State, past))
  expect(past.at(-1)?.routes.map(({ name }) => name)).toEqual(['AppTab', ...screens])
})
