import type { VaccineBookingParams } from '../booking/params';

export type BookedVaccineParams = Omit<VaccineBookingParams, 'remainingVaccineSlots'> & {
  /** The operator knows of a vaccination that somebody's employer pays for. */
  isVaccineSubscription?: boolean;
  /** The route of the terms, when they lie under this screen. */
  comingFrom?: string;
};
