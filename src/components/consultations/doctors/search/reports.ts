import type { Reader } from '@/components/shared/booking/useReader';
import type { DoctorRecord } from '@/helpers/consultations/doctorRecord';
import type { Found, Speciality } from './model';

export type Bucket = 'Speciality' | 'Doctor' | 'Procedure' | 'Symptoms';

export type Search = { text: string; found: Found; foundNothing?: boolean };

/** The events of a search. Each page with a search has its own. */
export type SearchReports = {
  /** The page in the lines of the log. */
  logTag: string;
  /** What an answer that cannot be read is logged as. */
  issue: string;
  started: (reader: Reader, text: string) => void;
  answered: (reader: Reader, search: Search) => void;
  /** The user has left the field with a text in it. */
  left: (reader: Reader, search: Search) => void;
  pressedSpeciality: (reader: Reader, speciality: Speciality, search: Search) => void;
  pressedDoctor: (reader: Reader, doctor: DoctorRecord, search: Search) => void;
  pressedResult: (reader: Reader, name: unknown, bucket: Bucket, search: Search) => void;
  /** The user has chosen a place, for a speciality or in general. */
  pickedPlace: (
    reader: Reader,
    speciality: Partial<Speciality>,
    placeName: string,
    isOnline: boolean,
  ) => void;
  /** The symptom checker was opened from below the symptoms found. */
  trackedSymptoms: (reader: Reader) => void;
};
