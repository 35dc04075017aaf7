/*
 * Posts the single event for going on from slot selection to the checkout. Patient, family and
 * membership come from the reader, fees from the pricing helper and the rest from the choice. The
 * caller adds what only the screen knows through `more`, which is spread last and therefore wins
 * over an attribute of the same name.
 */
import { isOnlineTab } from '@/components/shared/booking/amounts';
import type { Reader } from '@/components/shared/booking/useReader';
import { CleverTapEventName } from '@/helpers/analytics/names';
import { nameOf, roundedAge } from '@/helpers/analytics/people';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import { calculateOrvanaDoctorPricing } from '@/helpers/consultations/doctorPricing';
import type { DoctorRecord } from '@/helpers/consultations/doctorRecord';
import { getUserType } from '@/helpers/profiles';
import type { Attributes } from '@/platform/analytics';

/**
 * The slot is a time that Date can parse, or empty, in which case no appointment time is sent.
 * `isForNow` only decides the Source: true gives 'Consult Now'.
 */
type Choice = { doctor: DoctorRecord; reader: Reader; tab: string; slot: string; isForNow: boolean };

/** The user goes on to the checkout with a time. */
export function reportProceed({ doctor, reader, tab, slot, isForNow }: Choice, more?: Attributes) {
  const { patient } = reader;
  // A price of 0 is left out below just like a missing one, because `||` turns both into
  // undefined.
  const prices = calculateOrvanaDoctorPricing(doctor);
  postCleverTapEvent(CleverTapEventName.CONSULT_PROCEED_CLICKED_ON_SLOT_SELECTION, {
    'Doctor name': doctor.displayName,
    'Speciality name': doctor.specialty?.name,
    'Speciality ID': doctor.specialty?.id,
    'Doctor ID': doctor.id,
    Experience: Number(doctor.experience),
    Languages: doctor.languages || 'NA',
    'Consult type': isOnlineTab(tab) ? 'ONLINE' : 'PHYSICAL',
    'Patient UHID': patient?.uhid,
    'Patient name': nameOf(patient),
    'Patient gender': patient?.gender,
    'Customer ID': patient?.id,
    'Mobile number': patient?.mobileNumber,
    'Appointment date time': slot ? new Date(slot) : undefined,
    'Patient age': roundedAge(patient),
    'Online consult fee': prices.onlineConsultMRPPrice || undefined,
    'Physical consult fee': prices.physicalConsultMRPPrice || undefined,
    Source: isForNow ? 'Consult Now' : 'Schedule for Later',
    User_Type: getUserType(reader.family),
    'Orvana member': reader.isMember,
    'Orvana plan type': reader.planType,
    'Doctor type': doctor.doctorType ?? '',
    ...more,
  });
}
