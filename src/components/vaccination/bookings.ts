/*
 * Fetches the bookings and throws when the answer is missing or unsuccessful, so that callers can
 * tell a failure from an empty list.
 */
import { getVaccinationBookings } from '@/graphql/calls/vaccination';
import type { VeloraClient } from '@/graphql/client/client';

/** The bookings of the whole family. */
export async function heldBookings(client: VeloraClient) {
  const answer = await getVaccinationBookings(client);
  if (!answer?.success) throw new Error(answer?.message || 'The bookings are not known');
  return answer.response ?? [];
}

export type HeldBooking = Awaited<ReturnType<typeof heldBookings>>[number];
