import { AppRoutes } from '@/common/routes';
import { screensOf } from '@/common/screenEntry';

export const names = [AppRoutes.HomeScreen, AppRoutes.CovidScan, AppRoutes.DealPageWebView] as const;

export const homeRoutes = screensOf(names, () => import('./screens'));
