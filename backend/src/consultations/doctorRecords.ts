/*
 * Builds the description of a doctor that the API gives out, in a full form and in a form for
 * lists. doctorRecord is the base: it gathers hospital, speciality, prices and texts, and leaves
 * three costly parts as functions to be called on demand. listedDoctor starts from that record,
 * removes or replaces those functions and adds fields of its own. A field added to the base
 * therefore also appears in lists, unless it is taken out there.
 */
import { originOf, type Context } from '../core/context.ts';
import { MINUTE } from '../core/dates.ts';
import { brands, doctorOf, doctors, findDoctor, type Doctor, type Mode } from './doctors.ts';
import { facilityOf, hospitals } from './hospitals.ts';
import { portraitOf } from './portraits.ts';
import { momentText, nextSlot } from './slots.ts';
import { specialityRecord } from './specialities.ts';
import { pictureAddress } from '../core/pictures.ts';
import { idFor } from '../core/tables.ts';

/** `BOTH` when a doctor can be consulted either way. */
const modeOf = ({ modes }: Doctor) => (modes.length > 1 ? 'BOTH' : modes[0]!);

/** One doctor of each speciality and hour of the day is put forward. */
const isOfTheHour = ({ number }: Doctor) => number % 40 === new Date().getHours();

/**
 * One entry for each price of the doctor. Whether cashback is enabled follows from the amount, so
 * the two cannot disagree, and forMembers decides both the audience and the exemption from the
 * booking fee.
 */
const pricing = ({ prices }: Doctor) =>
  prices.map(({ forMembers, mode, price, memberPrice, cashback, bookingFee }) => ({
    available_to: forMembers ? 'CARE_PLAN' : 'ALL',
    appointment_type: mode,
    status: 'ACTIVE',
    mrp: price,
    slashed_price: memberPrice,
    is_cashback_enabled: cashback > 0,
    cashback_amount: cashback,
    bookingFee,
    isBookingFeeExempted: forMembers,
  }));

function secretaryOf({ id, number }: Doctor) {
  // The number is padded to five digits: doctor 7 ends in 00007, which makes ten digits after +91.
  // A number above 99999 would make it longer.
  const mobileNumber = `+9100000${String(number).padStart(5, '0')}`;
  return { id: idFor(`secretary ${id}`), name: 'Front Desk', mobileNumber, isActive: true };
}

export const getSecretaryDetailsByDoctorId = (_: unknown, { doctorId }: { doctorId: string }) =>
  secretaryOf(doctorOf(doctorId));

/**
 * Sunday is at index 0, as with getDay of Date; the days of a shift are indexes into this list,
 * from 0 to 6.
 */
const weekdays = ['SUNDAY', 'MONDAY', 'TUESDAY', 'WEDNESDAY', 'THURSDAY', 'FRIDAY', 'SATURDAY'];
/**
 * Reads the hours in the server's own time zone and gives the same moment in UTC as HH:MM:SS. On a
 * server at UTC+5:30, 9 becomes 03:30:00. The date is cut off, and today's offset is the one that
 * applies.
 */
const utcTime = (hours: number, minutes = 0) =>
  new Date(new Date().setHours(hours, minutes, 0, 0)).toISOString().slice(11, 19);

/**
 * Unfolds each shift into one entry per weekday. The id is derived from doctor, mode, day and
 * starting hour, so two shifts that agree in all four would share one. A shift that ends at 24 is
 * given as 23:59, because hour 24 rolls over to midnight and a shift from 0 to 24 would then start
 * and end at the same time.
 */
const consultHours = (origin: string, { id, shifts, hospital }: Doctor) =>
  shifts.flatMap(({ mode, days, from, to }) =>
    days.map((day) => ({
      id: idFor(`${id} ${mode} ${day} ${from}`),
      consultMode: mode,
      consultType: 'FIXED',
      weekDay: weekdays[day],
      actualDay: weekdays[day],
      startTime: utcTime(from),
      endTime: to === 24 ? utcTime(23, 59) : utcTime(to),
      consultDuration: 15,
      consultBuffer: 0,
      isActive: true,
      facility: facilityOf(origin, hospital),
    })),
  );

/** Colleagues of the same speciality in the same town. */
const teamOf = (doctor: Doctor) =>
  doctor.number % 3 === 0
    ? doctors
        .filter(
          (other) =>
            other !== doctor &&
            other.speciality === doctor.speciality &&
            other.hospital.place.city === doctor.hospital.place.city,
        )
        .slice(0, 4)
    : [];

/** Some doctors of a hospital also work at the clinic of its town. */
const placesOf = ({ number, hospital }: Doctor) => [
  hospital,
  ...hospitals.filter(
    ({ type, place }) =>
      number % 5 === 0 &&
      !hospital.isPartner &&
      hospital.type === 'HOSPITAL' &&
      type === 'CLINIC' &&
      place.city === hospital.place.city,
  ),
];

const nextSlots = (doctor: Doctor) => ({
  onlineSlot: momentText(nextSlot(doctor, 'ONLINE')),
  physicalSlot: momentText(nextSlot(doctor, 'PHYSICAL')),
});

const titles = (doctor: Doctor) => ({
  // A doctor on duty round the clock has a time within minutes.
  AVAILABLE_NOW: doctor.shifts.some(({ from, to }) => to - from === 24) ? 'Available now' : '',
  CONSULT_NOW: '',
  DOCTOR_OF_HOUR: isOfTheHour(doctor) ? 'Doctor of the Hour!' : '',
});
const buttons = ({ hasHospitalCalendar }: Doctor) => ({
  ONLINE: 'Book Video Consult',
  // A hospital with a system of its own names its visits itself.
  PHYSICAL: hasHospitalCalendar ? 'Book at Hospital' : 'Book Hospital Visit',
  DEFAULT: 'Book Appointment',
});

