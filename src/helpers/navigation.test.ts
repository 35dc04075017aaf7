/*
 * Checks which request each helper publishes for navigation. Each case calls one helper while a
 * mock listens on the bus, then compares all that the mock has heard with the one request
 * expected.
 */
import { PubSubTypes, type NavigationRequest } from '@/common/pubSubTypes';
import { subscribe } from '@/platform/bus';
import * as navigation from './navigation';

const params = { isDeeplink: true };
const profile = { isEdit: true };
const tabBar = { name: 'TabBar', params };

test.each<[name: string, go: () => void, request: NavigationRequest]>([
  ['home', navigation.takeToHomePage, undefined],
  ['home without saying more', () => navigation.navigateToHome(params), { name: 'TabBar' }],
  ['home with parameters', () => navigation.navigateToHome(params, true), tabBar],
  ['home with none', () => navigation.navigateToHome(undefined, true), { name: 'TabBar', params: {} }],
  [
    'a screen above the tab bar',
    () => navigation.navigateToScreenWithEmptyStack('EditProfile', profile),
    { isReset: true, name: 'EditProfile', params: profile, type: 'Clear' },
  ],
  [
    'the consultation home above the tab bar',
    () => navigation.navigateToSpecialtyPage(params),
    { isReset: true, name: 'APPOINTMENTS', params, type: 'Clear' },
  ],
  [
    'the consultation home alone',
    () => navigation.navigateToSpecialtyPage(params, true),
    { isReset: true, name: 'APPOINTMENTS', params },
  ],
])('%s', (_name, go, request) => {
  // The listener is taken off before the check, so a failing case leaves none behind to hear the
  // next one.
  const listener = jest.fn();
  const stop = subscribe(PubSubTypes.Navigation, listener);
  go();
  stop();
  // The outer list holds the calls, the inner one the arguments: a request published twice fails
  // too.
  expect(listener.mock.calls).toEqual([[request]]);
});
