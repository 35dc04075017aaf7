import { AppConfig } from '@/config/AppConfig';
import type { BookingStatus } from '@/graphql/enums/help';
import { getEnvironmentName } from '../loads/getEnvironmentName';

type Text = string | null | undefined;

type Booking = {
  appointmentStartDateTimeUTC?: unknown;
  status?: Text;
  displayId?: string | number | null;
};

export type HealthCheck = { at: number; displayId: string };

const MINUTE = 60_000;
const booked: unknown[] = ['COMPLETED', 'INPROGRESS'] satisfies (keyof typeof BookingStatus)[];

/** The health checks that the user still has before them, the next one first. */
export const healthChecksAhead = (
  bookings: readonly (Booking | null)[] | null | undefined,
  now = Date.now(),
): HealthCheck[] =>
  (bookings ?? [])
    .filter((one) => one !== null)
    .filter(({ status }) => booked.includes(status))
    .map(({ appointmentStartDateTimeUTC: start, displayId }) => ({
      at: new Date(String(start)).getTime(),
      displayId: String(displayId ?? ''),
    }))
    .filter(({ at }) => at - now >= MINUTE)
    .toSorted((one, other) => one.at - other.at);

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
