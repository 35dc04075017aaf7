/*
 * Maps routes to loaders that import nothing until called. Each then starts loading a screen and a
 * second module together, and yields the screen component.
 */
import { AppRoutes } from '@/common/routes';
import { along } from '@/common/screenEntry';

/** The screens that home leads to. */
export const nearScreens = {
  [AppRoutes.ConsultHomeScreen]: async () =>
    (await along(import('./home/screen/ConsultHomeScreen'), import('./home/screen/TabbedSections')))
      .ConsultHomeScreen,
  [AppRoutes.DoctorSearchListing]: async () =>
    (await along(import('./doctors/listing/DoctorSearchListing'), import('./doctors/listing/ListContent')))
      .DoctorSearchListing,
};
