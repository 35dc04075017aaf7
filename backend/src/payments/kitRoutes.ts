import type { Context, Hono } from 'hono';
import type { Account } from '../core/accounts.ts';
import { pictureAddress } from '../core/pictures.ts';
import { accountOfClientToken } from './customers.ts';
import { binDetails, fingerprintOf, instrumentsOf, linkWallet, type Wallet } from './instruments.ts';
import { quote, settle, type Means, type Settlement } from './kitPayments.ts';

const walletOf = ({ id, code, token, balance }: Wallet) => ({
  id,
  wallet: code,
  token,
  linked: true,
  currentBalance: balance,
});

const LIMIT = 5000;

/** Apps and accounts that the user may pay an amount with, as the kit tells it. */
function eligibility(account: Account, origin: string, amount: number) {
  const payLater = (paymentMethod: string) => {
    const linked = instrumentsOf(account).wallets.find(({ code }) => code === paymentMethod);
    const balance = linked?.balance ?? LIMIT;
    return { paymentMethod, isEligible: balance >= amount, balance, isLinked: !!linked };
  };
  const { isLinked, ...lazyPay } = payLater('LAZYPAY');
  const { isLinked: _, ...simpl } = payLater('SIMPL');
  const layout = {
    icon: pictureAddress(origin, 'tile', 'credit-card', 'CRED'),
    ctaText: 'Pay via CRED',
    subText: 'Pay with the cards that you keep in CRED',
  };
  // Somebody new has no cards there.
  const isEligible = account.kind !== 'new';
  return {
    apps: [
      { paymentMethodsEligibility: [{ paymentMethod: 'CRED', flowType: 'intent', isEligible, layout }] },
    ],
    consumerFinance: [
      {
        paymentMethodsEligibility: [
          simpl,
          { ...lazyPay, ...(!isLinked && { gatewayErrorCode: 'linking_required' }) },
        ],
      },
    ],
  };
}

/**
 * The banks and wallets behind the payment kit, whose pages the demonstration's dialogs stand for. All is asked by POST
 * with a body of JSON. Each body holds `clientAuthToken`, which the application got for its user: it opens that user's
 * orders, wallets and cards, and nobody else's. How a payment ends reaches an order from here alone.
 *
 *   /bank/instruments  { amount? }   linked wallets, and apps that the user may pay with
 *   /bank/link         { wallet }    links a wallet whose owner agreed in its own window
 *   /bank/order        Means         the amount to pay, and who asks the payer for it
 *   /bank/settle       Settlement    what the payer has decided, which ends an attempt to pay
 */
export function kitRoutes(app: Hono) {
  const post = <Body extends object>(
    path: string,
    answer: (account: Account, body: Body, origin: string) => object | undefined,
  ) =>
    app.post(`/bank/${path}`, async (c: Context) => {
      const body = await c.req.json<Body & { clientAuthToken?: string }>().catch(() => undefined);
      const account = accountOfClientToken(body?.clientAuthToken);
      if (!body || !account) return c.json({ error: 'invalid-client-token' }, 401);
      const found = answer(account, body, new URL(c.req.url).origin);
      if (!found) return c.json({ error: 'invalid-request' }, 400);
      return c.json(found, 'error' in found ? 409 : 200);
    });

  post<{ amount?: string }>('instruments', (account, { amount }, origin) => ({
    wallets: instrumentsOf(account).wallets.map(walletOf),
    ...eligibility(account, origin, Number(amount) || 0),
  }));
  post<{ wallet: string }>('link', (account, { wallet }) => {
    try {
      return walletOf(linkWallet(account, wallet));
    } catch {
      return undefined;
    }
  });
  post<Means>('order', quote);
  post<Settlement>('settle', settle);

  app.get('/payment-cards/cardbins/:bin{\\d{6}}', (c) => {
    const { brand, type, bank } = binDetails(c.req.param('bin'));
    return c.json({ id: c.req.param('bin'), brand, type, juspay_bank_code: bank.cardCode, bank: bank.name });
  });
  app.post('/payment-cards/card/fingerprint', async (c) => {
    const body = await c.req.json<Record<string, unknown>>().catch(() => undefined);
    if (!accountOfClientToken(body?.client_auth_token)) return c.json({ error: 'forbidden' }, 403);
    const number = String(body?.card_number);
    if (!/^\d{12,19}$/.test(number)) return c.json({ error: 'invalid card number' }, 400);
    return c.json({ card_fingerprint: fingerprintOf(number) });
  });
}
