import type { PaymentOption } from '@/api/payments';
import { bookingErrorCode, isHospitalError } from '@/components/shared/booking/errors';
import { isRefused } from '@/helpers/settle';

export const NET_BANKING = 'NB';
const MOST_BANKS = 4;

const enabledIn = (options: PaymentOption[] = []) => options.filter((option) => option?.enabled);
const inOrder = (options: PaymentOption[]) =>
  options.toSorted((one, other) => (one.seq ?? 0) - (other.seq ?? 0));

const banksOf = ({ paymentMode, banksList }: PaymentOption) =>
  paymentMode === NET_BANKING ? enabledIn(banksList) : [];

/** What can be tapped: the ways to pay, and the first banks where there are any. */
export function choicesIn(options: PaymentOption[]) {
  if (!Array.isArray(options)) throw new Error('The ways to pay are no list');
  const enabled = enabledIn(options);
  const banks = enabled.map(banksOf).findLast(({ length }) => length > 0) ?? [];
  return {
    modes: inOrder(enabled.filter((option) => !banksOf(option).length)),
    banks: inOrder(banks)
      .slice(0, MOST_BANKS)
      .map((bank) => ({ ...bank, paymentMode: NET_BANKING })),
  };
}

const otherTimeHelps = ['OUT_OF_CONSULT_HOURS', 'DOCTOR_SLOT_BLOCKED', 'APPOINTMENT_BOOK_DATE_ERROR'];

/** Whether the back end has refused the booking for good, so that no way to pay can help. */
export function endsBooking(error: unknown) {
  const code = bookingErrorCode(error);
  return isRefused(error) && !otherTimeHelps.includes(code) && !isHospitalError(code);
}
