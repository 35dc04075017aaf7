import { AppConfig } from '@/config/AppConfig';
import { AppRoutes } from '@/common/routes';

/** The tab on which the tab bar opens. The operator's settings may name another, in letters of any case. */
export const landingPage = () => AppConfig.Configuration.APP_LANDING_PAGE.toUpperCase() || AppRoutes.HOME;
