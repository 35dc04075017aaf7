/*
 * Turns the choices made on the page of times into the parameters of the checkout route, without
 * side effects. The values that the booking input needs as well are taken out by name, and the
 * rest stay together in `chosen`. The slot and the patient ID each go out twice, inside the
 * appointment input and beside it; both copies come from the same field, so they agree.
 */
import { bookingInput, checkoutTabs, hospitalIdOf } from '@/components/shared/booking/slots/handOver';
import type { CheckoutParams } from '@/components/shared/booking/types';
import type { Reader } from '@/components/shared/booking/useReader';
import type { DoctorRecord } from '@/helpers/consultations/doctorRecord';
import type { SlotSelectionParams, SlotTab } from './model';

type Chosen = {
  params: SlotSelectionParams;
  doctor: DoctorRecord;
  reader: Reader;
  patientId: string;
  tab: SlotTab;
  price: number;
  slot: string;
  /** The doctor's next free time. */
  next: string;
  hasWhatsApp: boolean;
  /**
   * Ends up as the consent in the appointment input: true becomes 'GRANTED' and false
   * 'NOT_GRANTED'.
   */
  sharesRecords: boolean;
};

/** What the checkout is opened with, out of the choices on the page of times. */
export const checkoutParams = ({
  params,
  doctor,
  reader,
  patientId,
  tab,
  ...chosen
}: Chosen): CheckoutParams => ({
  doctor,
  tabs: checkoutTabs(doctor),
  selectedTab: tab,
  price: chosen.price,
  appointmentInput: {
    ...bookingInput({
      doctor,
      tab,
      slot: chosen.slot,
      patientId,
      hospitalId: hospitalIdOf(doctor.doctorHospital),
      reader,
    }),
    healthRecordsConsent: chosen.sharesRecords ? 'GRANTED' : 'NOT_GRANTED',
  },
  consultedWithDoctorBefore: params.consultedWithDoctorBefore,
  callSaveSearch: params.callSaveSearch,
  appliedOrvanaCouponCode: params.appliedOrvanaCouponCode,
  patientId,
  nextAvailableSlot: chosen.next,
  selectedTimeSlot: chosen.slot,
  whatsAppUpdate: chosen.hasWhatsApp,
  isDoctorsOfTheHourStatus: doctor.doctorsOfTheHourStatus ?? undefined,
  delayExpected: doctor.isDelayExpected ?? false,
  delayTime: doctor.delayTime ?? 0,
  previousScreen: 'Slot Selection',
  previousEvent: 'Consult Proceed Clicked on Slot Selection',
});
