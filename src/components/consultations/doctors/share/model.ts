/*
 * Turns a doctor record into text for sharing, and the record's consult modes into two flags.
 * `recommendation` builds its sentence from `locationOf` and `specialityOf`, and each missing
 * value ends as empty text.
 */
import type { DoctorRecord, Mode } from '@/helpers/consultations/doctorRecord';

type SharedDoctor = { doctor: DoctorRecord; isProfile?: boolean };

/**
 * `||` rather than `??` lets an empty display name fall through to the specialty's name as well.
 */
export const specialityOf = (doctor: DoctorRecord) =>
  (doctor.specialtydisplayName || doctor.specialty?.name || '').toUpperCase();

export function locationOf({ doctor, isProfile }: SharedDoctor) {
  if (!isProfile) return doctor.doctorfacility ?? '';
  const hospital = doctor.doctorHospital?.[0]?.facility;
  return (hospital?.name ? `${hospital.name}, ` : '') + (hospital?.city ?? '');
}

export function recommendation(shared: SharedDoctor) {
  const { displayName, gender } = shared.doctor;
  const name = displayName ?? '';
  const location = locationOf(shared);
  const pronoun = gender && (gender === 'FEMALE' ? 'her' : 'him');
  return (
    `${name} ${location && `from ${location}`} is one of the top ${specialityOf(shared.doctor)} doctors in the country. \n\n` +
    `I strongly recommend ${pronoun || ''} for any relevant health issues!\n\n` +
    `You can easily consult with ${name} online over Velorahub App and Website.`
  );
}

export function offeredModes(available?: Mode | readonly (string | null)[] | null) {
  // A bare 'ONLINE' becomes ['ONLINE'], so `includes` compares whole entries and not parts of a
  // string; null and undefined give an empty list, hence two false flags.
  const modes: readonly (string | null)[] = typeof available === 'string' ? [available] : (available ?? []);
  const isOffered = (mode: Mode) => modes.includes(mode) || modes.includes('BOTH');
  return { isOnline: isOffered('ONLINE'), isPhysical: isOffered('PHYSICAL') };
}
