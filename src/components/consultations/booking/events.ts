/*
 * Turns the facts of a consultation booking into the attributes that analytics services receive.
 * The functions for booked appointments build plain objects from the same BookedFacts and send
 * nothing themselves. payClicked is the exception: it runs at the tap, when its facts hold a
 * chosen time instead of an appointment, and posts to CleverTap and Firebase itself. The same fact
 * goes out under several spellings, and hospitalOf, timeOf and attributionShared keep the values
 * behind them equal.
 */
import dayjs from 'dayjs';
import type { Maybe } from '@/common/maybe';
import { aboutConsultPatient } from '@/helpers/analytics/aboutPatient';
import { nameOf, roundedAge, type Profile } from '@/helpers/analytics/people';
import { yesNo } from '@/helpers/analytics/pharmacyCart';
import { postCleverTapEvent, postFirebaseEvent } from '@/helpers/analytics/senders';
import type { DoctorRecord } from '@/helpers/consultations/doctorRecord';
import { getAge } from '@/helpers/dates';
import { getUserType } from '@/helpers/profiles';

const currency = 'INR';

/** The facts that all events of a booking need. */
type About = {
  doctor: DoctorRecord;
  patient: Maybe<Profile>;
  /**
   * Typed after the parameter of getUserType, so that a change there shows up here at compile
   * time.
   */
  family: Parameters<typeof getUserType>[0];
  isOnline: boolean;
  /** What the user pays, a membership that is bought along included. */
  amount: number;
  /** The amount that members pay less. */
  memberDiscount: number;
  /**
   * Its presence counts as a discount: payClicked sends the text as well, the attribution
   * attributes just whether there is one.
   */
  coupon?: string;
};

/**
 * Needs an appointment with an id, so these facts can be put together only once the booking has
 * been made.
 */
export type BookedFacts = About & {
  appointment: { id: string; displayId?: Maybe<number | string>; appointmentDateTime?: Maybe<string> };
  isDoctorOfTheHour?: boolean;
};

/** The doctor's hospital for events; empty texts for a doctor without one or of the type "PAYROLL". */
function hospitalOf({ doctorHospital, doctorType }: DoctorRecord) {
  // Takes the first facility of the type HOSPITAL, which need not be the first in the list: with
  // another type ahead of it, the hospital is still the one used.
  const hospital = doctorHospital?.find((one) => one?.facility?.facilityType === 'HOSPITAL')?.facility;
  if (!hospital || doctorType === 'PAYROLL') return { name: '', city: '' };
  return { name: hospital.name ?? '', city: hospital.city ?? '' };
}

/**
 * The check keeps null out of new Date, which would turn it into 1 January 1970.
 */
const timeOf = ({ appointment }: BookedFacts) =>
  appointment.appointmentDateTime ? new Date(appointment.appointmentDateTime) : undefined;

/** Attributes for the engagement service, named as in the online checkout. */
export function bookedAttributes(facts: BookedFacts) {
  // The amount goes out twice, as Net Amount and as af_revenue with its currency, and so does the
  // doctor's name, as name and as Doctor Name.
  const { doctor, patient, amount } = facts;
  const hospital = hospitalOf(doctor);
  return {
    name: doctor.displayName,
    specialisation: doctor.specialty?.name,
    category: doctor.doctorType,
    ...aboutConsultPatient(patient),
    consultId: facts.appointment.id,
    'Speciality ID': doctor.specialty?.id,
    consultDateTime: timeOf(facts),
    consultMode: facts.isOnline ? 'Online' : 'Physical',
    'Hospital Name': hospital.name,
    'Hospital City': hospital.city,
    'Doctor ID': doctor.id,
    'Doctor Name': doctor.displayName,
    'Net Amount': amount,
    af_revenue: amount,
    af_currency: currency,
    'Dr of hour appointment': yesNo(facts.isDoctorOfTheHour),
    'Orvana discount': facts.memberDiscount,
    User_Type: getUserType(facts.family),
  };
}

