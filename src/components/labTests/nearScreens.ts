import { AppRoutes } from '@/common/routes';
import { along } from '@/common/screenEntry';

/** The screens that home leads to. */
export const nearScreens = {
  [AppRoutes.Tests]: async () =>
    (await along(import('./home/Tests'), import('./home/sections/HomeSections'))).Tests,
};
