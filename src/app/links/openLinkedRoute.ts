import type { Destination, Given, ParamsOf, ScreenName } from '@/common/navigation';
import { PubSubTypes, type NavigationRequest } from '@/common/pubSubTypes';
import { AppRoutes } from '@/common/routes';
import { goTo } from '@/helpers/goTo';
import { publish } from '@/platform/bus';

const ask = (request: NavigationRequest) => publish(PubSubTypes.Navigation, request);

/** Opens home in place of all open screens. */
export const leadHome = (params: ParamsOf<typeof AppRoutes.TabBar> = { isDeeplink: true }) =>
  goTo({ name: AppRoutes.TabBar, params });

/** Leaves the user where they are, but opens home if the application has only just started. */
export const stayHere = () => ask({ needsTabBar: true });

/** Opens a route on top of the open screens. */
export const send = <Name extends ScreenName>(name: Name, ...[params]: Given<Name>) =>
  ask({ name, params: params ?? {}, needsTabBar: true });

/** Opens several routes in place of all open screens; the user sees the last. */
export const openStack = (routes: Destination[]) => goTo(routes);

/** Opens a route above the tab bar alone, or for a link on a deal page on top of that page. */
export function openLinkedRoute<Name extends ScreenName>(
  name: Name,
  ...[params, source]: Given<Name, [source: string]>
) {
  if (source === 'Deal') return ask({ name, params: params ?? {}, needsTabBar: true });
  const tabBar = { comingFromLink: true, isDeeplink: true, name };
  ask([
    { name: AppRoutes.TabBar, params: tabBar },
    { name, params: params ?? {} },
  ]);
}
