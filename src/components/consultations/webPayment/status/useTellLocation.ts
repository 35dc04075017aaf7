/*
 * Supplies the function that reports to analytics what came of asking for the location. The hook
 * gathers the patient, the family, the membership and the doctor beforehand, and
 * useLocationCapture receives the result as its callback.
 */
import { useReader } from '@/components/shared/booking/useReader';
import type { LocationDetails } from '@/helpers/address';
import { useConsultData } from '@/providers/ConsultData';
import { consultUserLocationCleverTapEvents } from '../../doctors/search/patientEvents';
import type { PaymentStatusParams } from '../types';

/** Reports what came of asking for the patient's location. */
export function useTellLocation({ doctorName, doctorID, doctor }: PaymentStatusParams['orderDetails']) {
  const { patient, family, membership } = useReader();
  const { newConsultHomeTabTitle, otherConsultPackages, isNewConsultHomeScreen } = useConsultData();
  // The location is undefined when none was obtained, and the event is sent all the same.
  return (location: LocationDetails | undefined, way: string) =>
    consultUserLocationCleverTapEvents(
      patient,
      location,
      'Payment confirmation screen',
      way,
      { name: doctorName, id: doctorID, 'Speciality Name': doctor.specialty?.name },
      false,
      newConsultHomeTabTitle,
      membership.orvanaSubscriptionId,
      family,
      otherConsultPackages,
      isNewConsultHomeScreen,
    );
}