/** The same attributes, named as in the checkout of visits. */
export function bookedVisitAttributes(facts: BookedFacts) {
  // The three renamed keys are taken out before the rest is spread, so they are not sent under
  // both names. An attribute added to bookedAttributes reaches visits by itself.
  const { consultId, consultDateTime, consultMode, ...shared } = bookedAttributes(facts);
  return {
    ...shared,
    'Consult ID': consultId,
    'Consult Date Time': consultDateTime,
    'Consult Mode': consultMode,
  };
}

/** The attributes for the engagement service once a payment has gone through. */
export function paidAttributes(facts: BookedFacts) {
  // Several names differ from those of bookedAttributes just in their capitals, such as Net amount
  // against Net Amount. Nothing is shared between the two objects, so a fact added there has to be
  // added here by hand. An empty mobile number of the doctor becomes undefined.
  const { doctor, patient, amount } = facts;
  const hospital = hospitalOf(doctor);
  return {
    specialisation: doctor.specialty?.name,
    'Doctor category': doctor.doctorType,
    'Patient name': nameOf(patient),
    'Patient UHID': patient?.uhid,
    Relation: patient?.relation,
    'Patient age': roundedAge(patient),
    'Patient gender': patient?.gender,
    'Customer ID': patient?.id,
    'Consult ID': facts.appointment.id,
    'Speciality ID': doctor.specialty?.id,
    'Appointment datetime': timeOf(facts),
    'Consult mode': facts.isOnline ? 'ONLINE' : 'PHYSICAL',
    'Hospital name': hospital.name,
    'Doctor city': hospital.city,
    'Doctor ID': doctor.id,
    'Doctor name': doctor.displayName,
    'Net amount': amount,
    af_revenue: amount,
    af_currency: currency,
    'Dr of hour appointment': yesNo(facts.isDoctorOfTheHour),
    'Orvana savings': facts.memberDiscount,
    User_type: getUserType(facts.family),
    'Patient number': patient?.mobileNumber,
    'Doctor number': doctor.mobileNumber || undefined,
  };
}

/** Attributes for the attribution service, which has names of its own for patient and doctor. */
export const attributionAttributes = (facts: BookedFacts) => ({
  af_customer_user_id: facts.patient?.id,
  af_content_id: facts.doctor.id,
  ...attributionShared(facts),
});

/** The same attributes, named as in the checkout of visits and the payment by web page. */
export const plainAttributionAttributes = (facts: BookedFacts) => ({
  'customer id': facts.patient?.id,
  'doctor id': facts.doctor.id,
  ...attributionShared(facts),
});

/**
 * Holds what both attribution functions send alike; they differ in the names of the patient's and
 * the doctor's id alone. A visit is called clinic here, where bookedAttributes says Physical.
 */
function attributionShared(facts: BookedFacts) {
  return {
    'specialty id': facts.doctor.specialty?.id,
    'consult type': facts.isOnline ? 'online' : 'clinic',
    af_revenue: facts.amount,
    af_currency: currency,
    'consult id': facts.appointment.id,
    displayId: String(facts.appointment.displayId),
    'coupon applied': Boolean(facts.coupon),
    'Orvana discount': facts.memberDiscount,
    User_Type: getUserType(facts.family),
  };
}

/** Attributes for the platform's own analytics. */
export function platformAttributes(facts: BookedFacts) {
  // clinic_name is the first facility of whatever type, while clinic_address comes from
  // hospitalOf. Empty parts are dropped before joining: name and city give "name, city", a city
  // alone gives just the city, and neither gives an empty text. The age is rounded for online
  // consultations and goes through getAge for visits.
  const { doctor, patient, amount } = facts;
  const hospital = hospitalOf(doctor);
  return {
    name: doctor.displayName,
    specialisation: doctor.specialty?.userFriendlyNomenclature,
    category: doctor.doctorType,
    time: dayjs(facts.appointment.appointmentDateTime).format('DD-MM-YYYY, hh:mm A'),
    consultType: facts.isOnline ? 'online' : 'clinic',
    clinic_name: doctor.doctorHospital?.[0]?.facility?.name,
    clinic_address: [hospital.name, hospital.city].filter(Boolean).join(', '),
    Patient_Name: nameOf(patient),
    Patient_UHID: patient?.uhid,
    Relation: patient?.relation,
    Age: facts.isOnline ? roundedAge(patient) : getAge(patient?.dateOfBirth),
    Gender: patient?.gender,
    Mobile_Number: patient?.mobileNumber,
    Customer_ID: patient?.id,
    Consult_ID: facts.appointment.id,
    af_revenue: amount,
    af_currency: currency,
    'Orvana discount': facts.memberDiscount,
    currency,
    value: amount,
  };
}

