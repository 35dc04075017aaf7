import { graphql } from '@/graphql/graphql';

/** By which ways an amount was paid. */
export const PAID_BY = graphql(`
  fragment PaidBy on PaidBy @_unmask {
    money
    healthCredits
    voucher
    cash
    offer
  }
`);