/** What every answer that holds a doctor gives. Costly parts are worked out only when they are asked for. */
export function doctorRecord(origin: string, doctor: Doctor) {
  const { speciality, hospital, fees, byRequest, languages } = doctor;
  // Some have never sent a photo.
  const photoUrl = doctor.number % 25 === 24 ? null : portraitOf(origin, doctor);
  // Remainders of doctor.number bring variety among the doctors. Number 49 has no photo (49 % 25
  // is 24) and no badge (49 % 10 is 9), is doctor of the hour from 9 to 10 (49 % 40 is 9) and has
  // no team (49 % 3 is 1).
  return {
    id: doctor.id,
    salutation: 'Dr.',
    firstName: doctor.firstName,
    lastName: doctor.lastName,
    fullName: `${doctor.firstName} ${doctor.lastName}`,
    displayName: doctor.name,
    doctorType: doctor.type,
    gender: doctor.gender,
    dateOfBirth: null,
    specialty: specialityRecord(origin, speciality),
    specialization: speciality.singular,
    qualification: doctor.qualification,
    registrationNumber: `MC-${10_000 + doctor.number}`,
    experience: doctor.experience,
    awards: doctor.awards,
    languages: languages.join(','),
    photoUrl,
    thumbnailUrl: photoUrl,
    // The application has a badge of its own for those without one.
    doctorBrandImage:
      doctor.number % 10 === 9 ? null : pictureAddress(origin, 'badge', 'hospital', brands[doctor.type]),
    profile_deeplink: `vudovuderovozi://doctor?${doctor.id}`,
    isActive: true,
    onlineStatus: 'ONLINE',
    doctorsOfTheHourStatus: isOfTheHour(doctor),
    mobileNumber: secretaryOf(doctor).mobileNumber,
    streetLine1: hospital.street,
    streetLine2: hospital.district,
    city: hospital.place.city,
    state: hospital.place.state,
    zip: hospital.place.pincode,
    country: 'India',
    doctorHospital: placesOf(doctor).map((place) => ({ facility: facilityOf(origin, place) })),
    availableModes: [modeOf(doctor)],
    allowBookingRequest: byRequest.includes('PHYSICAL'),
    allowBookingRequestForOnline: byRequest.includes('ONLINE'),
    consultHours: () => consultHours(origin, doctor),
    // Searching for slots is put off until this is called; listedDoctor replaces the function with
    // finished values.
    doctorNextAvailSlots: () => nextSlots(doctor),
    availabilityTitle: titles(doctor),
    doctorCardActiveCTA: buttons(doctor),
    isDelayExpected: doctor.delay > 0,
    delayTime: doctor.delay,
    chatDays: doctor.chatDays,
    skipAutoQuestions: doctor.skipsQuestions,
    isJdAllowed: doctor.hasJuniors,
    tessaroSync: doctor.hasHospitalCalendar,
    onlineConsultationFees: fees.ONLINE,
    physicalConsultationFees: fees.PHYSICAL,
    doctorPricing: pricing(doctor),
    doctorSecretary: { secretary: secretaryOf(doctor) },
    // Has to stay a function. Each colleague gets a full record with a team of its own, and two
    // colleagues can be in each other's team, so building it at once could recurse without end.
    starTeam: () =>
      teamOf(doctor).map((other) => ({ associatedDoctor: doctorRecord(origin, other), isActive: true })),
  };
}

/** The record of a doctor in lists, whole, as it also travels without sub-fields. */
export function listedDoctor(origin: string, doctor: Doctor, mode?: Mode) {
  const { speciality, hospital, fees } = doctor;
  // Takes out two of the functions, which would be lost in a record sent whole as plain data, and
  // the secretary. The third, doctorNextAvailSlots, is overwritten below.
  const {
    consultHours: _hours,
    starTeam: _team,
    doctorSecretary: _secretary,
    ...record
  } = doctorRecord(origin, doctor);
  const slots = nextSlots(doctor);
  // A request for PHYSICAL gets the hospital slot or none. Any other request prefers the online
  // slot and falls back to the hospital.
  const slot = mode === 'PHYSICAL' ? slots.physicalSlot : (slots.onlineSlot ?? slots.physicalSlot);
  // The spread comes first so that the fields after it win: languages becomes a list instead of
  // joined text, and the slots become values. Minutes are rounded up, so a slot 12.2 minutes away
  // gives 13; without a slot the empty value is passed on.
  return {
    ...record,
    languages: doctor.languages,
    consultMode: modeOf(doctor),
    specialtyId: speciality.id,
    specialtydisplayName: speciality.singular,
    specialistSingularTerm: speciality.singular,
    specialistPluralTerm: speciality.plural,
    doctorfacility: `${hospital.name}, ${hospital.place.city}`,
    doctorfacilityId: hospital.id,
    doctorfacilityCity: hospital.place.city,
    fee: doctor.modes.includes('ONLINE') ? fees.ONLINE : fees.PHYSICAL,
    doctorNextAvailSlots: slots,
    slot,
    earliestSlotInMinutes: slot && Math.ceil((Date.parse(slot) - Date.now()) / MINUTE),
  };
}

export function getDoctorDetailsById(_: unknown, { id }: { id: string }, context: Context) {
  const doctor = findDoctor(id);
  // An id that is not found gives null, not a refusal.
  return doctor ? doctorRecord(originOf(context), doctor) : null;
}
