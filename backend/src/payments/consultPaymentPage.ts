/*
 * Shows a web page on which a consultation's order is paid, and ends at an address that tells the
 * outcome. Opening the page finds the account by its token and the order by the appointment, adds
 * a membership if one is asked for, and draws a form. Sending the form looks up account and order
 * anew, begins and finishes the payment in one go and redirects. The order keeps the state between
 * the two requests; the form carries just the token and the choices.
 */
import type { Context, Hono } from 'hono';
import { banks } from '../../demo/paymentMethods.ts';
import type { Account } from '../core/accounts.ts';
import { orvanaPlanId } from '../core/membership.ts';
import { rupees } from '../core/money.ts';
import { purchaseOfOrder } from '../core/purchases.ts';
import { CreateUserSubscription } from '../membership/subscriptions.ts';
import { accountOfPage, escaped, queryOf, signInAgain, webPage } from '../programmes/webPage.ts';
import { dueOf, type Instrument, type PaymentOrder } from './orderAmounts.ts';
import {
  beginPayment,
  finishPayment,
  openPaymentOrder,
  paymentOrderOf,
  type Outcome,
} from './paymentOrders.ts';

/** The order that pays a consultation. */
function orderOf(account: Account, appointmentId: string | null) {
  // The lookup starts from the account, so somebody else's appointment finds no order. A missing
  // id becomes an empty text.
  const purchase = purchaseOfOrder(account, appointmentId ?? '', ['consult']);
  return purchase && paymentOrderOf(account, purchase.paymentOrderId);
}

/** A membership can be bought along; the page may be opened again after that. */
function withPlan(c: Context, order: PaymentOrder, subPlanId: string) {
  const { account, purchases } = order;
  // Opening the page twice with the same plan must not buy it twice: an order that already holds a
  // subscription is returned as it is.
  if (purchases.some(({ businessLine }) => businessLine === 'subscription')) return order;
  const { response } = CreateUserSubscription(
    undefined,
    { UserSubscription: { mobile_number: account.mobile, plan_id: orvanaPlanId, sub_plan_id: subPlanId } },
    { account, headers: c.req.raw.headers },
  );
  // If no subscription came about, the consultation is paid alone with its old order.
  const plan = purchaseOfOrder(account, response?._id ?? '', ['subscription']);
  return plan ? openPaymentOrder(account, [...purchases, plan]) : order;
}

/** The ways to pay, by the codes that the application's list has for them. */
const instruments: Record<string, Instrument | undefined> = {
  UPI: { type: 'UPI', method: 'UPI' },
  CC: { type: 'CARD', method: 'CARD', cardType: 'CREDIT' },
  DC: { type: 'CARD', method: 'CARD', cardType: 'DEBIT' },
  PPI: { type: 'WALLET', method: 'WALLET' },
  PAYTM_DIGITAL_CREDIT: { type: 'PAY_LATER', method: 'PAY_LATER' },
};

const hidden = (name: string, value: string) =>
  `<input type="hidden" name="${name}" value="${escaped(value)}">`;

/**
 * Built once at loading; banks that are down are not offered.
 */
const bankChoice = `<label>Your bank <select name="bankCode">${banks
  .filter(({ outage }) => outage !== 'DOWN')
  .map(({ code, name }) => `<option value="${code}">${escaped(name)}</option>`)
  .join('')}</select></label>`;

/**
 * The token arrives as utm_token and goes on in the form as "token". A known bank in the query is
 * fixed as a hidden field, "NB" without one shows the choice of banks, and other ways to pay need
 * neither.
 */
function pageOf(order: PaymentOrder, query: URLSearchParams) {
  const value = (name: string) => query.get(name) ?? '';
  const bank = banks.find(({ code }) => code === value('bankCode'));
  const kept = ['appointmentId', 'paymentTypeID'].map((name) => hidden(name, value(name))).join('');
  const chosen = bank ? hidden('bankCode', bank.code) : value('paymentTypeID') === 'NB' ? bankChoice : '';
  return webPage(
    bank?.name ?? 'Pay for your consultation',
    `<p>Velorahub asks for <strong>${rupees(dueOf(order))}</strong>. This is a demonstration: no money moves.</p>
    <form method="post" action="/payments/consultpayment">${hidden('token', value('utm_token'))}${kept}${chosen}
    <button name="outcome" value="success">Pay</button><button name="outcome" value="failure">Refuse</button>
    <button name="outcome" value="pending">Leave pending</button></form>`,
  );
}

const isOutcome = (text: string | undefined): text is Outcome =>
  text === 'success' || text === 'failure' || text === 'pending';

/**
 * The whole due amount is paid online, with no credits or cash. The payment has to begin before it
 * can finish, and an error in either step ends as a failure instead of an error page.
 */
function pay(order: PaymentOrder, outcome: Outcome, instrument: Instrument) {
  try {
    beginPayment(order, { healthCredits: 0, cash: 0, online: dueOf(order) });
    return finishPayment(order, outcome, instrument);
  } catch {
    // The time of the appointment was given to somebody else meanwhile.
    return 'failure';
  }
}

/** The page on which a consultation is paid without the payment kit. The application watches where it ends. */
export function consultPaymentPage(app: Hono) {
  // A pending payment also ends at the success address, so that address alone does not prove that
  // money was received. Status 303 makes the browser fetch the next page with GET after the form
  // was posted.
  const end = (c: Context, outcome: Outcome, appointmentId: string) => {
    const word = outcome === 'failure' ? 'error' : 'success';
    return c.redirect(`/payments/consultpg-${word}?appointmentId=${encodeURIComponent(appointmentId)}`, 303);
  };

  app.get('/payments/consultpayment', (c) => {
    const query = queryOf(c.req.url);
    const account = accountOfPage(query.get('utm_token') ?? undefined);
    const order = account && orderOf(account, query.get('appointmentId'));
    if (!order) return c.html(signInAgain, account ? 404 : 401);
    // A paid order goes straight to its end, before a plan could be added to it.
    if (order.status === 'TXN_SUCCESS') return end(c, 'success', query.get('appointmentId') ?? '');
    // A sub plan counts only beside the matching plan id; otherwise the order is shown unchanged.
    const subPlanId = query.get('planId') === orvanaPlanId && query.get('subPlanId');
    return c.html(pageOf(subPlanId ? withPlan(c, order, subPlanId) : order, query));
  });

  app.post('/payments/consultpayment', async (c) => {
    const form = await c.req.parseBody<Record<string, string>>();
    const { token, appointmentId = '', paymentTypeID = '', bankCode, outcome } = form;
    const account = accountOfPage(token);
    const order = account && orderOf(account, appointmentId);
    const bank = banks.find(({ code }) => code === bankCode);
    // A known bank goes before the payment type: "CC" together with a valid bank code is paid as
    // net banking. If neither is known there is no instrument, and the form is answered with 400.
    const instrument = bank ? { type: 'NB', method: bank.code } : instruments[paymentTypeID];
    if (!order || !instrument || !isOutcome(outcome)) return c.html(signInAgain, 400);
    return end(c, pay(order, outcome, instrument), appointmentId);
  });

  for (const word of ['success', 'error'])
    app.get(`/payments/consultpg-${word}`, (c) =>
      c.html(webPage('Back to the application', '<p>The application tells you how the payment ended.</p>')),
    );
}
