import { createListeners } from './listeners';

/** With this the back end refuses whatever is asked for a patient who is not in the family, such as one who was deleted. */
export const PATIENT_GONE = 'INVALID_PATIENT_ID';

const listeners = createListeners();
export const tellPatientGone = listeners.tell;
export const onPatientGone = listeners.add;
