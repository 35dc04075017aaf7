import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import {
  pharmacyCartSelector,
  quantityInCart,
  setCartItems,
  setWhatsappReminderSettings,
} from '@/store/pharmacyCart/slice';
import { store } from '@/store/store';
import { useCartChange } from '../shared/useCartChange';
import type { CartLine } from './model';

const cart = () => pharmacyCartSelector(store.getState());

/** Keeps what the cart says of reminders in step with a change whose answer is still to come. */
function showReminder(isReminderSet: boolean) {
  const settings = cart().whatsappReminderSettings;
  if (settings) store.dispatch(setWhatsappReminderSettings({ ...settings, isReminderSet }));
}

/** The refill reminders of the cart's items. */
export function useItemReminders() {
  const change = useCartChange();
  const { serverCartItems, whatsappReminderSettings: settings } = useSelector(pharmacyCartSelector);
  const [isTipShown, setIsTipShown] = useState(false);
  const hasReminder = Boolean(serverCartItems?.some(({ setReminder }) => setReminder));

  useEffect(() => {
    if (!isTipShown) return undefined;
    const timer = setTimeout(() => setIsTipShown(false), 2000);
    return () => clearTimeout(timer);
  }, [isTipShown]);

  return {
    isOffered: Boolean(settings?.isFeatureEnabled),
    isChosen: hasReminder && !settings?.isUserDenied,
    canCustomize: Boolean(settings?.isReminderSet) && !settings?.isUserDenied && hasReminder,
    isTipShown,
    /** Whether one item has a reminder. */
    isSet: ({ setReminder }: CartLine) => Boolean(settings?.isReminderSet && setReminder),
    toggle({ sku }: CartLine) {
      const items = cart().serverCartItems ?? [];
      const item = items.find((one) => one.sku === sku);
      // Not the quantity that is drawn: a change of it may still be on its way.
      const quantity = quantityInCart(cart(), sku);
      if (!item || !quantity) return;
      setIsTipShown(false);
      const setReminder = !item.setReminder;
      void change('ADD_TO_CART', {
        medicineOrderCartLineItems: [{ medicineSKU: sku, quantity, isReminderSet: setReminder }],
      });
      const changed = items.map((one) => (one === item ? { ...one, setReminder } : one));
      store.dispatch(setCartItems(changed));
      showReminder(changed.some((one) => one.setReminder));
    },
    /** Turns all reminders off; where none is set the user learns how to set one. */
    pressAll() {
      if (!hasReminder) return setIsTipShown(true);
      void change('SET_REMINDER', { isReminderSet: false });
      return showReminder(false);
    },
  };
}

export type ItemReminders = ReturnType<typeof useItemReminders>;
