/*
 * Asks the store to read the patient's cart and derives from the store's answer one of four states
 * for the page. The first read may carry a reminder whose medicines the back end adds, and later
 * reads must leave it out. On the way it reports the first view of a filled cart and takes out a
 * membership plan that is no longer needed. The items stay in the store; the caller gets just the
 * state.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { usePlanInCart } from '@/components/shared/plans/chooser/usePlanInCart';
import { useClient } from '@/graphql/client/context';
import { tagScreenForUxCam } from '@/helpers/sessionRecording';
import { useLoad } from '@/helpers/useLoad';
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
  // Before the first request the store is not fetching and may have no items, which looks just
  // like a failed read. This flag tells the two apart.
  const [hasAsked, setHasAsked] = useState(false);
  const isReported = useRef(false);
  /** The back end has filled the cart from the reminder, which it must do only once. */
  const [isFilled, setFilled] = useState(false);
  // Set while rendering, so React renders again at once and the page is not shown in the outdated
  // state. The check of isFilled ends the repetition.
  if (!isFilled && hasAsked && !isFetching && serverCartItems) setFilled(true);

  // Another patient means another key, and so a new read of the cart.
  useLoad('PharmacyCart_fetch', async () => fetch(), { key: patientId, isLive: true });
  useEffect(() => tagScreenForUxCam('Pharmacy Cart'), []);

  // Whoever has become a member since must not buy a second membership with the medicines.
  const isBoughtTwice = Boolean(
    subscription?.orvanaAddedToCart && subscription.userSubscriptionId && !isRenewing,
  );
  // A member who is renewing is exempt, since for them a plan in the cart is intended.
  const takeOutPlan = useEffectEvent(() => plan.clear());
  useEffect(() => {
    if (isBoughtTwice) takeOutPlan();
  }, [isBoughtTwice]);

  const reportOnce = useEffectEvent(() => {
    // An empty cart does not use up the single report, so it still goes out if a later read brings
    // items.
    if (isReported.current || !serverCartItems?.length) return;
    isReported.current = true;
    reportCartViewed({ patientId, userType });
  });
  useEffect(() => {
    if (!isFetching) reportOnce();
  }, [isFetching]);

  function fetch() {
    // Once the reminder has been carried out its id is left out; sending it again would add the
    // medicines a second time.
    const payload = { client, reminderId: isFilled ? '' : reminderId };
    store.dispatch({ type: PharmacyActionTypes.FETCH_CART_API, payload });
    setHasAsked(true);
  }

  // The order of the checks matters. With a reminder pending, two older items in the store still
  // give 'loading'; after it has been carried out the same two give 'filled' even during a new
  // read. 'failed' needs a finished request and a known patient, so a page without a patient keeps
  // loading.
  let status: 'loading' | 'failed' | 'empty' | 'filled' = 'loading';
  // The reminder may be about to fill the cart.
  if (reminderId && !isFilled && (isFetching || !hasAsked)) status = 'loading';
  else if (serverCartItems) status = serverCartItems.length ? 'filled' : 'empty';
  else if (hasAsked && !isFetching && patientId) status = 'failed';
  return status;
}
