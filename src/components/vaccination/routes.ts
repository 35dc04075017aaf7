/*
 * Lists which params each vaccination screen takes. This one table serves both the types of the
 * navigation and the making of the screens.
 */
import { AppRoutes } from '@/common/routes';
import { screensOf, takes, type Declared } from '@/common/screenEntry';
import type { VaccineBookingParams } from './booking/params';
import type { ConfirmationParams } from './confirmation/params';
import type { BookedVaccineParams } from './list/params';
import type { RegistrationParams } from './registration/params';

export const routes = {
  [AppRoutes.BookedVaccineScreen]: takes<BookedVaccineParams | undefined>(),
  [AppRoutes.VaccineTermsAndConditions]: takes<BookedVaccineParams | undefined>(),
  [AppRoutes.VaccineBookingScreen]: takes<VaccineBookingParams | undefined>(),
  [AppRoutes.VaccineBookingConfirmationScreen]: takes<ConfirmationParams | undefined>(),
  [AppRoutes.CowinRegistration]: takes<RegistrationParams | undefined>(),
};

/**
 * Merges the table into the app's RouteParams, so a route added above is known to the navigation
 * types without a change here.
 */
declare module '@/common/navigation' {
  interface RouteParams extends Declared<typeof routes> {}
}

/**
 * The import stands in a function, so the screens are not loaded along with this module.
 */
export const vaccinationRoutes = screensOf(routes, () => import('./screens'));
