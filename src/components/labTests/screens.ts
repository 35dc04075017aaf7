import { AppRoutes } from '@/common/routes';
import type { Screens } from '@/common/screenEntry';
import type { names } from './routes';

export const screens: Screens<typeof names> = {
  [AppRoutes.Tests]: async () => (await import('./home/Tests')).Tests,
  [AppRoutes.MedAndTestCart]: async () => (await import('./cartChooser/MedAndTestCart')).MedAndTestCart,
  [AppRoutes.EmptyTestsCart]: async () => (await import('./emptyCart/EmptyTestsCart')).EmptyTestsCart,
  [AppRoutes.TestPdfRender]: async () => (await import('./report/TestPdfRender')).TestPdfRender,
  [AppRoutes.SearchTestScene]: async () => (await import('./search/SearchTestScene')).SearchTestScene,
  [AppRoutes.TestCartPage]: async () => (await import('./oneTap/OneTapBooking')).OneTapBooking,
};
