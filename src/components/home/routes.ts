/*
 * Declares the home routes with the parameters they take and joins them to their screens. The type
 * of `routes` also extends the navigation's `RouteParams` and types the table of screens.
 */
import { AppRoutes } from '@/common/routes';
import { screensOf, takes, type Declared } from '@/common/screenEntry';
import type { HomeParams } from '@/components/shared/homePages/types';
import type { CovidScanParams } from './web/CovidScan';
import type { DealPageParams } from './web/useDealPage';

export const routes = {
  [AppRoutes.HomeScreen]: takes<HomeParams | undefined>(),
  [AppRoutes.MedAndTestCart]: takes(),
  [AppRoutes.CovidScan]: takes<CovidScanParams | undefined>(),
  [AppRoutes.DealPageWebView]: takes<DealPageParams | undefined>(),
};

declare module '@/common/navigation' {
  interface RouteParams extends Declared<typeof routes> {}
}

/**
 * The import sits inside a function, so `./screens` is not loaded until that is called.
 */
export const homeRoutes = screensOf(routes, () => import('./screens'));
