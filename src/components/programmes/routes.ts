/*
 * Lists the programme routes and the parameters each takes, so that navigation is typed here while
 * the screens load later. The parameter types come through type-only imports, which vanish at run
 * time, so reading this table pulls in no screen.
 */
import { AppRoutes } from '@/common/routes';
import { screensOf, takes, type Declared } from '@/common/screenEntry';
import type { OldUserSubmitScreenParams } from './glucose/form/useReadingForm';
import type { LandingParams } from './glucose/landing/params';
import type { SummaryScreenParams } from './glucose/summary/SummaryScreen';
import type { SymptomSelectionParams } from './symptoms/search/useSymptomSelection';
import type { WelvioParams } from './welvio/WelvioWebView';

export const routes = {
  [AppRoutes.WelvioWebView]: takes<WelvioParams | undefined>(),
  [AppRoutes.DTLandingScreen]: takes<LandingParams | undefined>(),
  [AppRoutes.PatientSelectionScreen]: takes(),
  [AppRoutes.DataEntryScreen]: takes(),
  [AppRoutes.OldUserSubmitScreen]: takes<OldUserSubmitScreenParams | undefined>(),
  [AppRoutes.SummaryScreen]: takes<SummaryScreenParams>(),
  [AppRoutes.SymptomTracker]: takes(),
  [AppRoutes.SymptomSelection]: takes<SymptomSelectionParams | undefined>(),
  [AppRoutes.ProgramScreen]: takes(),
};

declare module '@/common/navigation' {
  // Merging into the shared interface makes these routes known to code that uses RouteParams.
  interface RouteParams extends Declared<typeof routes> {}
}

/**
 * The import sits inside a function, so the module of screens is not loaded until it is called.
 */
export const programmesRoutes = screensOf(routes, () => import('./screens'));
