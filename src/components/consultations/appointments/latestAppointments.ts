import { useSyncExternalStore } from 'react';
import { createListeners } from '@/common/listeners';
import { onSignOut } from '@/common/session';
import type { Maybe } from '@/common/maybe';
import { getAppointmentDataDetails } from '@/graphql/calls/consultations';
import type { VeloraClient } from '@/graphql/client/client';

/** The members of an appointment that may change while lists, pages and its room show it. */
type Changing = {
  appointmentDateTime?: Maybe<string>;
  appointmentState?: Maybe<string>;
  status?: Maybe<string>;
};

const latest = new Map<string, Changing>();
const listeners = createListeners();

onSignOut(() => latest.clear());

const isSame = (one: Changing, other: Changing) =>
  one.appointmentDateTime === other.appointmentDateTime &&
  one.appointmentState === other.appointmentState &&
  one.status === other.status;

/** Members that are missing in the news keep their value. */
const merged = <Known extends Changing>(before: Known, news: Changing): Known => ({
  ...before,
  appointmentDateTime: news.appointmentDateTime ?? before.appointmentDateTime,
  appointmentState: news.appointmentState === undefined ? before.appointmentState : news.appointmentState,
  status: news.status ?? before.status,
});

/** Keeps what the back end has just told of appointments, or what the user has made of them. */
export function keepLatest(...appointments: Maybe<Changing & { id: string }>[]) {
  let hasChanged = false;
  for (const appointment of appointments) {
    if (!appointment) continue;
    const { id, appointmentDateTime, appointmentState, status } = appointment;
    const before = latest.get(id) ?? {};
    const now = merged(before, { appointmentDateTime, appointmentState, status });
    if (isSame(before, now)) continue;
    latest.set(id, now);
    hasChanged = true;
  }
  if (hasChanged) listeners.tell();
}

/** Asks the back end for the present time and status of an appointment. */
export async function askForLatest(client: VeloraClient, id: string) {
  const { data } = await getAppointmentDataDetails(client, id);
  keepLatest(data.data.getAppointmentData?.appointmentsHistory?.[0]);
}

/** An appointment with its latest time and status. */
export function latestOf<Appointment extends Changing & { id: string }>(given: Appointment) {
  const news = latest.get(given.id);
  return news ? merged(given, news) : given;
}

/** Calls `tell` each time that an appointment has changed. Returns a function that ends it. */
export function onChange<Appointment extends Changing & { id: string }>(
  given: Appointment,
  tell: (now: Appointment) => void,
) {
  let last = latest.get(given.id);
  return listeners.add(() => {
    const news = latest.get(given.id);
    if (news === last) return;
    last = news;
    tell(latestOf(given));
  });
}

/** An appointment with its latest time and status, drawn again when they change. */
export function useLatest<Appointment extends Changing & { id: string }>(given: Appointment) {
  const news = useSyncExternalStore(listeners.add, () => latest.get(given.id));
  return news ? merged(given, news) : given;
}
