import { callService, ServiceError } from '@/platform/localServices';
import type { KitResult } from '../answers';
import { choose, type Choice } from './choose';
import { isCardNumber, meansOf } from './means';
import { upiAppSays } from './upiApp';
import type { Answer, Payload } from './types';

/** What the payer is asked for: the price after the offer, and what a linked wallet lacks for it. */
type Quote = { status: string; amount: number; payer: string; missing: number };
type Settled = { status: string; errorCode?: string; offerErrorCode?: string };
type Decision = { outcome: string; then?: 'success'; addMoney?: boolean };

const paid: Answer = { payload: { status: 'CHARGED' } };
const failed: Answer = { error: true, errorCode: 'JP_005', payload: { status: 'PENDING_VBV' } };
/** Nobody knows whether the money moved: the back end tells. */
const unknown: Answer = { error: true, errorCode: 'JP_006', payload: { status: 'PENDING_VBV' } };
/** Names no action, by which it differs from a payment that failed. */
const invalidCard: Answer = {
  error: true,
  errorMessage: 'Card number is invalid.',
  payload: { action: undefined },
};

let isOpen = false;
export const isPaying = () => isOpen;

/** Stands for the page of the bank, or for the app, in which the payer decides. */
function askPayer({ payer, amount, missing }: Quote, hasOffer: boolean) {
  const choices: Choice<Decision>[] = [
    missing > 0
      ? { text: 'Add money and pay', value: { outcome: 'success', addMoney: true } }
      : { text: 'Pay', value: { outcome: 'success' } },
    { text: 'Refuse', value: { outcome: 'failure' } },
    { text: 'Leave pending', value: { outcome: 'pending' } },
    { text: 'Pay in 10 seconds', value: { outcome: 'pending', then: 'success' } },
  ];
  if (hasOffer) choices.push({ text: 'Refuse the offer', value: { outcome: 'declined' } });
  const message = `Velorahub asks for ₹${amount}.\n\nThis is a demonstration: no money moves.`;
  return choose<Decision>(payer, message, choices, { outcome: 'aborted' });
}

/** Links an account and pays from it in one step; such requests say nothing of offers. */
const isLinking = (payload: Payload) =>
  payload.action === 'consumerFinanceTxn' || ('sdkPresent' in payload && !('offers' in payload));

async function transact(payload: Payload, clientAuthToken: string): Promise<Answer> {
  const request = { clientAuthToken, orderId: payload.orderId, ...meansOf(payload) };
  const quote = await callService<Quote>('payments/order', request).catch(() => undefined);
  if (!quote) return failed;
  if (quote.status === 'TXN_SUCCESS') return paid;
  const decision = await askPayer(quote, Boolean(request.offerId));
  try {
    if (decision.outcome === 'success' && isLinking(payload))
      await callService('payments/link', { clientAuthToken, wallet: payload.paymentMethod });
    const settled = await callService<Settled>('payments/settle', { ...request, ...decision });
    const { status, errorCode, offerErrorCode } = settled;
    const result: KitResult = { status };
    if (offerErrorCode) result.otherInfo = { offers: [{ errorCode: offerErrorCode }] };
    else if (payload.payWithApp) result.otherInfo = upiAppSays(status);
    return { error: status !== 'CHARGED' && status !== 'AUTHORIZING', errorCode, payload: result };
  } catch (error) {
    const code = error instanceof ServiceError ? error.code : '';
    if (code === 'already-paid') return paid;
    return code === 'invalid-request' ? failed : unknown;
  }
}

/** Answers nothing while another payment is open: that one's answer comes. */
export async function pay(payload: Payload, clientAuthToken: string): Promise<Answer | undefined> {
  if (payload.cardNumber !== undefined && !isCardNumber(payload.cardNumber)) return invalidCard;
  if (isOpen) return undefined;
  isOpen = true;
  try {
    return await transact(payload, clientAuthToken);
  } finally {
    isOpen = false;
  }
}
