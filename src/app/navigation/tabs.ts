import { hasScreen } from '@/app/registry';
import { AppRoutes } from '@/common/routes';

const tabs: string[] = [
  AppRoutes.HOME,
  AppRoutes.ConsultHomeScreen,
  AppRoutes.MEDICINES,
  AppRoutes.TESTS,
  AppRoutes.HEALTH_RECORDS,
];

/** Whether a name can only be reached inside the tab bar. "APPOINTMENTS" is a screen of the stack as well. */
export const isTabOnly = (name: string) => tabs.includes(name) && !hasScreen(name);

/** The parameters that make the tab bar show one of its tabs, drawn already or not. */
export const showTab = (screen: string, params?: object) => ({ screen, params });
