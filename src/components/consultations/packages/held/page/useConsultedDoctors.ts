/*
 * Loads the doctors consulted under a package together with the plan it was bought as, and starts
 * a new booking with one of them. A booking first asks for the doctor's next slot, then reports
 * the press and opens the confirmation page with all it needs. The isAsking flag spans that
 * request, so a second press meanwhile is ignored.
 */
import { useNavigation } from '@react-navigation/native';
import dayjs from 'dayjs';
import { useState } from 'react';
import type { Navigation } from '@/common/navigation';
import { getConsultPackageDetailPrePurchase } from '@/api/content';
import type { ConsultPlan } from '@/api/contentTypes';
import { AppRoutes } from '@/common/routes';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { failures } from '@/config/strings/failures';
import { getNextAvailableSlots } from '@/graphql/calls/consultations';
import { useClient } from '@/graphql/client/context';
import { GET_PAST_CONSULTED_DOCTORS } from '@/graphql/documents/consultations/doctors';
import { postCTConsultAPIError } from '@/helpers/analytics/consultEvents';
import { useNewestWins } from '@/helpers/newestWins';
import { useLoad } from '@/helpers/useLoad';
import { CommonBugFender } from '@/platform/logging';
import { useCurrentPatient } from '@/providers/patients';
import type { PackageSubscription } from '../../types';
import { bookAgainPressed } from './events';
import { bookingDetailsOf, isUsedUp, specialitiesOf, type ConsultedDoctor } from './model';
import { SCREEN } from './useHeldPackage';

/**
 * The plan is kept beside the doctors only for its name in the booking event.
 */
type Found = { doctors: ConsultedDoctor[]; plan: ConsultPlan | undefined };

/** The doctors whom the patient has consulted under a package, to be booked again. */
export function useConsultedDoctors(held: PackageSubscription | undefined) {
  const client = useClient();
  const navigation = useNavigation<Navigation>();
  const patient = useCurrentPatient();
  const patientId = patient?.id ?? '';
  const { showVelAlert } = useUIElements();
  const slotLoads = useNewestWins();
  const [isAsking, setIsAsking] = useState(false);

  // Until the package is known both ids are empty, which also leaves the load key below empty. The
  // key joins patient, plan and sub-plan, so a change in any of them makes a different key.
  const { plan_id: planId = '', sub_plan_id: subPlanId = '' } = held?.subscription_details ?? {};
  const { answer: found } = useLoad<Found>(
    'PastDrDataErr',
    async (known) => {
      // Both requests run at once, and the failure of either rejects the pair. That is why the
      // failure report names the two calls together.
      const [{ data }, { data: offered }] = await Promise.all([
        client.query({ query: GET_PAST_CONSULTED_DOCTORS, variables: { patientId, planId, subPlanId } }),
        getConsultPackageDetailPrePurchase(planId),
      ]);
      // Null entries are dropped here: a doctor, a null and another doctor become a list of two.
      const doctors = (data.getPlanConsultedDoctorsForPatient ?? []).flatMap((doctor) => doctor ?? []);
      return {
        // Whoever was consulted stays so when a later answer names nobody.
        doctors: doctors.length ? doctors : (known?.doctors ?? []),
        plan: offered.Plandata?.find((plan) => plan.PlanCMSIdentifier === subPlanId) ?? known?.plan,
      };
    },
    {
      key: planId && patientId ? `${patientId} ${planId} ${subPlanId}` : '',
      isLive: true,
      onFailure(error) {
        const calls = `getPlanConsultedDoctorsForPatient_or_getplandetail/${planId}`;
        postCTConsultAPIError(patient, SCREEN, calls, error);
      },
    },
  );

  function bookAgain(doctor: ConsultedDoctor) {
    // Without a package there is nothing to book against.
    if (!held || isAsking) return;
    // A doctor whose speciality has nothing left is opened on the ordinary doctor page, with no
    // slot request and no booking event. A speciality that the package does not list does not
    // count as used up, so such a doctor goes on to the slot request.
    if (isUsedUp(doctor, specialitiesOf(held))) {
      navigation.navigate(AppRoutes.DoctorDetails, { doctorId: doctor.id });
      return;
    }
    setIsAsking(true);
    slotLoads.run(() => getNextAvailableSlots(client, [doctor.id], dayjs().format('YYYY-MM-DD')), {
      onAnswer({ data: slots }) {
        // The flag is cleared before the focus check; otherwise a user who left during the request
        // would come back to a page that ignores presses.
        setIsAsking(false);
        // An answer that arrives after the user has moved on must neither navigate nor count as a
        // booking.
        if (!navigation.isFocused()) return;
        // No slot found does not stop the booking: the confirmation page opens with an empty
        // string.
        const nextSlot = slots[0]?.availableSlot ?? '';
        const subscriptionDetails = bookingDetailsOf(held);
        const { packageName } = subscriptionDetails;
        bookAgainPressed({ patient, doctor, slot: nextSlot, packageName, plan: found?.plan });
        const { specialtyName: specialityName, benefitId } = doctor.consultDetails?.planDetails ?? {};
        navigation.navigate(AppRoutes.ConfirmPackageConsult, {
          specialityName: specialityName ?? '',
          benefitId: benefitId ?? '',
          subscriptionId: held.subscription_id ?? '',
          subscriptionDetails,
          nextSlot,
          doctor,
        });
      },
      onFailure(error) {
        setIsAsking(false);
        postCTConsultAPIError(patient, SCREEN, 'getDoctorNextAvailableSlot', error);
        void CommonBugFender('FetchSlotsErr', error);
        showVelAlert({ title: common.uhOh, description: failures.genericError });
      },
    });
  }

  return {
    doctors: found?.doctors ?? [],
    isAsking,
    bookAgain,
  };
}
