import { inTime } from '@/common/inTime';
import { tellNews } from '@/common/news';
import { fetchCartServerCall, saveCartServerCall, type CartChange, type CartRequest } from './serverCalls';

const yes = Promise.resolve(true);

/** What was sent of a patient's cart: how many changes, how many of them are on their way, whether all arrived. */
type Changes = { count: number; open: number; arrived: Promise<boolean> };

const carts = new Map<string, Changes>();

function changesOf(patientId: string): Changes {
  const known = carts.get(patientId) ?? { count: 0, open: 0, arrived: yes };
  carts.set(patientId, known);
  return known;
}

/** A number that grows with every change of the patient's cart. */
export const cartVersion = (patientId: string) => changesOf(patientId).count;

/** Resolves once no change is on its way, with whether the back end is known to hold all of them. */
export const cartChangesArrived = (patientId: string) => changesOf(patientId).arrived;

/** Changes go one after another: on a phone's network the second could overtake the first and be undone by it. */
export function sendCartChange(change: CartChange) {
  const changes = changesOf(change.cartInputDataV2.patientId);
  const before = changes.open ? changes.arrived : yes;
  const version = ++changes.count;
  changes.open++;
  const answer = before.then(() => {
    const saved = saveCartServerCall(change);
    return inTime(saved, 'Changing the cart').catch((error: unknown) => {
      // A change that is only slow arrives all the same.
      void saved.then(tellNews, tellNews);
      throw error;
    });
  });
  const arrived = answer
    .then(
      () => before,
      () => false,
    )
    .finally(() => changes.open--);
  changes.arrived = arrived;
  return { answer, arrived, isLatest: () => changes.count === version };
}

/** To be called when the screens show the back end's cart: a lost change then blocks no order any more. */
export function cartIsShown(patientId: string) {
  changesOf(patientId).arrived = yes;
}

/** The back end's cart; null when it was changed meanwhile, as the answer to that change is newer. */
export async function fetchCurrentCart(request: CartRequest) {
  const version = cartVersion(request.patientId);
  await cartChangesArrived(request.patientId);
  const { data } = await fetchCartServerCall(request);
  return cartVersion(request.patientId) === version ? data.fetchCartV2 : null;
}
