/*
 * Gathers what the list of booked vaccines shows and does. Two loads run side by side: the
 * bookings, and the payer, which joins the user's plans with the stored consent to the terms. From
 * the payer's answer follow whether the user has to choose who pays, whether the terms replace
 * this screen, and what the booking screen is given. Until that answer is there, a note kept on
 * the phone stands in for it.
 */
import { useIsFocused, useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import type { StackNavigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { StorageKeys } from '@/common/storageKeys';
import { replaced } from '@/helpers/stackActions';
import type { IssuesParams } from '@/components/shared/help/params';
import { useHelpCategories } from '@/components/shared/help/useHelpCategories';
import type { PlansByGroup } from '@/helpers/membership/heldPlans';
import { getUserSubscriptions } from '@/graphql/calls/membership';
import { useClient } from '@/graphql/client/context';
import { useLoad } from '@/helpers/useLoad';
import { storage } from '@/platform/storage';
import { useCurrentPatient } from '@/providers/patients';
import { pharmacyHomepageActions } from '@/store/pharmacyHomepage/slice';
import { store } from '@/store/store';
import { heldBookings, type HeldBooking } from '../bookings';
import type { ConfirmationParams } from '../confirmation/params';
import { useVaccinationClient } from '../useVaccinationClient';
import { bookSlotClicked, vaccinationBookingClicked } from './events';
import { coverageIn } from './model';
import type { BookedVaccineParams } from './params';

export function useBookedVaccines() {
  const { params = {} } = useRoute<RouteProp<{ BookedVaccineScreen: BookedVaccineParams | undefined }>>();
  const navigation = useNavigation<StackNavigation>();
  const isFocused = useIsFocused();
  const patient = useCurrentPatient();
  const client = useClient();
  const buildVaccinationClient = useVaccinationClient();
  const queries = useHelpCategories();
  // Nothing sets this back to false, so after the choice isChoosing stays false for as long as the
  // screen is mounted, whatever the plans say.
  const [paysSelf, setPaysSelf] = useState(false);
  /** The phone remembers that no employer pays. It counts until the plans have loaded. */
  const [isPrivate, setIsPrivate] = useState(false);
  // Reads the note once on mount. Any value but 'no', a missing one included, leaves isPrivate
  // false, and the choice then waits for the plans.
  useEffect(() => {
    void storage.get(StorageKeys.isCorporateSubscribed).then((known) => setIsPrivate(known === 'no'));
  }, []);

  const bookings = useLoad(
    'BookedVaccineScreen_bookings',
    async () => heldBookings(await buildVaccinationClient()),
    { isLive: true, isAwaited: true },
  );
  const mobileNumber = patient?.mobileNumber ?? '';
  const payer = useLoad(
    'BookedVaccineScreen_subscriptions',
    async () => {
      const { data } = await getUserSubscriptions(client, mobileNumber);
      const plans = data.GetAllUserSubscriptionsWithPlanBenefitsV2?.response as PlansByGroup | undefined;
      // Without this, a missing response would have to pass for an empty set of plans, and an
      // employee would be taken for somebody who pays alone.
      if (!plans) throw new Error('The plans are not known');
      const hasAgreed = (await storage.get(StorageKeys.hasAgreedVaccineTnC)) === 'yes';
      // Both travel in one answer. If the coverage came first, lacksTerms would be true for a
      // moment even for an employee who has agreed, and the terms would be shown again.
      return { coverage: coverageIn(plans, params.subscriptionId), hasAgreed };
    },
    { key: mobileNumber, isLive: true },
  );
  const coverage = payer.answer?.coverage;
  // False also while the plans are unknown, which is why isChoosing and payer.isKnown look at
  // coverage as well.
  const isEmployee = Boolean(coverage?.isCorporateSubscription);
  const lacksTerms = isEmployee && !payer.answer?.hasAgreed;

  // Compares with the string 'true', since a mere test for truth would take 'false' for a yes too.
  const arrive = useEffectEvent(() => {
    if (store.getState().orvanaMembership.verifyCorporateEmailOtpAndSubscribe === 'true')
      store.dispatch(pharmacyHomepageActions.setCorporateSubscription(true));
  });
  // Bound to focus and not to mounting, because a screen in a stack stays mounted while others lie
  // on top of it.
  useEffect(() => {
    if (isFocused) arrive();
  }, [isFocused]);
  // Hands its own params on, so that the subscriptionId is not lost on the way through the terms.
  const showTerms = useEffectEvent(() =>
    navigation.dispatch(replaced(AppRoutes.VaccineTermsAndConditions, params)),
  );
  // If the plans arrive while another screen is in front, the terms wait until this one has the
  // focus again.
  useEffect(() => {
    if (isFocused && lacksTerms) showTerms();
  }, [isFocused, lacksTerms]);

  return {
    bookings: bookings.answer,
    isLoading: bookings.state === 'loading',
    hasFailed: bookings.state === 'failed',
    payer: {
      /** Whether it is known if an employer pays; the user cannot book before. */
      isKnown: Boolean(coverage) && !lacksTerms,
      hasFailed: !coverage && payer.state === 'failed',
    },
    refresh() {
      bookings.retry();
      payer.retry();
    },
    isChoosing: !paysSelf && (coverage ? !isEmployee : isPrivate),
    goBack: () => navigation.goBack(),
    chooseSelf() {
      setPaysSelf(true);
      bookings.retry();
      vaccinationBookingClicked(patient);
    },
    openCorporate: () => navigation.navigate(AppRoutes.ActivateCorporateMembership),
    openHelp() {
      const help: IssuesParams = {
        queries,
        queryIdLevel1: 'vaccination',
        queryName1: 'Vaccination',
        email: patient?.emailAddress ?? '',
        sourcePage: 'Vaccination My order page',
      };
      navigation.navigate(AppRoutes.NeedHelpQueryDetails, help);
    },
    openOne({ id, display_id }: HeldBooking) {
      const opened: ConfirmationParams = { appointmentId: id, displayId: display_id };
      navigation.navigate(AppRoutes.VaccineBookingConfirmationScreen, opened);
    },
    // With comingFrom set, this screen and the one below it are taken off first: a stack of home,
    // terms, list becomes home, booking.
    book() {
      // From a booking nobody comes back to terms that are accepted.
      if (params.comingFrom) navigation.pop(2);
      // The coverage is undefined until the plans have loaded, so payer.isKnown has to hold before
      // this is called.
      navigation.navigate(AppRoutes.VaccineBookingScreen, coverage);
      bookSlotClicked(patient);
    },
  };
}
