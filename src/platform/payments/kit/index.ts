import type { HyperEvent, KitResult } from '../answers';
import { lookUp } from './lookups';
import { pay } from './pay';
import type { Answer, Payload } from './types';

type Request = { requestId: string; payload: Payload };

/** The service from `createHyperServices` to `terminate`. Answers for an earlier service are dropped. */
type Service = { isInitialised: boolean; isPaying: boolean; clientAuthToken?: string };
let service: Service | undefined;

const listeners = new Set<(text: string) => void>();

function emit(event: HyperEvent) {
  const text = JSON.stringify(event);
  for (const listener of [...listeners]) listener(text);
}

const transactions = [
  'nbTxn',
  'cardTxn',
  'walletTxn',
  'upiTxn',
  'appPayTxn',
  'consumerFinanceTxn',
  'rewardTxn',
];

const notStarted: Answer = {
  error: true,
  errorCode: 'JP_005',
  errorMessage: 'The payment service was not started.',
  payload: { status: 'PENDING_VBV' },
};

async function payOnce(asked: Service, payload: Payload, clientAuthToken: string) {
  asked.isPaying = true;
  const found = await pay(payload, clientAuthToken, () => service === asked);
  asked.isPaying = false;
  return found;
}

async function answer({ requestId, payload }: Request, asked: Service | undefined) {
  const { action, orderId, getAvailableApps } = payload;
  const isTransaction = transactions.includes(action) && !getAvailableApps;
  // While the payer decides a second request is ignored: the first one will be answered.
  if (isTransaction && asked?.isPaying) return;
  let found: Answer | undefined = isTransaction ? notStarted : undefined;
  if (asked?.isInitialised) {
    // Rewards are paid without a token: the customer's last one tells whose they are.
    asked.clientAuthToken = payload.clientAuthToken ?? asked.clientAuthToken;
    const token = asked.clientAuthToken ?? '';
    found = await (isTransaction ? payOnce(asked, payload, token) : lookUp(payload, token));
  }
  if (!found || service !== asked) return;
  const result: KitResult = { action, ...(orderId && { orderId }), ...found.payload };
  const { error = false, errorCode, errorMessage } = found;
  if (isTransaction) emit({ event: 'hide_loader' });
  emit({ event: 'process_result', payload: { requestId, error, errorCode, errorMessage, payload: result } });
}

/** What the kit's native module offers: requests are JSON texts, and so are the answers of "HyperEvent". */
export const HyperServices = {
  createHyperServices() {
    service = { isInitialised: false, isPaying: false };
  },
  initiate(_request: string) {
    if (service) service.isInitialised = true;
  },
  terminate() {
    service = undefined;
  },
  isInitialised: () => Promise.resolve(service?.isInitialised ?? false),
  isNull: () => !service,
  process(request: string) {
    void answer(JSON.parse(request) as Request, service);
  },
  onBackPressed: () => service?.isPaying ?? false,
  /** Part of the kit's interface; there is no view controller to hand over here. */
  updateBaseViewController() {},
  addListener(_event: 'HyperEvent', listener: (text: string) => void) {
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  },
};
