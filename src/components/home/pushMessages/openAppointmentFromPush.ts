/*
 * Turns a message about an appointment into the page that suits it. The appointment is queried by
 * the id in the message, handed to `keepLatest`, and matched by `screenOf` to the case sheet, the
 * details or the chat room. The host shows its loading state for the whole run. The result tells
 * the caller whether the query was answered, not whether a page was opened.
 */
import type { Destination } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import type { AppointmentRecord } from '@/components/consultations/appointments/record';
import { isOnline, isVisit } from '@/components/consultations/appointments/changes/model';
import { keepLatest } from '@/components/consultations/appointments/latestAppointments';
import { isAwaited } from '@/components/consultations/appointments/whyNotAsPlanned';
import { GET_APPOINTMENT_DATA } from '@/graphql/documents/consultations/appointments';
import type { ResultOf } from '@/graphql/graphql';
import { instantRead } from '@/helpers/dates';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { CommonBugFender } from '@/platform/logging';
import { getApptDetailRoute } from '@/helpers/navigation';
import type { PushData, PushHost } from './types';

type Appointment = NonNullable<
  NonNullable<
    NonNullable<ResultOf<typeof GET_APPOINTMENT_DATA>['getAppointmentData']>['appointmentsHistory']
  >[number]
>;

const NOT_THEIRS =
  'We could not find this appointment among yours. It may have been booked with another mobile number.';

/** What the page of the appointment offers at once: "notification" another time, "cancel" the cancellation. */
type Wish = 'notification' | 'cancel';

/** Another phone of the family may have agreed on a new time since the message came. */
const hasNewTime = (appointment: Appointment) =>
  isAwaited(appointment) && instantRead(appointment.appointmentDateTime) > Date.now();

/**
 * A new time still ahead overrides the wish: if an awaited appointment now stands for tomorrow,
 * even "cancel" arrives as `from: undefined`, so the page is not told to offer the cancellation.
 */
const details = (appointment: Appointment, wish?: Wish): Destination => ({
  name: isOnline(appointment) ? getApptDetailRoute() : AppRoutes.AppointmentDetails,
  params: { data: appointment as AppointmentRecord, from: hasNewTime(appointment) ? undefined : wish },
});

/**
 * `callType` counts for "call_started" alone. A "chat_room" message that carries one still opens
 * the room with an empty string.
 */
const consultRoom = (appointment: Appointment, { type, callType }: PushData): Destination => ({
  name: AppRoutes.ChatRoom,
  params: { data: appointment, callType: (type === 'call_started' && callType) || '' },
});

const caseSheet = (appointment: Appointment): Destination => ({
  name: AppRoutes.ConsultDetails,
  params: {
    CaseSheet: appointment.id,
    DoctorInfo: appointment.doctorInfo,
    appointmentType: appointment.appointmentType,
    DisplayId: appointment.displayId,
  },
});

function screenOf(appointment: Appointment | null | undefined, data: PushData, wish: Wish) {
  if (!appointment) return undefined;
  // Stands before the check of `doctorInfo`, so a ready prescription opens its case sheet even
  // when the doctor's data is absent. The pages below are not opened without it.
  if (data.type === 'PRESCRIPTION_READY') return caseSheet(appointment);
  if (!appointment.doctorInfo) return undefined;
  if (data.type?.includes('Reschedule')) return details(appointment, wish);
  // The wish is dropped here; it matters for types that contain "Reschedule" with a capital R.
  return isVisit(appointment) ? details(appointment) : consultRoom(appointment, data);
}

/** Opens what a message about an appointment is about. False when it could not be fetched. */
export async function openAppointmentFromPush(data: PushData, host: PushHost, wish: Wish = 'notification') {
  host.setLoading(true);
  try {
    const answer = await host.client.query({
      query: GET_APPOINTMENT_DATA,
      variables: { appointmentId: data.appointmentId ?? '' },
    });
    host.hideVelAlert();
    // A missing or empty list gives undefined here, which ends in the general error below and
    // still returns true.
    const appointment = answer.data.getAppointmentData?.appointmentsHistory?.[0];
    keepLatest(appointment);
    const screen = screenOf(appointment, data, wish);
    if (screen) host.open(screen.name, screen.params);
    else handleGraphQlError();
    return true;
  } catch (error) {
    // The alert that led here stays, so that the user can try again.
    void CommonBugFender('NotificationListener_getAppointmentData', error);
    const isRefused = String(error).includes('INVALID_APPOINTMENT_ID');
    handleGraphQlError(error, isRefused ? NOT_THEIRS : undefined);
    return false;
  } finally {
    // Runs after either return, so the loading state also ends when the query fails.
    host.setLoading(false);
  }
}
