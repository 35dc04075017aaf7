/*
 * Turns one request into one change of the stack, and reports errors instead of throwing them. An
 * array of routes becomes the whole stack, with its last entry in front. A single request runs
 * through `openRoute`, where the order of the tests matters: the tab bar, the landing page and
 * "back" are settled first, and only then is it decided whether the screen replaces the stack or
 * is moved to with `navigate`.
 */
import type { NavigationContainerRef, ParamListBase } from '@react-navigation/native';
import { landingPage } from '@/config/landingPage';
import { PubSubTypes, type NavigationRequest, type RouteEntry } from '@/common/pubSubTypes';
import { AppRoutes } from '@/common/routes';
import { CommonBugFender, isAndroid } from '@/platform/logging';
import { exitApp } from '@/platform/back';
import { isTabOnly, showTab } from './tabs';

type NavigationHandle = Pick<
  NavigationContainerRef<ParamListBase>,
  'getCurrentRoute' | 'getRootState' | 'canGoBack' | 'goBack' | 'navigate' | 'resetRoot'
>;

/** Carries out a request that came over the bus. One that fails leaves the stack as it was. */
export function navigateByMessage(handle: NavigationHandle, request: NavigationRequest) {
  try {
    if (Array.isArray(request)) reset(handle, request, request.length - 1);
    else openRoute(handle, request);
  } catch (error) {
    void CommonBugFender('navigation go to route error', error);
  }
}

function resetToTabBar(handle: NavigationHandle, params: object = {}) {
  try {
    reset(handle, [{ name: AppRoutes.TabBar, params }], 0);
  } catch (error) {
    void CommonBugFender('navigation error', error);
  }
}

const reset = (handle: NavigationHandle, routes: RouteEntry[], index: number) =>
  handle.resetRoot({ index, routes });

function openRoute(handle: NavigationHandle, request: Exclude<NavigationRequest, RouteEntry[]>) {
  // A null request ends as one without a name, which leads to the tab bar.
  const { name, params = {}, type, isReset, index = 0, needsTabBar } = request ?? {};
  if (needsTabBar && !name && hasTabBar(handle)) return;
  if (!name || name === AppRoutes.TabBar || name === landingPage()) return resetToTabBar(handle, params);

  if (name === PubSubTypes.Back) return goBack(handle);

  const isLabTestHome = name.toLowerCase() === 'tests';
  // With `needsTabBar` it only counts whether a tab bar is in the stack already; the start-up
  // screen is not looked at.
  const isFirst = needsTabBar ? !hasTabBar(handle) : !isReset && isStarting(handle);
  const isOnTabBar = isLabTestHome || type === PubSubTypes.Clear || isFirst;
  // Below, `index || 1` turns the default 0 into 1, so that of [TabBar, screen] the screen is in
  // front.
  if (isTabOnly(name) && (isOnTabBar || isReset))
    resetToTabBar(handle, { ...params, ...showTab(name, params) });
  else if (isOnTabBar)
    reset(
      handle,
      [
        { name: AppRoutes.TabBar, params },
        { name, params },
      ],
      index || 1,
    );
  else if (isReset) reset(handle, [{ name, params }], index);
  else handle.navigate(name, params);
}

/**
 * Undefined while there is no root state, which counts as no tab bar.
 */
const hasTabBar = (handle: NavigationHandle) =>
  handle.getRootState()?.routes.some(({ name }) => name === AppRoutes.TabBar);

/** Whether the start-up screen is in front: the next screen replaces it, so that "back" does not lead there. */
const isStarting = (handle: NavigationHandle) =>
  handle.getRootState()?.routes.at(-1)?.name === AppRoutes.SplashScreen;

function goBack(handle: NavigationHandle) {
  if (handle.getCurrentRoute()?.name === landingPage()) {
    if (isAndroid()) exitApp();
  } else if (handle.canGoBack()) handle.goBack();
  else resetToTabBar(handle);
}
