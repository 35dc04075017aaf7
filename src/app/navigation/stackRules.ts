import type { NavigationAction, NavigationState, Router } from '@react-navigation/native';
import { AppRoutes } from '@/common/routes';
import { isTabOnly, showTab } from './tabs';

type Target = { name: string; params?: object; pop?: boolean };

/** Each web page is a screen of its own: the terms of a payment must not lead back to the page that it began on. */
const webPages = {
  [AppRoutes.CommonWebView]: ({ params }: { params?: { url?: string } }) => params?.url,
};

/**
 * How `navigate` moves on the application's one stack, whoever calls it: a route that is open further
 * down is gone back to instead of opened twice, and a tab is reached through the tab bar.
 */
export function stackRules<State extends NavigationState, Action extends NavigationAction>(
  original: Router<State, Action>,
): Partial<Router<State, Action>> {
  return {
    getStateForAction(state, action, options) {
      if (action.type !== 'NAVIGATE') return original.getStateForAction(state, action, options);
      const target = action.payload as Target;
      const route = isTabOnly(target.name)
        ? { name: AppRoutes.TabBar, params: showTab(target.name, target.params) }
        : target;
      return original.getStateForAction(
        state,
        { ...action, payload: { ...route, pop: target.pop ?? true } },
        { ...options, routeGetIdList: { ...options.routeGetIdList, ...webPages } },
      );
    },
  };
}
