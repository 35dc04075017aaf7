/*
 * Maps each home route to a function that imports its screen when called, which keeps the pages
 * out of the initial load. `Screens<typeof routes>` ties the table to the declared routes.
 */
import { AppRoutes } from '@/common/routes';
import type { Screens } from '@/common/screenEntry';
import type { routes } from './routes';

export const screens: Screens<typeof routes> = {
  [AppRoutes.HomeScreen]: async () => (await import('./HomeScreen')).HomeScreen,
  [AppRoutes.MedAndTestCart]: async () => (await import('./cartChooser/MedAndTestCart')).MedAndTestCart,
  [AppRoutes.CovidScan]: async () => (await import('./web/CovidScan')).CovidScan,
  [AppRoutes.DealPageWebView]: async () => (await import('./web/DealPageWebView')).DealPageWebView,
};
