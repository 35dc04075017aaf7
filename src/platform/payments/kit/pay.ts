import { ServiceError } from '@/platform/localServices';
import type { KitResult } from '../answers';
import { askBank } from './bank';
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
/** The answer when it is not known whether the money moved: the application then asks the back end. */
const unknown: Answer = { error: true, errorCode: 'JP_006', payload: { status: 'PENDING_VBV' } };
/** The answer to a wrong card number. It names no action, by which it differs from a payment that failed. */
const invalidCard: Answer = {
  error: true,
  errorMessage: 'Card number is invalid.',
  payload: { action: undefined },
};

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

/** Carries out what the payer decided; undefined when it is not known whether that succeeded. */
async function settle(request: object, payload: Payload, decision: Decision): Promise<Answer | undefined> {
  try {
    const settled = await askBank<Settled>('settle', { ...request, ...decision });
    const { status, errorCode, offerErrorCode } = settled;
    const result: KitResult = { status };
    if (offerErrorCode) result.otherInfo = { offers: [{ errorCode: offerErrorCode }] };
    else if (payload.payWithApp) result.otherInfo = upiAppSays(status);
    return { error: status !== 'CHARGED' && status !== 'AUTHORIZING', errorCode, payload: result };
  } catch (error) {
    const code = error instanceof ServiceError ? error.code : '';
    if (code === 'already-paid') return paid;
    return code.startsWith('invalid-') ? failed : undefined;
  }
}

/** Has the payer decide on a payment. Shows nothing once the service that asked is gone. */
export async function pay(
  payload: Payload,
  clientAuthToken: string,
  isWanted: () => boolean,
): Promise<Answer> {
  if (payload.cardNumber !== undefined && !isCardNumber(payload.cardNumber)) return invalidCard;
  const request = { clientAuthToken, orderId: payload.orderId, ...meansOf(payload) };
  const quote = await askBank<Quote>('order', request).catch(() => undefined);
  if (!quote || !isWanted()) return failed;
  if (quote.status === 'TXN_SUCCESS') return paid;
  const decision = await askPayer(quote, Boolean(request.offerId));
  const mayMoveMoney = ['success', 'pending'].includes(decision.outcome);
  if (mayMoveMoney && isLinking(payload)) {
    const link = { clientAuthToken, wallet: payload.paymentMethod };
    if (!(await askBank('link', link).catch(() => undefined))) return failed;
  }
  return (await settle(request, payload, decision)) ?? (mayMoveMoney ? unknown : failed);
}
