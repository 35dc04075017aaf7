import { settings } from '@/config/settings';
import { isIos } from '@/platform/logging';

/** Where a newer version of the application is to be had. */
export const storePage = () => (isIos() ? settings.pages.appStore : settings.pages.playStore);
