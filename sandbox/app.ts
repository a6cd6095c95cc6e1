/**
 * The stand-in server: it answers what the bank's services answer, from data made up at its start, so that
 * the application can be tried and tested. Nothing outlives a restart.
 *
 * Everybody in staff.ts logs in with the password "velquin", among them
 *   ha.nt    Nguyễn Thu Hà, an RM of the block SME
 *   lan.pt   Phạm Thị Lan, who manages all units of Hà Nội in both blocks
 *   minh.lq  Lê Quang Minh, an RM of the block CIB with a short menu
 *   manh.td  Trần Đức Mạnh, a trainee
 *
 * To answer a further feature, write a file that exports `addFeature(app: Sandbox)` and call it below. Paths
 * stand there in full, fixed ones before those with a parameter. What there is to build on:
 *   kit.ts            `page` a list, `refuse` a request with a text for the user, `fits` for searches;
 *                     `c.var.user` is who asks: no path under a service is reached without a token
 *   random.ts         `seeded('feature')`: the same names, companies, addresses and numbers at every start
 *   times.ts          `at` a time of day, days from today; `instant` writes a moment, `dayOf` its day
 *   staff.ts          units and people; `unitsOf` and `peopleOf` tell whose customers a user may see
 *   companies.ts      customers and prospects, and the three customers who show the extremes
 *   commons.ts        the common categories: codes in the data must be codes of theirs
 *   notifications.ts  `notify` puts a notice into a user's list
 *   push.ts           `push` sends a message to the browsers that listen
 *   cipher.ts         `decryptCustomerCode` for codes that travel encrypted
 */
import { Hono } from 'hono'
import { cors } from 'hono/cors'
import { addAccountOpening } from './accountOpening'
import { addActivity } from './activity'
import { addAddresses } from './addresses'
import { addBirthdays } from './birthdays'
import { addBranches } from './branches'
import { addCalendar } from './calendar'
import { addCampaigns } from './campaigns'
import { addCardIdentification } from './cardIdentification'
import { addCoaching } from './coaching'
import { addCommons } from './commons'
import { addCustomer360 } from './customer360'
import { addCustomers } from './customers'
import { addDashboard } from './dashboard'
import { addDepositRates } from './depositRates'
import type { Sandbox } from './helpers'
import { addInsurance } from './insurance'
import { addKpi } from './kpi'
import { addKyc } from './kyc'
import { addLeads } from './leads'
import { addNotifications } from './notifications'
import { addOnboardSupport } from './onboardSupport'
import { addOpportunities } from './opportunities'
import { addPhoneBook } from './phoneBook'
import { addPush } from './push'
import { addQuestionnaire } from './questionnaire'
import { addRates } from './rates'
import { addSalekit } from './salekit'
import { addSaleManagement } from './saleManagement'
import { addSaleOnboarding } from './saleOnboarding'
import { addSession, userOf } from './session'
import { addSignatories } from './signatories'
import { addTodos } from './todos'
import { addWarnings } from './warnings'

const SERVICES = '/:service/v1.0/*'

export function createApp() {
  const app: Sandbox = new Hono()
  app.use(
    cors({ origin: '*', allowHeaders: ['Authorization', 'clientMessageId', 'Content-Type'], maxAge: 600 }),
  )

  app.use(SERVICES, async (c, next) => {
    if (c.req.path === '/auth/v1.0/oauth/token') return next()
    const user = userOf(c.req.header('Authorization')?.replace(/^Bearer /, '') ?? '')
    if (!user) return c.json({ error: 'invalid_token' }, 401)
    c.set('user', user)
    return next()
  })

  addSession(app)
  addCommons(app)
  addBranches(app)
  addNotifications(app)
  addPush(app)
  addCustomers(app)
  addCustomer360(app)
  addActivity(app)
  addCalendar(app)
  addTodos(app)
  addDashboard(app)
  addKpi(app)
  addBirthdays(app)
  addPhoneBook(app)
  addLeads(app)
  addSaleOnboarding(app)
  addOpportunities(app)
  addQuestionnaire(app)
  addCampaigns(app)
  addSaleManagement(app)
  addAccountOpening(app)
  addOnboardSupport(app)
  addAddresses(app)
  addRates(app)
  addDepositRates(app)
  addSalekit(app)
  addInsurance(app)
  addCoaching(app)
  addWarnings(app)
  addCardIdentification(app)
  addKyc(app)
  addSignatories(app)

  app.all(SERVICES, c => c.json({ description: `Nothing answers ${c.req.method} ${c.req.path}` }, 404))
  return app
}
