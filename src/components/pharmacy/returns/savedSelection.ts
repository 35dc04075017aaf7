import { readJson } from '@/components/shared/orders/medicines/order';
import type { ReturnLineItem } from '@/components/shared/orders/medicines/returns';
import { storage } from '@/platform/storage';

type SavedSelection = { billUrl?: string | null; selectedItems?: Partial<ReturnLineItem>[] };

/** What the user chose to return and has not sent yet; empty if it cannot be read. */
export async function readSelection(orderId: number): Promise<SavedSelection> {
  const { billUrl, selectedItems } = readJson<SavedSelection>(await storage.get(String(orderId))) ?? {};
  return { billUrl, selectedItems: Array.isArray(selectedItems) ? selectedItems : [] };
}

export const saveSelection = (orderId: number, selection: SavedSelection) =>
  storage.set(String(orderId), JSON.stringify(selection));

export const forgetSelection = (orderId: number) => storage.remove(String(orderId));
