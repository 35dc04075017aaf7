type Standing = 'confirmed' | 'waiting' | 'cancelled' | 'failed';

const standings: Record<string, Standing> = {
  BOOKED: 'confirmed',
  VERIFIED: 'confirmed',
  COMPLETED: 'confirmed',
  PAYMENT_PENDING: 'waiting',
  CANCELLED: 'cancelled',
  REJECTED: 'cancelled',
  PAYMENT_FAILED: 'failed',
  AUTO_REFUNDED: 'failed',
  ORDER_INITIATED: 'failed',
  ABORTED: 'failed',
};

/** The site knows the booking by its code, also when it was cancelled. */
export const hasCode = (status: string | null | undefined) =>
  ['confirmed', 'cancelled'].includes(standingOf(status));

/** What a booking is worth: whoever comes with a confirmed one is vaccinated. One of an unknown status waits. */
export const standingOf = (status: string | null | undefined): Standing =>
  standings[status ?? ''] ?? 'waiting';

/** A place is kept for it, if only until it is paid for. */
export const isHeld = (status: string | null | undefined) =>
  status === 'ORDER_INITIATED' || ['confirmed', 'waiting'].includes(standingOf(status));
