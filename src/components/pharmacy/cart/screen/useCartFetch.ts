import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { usePlanInCart } from '@/components/shared/plans/chooser/usePlanInCart';
import { useClient } from '@/graphql/client/context';
import { onBankPaid } from '@/helpers/payments/bankPayments';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useCurrentPatient } from '@/providers/patients';
import { PharmacyActionTypes } from '@/store/actionTypes';
import { orvanaMembershipSelector } from '@/store/orvanaMembership/slice';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { store } from '@/store/store';
import { reportCartViewed } from '../shared/events';

/** Brings the patient's cart up to date, and tells how far that is. */
export function useCartFetch(reminderId: string) {
  const client = useClient();
  const patientId = useCurrentPatient()?.id ?? '';
  const { pharmacyUserTypeAttribute: userType } = useAppCommonData();
  const {
    serverCartItems,
    isFetchingServerCart: isFetching,
    cartSubscriptionDetails: subscription,
  } = useSelector(pharmacyCartSelector);
  const isRenewing = useSelector(orvanaMembershipSelector).renewNow === 'yes';
  const plan = usePlanInCart();
  const [hasAsked, setHasAsked] = useState(false);
  const isReported = useRef(false);

  const fetch = useEffectEvent(load);
  useEffect(() => fetch(), [patientId]);

  // A bank that decides while the cart is in front: what it pays for has left the cart.
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) return undefined;
    const payload = { client, patientId };
    return onBankPaid(() => void store.dispatch({ type: PharmacyActionTypes.FETCH_CART_API, payload }));
  }, [isFocused, client, patientId]);

  // Whoever has become a member since must not buy a second membership with the medicines.
  const isBoughtTwice = Boolean(
    subscription?.orvanaAddedToCart && subscription.userSubscriptionId && !isRenewing,
  );
  const takeOutPlan = useEffectEvent(() => plan.clear());
  useEffect(() => {
    if (isBoughtTwice) takeOutPlan();
  }, [isBoughtTwice]);

  const reportOnce = useEffectEvent(() => {
    if (isReported.current || !serverCartItems?.length) return;
    isReported.current = true;
    reportCartViewed({ patientId, userType });
  });
  useEffect(() => {
    if (!isFetching) reportOnce();
  }, [isFetching]);

  function load() {
    store.dispatch({ type: PharmacyActionTypes.FETCH_CART_API, payload: { client, patientId, reminderId } });
    setHasAsked(true);
  }

  let status: 'loading' | 'failed' | 'empty' | 'filled' = 'loading';
  // The reminder may be about to fill the cart.
  if (reminderId && (isFetching || !hasAsked)) status = 'loading';
  else if (serverCartItems) status = serverCartItems.length ? 'filled' : 'empty';
  else if (hasAsked && !isFetching && patientId) status = 'failed';
  return { status, load };
}
