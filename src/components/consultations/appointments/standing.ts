import { useSyncExternalStore } from 'react';
import { onSignOut } from '@/common/session';
import { getAppointmentDataDetails } from '@/graphql/calls/consultations';
import type { VeloraClient } from '@/graphql/client/client';

type Maybe<Value> = Value | null | undefined;

/** The members of an appointment that may change while lists, pages and its room show it. */
type Standing = {
  appointmentDateTime?: Maybe<string>;
  appointmentState?: Maybe<string>;
  status?: Maybe<string>;
};

const known = new Map<string, Standing>();
const listeners = new Set<() => void>();

onSignOut(() => known.clear());

const isSame = (one: Standing, other: Standing) =>
  one.appointmentDateTime === other.appointmentDateTime &&
  one.appointmentState === other.appointmentState &&
  one.status === other.status;

/** Members that are missing in the news keep their value. */
const merged = <Known extends Standing>(before: Known, news: Standing): Known => ({
  ...before,
  appointmentDateTime: news.appointmentDateTime ?? before.appointmentDateTime,
  appointmentState: news.appointmentState === undefined ? before.appointmentState : news.appointmentState,
  status: news.status ?? before.status,
});

/** Takes what the back end has just told of appointments, or what the user has made of them. */
export function learn(...appointments: Maybe<Standing & { id: string }>[]) {
  let hasChanged = false;
  for (const appointment of appointments) {
    if (!appointment) continue;
    const { id, appointmentDateTime, appointmentState, status } = appointment;
    const before = known.get(id) ?? {};
    const now = merged(before, { appointmentDateTime, appointmentState, status });
    if (isSame(before, now)) continue;
    known.set(id, now);
    hasChanged = true;
  }
  if (hasChanged) for (const listener of listeners) listener();
}

/** Asks the back end how an appointment stands. */
export async function learnAnew(client: VeloraClient, id: string) {
  const { data } = await getAppointmentDataDetails(client, id);
  learn(data.data.getAppointmentData?.appointmentsHistory?.[0]);
}

function onLearnt(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** An appointment as it stands by now. */
export function standing<Appointment extends Standing & { id: string }>(given: Appointment) {
  const news = known.get(given.id);
  return news ? merged(given, news) : given;
}

/** Tells each time that an appointment stands otherwise. Returns what ends it. */
export function onMoved<Appointment extends Standing & { id: string }>(
  given: Appointment,
  tell: (now: Appointment) => void,
) {
  let last = known.get(given.id);
  return onLearnt(() => {
    const news = known.get(given.id);
    if (news === last) return;
    last = news;
    tell(standing(given));
  });
}

/** An appointment as it stands while it shows. */
export function useStanding<Appointment extends Standing & { id: string }>(given: Appointment) {
  const news = useSyncExternalStore(onLearnt, () => known.get(given.id));
  return news ? merged(given, news) : given;
}
