import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useSelector } from 'react-redux';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useCurrentPatient } from '@/providers/patients';
import {
  pharmacyCartSelector,
  setCartAlertMessageDetails,
  setCartErrorAlertMessage,
} from '@/store/pharmacyCart/slice';
import { store } from '@/store/store';
import { reportCartMessage } from './events';

type Message = { text: string; close: () => void };

/**
 * Hands over what the back end or the store has to say about the cart, once, on the screen in front; the pharmacy's
 * home says it over every other screen, too. Without `isCart` what only the cart is to show waits for it.
 */
export function useFrontMessage(
  { screen, isCart }: { screen?: string; isCart: boolean },
  show: (message: Message) => void,
) {
  const isFocused = useIsFocused();
  const { serverCartErrorMessage: failure, serverCartMessageDetails: details } =
    useSelector(pharmacyCartSelector);
  const { hideVelAlert } = useUIElements();
  const { pharmacyUserTypeAttribute: userType } = useAppCommonData();
  const patientId = useCurrentPatient()?.id;
  const notice = isCart || !details?.showOnlyAtCart ? details?.value : undefined;
  const text = failure || notice;
  const isError = Boolean(failure);

  const handOver = useEffectEvent((message: string) => {
    const close = () => {
      hideVelAlert();
      store.dispatch(setCartErrorAlertMessage(''));
      store.dispatch(setCartAlertMessageDetails(null));
    };
    show({ text: message, close });
  });
  const isDue = isFocused || screen === 'medicine_homepage';
  useEffect(() => {
    if (isDue && text) handOver(text);
  }, [isDue, text]);

  const report = useEffectEvent((message: string) => {
    if (screen) reportCartMessage(screen, message, isError, { patientId, userType });
  });
  // The review hears of errors from below another page, too.
  const isHeard = isFocused || (screen === 'review_cart' && isError);
  useEffect(() => {
    if (isHeard && text) report(text);
  }, [isHeard, text]);
}
