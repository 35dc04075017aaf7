import { AppRoutes } from '@/common/routes';
import { screensOf } from '@/common/screenEntry';

export const names = [
  AppRoutes.WelvioWebView,
  AppRoutes.PatientSelectionScreen,
  AppRoutes.DataEntryScreen,
  AppRoutes.OldUserSubmitScreen,
] as const;

export const programmesRoutes = screensOf(names, () => import('./screens'));
