/*
 * Posts two CleverTap events for one entry into a consult room: the active appointments first,
 * then the click that leads to the room. Both carry the same four patient fields, built once so
 * that the two events agree. A missing patient does not stop either event.
 */
import { aboutPatient } from '@/helpers/analytics/aboutPatient';
import type { Membership } from '@/helpers/analytics/membership';
import { CleverTapEventName } from '@/helpers/analytics/names';
import { nameOf, roundedAge } from '@/helpers/analytics/people';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import type { Patient } from '@/providers/appCommonValues';
import type { ConsultData } from '@/providers/ConsultData';
import type { ConsultOrder } from './paymentRecord';

type Who = {
  patient?: Patient;
  family: readonly Patient[];
  membership: Membership;
  consultData: Pick<
    ConsultData,
    'isNewConsultHomeScreen' | 'otherConsultPackages' | 'newConsultHomeTabTitle'
  >;
};

export function roomEntered(order: ConsultOrder, { patient, family, membership, consultData }: Who) {
  const about = {
    'Patient name': nameOf(patient),
    'Patient UHID': patient?.uhid ?? '',
    'Patient gender': patient?.gender ?? '',
    'Patient age': roundedAge(patient),
  };
  const { isNewConsultHomeScreen, otherConsultPackages, newConsultHomeTabTitle } = consultData;
  // `about` is spread after `aboutPatient`, so its values win where both have a key. The two
  // package fields are sent only with the new consult home screen; there an absent or empty list
  // gives 'No' and a list of one gives 'Yes'.
  postCleverTapEvent(CleverTapEventName.CONSULT_ACTIVE_APPOINTMENTS, {
    ...aboutPatient(patient, family),
    ...about,
    Relation: patient?.relation ?? '',
    'Nav src': 'My Account',
    'Page Name': 'Payment Status',
    'Orvana Member': Boolean(membership.orvanaSubscriptionId),
    'Orvana Plan type': membership.orvanaSubPlanId ?? '',
    ...(isNewConsultHomeScreen && {
      'Package holder': otherConsultPackages && otherConsultPackages.length > 0 ? 'Yes' : 'No',
      'Consult mode selected': newConsultHomeTabTitle,
    }),
  });
  // The date is tested first because `new Date(null)` would report a moment in 1970.
  postCleverTapEvent(CleverTapEventName.CONSULT_GO_TO_CONSULT_ROOM_CLICKED, {
    ...about,
    'Doctor name': order.doctor?.name ?? '',
    'Doctor ID': order.doctorId ?? '',
    Source: 'My Account',
    'Appointment datetime': order.appointmentDateTime ? new Date(order.appointmentDateTime) : undefined,
    'Display ID': order.displayId,
    'Consult mode': order.appointmentType ?? '',
  });
}
