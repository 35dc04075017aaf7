import { AppRoutes } from '@/common/routes';
import type { Screens } from '@/common/screenEntry';
import type { names } from './routes';

export const screens: Screens<typeof names> = {
  [AppRoutes.WelvioWebView]: async () => (await import('./welvio/WelvioWebView')).WelvioWebView,
};
