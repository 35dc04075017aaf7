import type { Appointment } from '../../consultations/appointments.ts';

export type Input = { text?: string; minutes?: number; kind?: string; duration?: string };

/** Something that the doctor's side can do. */
type Step = {
  label: string;
  /** The statuses in which an appointment allows it. */
  during: Appointment['status'][];
  /** What it needs to be told, and an example. */
  asks?: { name: 'text' | 'minutes'; example: string };
  /** The root address under which the patient reaches the back end is `origin`. */
  take: (appointment: Appointment, input: Input, origin: string) => void;
};

export type Steps = Record<string, Step>;
