import { createListeners } from '@/common/listeners';
import type { PagePicture } from './types';

export type PageOrder = {
  url: string;
  width: number;
  page: number;
  onPicture: (picture: PagePicture) => void;
  onFailed: () => void;
};

let orders: readonly PageOrder[] = [];
const listeners = createListeners();

function change(next: readonly PageOrder[]) {
  orders = next;
  listeners.tell();
}

const withdraw = (order: PageOrder) => change(orders.filter((other) => other !== order));

export const openOrders = () => orders;

export const onOrders = listeners.add;

/** Asks for the picture of a page. Returns what takes the order back. */
export function orderPage(order: PageOrder) {
  change([...orders, order]);
  return () => withdraw(order);
}

/** Delivers the picture, or says that there will be none. */
export function answerOrder(order: PageOrder, picture?: PagePicture) {
  if (!orders.includes(order)) return;
  withdraw(order);
  if (picture) order.onPicture(picture);
  else order.onFailed();
}
