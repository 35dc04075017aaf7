import { AppRoutes } from '@/common/routes';
import { along, type Screens } from '@/common/screenEntry';
import type { routes } from './routes';

/** The screens that home leads to. */
export const nearScreens = {
  [AppRoutes.Tests]: async () =>
    (await along(import('./home/Tests'), import('./home/sections/HomeSections'))).Tests,
} satisfies Partial<Screens<typeof routes>>;
