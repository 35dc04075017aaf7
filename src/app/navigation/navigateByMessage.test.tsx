/*
 * Sends navigation requests to a real container and compares the open screens before and after.
 * The stack runs with stackRules and the tab bar is the application's own Tabs navigator, while
 * the screens themselves are empty. Each test calls open for a fresh container, then ask for a
 * request, which returns the resulting stack as plain names.
 */
import {
  createNavigationContainerRef,
  NavigationContainer,
  type NavigationState,
  type ParamListBase,
  type PartialState,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import type { NavigationRequest } from '@/common/pubSubTypes';
import * as back from '@/platform/back';
import { Tabs } from '../tabBar/TabNavigator';
import { navigateByMessage } from './navigateByMessage';
import { stackRules } from './stackRules';

const Stack = createNativeStackNavigator<ParamListBase>();
const Empty = () => <></>;
/**
 * "Tests" is a screen of the stack and "TESTS" a tab, so the two names check that requests tell
 * them apart by case.
 */
const screens = [
  'SplashScreen',
  'Login',
  'Tests',
  'ChatRoom',
  'HealthRecordsHome',
  'PharmacyCart',
  'CommonWebView',
];

const TabBar = () => (
  <Tabs.Navigator onPress={() => {}} screenOptions={{ title: '', accessibilityLabel: '', icon: Empty }}>
    {['HOME', 'APPOINTMENTS', 'MEDICINES', 'TESTS', 'HEALTH RECORDS'].map((name) => (
      <Tabs.Screen key={name} name={name} component={Empty} />
    ))}
  </Tabs.Navigator>
);

/**
 * The tab bar's inner state may be partial, without an index, or absent altogether. Both forms
 * must be readable by stackOf.
 */
type State = NavigationState | PartialState<NavigationState> | undefined;

/** The open routes from the bottom to the top, a tab as "TabBar/TESTS". */
const stackOf = (state: State) =>
  (state?.routes ?? []).map(({ name, state: inner }) => {
    // Screens without a navigator inside have no inner state and keep their bare name. A missing
    // index counts as the first tab.
    const tab = inner?.routes[inner.index ?? 0]?.name;
    return tab ? `${name}/${tab}` : name;
  });

/**
 * Starts with the named screens open, the last one in front. Only names are given, so a tab bar
 * begins on its first tab, HOME.
 */
async function open(...names: string[]) {
  const handle = createNavigationContainerRef<ParamListBase>();
  await render(
    <NavigationContainer ref={handle} initialState={{ routes: names.map((name) => ({ name })) }}>
      <Stack.Navigator UNSTABLE_router={stackRules}>
        <Stack.Screen name="TabBar" component={TabBar} />
        {screens.map((name) => (
          <Stack.Screen key={name} name={name} component={Empty} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const ask = async (request: NavigationRequest) => {
    // The request changes state inside React, so act lets the update finish before the stack is
    // read.
    await act(async () => navigateByMessage(handle, request));
    return stackOf(handle.getRootState());
  };
  return { handle, ask };
}

// Each row holds a label, the screens open at first, the request and the stack expected after it.
// The start-up screen never stays below what is opened, but login does when a tab is asked for.
// With needsTabBar the tab bar takes the place of login, yet is not added where one is already
// open: TabBar and PharmacyCart simply get ChatRoom on top.
test.each<[string, string[], NavigationRequest, string[]]>([
  ['nothing', ['TabBar', 'ChatRoom'], undefined, ['TabBar/HOME']],
  ['the landing page', ['TabBar', 'ChatRoom'], { name: 'HOME' }, ['TabBar/HOME']],
  ['a whole stack', ['Login'], [{ name: 'TabBar' }, { name: 'ChatRoom' }], ['TabBar/HOME', 'ChatRoom']],
  [
    'a cleared stack',
    ['Login'],
    { name: 'HealthRecordsHome', type: 'Clear' },
    ['TabBar/HOME', 'HealthRecordsHome'],
  ],
  ['a screen alone', ['TabBar', 'ChatRoom'], { name: 'Login', isReset: true }, ['Login']],
  ['one more screen', ['TabBar'], { name: 'ChatRoom' }, ['TabBar/HOME', 'ChatRoom']],
  [
    'a screen that is open below',
    ['TabBar', 'PharmacyCart', 'ChatRoom'],
    { name: 'PharmacyCart' },
    ['TabBar/HOME', 'PharmacyCart'],
  ],
  ['a tab from above the tab bar', ['TabBar', 'ChatRoom'], { name: 'MEDICINES' }, ['TabBar/MEDICINES']],
  ['a tab without a tab bar', ['Login'], { name: 'HEALTH RECORDS' }, ['Login', 'TabBar/HEALTH RECORDS']],
  ['the tab of lab tests', ['TabBar', 'ChatRoom'], { name: 'TESTS' }, ['TabBar/TESTS']],
  ['the screen of lab tests', ['Login'], { name: 'Tests' }, ['TabBar/HOME', 'Tests']],
  ['the first screen', ['SplashScreen'], { name: 'ChatRoom' }, ['TabBar/HOME', 'ChatRoom']],
  ['the first tab', ['SplashScreen'], { name: 'MEDICINES' }, ['TabBar/MEDICINES']],
  ['a link after login', ['Login'], { name: 'ChatRoom', needsTabBar: true }, ['TabBar/HOME', 'ChatRoom']],
  [
    'a link later on',
    ['TabBar', 'PharmacyCart'],
    { name: 'ChatRoom', needsTabBar: true },
    ['TabBar/HOME', 'PharmacyCart', 'ChatRoom'],
  ],
  ['the tab bar where there is none', ['Login'], { needsTabBar: true }, ['TabBar/HOME']],
  ['no second tab bar', ['TabBar', 'ChatRoom'], { needsTabBar: true }, ['TabBar/HOME', 'ChatRoom']],
  ['back', ['TabBar', 'ChatRoom'], { name: 'Back' }, ['TabBar/HOME']],
  ['back from the only screen', ['ChatRoom'], { name: 'Back' }, ['TabBar/HOME']],
])('opens %s', async (_what, before, request, after) => {
  const { ask } = await open(...before);
  expect(await ask(request)).toEqual(after);
});

test('back on the landing tab closes the application', async () => {
  // The mock records the call instead of ending the application.
  const exit = jest.spyOn(back, 'exitApp').mockImplementation();
  const { ask } = await open('TabBar');
  // Nothing lies below the landing tab, so the stack stays as it was and the exit is the only
  // effect.
  expect(await ask({ name: 'Back' })).toEqual(['TabBar/HOME']);
  expect(exit).toHaveBeenCalledTimes(1);
});

// Web pages share one route name, so the name alone cannot tell whether a page is open; the url
// has to decide.
test('opens a web page above another one, and goes back to one that is open', async () => {
  const { ask } = await open('TabBar');
  const page = (url: string) => ({ name: 'CommonWebView', params: { url } });
  await ask(page('/plans'));
  await ask({ name: 'ChatRoom' });
  // A different url opens a second web page on top, although one with the same name is already
  // open below.
  const both = ['TabBar/HOME', 'CommonWebView', 'ChatRoom', 'CommonWebView'];
  expect(await ask(page('/terms'))).toEqual(both);
  // The page for /plans is second from the bottom, so going back to it closes ChatRoom and /terms,
  // and the first two names remain.
  expect(await ask(page('/plans'))).toEqual(both.slice(0, 2));
});

test('hands the parameters to the tab', async () => {
  const { handle, ask } = await open('TabBar', 'ChatRoom');
  await ask({ name: 'MEDICINES', params: { comingFrom: 'cart' } });
  // The current route is the innermost one in front, which is the tab and not TabBar. The match
  // therefore shows that the parameters reached the tab itself.
  expect(handle.getCurrentRoute()).toMatchObject({ name: 'MEDICINES', params: { comingFrom: 'cart' } });
});
