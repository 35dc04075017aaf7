import {
  NavigationContainer,
  createNavigationContainerRef,
  type ParamListBase,
} from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { Suspense, useEffect, useState, type ReactElement } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { FirstScreenReport } from '@/common/firstScreen';
import type { NavigationRequest } from '@/common/pubSubTypes';
import { routesListing } from '@/app/registry';
import { AppRoutes } from '@/common/routes';
import { onSignOut } from '@/common/session';
import { StorageKeys } from '@/common/storageKeys';
import { TabBar } from '@/app/tabBar/TabBar';
import { colors } from '@/components/ui/colors';
import { takeToHomePage } from '@/helpers/navigation';
import { monitoring } from '@/platform/monitoring';
import { target } from '@/platform/os';
import { storage } from '@/platform/storage';
import { isInFront, type StackRoute } from './frontScreens';
import { linking } from './linking';
import { navigateByMessage } from './navigateByMessage';
import { ScreenBoundary } from './ScreenBoundary';
import ScreenFrame from './ScreenFrame';
import { Stack } from './Stack';
import { stackRules } from './stackRules';

type NavigatorContainerProps = {
  /** The open screens when the navigator takes over. */
  initialStack: StackRoute[];
  onStackChange: (stack: StackRoute[]) => void;
  /** Called with the function that carries out requests for navigation. */
  onReady: (navigate: (request: NavigationRequest) => void) => void;
};

/**
 * The one navigation root, and every screen but those in front of it. Everybody comes to the tab bar: it is
 * part of the navigator's code and shows together with it.
 */
export function NavigatorContainer({ initialStack, onStackChange, onReady }: NavigatorContainerProps) {
  const [handle] = useState(() => createNavigationContainerRef<ParamListBase>());
  const [initialState] = useState({ routes: initialStack });
  // Phones have no address to show, and there the navigator would follow links a second time.
  const showsAddress = useSignedInAtStart() && target === 'web';

  const [reportView] = useState(() => {
    let shown: string | undefined;
    return () => {
      const screen = handle.getCurrentRoute();
      if (screen && screen.key !== shown && !isInFront(screen)) void monitoring.view(screen.name);
      shown = screen?.key;
    };
  });

  return (
    <NavigationContainer
      ref={handle}
      // Only once the user is signed in: at the start the browser's address would replace the start-up screen.
      linking={showsAddress ? linking : undefined}
      fallback={<ActivityIndicator size="large" color="blue" />}
      documentTitle={{ enabled: false }}
      initialState={initialState}
      onReady={() => {
        reportView();
        onReady((request) => navigateByMessage(handle, request));
      }}
      onStateChange={(state) => {
        if (state)
          onStackChange(state.routes.map(({ name, key, params }) => ({ name, key, params: { ...params } })));
        reportView();
      }}
    >
      <Stack.Navigator screenOptions={optionsOf} screenLayout={layOutScreen} UNSTABLE_router={stackRules}>
        <Stack.Screen name={AppRoutes.SplashScreen} component={Covered} />
        <Stack.Screen name={AppRoutes.TabBar} component={TabBar} />
        {routesListing.map((entry) => (
          <Stack.Screen
            key={entry.name}
            name={entry.name}
            component={isInFront(entry) ? Covered : entry.component}
          />
        ))}
      </Stack.Navigator>
    </NavigationContainer>
  );
}

/** False after signing out, so that a browser's "back" does not bring up the last user's screens. */
function useSignedInAtStart() {
  const [isSignedIn, setIsSignedIn] = useState(false);
  useEffect(() => {
    void storage.get(StorageKeys.userLoggedIn).then(
      (flag) => setIsSignedIn(Boolean(flag)),
      () => {},
    );
    return onSignOut(() => setIsSignedIn(false));
  }, []);
  return isSignedIn;
}

/** The navigator's empty screen for a route that is drawn in front of it. */
const Covered = () => null;

type Shown = { route: StackRoute; navigation: { getState: () => { routes: StackRoute[] } } };

function optionsOf({ route, navigation }: Shown): NativeStackNavigationOptions {
  const { routes } = navigation.getState();
  const below = routes[routes.findIndex(({ key }) => key === route.key) - 1];
  // What stood in front goes at once: a screen that slides in would uncover nothing.
  return { headerShown: false, animation: isInFront(below) ? 'fade' : 'default' };
}

const layOutScreen = ({ route, children }: { route: StackRoute; children: ReactElement }) =>
  isInFront(route) ? (
    children
  ) : (
    <ScreenBoundary onLeave={takeToHomePage}>
      <Suspense fallback={<Waiting />}>
        <ScreenFrame>{children}</ScreenFrame>
        <FirstScreenReport />
      </Suspense>
    </ScreenBoundary>
  );

const Waiting = () => (
  <View style={styles.waiting}>
    <ActivityIndicator size="large" color={colors.APP_GREEN} accessibilityLabel="Loading" />
  </View>
);

const styles = StyleSheet.create({
  waiting: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.WHITE },
});
