/** What the booking is opened with: what an employer pays for, if anybody does. */
export type VaccineBookingParams = {
  isCorporateSubscription?: boolean;
  subscriptionId?: string;
  subscriptionInclusionId?: string;
  /** Bookings that the employer still pays for. Without it nobody knows how many there are. */
  remainingVaccineSlots?: number;
};
