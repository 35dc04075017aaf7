import type { BusinessLine } from '@/components/shared/payment/types';
import { upiAppAnswer, type ProcessResult } from '@/platform/payments';

/** What an answer of the payment kit says of a payment; nothing when it says something else. */
type Verdict =
  /** `refused` and `aborted`: by the status of the payment. Else it has not come to one. */
  | { outcome: 'paid' | 'refused' | 'aborted' | 'failed' | 'invalidCard' }
  /** The bank still decides. `isAwaited`: this business line waits for it before it goes on. */
  | { outcome: 'pending'; isAwaited: boolean }
  | { outcome: 'offerRefused'; offerError?: string };

const transactions = ['nbTxn', 'walletTxn', 'cardTxn', 'appPayTxn', 'rewardTxn', 'consumerFinanceTxn'];
const lookups = [
  'isDeviceReady',
  'eligibility',
  'createWallet',
  'refreshWalletBalances',
  'getPaymentMethods',
];
const awaiting: BusinessLine[] = ['consult', 'diagnostics', 'pharma'];

function ofStatus({ payload, errorCode }: ProcessResult, businessLine: BusinessLine): Verdict {
  const pending: Verdict = { outcome: 'pending', isAwaited: awaiting.includes(businessLine) };
  switch (payload.status) {
    case 'CHARGED':
      return { outcome: 'paid' };
    case 'AUTHORIZING':
      return pending;
    case 'PENDING_VBV':
      if (errorCode === 'JP_006') return pending;
      return { outcome: errorCode === 'JP_002' ? 'aborted' : 'refused' };
    case 'JUSPAY_DECLINED':
      return { outcome: 'offerRefused', offerError: payload.otherInfo?.offers?.[0]?.errorCode };
    default:
      return { outcome: 'refused' };
  }
}

export function verdictOf(result: ProcessResult, businessLine: BusinessLine): Verdict | undefined {
  const { action = '', status } = result.payload;
  if (transactions.includes(action)) return ofStatus(result, businessLine);
  if (action === 'upiTxn') {
    if (['FAILURE', 'Failed'].includes(upiAppAnswer(result)?.Status ?? ''))
      // The payment service says otherwise: the back end knows what became of the money.
      return status === 'CHARGED' ? { outcome: 'pending', isAwaited: true } : { outcome: 'failed' };
    return status ? ofStatus(result, businessLine) : undefined;
  }
  if (lookups.includes(action) || !result.error) return undefined;
  return { outcome: result.errorMessage === 'Card number is invalid.' ? 'invalidCard' : 'failed' };
}
