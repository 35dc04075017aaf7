/*
 * Shows an alert whenever the cart in the store holds an error text or a message of the back end.
 * The error goes first: with both present, the message's value is not shown. Closing clears both
 * in the store, so the message held back does not follow, and the same text can appear again when
 * it comes anew.
 */
import { useEffect, useEffectEvent } from 'react';
import { useSelector } from 'react-redux';
import { useUIElements } from '@/components/ui/UIElementsContext';
import {
  pharmacyCartSelector,
  setCartAlertMessageDetails,
  setCartErrorAlertMessage,
} from '@/store/pharmacyCart/slice';
import { store } from '@/store/store';

/** Shows what the back end has to say about the cart, once. */
export function useCartMessage() {
  const { serverCartErrorMessage: failure, serverCartMessageDetails } = useSelector(pharmacyCartSelector);
  const { showVelAlert, hideVelAlert } = useUIElements();
  const description = failure || serverCartMessageDetails?.value;

  const show = useEffectEvent((text: string) => {
    const close = () => {
      hideVelAlert();
      store.dispatch(setCartErrorAlertMessage(''));
      store.dispatch(setCartAlertMessageDetails(null));
    };
    showVelAlert({
      description: text,
      removeTopIcon: true,
      onPressOutside: close,
      CTAs: [{ text: 'OKAY, PROCEED', onPress: close }],
    });
  });
  useEffect(() => {
    if (description) show(description);
  }, [description]);
}
