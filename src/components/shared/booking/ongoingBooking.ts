import type { Bill } from './amounts';
import type { CheckoutParams } from './types';

/** Under this key the retry of a failed payment finds what to book again. */
export const ONGOING_BOOKING = 'onGoingBookingInfo';

export const ongoingBooking = (bill: Bill, { consultedWithDoctorBefore }: CheckoutParams) => ({
  amountToPay: bill.toPay,
  // Whoever reads the record knows this spelling.
  consultAmounttoPay: bill.consultAmount,
  isOrvanaDoctorOnSelectedConsultMode: bill.hasMemberPrice,
  consultedWithDoctorBefore,
});
