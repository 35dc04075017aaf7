import type { Context, Hono } from 'hono';
import { round } from '../core/money.ts';
import { accountOfClientToken } from './customers.ts';
import {
  binDetails,
  fingerprintOf,
  instrumentsOf,
  keepCard,
  linkWallet,
  rememberInstrument,
  type Wallet,
} from './instruments.ts';
import { discountOf } from './offers.ts';
import { finishLater, finishPayment, paymentOrderOf, type Outcome } from './paymentOrders.ts';

/**
 * What the payment kit asks, all of it by POST with a body of JSON. Each body holds `clientAuthToken`, which the
 * application got for its user: it opens that user's orders, wallets and cards, and nobody else's.
 *
 *   /services/payments/instruments  {}                         linked wallets, and apps that the user may pay with
 *   /services/payments/link         { wallet }                 links a wallet whose owner agreed in its own window
 *   /services/payments/order        { orderId }                the amount to pay
 *   /services/payments/settle       { orderId, outcome, ... }  ends an attempt to pay; see `Settlement`
 */
type Settlement = {
  orderId: string;
  outcome: Outcome;
  /** How a pending payment ends, some seconds later; it stays pending without. */
  then?: 'success' | 'failure';
  type: string;
  method: string;
  offerId?: string | null;
  /** Never with the whole number. */
  card?: { bin: string; lastFour: string; month: string; year: string; name: string; save?: boolean };
};

const SOON = 10_000;

const walletOf = ({ id, code, token, balance }: Wallet) => ({
  id,
  wallet: code,
  token,
  linked: true,
  currentBalance: balance,
});

/** The answer in the kit's own words. */
const answers: Record<Outcome, { status: string; errorCode?: string }> = {
  success: { status: 'CHARGED' },
  pending: { status: 'AUTHORIZING' },
  aborted: { status: 'PENDING_VBV', errorCode: 'JP_002' },
  failure: { status: 'AUTHORIZATION_FAILED', errorCode: 'JP_005' },
};

const isCard = ({ bin, lastFour, month, year }: NonNullable<Settlement['card']>) =>
  /^\d{6}$/.test(bin) && /^\d{4}$/.test(lastFour) && /^\d{2}$/.test(month) && /^\d{4}$/.test(year);

function settle(account: NonNullable<ReturnType<typeof accountOfClientToken>>, given: Settlement) {
  const order = paymentOrderOf(account, given.orderId);
  if (!order || !Object.hasOwn(answers, given.outcome)) return undefined;
  if (order.status === 'TXN_SUCCESS') return { ...answers.success, orderId: order.id };
  const { type, method, card, offerId } = given;
  if (card && !isCard(card)) return undefined;
  const offer = offerId ? discountOf(offerId, type, method, order.split.online) : undefined;
  if (offerId && !offer) return { status: 'JUSPAY_DECLINED', offerErrorCode: 'JP704', orderId: order.id };

  const wallet = instrumentsOf(account).wallets.find(({ code }) => code === method);
  const price = order.split.online - (offer?.amount ?? 0);
  const isPoor = given.outcome === 'success' && wallet && wallet.balance < price;
  const instrument = { type, method, ...(card && { cardType: binDetails(card.bin).type }) };
  const outcome = finishPayment(order, isPoor ? 'failure' : given.outcome, instrument, offer);
  if (outcome === 'success') {
    if (wallet) wallet.balance = round(wallet.balance - price);
    if (card?.save) keepCard(account, card);
    rememberInstrument(account, instrument);
  }
  if (outcome === 'pending' && given.then) finishLater(order, given.then, SOON);
  return { ...answers[outcome], orderId: order.id };
}

/** Apps that the user may pay with, as the kit tells it. */
const eligibility = (payLater: number) => ({
  apps: [{ paymentMethodsEligibility: [{ paymentMethod: 'CRED', flowType: 'intent', isEligible: true }] }],
  consumerFinance: [
    {
      paymentMethodsEligibility: [
        { paymentMethod: 'SIMPL', isEligible: true, balance: payLater },
        {
          paymentMethod: 'LAZYPAY',
          isEligible: true,
          balance: payLater,
          gatewayErrorCode: 'linking_required',
        },
      ],
    },
  ],
});

export function kitRoutes(app: Hono) {
  const post = <Body extends object>(
    path: string,
    answer: (account: NonNullable<ReturnType<typeof accountOfClientToken>>, body: Body) => unknown,
  ) =>
    app.post(`/services/payments/${path}`, async (c: Context) => {
      const body = await c.req.json<Body & { clientAuthToken?: string }>().catch(() => undefined);
      const account = accountOfClientToken(body?.clientAuthToken);
      if (!body || !account) return c.json({ error: 'invalid-client-token' }, 401);
      const found = answer(account, body);
      return found ? c.json(found) : c.json({ error: 'invalid-request' }, 400);
    });

  post('instruments', (account) => ({
    wallets: instrumentsOf(account).wallets.map(walletOf),
    ...eligibility(5000),
  }));
  post<{ wallet: string }>('link', (account, { wallet }) => {
    try {
      return walletOf(linkWallet(account, wallet));
    } catch {
      return undefined;
    }
  });
  post<{ orderId: string }>('order', (account, { orderId }) => {
    const order = paymentOrderOf(account, orderId);
    return order && { orderId: order.id, amount: order.split.online, status: order.status };
  });
  post<Settlement>('settle', settle);

  app.get('/payment-cards/cardbins/:bin{\\d{6}}', (c) => {
    const { brand, type, bank } = binDetails(c.req.param('bin'));
    return c.json({ id: c.req.param('bin'), brand, type, juspay_bank_code: bank.cardCode, bank: bank.name });
  });
  app.get('/payment-cards/card/fingerprint', (c) => {
    const number = c.req.query('card_number') ?? '';
    if (!accountOfClientToken(c.req.query('client_auth_token'))) return c.json({ error: 'forbidden' }, 403);
    if (!/^\d{12,19}$/.test(number)) return c.json({ error: 'invalid card number' }, 400);
    return c.json({ card_fingerprint: fingerprintOf(number) });
  });
}
