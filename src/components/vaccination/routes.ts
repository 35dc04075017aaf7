import { AppRoutes } from '@/common/routes';
import { screensOf } from '@/common/screenEntry';

export const names = [
  AppRoutes.BookedVaccineScreen,
  AppRoutes.VaccineTermsAndConditions,
  AppRoutes.VaccineBookingScreen,
  AppRoutes.VaccineBookingConfirmationScreen,
  AppRoutes.CowinRegistration,
] as const;

export const vaccinationRoutes = screensOf(names, () => import('./screens'));
