import {
  CommonActions,
  useIsFocused,
  useNavigation,
  useRoute,
  type NavigationProp,
  type ParamListBase,
  type RouteProp,
} from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { AppRoutes } from '@/common/routes';
import { StorageKeys } from '@/common/storageKeys';
import type { IssuesParams } from '@/components/help/issues/params';
import type { PlansByGroup } from '@/components/membership/loads/plans';
import { getUserSubscriptions } from '@/graphql/calls/membership';
import { useClient } from '@/graphql/client/context';
import { useLoad } from '@/helpers/useLoad';
import { storage } from '@/platform/storage';
import { useCurrentPatient } from '@/providers/patients';
import { pharmacyHomepageActions } from '@/store/pharmacyHomepage/slice';
import { store } from '@/store/store';
import type { VaccineBookingParams } from '../booking/params';
import { heldBookings, type HeldBooking } from '../bookings';
import type { ConfirmationParams } from '../confirmation/params';
import { useVaccinationClient } from '../useVaccinationClient';
import { bookSlotClicked, vaccinationBookingClicked } from './events';
import { asksWhoPays, remainingIn } from './model';
import type { BookedVaccineParams } from './params';

export function useBookedVaccines() {
  const { params = {} } = useRoute<RouteProp<{ BookedVaccineScreen: BookedVaccineParams | undefined }>>();
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const isFocused = useIsFocused();
  const patient = useCurrentPatient();
  const client = useClient();
  const buildVaccinationClient = useVaccinationClient();
  const [paysSelf, setPaysSelf] = useState(false);

  const bookings = useLoad('BookedVaccineScreen_bookings', async () =>
    heldBookings(await buildVaccinationClient()),
  );
  const mobileNumber = patient?.mobileNumber ?? '';
  const remaining = useLoad('BookedVaccineScreen_subscriptions', async () => {
    const { data } = await getUserSubscriptions(client, mobileNumber);
    const plans = data.GetAllUserSubscriptionsWithPlanBenefitsV2?.response as PlansByGroup | undefined;
    if (!plans) throw new Error('The plans are not known');
    return remainingIn(plans);
  });

  const arrive = useEffectEvent(() => {
    if (store.getState().orvanaMembership.verifyCorporateEmailOtpAndSubscribe === 'true')
      store.dispatch(pharmacyHomepageActions.setCorporateSubscription(true));
    bookings.retry();
  });
  useEffect(() => {
    if (isFocused) arrive();
  }, [isFocused]);
  const countRemaining = useEffectEvent(() => remaining.load());
  useEffect(() => {
    if (isFocused && mobileNumber) countRemaining();
  }, [isFocused, mobileNumber]);

  async function openBooking() {
    const { isVaccineSubscription: _, comingFrom, ...given } = params;
    const stored = await storage.get(StorageKeys.VaccinationSubscriptionInclusionId);
    const booking: VaccineBookingParams = {
      ...given,
      // Not everybody who leads here knows it.
      subscriptionInclusionId: given.subscriptionInclusionId || (stored ?? ''),
      remainingVaccineSlots: remaining.answer,
    };
    const name = AppRoutes.VaccineBookingScreen;
    if (comingFrom !== AppRoutes.VaccineTermsAndConditions) return navigation.navigate(name, booking);
    // Nobody goes back to terms that they have accepted.
    return navigation.dispatch((state) => {
      const routes = [...state.routes.slice(0, -2), { name, params: booking }];
      return CommonActions.reset({ ...state, routes, index: routes.length - 1 });
    });
  }

  return {
    bookings,
    isChoosing: !paysSelf && asksWhoPays(params),
    goBack: () => navigation.goBack(),
    chooseSelf() {
      setPaysSelf(true);
      bookings.retry();
      vaccinationBookingClicked(patient);
    },
    openCorporate: () => navigation.navigate(AppRoutes.ActivateCorporateMembership),
    openHelp() {
      const help: IssuesParams = {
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
    book() {
      void openBooking();
      bookSlotClicked(patient);
    },
  };
}
