/*
 * Keeps the items and the bill of a return in state and mirrors them to the device. A stored
 * selection is read first and merged with the lines of the order; until that has ended there are
 * no items. After that each change replaces the items, and an effect saves them.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import type { ReturnableOrder, ReturnLineItem } from '@/components/shared/orders/medicines/returns';
import { useNewestWins } from '@/helpers/newestWins';
import { readSelection, saveSelection } from '../savedSelection';
import { itemsOf } from './model';

/** What goes back, kept on the device until it is sent. */
export function useSelection(orderId: number, returnable: ReturnableOrder) {
  const { medicineOrderLineItems: lines, billUploadUrl } = returnable;
  const reads = useNewestWins();
  const [chosen, setChosen] = useState<{ items: ReturnLineItem[]; isChanged: boolean }>();
  const [billUrl, setBillUrl] = useState<string | null>(null);

  // The bill of the order goes before the stored one. The items start as unchanged, so merely
  // loading them does not write them back.
  const begin = useEffectEvent(
    ({ billUrl: bill, selectedItems }: Awaited<ReturnType<typeof readSelection>>) => {
      setChosen({ items: itemsOf(lines, selectedItems), isChanged: false });
      setBillUrl(billUploadUrl || bill || null);
    },
  );
  useEffect(
    () =>
      reads.run(() => readSelection(orderId), {
        onAnswer: (saved) => begin(saved),
        // An unreadable selection counts as an empty one, so the page still gets its items.
        onFailure: () => begin({}),
      }),
    [reads, orderId, returnable],
  );

  const save = useEffectEvent((selectedItems: ReturnLineItem[]) => {
    // A failure does no harm: the next change saves everything.
    saveSelection(orderId, { billUrl, selectedItems }).catch(() => {});
  });
  useEffect(() => {
    if (chosen?.isChanged) save(chosen.items);
  }, [chosen]);

  // The index counts returnable items, not order lines: if the second of three lines cannot go
  // back, index 1 is the third line. Before loading has ended a change is ignored.
  const change = (index: number, update: (item: ReturnLineItem) => Partial<ReturnLineItem>) =>
    setChosen(
      (now) =>
        now && {
          items: now.items.map((item, at) => (at === index ? { ...item, ...update(item) } : item)),
          isChanged: true,
        },
    );

  return {
    items: chosen?.items ?? [],
    others: (lines ?? []).filter(({ itemReturnable }) => !itemReturnable),
    billUrl,
    setBillUrl,
    change,
  };
}
