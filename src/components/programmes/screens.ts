/*
 * Pairs each programme route with a function that imports its screen on demand and resolves to the
 * component. Calling one entry loads that screen's module and what it imports, not the other
 * screens; a repeated call gets the module already loaded.
 */
import { AppRoutes } from '@/common/routes';
import type { Screens } from '@/common/screenEntry';
import type { routes } from './routes';

/**
 * The annotation checks this table against the routes, so change both together.
 */
export const screens: Screens<typeof routes> = {
  [AppRoutes.DTLandingScreen]: async () =>
    (await import('./glucose/landing/DTLandingScreen')).DTLandingScreen,
  [AppRoutes.PatientSelectionScreen]: async () =>
    (await import('./glucose/patient/PatientSelectionScreen')).PatientSelectionScreen,
  [AppRoutes.DataEntryScreen]: async () =>
    (await import('./glucose/questions/DataEntryScreen')).DataEntryScreen,
  [AppRoutes.OldUserSubmitScreen]: async () =>
    (await import('./glucose/form/OldUserSubmitScreen')).OldUserSubmitScreen,
  [AppRoutes.SummaryScreen]: async () => (await import('./glucose/summary/SummaryScreen')).SummaryScreen,
  [AppRoutes.ProgramScreen]: async () => (await import('./glucose/summary/ProgramScreen')).ProgramScreen,
  [AppRoutes.SymptomTracker]: async () => (await import('./symptoms/tracker/SymptomTracker')).SymptomTracker,
  [AppRoutes.SymptomSelection]: async () =>
    (await import('./symptoms/search/SymptomSelection')).SymptomSelection,
  [AppRoutes.WelvioWebView]: async () => (await import('./welvio/WelvioWebView')).WelvioWebView,
};
