import type { RouteEntry } from '@/common/pubSubTypes';
import { AppRoutes } from '@/common/routes';
import { goTo } from '@/helpers/goTo';

type Params = Record<string, unknown>;

/** Home, in place of what is open. */
export const leadHome = (params: Params = { isDeeplink: true }) => goTo({ name: AppRoutes.TabBar, params });

/** Leaves the user where they are; home opens for one who just came in. */
export const stayHere = () => goTo({ needsTabBar: true });

/** Tells the developer what is missing, and the user nothing. */
export function leadHomeInsteadOf(name: string) {
  if (__DEV__) console.warn(`A link leads to ${name}, which is not there yet.`);
  leadHome();
}

/** Opens a route on top of what is open. */
export const send = (name: string, params: Params = {}) => goTo({ name, params, needsTabBar: true });

/** Opens several routes in place of what is open; the user sees the last. */
export const openStack = (routes: RouteEntry[]) => goTo(routes);

/** Opens a route above the tab bar alone, or, from a deal page, on top of that page. */
export function openLinkedRoute(name: string, params: Params = {}, source?: string) {
  if (source === 'Deal') return send(name, params);
  const tabBar = { comingFromLink: true, isDeeplink: true, name };
  openStack([
    { name: AppRoutes.TabBar, params: tabBar },
    { name, params },
  ]);
}
