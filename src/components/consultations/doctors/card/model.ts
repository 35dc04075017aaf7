/*
 * Decides what a doctor card offers: the booking buttons, the free times above them, and the
 * doctor's languages as a clean list. Buttons and times both weigh the mode on offer against
 * requestMode, and both put online before the visit, so that each time lands over its own button.
 * Everything is computed from the record without side effects.
 */
import { consultation } from '@/config/strings/consultations';
import { offeredMode, requestMode, type DoctorRecord, type Mode } from '@/helpers/consultations/doctorRecord';

/**
 * The mode is never 'BOTH', since a button books one way. isRequest tells the press handler to ask
 * for an appointment instead of opening the slots.
 */
export type BookingButton = {
  mode: Exclude<Mode, 'BOTH'>;
  isRequest: boolean;
  title: string;
  icon: 'video' | 'hospital' | 'request';
  look: 'golden' | 'light' | 'dark';
};

/** A button for each way to consult; a single one for a doctor who takes appointments by request only. */
export function bookingButtons(doctor: DoctorRecord, available = offeredMode(doctor)): BookingButton[] {
  const byRequest = requestMode(doctor);
  const titles = doctor.doctorCardActiveCTA;
  // Both buttons are built up front and the returns below pick from them. A title from the record
  // replaces the default only while the button books directly.
  const online: BookingButton =
    byRequest === 'ONLINE' || byRequest === 'BOTH'
      ? {
          mode: 'ONLINE',
          isRequest: true,
          title: consultation.reqOnlineConsult,
          icon: 'video',
          look: 'light',
        }
      : {
          mode: 'ONLINE',
          isRequest: false,
          title: titles?.ONLINE || 'Book Video Consult',
          icon: 'video',
          look: 'golden',
        };
  const visit: BookingButton =
    byRequest === 'PHYSICAL' || byRequest === 'BOTH'
      ? {
          mode: 'PHYSICAL',
          isRequest: true,
          title: consultation.reqHospitalVisit,
          icon: 'hospital',
          look: 'light',
        }
      : {
          mode: 'PHYSICAL',
          isRequest: false,
          title: titles?.PHYSICAL || 'Book Hospital Visit',
          icon: 'hospital',
          look: 'dark',
        };

  // The pair survives a request for just one way: with byRequest 'PHYSICAL' it is a golden video
  // button beside a light visit request.
  if (available === 'BOTH' && byRequest !== 'BOTH') return [online, visit];
  // One request stands for both ways, so it reuses the online button and carries the mode
  // 'ONLINE'.
  if (byRequest === 'BOTH') return [{ ...online, title: consultation.reqAppointment, icon: 'request' }];
  // A single way is on offer from here on, and a request mode picks the button ahead of that
  // offer.
  if (byRequest) return [{ ...(byRequest === 'ONLINE' ? online : visit), icon: 'request' }];
  // Alone on the card, the visit button is light instead of the dark it has beside the video
  // button.
  return [available === 'PHYSICAL' ? { ...visit, look: 'light' } : online];
}

/**
 * The time may be missing; the entry is kept all the same, and the card then shows a fallback
 * text.
 */
export type NextSlot = { mode: BookingButton['mode']; time?: string | null };

/** The next free times on the card; none for a doctor who takes visits by request. */
export function nextSlots(doctor: DoctorRecord, available = offeredMode(doctor)): NextSlot[] {
  const byRequest = requestMode(doctor);
  if (byRequest === 'PHYSICAL' || byRequest === 'BOTH') return [];
  const online: NextSlot = { mode: 'ONLINE', time: doctor.doctorNextAvailSlots?.onlineSlot };
  const visit: NextSlot = { mode: 'PHYSICAL', time: doctor.doctorNextAvailSlots?.physicalSlot };
  if (available === 'BOTH') return [online, visit];
  return [available === 'PHYSICAL' ? visit : online];
}

/**
 * Accepts a comma-separated string or a list: 'English, Hindi,' gives English and Hindi, with
 * spaces trimmed and the empty last part dropped. No languages give an empty list.
 */
export const languagesOf = ({ languages }: DoctorRecord) =>
  (typeof languages === 'string' ? languages.split(',') : (languages ?? []))
    .map((language) => language.trim())
    .filter(Boolean);
