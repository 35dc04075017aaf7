/*
 * Maps each vaccination route to a function that imports its screen module only when called, so a
 * screen's code is not loaded with this table; the keys are typed against the section's route
 * table.
 */
import type { Screens } from '@/common/screenEntry';
import type { routes } from './routes';

export const screens: Screens<typeof routes> = {
  BookedVaccineScreen: async () => (await import('./list/BookedVaccineScreen')).BookedVaccineScreen,
  VaccineTermsAndConditions: async () =>
    (await import('./list/VaccineTermsAndConditions')).VaccineTermsAndConditions,
  VaccineBookingScreen: async () => (await import('./booking/VaccineBookingScreen')).VaccineBookingScreen,
  VaccineBookingConfirmationScreen: async () =>
    (await import('./confirmation/VaccineBookingConfirmationScreen')).VaccineBookingConfirmationScreen,
  CowinRegistration: async () =>
    (await import('./registration/CowinRegistrationScreen')).CowinRegistrationScreen,
};
