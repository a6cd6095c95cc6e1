import type { CustomerLimitItemDTO } from './customerlimitApi'

type Amount = number | null | undefined

/** One kind of limit of a customer, or all kinds together. */
export type LimitLine = {
  kind: string
  value: Amount
  obligation: Amount
  left: Amount
  share: Amount
}

/** The customer's limits together, with a line for each kind that is in use. */
export type CustomerLimit = LimitLine & { customer: CustomerLimitItemDTO; parts: LimitLine[] }

export function limitLines(customer: CustomerLimitItemDTO): CustomerLimit {
  const parts = [
    {
      kind: 'Tín Dụng',
      value: customer.lmBalDuNoRoll,
      obligation: customer.loanBalRoll,
      left: customer.hmTindungConlai,
      share: customer.lmBalDuNoRollTyleKt,
    },
    {
      kind: 'Bảo Lãnh',
      value: customer.lmBalBaoLanhRoll,
      obligation: customer.blBalRoll,
      left: customer.hmBaolanhConlai,
      share: customer.lmBalBaoLanhRollTyleKt,
    },
    {
      kind: 'LC',
      value: customer.lmBalLcRoll,
      obligation: customer.lcBalRoll,
      left: customer.hmLcConlai,
      share: customer.lmBalLcRollTyleKt,
    },
  ]
  return {
    kind: 'HM Tổng',
    value: customer.lmBalTongRoll,
    obligation: customer.tongDuNghiaVu,
    left: customer.tongHmConlai,
    share: customer.lmBalTongRollTyleKt,
    customer,
    // What the server leaves out may be in use.
    parts: parts.filter(({ value, obligation }) => value !== 0 || obligation !== 0),
  }
}
