import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useSelector } from 'react-redux';
import { pharmacyCartSelector } from './slice';

/**
 * Places the order once more after the back end had the cart refreshed. Only the screen in front does, and
 * only when it happens before its eyes: opening a screen never orders.
 */
export function usePlaceOrderAgain(placeOrder: () => void) {
  const isFocused = useIsFocused();
  const isRefreshed = useSelector(pharmacyCartSelector).callSaveMedicineOrderV4Api;
  const wasRefreshed = useRef(isRefreshed);
  useEffect(() => {
    const hasJustBeen = isRefreshed && !wasRefreshed.current;
    wasRefreshed.current = isRefreshed;
    if (hasJustBeen && isFocused) placeOrder();
  });
}
