import type { CustomerLimitItemDTO } from './customerlimitApi'

type Amount = number | null | undefined

/** Figures of one type of credit limit, or of all types together. */
export type LimitFigures = {
  kind: string
  value: Amount
  obligation: Amount
  remaining: Amount
  usedPercent: Amount
}

/** A customer's total credit limit, and its parts, such as the limit for guarantees. */
export type CustomerLimit = LimitFigures & { customer: CustomerLimitItemDTO; parts: LimitFigures[] }

export function toCustomerLimit(customer: CustomerLimitItemDTO): CustomerLimit {
  const parts = [
    {
      kind: 'Tín Dụng',
      value: customer.lmBalDuNoRoll,
      obligation: customer.loanBalRoll,
      remaining: customer.hmTindungConlai,
      usedPercent: customer.lmBalDuNoRollTyleKt,
    },
    {
      kind: 'Bảo Lãnh',
      value: customer.lmBalBaoLanhRoll,
      obligation: customer.blBalRoll,
      remaining: customer.hmBaolanhConlai,
      usedPercent: customer.lmBalBaoLanhRollTyleKt,
    },
    {
      kind: 'LC',
      value: customer.lmBalLcRoll,
      obligation: customer.lcBalRoll,
      remaining: customer.hmLcConlai,
      usedPercent: customer.lmBalLcRollTyleKt,
    },
  ]
  return {
    kind: 'HM Tổng',
    value: customer.lmBalTongRoll,
    obligation: customer.tongDuNghiaVu,
    remaining: customer.tongHmConlai,
    usedPercent: customer.lmBalTongRollTyleKt,
    customer,
    // Leave out the types of credit limit that the customer doesn't have.
    parts: parts.filter(({ value, obligation }) => value !== 0 || obligation !== 0),
  }
}
