import { AppConfig } from '@/config/AppConfig';
import { AppRoutes } from '@/common/routes';

/** The tab on which the tab bar opens. The operator's settings may name another. */
export const landingPage = () => AppConfig.Configuration.APP_LANDING_PAGE || AppRoutes.HOME;
