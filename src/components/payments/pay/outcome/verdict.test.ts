/*
 * Feeds answers of the payment kit to `verdictOf` and compares the outcomes. The helpers build the
 * answers: `result` the envelope, `nb` a bank transaction, `app` what a UPI app reports.
 */
import type { KitResult, ProcessResult } from '@/platform/payments';
import { verdictOf } from './verdict';

const result = (payload: KitResult, more: Partial<ProcessResult> = {}): ProcessResult => ({
  requestId: 'patient',
  error: false,
  payload,
  ...more,
});
/**
 * The status belongs to the payload but the error code to the envelope, as `verdictOf` reads them:
 * `PENDING_VBV` with `JP_002` gives `aborted`, with `JP_006` `pending`.
 */
const nb = (status: string, errorCode?: string) => result({ action: 'nbTxn', status }, { errorCode });
/**
 * The app's own answer is JSON text inside the payload, so it can contradict the payment status
 * next to it.
 */
const app = (Status: string) => ({
  response: { dropoutInfo: { activityResponse: JSON.stringify({ Status }) } },
});

/**
 * Each row is a name, an answer and the outcome expected. `undefined` stands for answers that say
 * nothing of a payment, such as a list of apps or a failed look-up.
 */
const cases: [string, ProcessResult, string | undefined][] = [
  ['charged', nb('CHARGED'), 'paid'],
  ['still with the bank', nb('AUTHORIZING'), 'pending'],
  ['nobody knows whether the money moved', nb('PENDING_VBV', 'JP_006'), 'pending'],
  ['closed by the payer', nb('PENDING_VBV', 'JP_002'), 'aborted'],
  ['another error while the bank was asked', nb('PENDING_VBV', 'JP_099'), 'refused'],
  ['a status that nobody knows', nb('AUTHENTICATION_FAILED'), 'refused'],
  ['an offer that does not hold', nb('JUSPAY_DECLINED'), 'offerRefused'],
  [
    'an app that says no',
    result({ action: 'upiTxn', status: 'AUTHORIZING', otherInfo: app('Failed') }),
    'failed',
  ],
  [
    'an app that says no to money that was taken',
    result({ action: 'upiTxn', status: 'CHARGED', otherInfo: app('Failed') }),
    'pending',
  ],
  [
    'an app that says yes',
    result({ action: 'upiTxn', status: 'CHARGED', otherInfo: app('SUCCESS') }),
    'paid',
  ],
  ['the apps on the device', result({ action: 'upiTxn', availableApps: [] }), undefined],
  ['a look-up that failed', result({ action: 'refreshWalletBalances' }, { error: true }), undefined],
  ['a request that was refused', result({}, { error: true, errorMessage: 'Bad request' }), 'failed'],
  [
    'a card number that is none',
    result({}, { error: true, errorMessage: 'Card number is invalid.' }),
    'invalidCard',
  ],
];

test.each(cases)('%s', (_name, answer, outcome) =>
  expect(verdictOf(answer, 'consult')?.outcome).toBe(outcome),
);

test('only some business lines wait for the bank before they go on', () => {
  // The same answer goes in for both lines, so the difference in `isAwaited` can come from the
  // business line alone.
  const isAwaited = (line: Parameters<typeof verdictOf>[1]) => verdictOf(nb('AUTHORIZING'), line);
  expect(isAwaited('pharma')).toEqual({ outcome: 'pending', isAwaited: true });
  expect(isAwaited('subscription')).toEqual({ outcome: 'pending', isAwaited: false });
});
