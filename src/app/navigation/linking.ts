import {
  findFocusedRoute,
  getStateFromPath,
  type LinkingOptions,
  type ParamListBase,
} from '@react-navigation/native';
import { Linking } from 'react-native';
import { getRoutePath } from '@/app/links/routePath';
import { AppRoutes } from '@/app/routes';
import { settings } from '@/config/settings';

const { site, pharmacySite, attributionLinks } = settings.hosts;
const { HELPDESK_EMAIL: _contact, TabBar, HOME, MEDICINES, TESTS, HEALTH_RECORDS, ...others } = AppRoutes;

const pathWords = (names: string[]) => Object.fromEntries(names.map((name) => [name, name]));

const tabBarPaths: object = { path: TabBar, screens: pathWords([HOME, MEDICINES, TESTS, HEALTH_RECORDS]) };

/** Links that the navigator follows by itself. A screen's path word is its route name. */
export const linking: LinkingOptions<ParamListBase> = {
  prefixes: ['vudovuderovozi://', `${pharmacySite}/`, `${site}/`, `${attributionLinks}/`],
  config: { screens: { ...pathWords(Object.values(others)), [TabBar]: tabBarPaths } },
  getStateFromPath: (path, options) => getStateFromPath(getRoutePath(path.toLowerCase()), options),
  // A browser shows where the user is and keeps to itself what the screen was given.
  getPathFromState: (state) => `/${encodeURIComponent(findFocusedRoute(state)?.name ?? '')}`,
  getInitialURL: () => Linking.getInitialURL(),
  subscribe: (listener) => {
    const subscription = Linking.addEventListener('url', ({ url }) => {
      if (!url.includes(new URL(attributionLinks).host)) listener(url);
    });
    return () => subscription.remove();
  },
};
