import { CommonBugFender } from '@/platform/logging';
import { showAlert } from '@/platform/alerts';
import { storage } from '@/platform/storage';
import { planned } from '@/helpers/labTests/coupons';
import {
  keptValues,
  type DiagnosticsCartItem,
  type DiagnosticsCartValues,
  type KeptValue,
} from './diagnosticsCartValues';

export async function saveCartValue(name: KeptValue, value: unknown) {
  const { key, whatFailed } = keptValues[name];
  try {
    await storage.set(key, JSON.stringify(value));
  } catch {
    showAlert('Alert', `Failed to save ${whatFailed} in local storage.`);
  }
}

function tellOfFailure(error: unknown) {
  void CommonBugFender('DiagnosticsCartProvider_updateCartItemsFromStorage_try', error);
  showAlert('Alert', 'Failed to get cart items from local storage.');
}

type Entry = Record<string, unknown>;

/** The present list, with those stored entries that it lacks. */
function joined(present: Entry[], stored: Entry[], knownBy: string) {
  const known = new Set(present.map((entry) => String(entry[knownBy])));
  return [...present, ...stored.filter((entry) => !known.has(String(entry[knownBy])))];
}

/**
 * Puts back what the device kept. A value that was changed meanwhile stays changed: a list that got entries
 * keeps them beside the stored ones, an emptied one stays empty. A text that cannot be read is given up.
 */
export async function restoreCart(
  latest: () => DiagnosticsCartValues,
  change: (part: Partial<DiagnosticsCartValues>) => void,
  changedBeforeRead: () => ReadonlySet<KeptValue>,
) {
  const names = Object.keys(keptValues) as KeptValue[];
  let texts: (string | null)[] = [];
  const failures: unknown[] = [];
  try {
    texts = await storage.getMany(names.map((name) => keptValues[name].key));
  } catch (error) {
    failures.push(error);
  }
  const changed = changedBeforeRead();
  const restored = { ...latest() };
  names.forEach((name, index) => {
    try {
      if (texts.length)
        Object.assign(restored, { [name]: restoredValue(name, texts[index], latest(), changed) });
    } catch (error) {
      failures.push(error);
      void storage.remove(keptValues[name].key).catch(() => {});
    }
  });
  // No coupon outlives a restart: items that were stored with its prices get their own again.
  const ownPrices = (items: DiagnosticsCartItem[]) =>
    latest().coupon ? items : items.map((item) => planned(item, false));
  change({
    ...restored,
    cartItems: ownPrices(restored.cartItems),
    patientCartItems: restored.patientCartItems.map((cart) => ({
      ...cart,
      cartItems: ownPrices(cart.cartItems),
    })),
  });
  for (const name of changed) void saveCartValue(name, latest()[name]);
  if (failures.length) tellOfFailure(failures[0]);
}

function restoredValue(
  name: KeptValue,
  text: string | null | undefined,
  cart: DiagnosticsCartValues,
  changed: ReadonlySet<KeptValue>,
) {
  const stored = text == null ? undefined : (JSON.parse(text) as unknown);
  if (name === 'showMultiPatientMsg') return changed.has(name) ? cart[name] : stored;
  const list = (stored || []) as Entry[];
  if (!Array.isArray(list)) throw new TypeError(`${name} is no list`);
  if (!changed.has(name)) return list;
  const present = cart[name] as Entry[];
  return present.length ? joined(present, list, keptValues[name].knownBy) : present;
}