type PayFacts = About & {
  /** The time that the user chose. */
  slot: Maybe<string>;
  /**
   * Firebase receives it as both Amount and Actual Price; what the user pays goes out as Net
   * Amount.
   */
  consultFee: number;
  couponDiscount?: number;
  /** Undefined for a doctor without a booking fee. */
  bookingFee?: number;
  isBookingFeeExempted?: boolean;
};

/** The user has tapped the button that books. */
export function payClicked(facts: PayFacts) {
  const { doctor, patient, family, coupon = '', couponDiscount = 0, amount, isOnline } = facts;
  // The defaults apply to undefined alone. Facts without either booking field thus count as
  // exempted with a fee of 0, which CleverTap receives as F and 0.
  const { bookingFee = 0, isBookingFeeExempted = true, consultFee } = facts;
  const hospital = hospitalOf(doctor);
  // Stays undefined without a chosen time, as in timeOf.
  const time = facts.slot ? new Date(facts.slot) : undefined;
  postCleverTapEvent('Consult Pay Button Clicked', {
    'Appointment datetime': time,
    'Doctor name': doctor.displayName,
    'Doctor city': doctor.city,
    'Doctor category': doctor.doctorType,
    'Speciality name': doctor.specialty?.name,
    Discount: coupon ? 'T' : 'F',
    'Coupon applied': coupon,
    'Discount amount': couponDiscount,
    'Net amount': amount,
    'Customer ID': patient?.id,
    'Patient name': nameOf(patient),
    'Patient age': roundedAge(patient),
    'Patient gender': patient?.gender,
    'Patient UHID': patient?.uhid,
    'Consult type': isOnline ? 'ONLINE' : 'CLINIC',
    'Doctor ID': doctor.id,
    'Speciality ID': doctor.specialty?.id,
    'Hospital name': hospital.name,
    'Hospital city': hospital.city,
    User_Type: getUserType(family),
    'Booking fee': isBookingFeeExempted ? 'F' : 'T',
    'Booking value': bookingFee,
  });
  // The booking fee is added for online consultations alone, since spreading false adds nothing. A
  // fee of 100 that is not exempted reads True and 100; an exempted one reads False and 0, while
  // the event above carries F and 100.
  postFirebaseEvent('PAY_BUTTON_CLICKED', {
    'Consult Date Time': time,
    Amount: consultFee,
    'Actual Price': consultFee,
    'Doctor Name': doctor.displayName,
    'Doctor City': doctor.city,
    'Type of Doctor': doctor.doctorType,
    'Doctor Specialty': doctor.specialty?.name,
    'Discount used ?': Boolean(coupon),
    'Discount coupon': coupon,
    'Discount Amount': couponDiscount,
    'Net Amount': amount,
    'Customer ID': patient?.id,
    'Patient Name': nameOf(patient),
    'Patient Age': roundedAge(patient),
    'Patient Gender': patient?.gender,
    'Patient UHID': patient?.uhid,
    consultType: isOnline ? 'online' : 'clinic',
    'Doctor ID': doctor.id,
    'Speciality ID': doctor.specialty?.id,
    'Hospital Name': hospital.name,
    'Hospital City': hospital.city,
    User_Type: getUserType(family),
    ...(isOnline && {
      'Booking Fee': isBookingFeeExempted ? 'False' : 'True',
      'Booking value': isBookingFeeExempted ? 0 : bookingFee,
    }),
  });
}
