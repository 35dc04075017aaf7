import {
  planFromCart,
  planToCart,
  postAppsFlyerOrvanaAddRemoveCartEvent,
  type Reader,
} from '../webPage/events';
import type { Plan } from './model';

export function planAdded(reader: Reader, source: string | undefined, plan: Plan) {
  planToCart(reader, source, plan);
  postAppsFlyerOrvanaAddRemoveCartEvent(plan, source, 'add', reader.patient);
}

export function planRemoved(reader: Reader, source: string | undefined, plan: Plan) {
  planFromCart(reader, source, plan);
  postAppsFlyerOrvanaAddRemoveCartEvent(plan, source, 'remove', reader.patient);
}
