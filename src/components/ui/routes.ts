import { AppRoutes } from '@/common/routes';
import { screensOf } from '@/common/screenEntry';

export const names = [AppRoutes.ImageSliderScreen, AppRoutes.RenderPdf] as const;

export const sharedRoutes = screensOf(names, () => import('./screens'));
