import { AppConfig } from '@/config/AppConfig';
import type { BookingStatus } from '@/graphql/enums/help';
import { getEnvironmentName } from '../loads/getEnvironmentName';

type Booking = { appointmentStartDateTimeUTC?: unknown; status?: string | null };

const MINUTE = 60_000;
const booked: unknown[] = ['COMPLETED', 'INPROGRESS'] satisfies (keyof typeof BookingStatus)[];

/** How many health checks the user still has before them. */
export const healthChecksAhead = (
  bookings: readonly (Booking | null)[] | null | undefined,
  now = Date.now(),
): number =>
  (bookings ?? []).filter(
    (one) =>
      booked.includes(one?.status) &&
      new Date(String(one?.appointmentStartDateTimeUTC)).getTime() - now >= MINUTE,
  ).length;

const testing = ['QA', 'DEV', 'DEVReplica', 'QA5', 'LOCAL'];
const isTesting = (more: string[] = []) => [...testing, ...more].includes(AppConfig.APP_ENV);

/** How the partner knows each programme, in the environment of this build. */
export function programmeAccess(kind: 'diabetes' | 'welvio') {
  const settings = AppConfig.Configuration;
  const environment = getEnvironmentName();
  if (kind === 'diabetes')
    return {
      environment,
      programmeId: settings.DIABETES_MGMT_CM_PROGRAM_ID,
      programmeKey: isTesting() ? settings.QA_DIABETES_MGMT_HashKey : settings.Prod_DIABETES_MGMT_HashKey,
    };
  return {
    environment,
    programmeId: settings.WELVIO_MGMT_CM_PROGRAM_ID,
    // The partner treats the environment VAPT, too, as a test of this programme.
    programmeKey: isTesting(['VAPT']) ? settings.QA_WELVIO_MGMT_HashKey : settings.Prod_WELVIO_MGMT_HashKey,
  };
}
