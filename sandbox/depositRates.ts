/*
 * Serves generated deposit rates: each requested id seeds its own generator, which decides the
 * first term offered and varies the rates.
 */
import type { Sandbox } from './helpers'
import { seeded } from './random'

const terms = ['07D', '14D', '01M', '02M', '03M', '06M', '09M', '12M', '18M', '24M', 'R']

/**
 * Interest rates for deposits. The query parameter `value` contains the ids of the requested rates, such as
 * "41,42".
 */
export function addDepositRates(app: Sandbox) {
  app.get('/category/v1.0/interest-rate', c => {
    const { value = '', currency } = c.req.query()
    if (currency === 'EUR') return c.json([])
    const rates = value.split(',').flatMap(id => {
      const random = seeded(id)
      const first = random.number(0, 3)
      return terms.slice(first).map((term, index) => {
        // The step of 0.4 per term exceeds the random part of at most 0.3, so VND rates rise with
        // the term.
        const rate = currency === 'VND' ? 0.5 + 0.4 * index + random.number(0, 300) / 1000 : 0
        return { id, term, interestRate: term === '18M' ? null : String(Number(rate.toFixed(3))) }
      })
    })
    return c.json([{ id: 'DATE', date: '01-12-2026' }, ...rates])
  })
}
