/**
 * The stand-in server, which replaces the bank's services so that the app can be tried and tested. It sends
 * sample data in the format of the bank's services. A restart resets all data.
 *
 * Everybody in staff.ts can log in with the password "velquin", for example:
 *   ha.nt    Nguyễn Thu Hà, an RM of the SME division
 *   lan.pt   Phạm Thị Lan, the manager of all units in Hà Nội, for all divisions
 *   minh.lq  Lê Quang Minh, an RM of the CIB division, with a shorter menu
 *   manh.td  Trần Đức Mạnh, a trainee
 *
 * To add a feature, write a file that exports a function like `addCampaigns`, and call that function in
 * `createApp`.
 * Add a path like "/events/new" before "/events/:id", because the first matching path responds.
 * These files help:
 *   helpers.ts        `paginate` returns one page of a list, `reject` responds with an error text, and
 *                     `matches` compares texts for a search
 *   random.ts         `seeded('feature')` generates the same names, companies and numbers at every start
 *   times.ts          `daysFromToday` and other functions for dates and times
 *   staff.ts          units and people. `visibleUnits` and `visiblePeople` return those that a user can see
 *   companies.ts      customers and leads, including customers with special cases
 *   commons.ts        the codes to use in sample data, such as the statuses of customers
 *   notifications.ts  `notify` adds a notification to a user's list
 *   push.ts           `push` sends a push message to all browsers in which the app is open
 *   cipher.ts         `decryptCustomerCode` decrypts customer codes that the app has encrypted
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
import { addSession, findUserByToken } from './session'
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
    const user = findUserByToken(c.req.header('Authorization')?.replace(/^Bearer /, '') ?? '')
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
