import { useState } from 'react';
import { bookingFeeOf } from '@/components/shared/booking/amounts';
import type { DoctorRecord } from '@/helpers/consultations/doctorRecord';

/** The doctor's booking fee. A price that names no fee keeps the last one found. */
export function useBookingFee(doctor: DoctorRecord, isForMember: boolean) {
  const price = bookingFeeOf(doctor, isForMember);
  const found = price?.bookingFee ? price : undefined;
  const [last, setLast] = useState(found);
  if (found && found !== last) setLast(found);
  return found ?? last;
}
