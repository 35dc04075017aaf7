/*
 * Gives each route of this folder a loader that imports the component's module only when called,
 * so listing a screen does not load it.
 */
import { AppRoutes } from '@/common/routes';
import type { Screens } from '@/common/screenEntry';
import type { routes } from './routes';

export const screens: Screens<typeof routes> = {
  [AppRoutes.ImageSliderScreen]: async () => (await import('./ImageSliderScreen')).ImageSliderScreen,
  [AppRoutes.RenderPdf]: async () => (await import('./RenderPdf')).RenderPdf,
};
