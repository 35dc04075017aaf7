import { AppRoutes } from '@/common/routes';
import { screensOf } from '@/common/screenEntry';

export const names = [
  AppRoutes.WelvioWebView,
  AppRoutes.DTLandingScreen,
  AppRoutes.PatientSelectionScreen,
  AppRoutes.DataEntryScreen,
  AppRoutes.OldUserSubmitScreen,
  AppRoutes.SummaryScreen,
  AppRoutes.SymptomTracker,
  AppRoutes.SymptomSelection,
  AppRoutes.ProgramScreen,
] as const;

export const programmesRoutes = screensOf(names, () => import('./screens'));
