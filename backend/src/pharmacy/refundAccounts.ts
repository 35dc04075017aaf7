/*
 * Lists the modes in which a refund can be paid and registers a destination for one under a random
 * id. Both resolvers start from the order, through `ownOrder`. The second then checks the details
 * that were given and files the new id in the map of the account to which that order belongs.
 */
import { randomUUID } from 'node:crypto';
import { perAccount } from '../core/accounts.ts';
import type { Context } from '../core/context.ts';
import { refuse } from '../core/errors.ts';
import { ownOrder } from './orders.ts';

/** Accounts to which refunds are paid. Only their kind is kept. */
export const refundAccounts = perAccount(() => new Map<string, string>());

export function getRefundPayoutMode(_: unknown, { order_id }: { order_id: string }, context: Context) {
  ownOrder(context, { number: Number(order_id), bill: order_id });
  return ['HEALTH_CREDITS', 'UPI', 'BANK_ACCOUNT'].map((name) => ({
    name,
    minimum_supported_version: '1.0.0',
  }));
}

type AccountInput = {
  refund_destination_account_input: {
    account_type: string;
    bank_account?: { name: string; account_number: string; ifsc: string } | null;
    vpa?: { address: string } | null;
  };
  service_order_id: string;
};

export function createRefundDestinationAccount(
  _: unknown,
  { refund_destination_account_input: given, service_order_id }: AccountInput,
  context: Context,
) {
  const { account } = ownOrder(context, { number: Number(service_order_id), bill: service_order_id });
  // A VPA needs two characters or more on either side of the @, so `ab@xy` passes and `a@xy` does
  // not. Details that are missing count as empty text and fail, as does any other account type.
  const isValid =
    given.account_type === 'VPA'
      ? /^[\w.-]{2,}@[a-z]\w+$/i.test(given.vpa?.address ?? '')
      : given.account_type === 'BANK_ACCOUNT' &&
        /^\d{9,18}$/.test(given.bank_account?.account_number ?? '') &&
        /^[A-Z]{4}0[A-Z0-9]{6}$/i.test(given.bank_account?.ifsc ?? '');
  if (!isValid) throw refuse('INVALID_REFUND_ACCOUNT');
  const id = randomUUID();
  refundAccounts(account).set(id, given.account_type);
  return { refund_account_id: id, account_type: given.account_type };
}
