import type { Booking } from '../confirmation/model';

/** Without a patient the selected one is registered. */
export type RegistrationParams = { patient?: Booking['patient_info'] };
