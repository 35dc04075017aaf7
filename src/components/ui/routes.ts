/*
 * Ties two route names to the parameters their screens take and adds those types to the
 * application's RouteParams. The import of ./screens sits inside a function, so that module loads
 * only once the function is called.
 */
import { AppRoutes } from '@/common/routes';
import { screensOf, takes, type Declared } from '@/common/screenEntry';
import type { ImageSliderParams } from './ImageSliderScreen';
import type { RenderPdfProps } from './RenderPdf';

export const routes = {
  [AppRoutes.ImageSliderScreen]: takes<ImageSliderParams>(),
  [AppRoutes.RenderPdf]: takes<Partial<RenderPdfProps> | undefined>(),
};

declare module '@/common/navigation' {
  interface RouteParams extends Declared<typeof routes> {}
}

export const sharedRoutes = screensOf(routes, () => import('./screens'));
