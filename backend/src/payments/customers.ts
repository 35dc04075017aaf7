/*
 * Ties customer ids and short-lived client tokens to accounts. `ownCustomer` lets a resolver act
 * for the signed-in account alone, while `newClientToken` and `accountOfClientToken` write and
 * read the shared `tokens` map, so that a later request can name its account by token. The map
 * lives in memory and ends with the process.
 */
import { randomBytes, randomUUID } from 'node:crypto';
import { perAccount, type Account } from '../core/accounts.ts';
import { signedIn, type Context } from '../core/context.ts';
import { refuse } from '../core/errors.ts';

const VALID = 15 * 60_000;

const customerIds = perAccount(() => `customer-${randomUUID()}`);
export const customerIdOf = (account: Account) => customerIds(account);

/** Until the application knows its customer's id, it sends that of a person in its place. */
export function ownCustomer(context: Context, id: string | null | undefined): Account {
  // A missing or empty id passes, since the account comes from the context and not from the id; an
  // id that is neither the customer's nor that of one of the account's people is refused.
  const account = signedIn(context);
  if (id && id !== customerIdOf(account) && !account.people.some((person) => person.id === id))
    throw refuse('INVALID_CUSTOMER_ID');
  return account;
}

const tokens = new Map<string, { account: Account; expiresAt: number }>();

/** Opens the payment service to the payment kit, for what belongs to one account. */
export function newClientToken(account: Account) {
  const now = Date.now();
  for (const [token, { expiresAt }] of tokens) if (expiresAt < now) tokens.delete(token);
  const token = randomBytes(24).toString('base64url');
  const expiresAt = now + VALID;
  tokens.set(token, { account, expiresAt });
  return { client_auth_token: token, client_auth_token_expiry: new Date(expiresAt).toISOString() };
}

export function accountOfClientToken(token: unknown) {
  // A lookup does not use the token up: it works again until its 15 minutes have passed.
  const found = tokens.get(String(token));
  return found && found.expiresAt > Date.now() ? found.account : undefined;
}

export const generateUniqueCustomerId = (_: unknown, __: unknown, context: Context) => ({
  customer_id: customerIdOf(signedIn(context)),
});

type CustomerArguments = { customer_id?: string | null; get_client_auth_token?: boolean | null };

export function getCustomer(
  _: unknown,
  { customer_id, get_client_auth_token }: CustomerArguments,
  context: Context,
) {
  const account = ownCustomer(context, customer_id);
  return {
    mobile_number: account.mobile,
    juspay: get_client_auth_token ? newClientToken(account) : null,
  };
}
