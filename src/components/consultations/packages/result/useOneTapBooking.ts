/*
 * Turns a paid package order into a booked consultation. After a short countdown the bought
 * package is looked up among the buyer's subscriptions, and its first benefit is used for the
 * booking. The result is shown as a screen or as a notice, depending on whether the page still has
 * focus by then. A failed lookup or booking sets hasFailed, so that the page can stop presenting
 * itself as a one-tap booking.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { inTime } from '@/common/inTime';
import { useShowBooked } from '@/components/shared/booking/booked';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { LocalStrings } from '@/config/strings/localStrings';
import { getUserSubscriptions } from '@/graphql/calls/membership';
import { useClient } from '@/graphql/client/context';
import { postCTConsultAPIError } from '@/helpers/analytics/consultEvents';
import { dateFormatter, type Instant } from '@/helpers/dates';
import { CommonBugFender } from '@/platform/logging';
import type { Patient } from '@/providers/appCommonValues';
import { useCurrentPatient } from '@/providers/patients';
import { bookPackageConsult, NotBooked, whyNotBooked } from '../booking/bookConsult';
import { usablePackage } from '../usablePackage';
import type { PaidOrder } from './model';
import { SCREEN } from './usePaidOrder';

const SECONDS = 6;

export const WAITS =
  "Your payment is not confirmed yet. Once it is, you can book your consultation from 'My Packages' on the consultation page.";
const GONE = "Seems like the plan dosen't exists anymore.";
const NOT_LOADED = "Couldn't load the plan details. Please check internet connection.";

const bookedText = (doctor: string, at: Instant) =>
  `Yayy! Your booking is complete. ${doctor} will call you: ${dateFormatter(at)}.`;

/** Books the consultation for which a package was bought, once and a few seconds after it is paid. */
export function useOneTapBooking(patient: Patient | undefined) {
  const navigation = useNavigation();
  const client = useClient();
  const buyer = useCurrentPatient();
  const showBooked = useShowBooked(SCREEN);
  const { setLoading, showVelAlert } = useUIElements();
  // A ref rather than state, since it must block a second start at once, before another render.
  const hasBegun = useRef(false);
  const [secondsLeft, setSecondsLeft] = useState(0);
  const [hasFailed, setHasFailed] = useState(false);

  function fail(title: string, description: string, operation: string, error?: unknown) {
    // NotBooked is told to the user but not reported as an error. A package that was not found
    // comes here without an error and is not reported either.
    if (error && !(error instanceof NotBooked)) {
      postCTConsultAPIError(buyer, SCREEN, operation, error);
      void CommonBugFender(`${SCREEN}_${operation}`, error);
    }
    setHasFailed(true);
    showVelAlert({ title, description });
  }

  async function findPackage(order: PaidOrder) {
    const operation = 'GetAllUserSubscriptionsWithPlanBenefitsV2';
    const bought = order.SubscriptionOrderDetails;
    try {
      const request = getUserSubscriptions(client, buyer?.mobileNumber ?? '');
      const { data } = await inTime(request, 'Looking for a package');
      // Both ids come from the order and may be undefined when it has no subscription details.
      const held = usablePackage(data[operation]?.response, {
        subscriptionId: bought?._id,
        subPlanId: bought?.group_sub_plan?.plan_id,
      });
      if (!held) fail(common.uhOh, GONE, operation);
      return held;
    } catch (error) {
      fail(common.uhOh, NOT_LOADED, operation, error);
      return undefined;
    }
  }

  // Resolves to undefined when the package or the booking failed; by then the user has already
  // been told through fail.
  async function bookFor({ id: patientId }: Patient, order: PaidOrder) {
    const held = await findPackage(order);
    if (!held) return undefined;
    // The first benefit alone decides speciality and benefit id. With an empty or absent list both
    // are sent as empty strings.
    const [benefit] = held.benefits ?? [];
    const consult = {
      specialityName: benefit?.attribute ?? '',
      benefitId: benefit?._id ?? '',
      subscriptionId: held.subscription_id ?? '',
      subscriptionDetails: held.subscription_details ?? {},
    };
    // The handler returns nothing, so a rejected booking becomes undefined and the check below
    // ends the method.
    const booked = await bookPackageConsult(client, consult, patientId).catch((error: unknown) => {
      fail('Error', whyNotBooked(error), 'bookFreeAppointmentForPharmacy', error);
    });
    if (!booked) return undefined;
    const { id, doctorName, at } = booked;
    // The focus is read after the requests, because the user may have left while they ran.
    if (navigation.isFocused()) return showBooked(id, { firstName: doctorName, skipAutoQuestions: false });
    // A user who has left the page is told by a notice, and stays where they are.
    return showVelAlert({ title: LocalStrings.paymentSuccessful, description: bookedText(doctorName, at) });
  }

  function begin(order: PaidOrder) {
    // Several answers may report the same order as paid, for instance a poll and a manual refresh.
    // The first one starts the countdown and later ones end here.
    if (!patient || hasBegun.current) return;
    hasBegun.current = true;
    // The timer counts in this variable, as the state seen by its closure would stay at the value
    // of one render. It goes 6, 5, 4, 3, 2, 1, 0, so the booking starts about six seconds after
    // begin.
    let left = SECONDS;
    setSecondsLeft(left);
    // Not stopped when the user leaves the page: the consultation is paid for.
    const timer = setInterval(() => {
      left -= 1;
      setSecondsLeft(left);
      if (left) return;
      clearInterval(timer);
      // Noted once, so that the loading sign is taken down exactly when it was put up here, even
      // if the focus changes during the booking.
      const isHere = navigation.isFocused();
      if (isHere) setLoading(true);
      void bookFor(patient, order).finally(() => isHere && setLoading(false));
    }, 1000);
  }

  return { secondsLeft, hasFailed, begin };
}
