/*
 * Copies the cart's reminders into local state, collects the edits there, and on saving sends the
 * difference between copy and edits as a single cart change.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { pharmacyCartSelector, quantityInCart } from '@/store/pharmacyCart/slice';
import { useCartChange } from '../shared/useCartChange';
import { areComplete, changedLines, durationChoices, entriesOf, type ReminderEntry } from './model';

/** The reminders of all items, as the user changes them before the cart is told. */
export function useReminders(close: () => void) {
  const cart = useSelector(pharmacyCartSelector);
  const change = useCartChange();
  // The initialiser runs once, so a cart update while the sheet is open neither overwrites edits
  // nor moves the baseline that they are compared with.
  const [before] = useState(() => entriesOf(cart.serverCartItems, (sku) => quantityInCart(cart, sku)));
  const [entries, setEntries] = useState(before);
  const canSave = areComplete(entries);

  return {
    entries,
    choices: durationChoices(cart.whatsappReminderConfig),
    edit: (sku: string, edited: Partial<Omit<ReminderEntry, 'sku'>>) =>
      setEntries((all) => all.map((entry) => (entry.sku === sku ? { ...entry, ...edited } : entry))),
    canSave,
    save() {
      if (!canSave) return;
      const medicineOrderCartLineItems = changedLines(entries, before);
      // With no differences no request goes out. The sheet closes either way, without waiting for
      // the answer.
      if (medicineOrderCartLineItems.length)
        void change('SET_WHATSAPP_REMINDER_ITEMS', { medicineOrderCartLineItems });
      close();
    },
  };
}
