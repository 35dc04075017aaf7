import { AppRoutes } from '@/common/routes';
import type { Screens } from '@/common/screenEntry';
import type { names } from './routes';

export const screens: Screens<typeof names> = {
  [AppRoutes.AddRecord]: async () => (await import('./form/AddRecord')).AddRecord,
  [AppRoutes.AddMultiTestRecord]: async () => (await import('./form/AddRecord')).AddMultiTestRecord,
  [AppRoutes.BillScreen]: async () => (await import('./lists/Records')).BillScreen,
  [AppRoutes.HospitalizationScreen]: async () => (await import('./lists/Records')).HospitalizationScreen,
  [AppRoutes.InsuranceScreen]: async () => (await import('./lists/Records')).InsuranceScreen,
};
