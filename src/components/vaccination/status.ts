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

/** The place is kept for some minutes, and booked with the payment. */
export const isUnpaid = (status: string | null | undefined) => status === 'ORDER_INITIATED';

/** What a booking is worth: whoever comes with a confirmed one is vaccinated. One of an unknown status waits. */
export const standingOf = (status: string | null | undefined): Standing =>
  standings[status ?? ''] ?? 'waiting';

const words: Record<string, string> = {
  BOOKED: 'Booked',
  VERIFIED: 'Verified',
  COMPLETED: 'Completed',
  PAYMENT_PENDING: 'Payment pending',
  CANCELLED: 'Cancelled',
  REJECTED: 'Rejected',
  PAYMENT_FAILED: 'Payment failed',
  AUTO_REFUNDED: 'Refunded',
  ORDER_INITIATED: 'Not paid yet',
  ABORTED: 'Not booked',
};
export const statusText = (status: string | null | undefined) => words[status ?? ''] ?? status ?? '';

/** A place is kept for it, if only until it is paid for. */
export const isHeld = (status: string | null | undefined) =>
  isUnpaid(status) || ['confirmed', 'waiting'].includes(standingOf(status));
