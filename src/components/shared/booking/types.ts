import type { BOOK_APPOINTMENT } from '@/graphql/documents/consultations/booking';
import type { VariablesOf } from '@/graphql/graphql';
import type { DoctorRecord } from '@/helpers/consultations/doctorRecord';

/** What the back end books an appointment by. Slot choice builds it, the checkout completes it. */
export type BookingInput = NonNullable<VariablesOf<typeof BOOK_APPOINTMENT>['bookAppointment']>;

/** A way to consult, under the title that the user chose it by. */
export type ModeTab = { title: string };

/** What both checkouts, online and in person, are opened with. */
export type CheckoutParams = {
  doctor: DoctorRecord;
  tabs: ModeTab[];
  selectedTab: string;
  /** The fee that the user was shown. */
  price: number;
  appointmentInput: BookingInput;
  patientId?: string;
  consultedWithDoctorBefore?: boolean;
  /** The text "true" keeps the search out of the recent ones. */
  callSaveSearch?: string | boolean;
  appliedOrvanaCouponCode?: string;
  nextAvailableSlot?: string;
  selectedTimeSlot?: string;
  availableInMin?: number;
  whatsAppUpdate?: boolean;
  isDoctorsOfTheHourStatus?: boolean;
  delayExpected?: boolean;
  /** In minutes. */
  delayTime?: number;
  previousScreen?: string;
  previousEvent?: string;
};

/** The time that is booked: now where the doctor is free within the hour, else what the user picked. */
export function slotOf(params: CheckoutParams) {
  const { tabs, selectedTab, availableInMin = 0, nextAvailableSlot, selectedTimeSlot } = params;
  const isNow = selectedTab === tabs[0]?.title && availableInMin > 0 && availableInMin <= 60;
  return (isNow ? nextAvailableSlot : selectedTimeSlot) || params.appointmentInput.appointmentDateTime;
}

/** Whose free times are offered. */
export type SlotDoctor = Pick<
  DoctorRecord,
  | 'id'
  | 'displayName'
  | 'thumbnailUrl'
  | 'photoUrl'
  | 'qualification'
  | 'experience'
  | 'doctorType'
  | 'specialty'
  | 'doctorHospital'
  | 'onlineConsultationFees'
  | 'mobileNumber'
>;
