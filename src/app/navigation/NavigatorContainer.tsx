import {
  NavigationContainer,
  createNavigationContainerRef,
  type ParamListBase,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { lazy, Suspense, useEffect, useState, type ReactElement } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { PubSubTypes, type NavigationRequest } from '@/app/pubSubTypes';
import { routesListing } from '@/app/registry';
import { AppRoutes } from '@/app/routes';
import { onSignOut } from '@/app/session';
import { SplashScreen } from '@/app/startup/SplashScreen';
import { StorageKeys } from '@/app/storageKeys';
import { colors } from '@/components/ui/colors';
import { subscribe } from '@/platform/bus';
import { monitoring } from '@/platform/monitoring';
import { storage } from '@/platform/storage';
import { linking } from './linking';
import { navigateByMessage } from './navigateByMessage';
import { ScreenBoundary } from './ScreenBoundary';
import { stackRules } from './stackRules';

const Stack = createNativeStackNavigator<ParamListBase>();
const ScreenFrame = lazy(() => import('./ScreenFrame'));

/** The one navigation root. Whoever has no navigation of their own asks for it over the bus. */
export function NavigatorContainer() {
  const [handle] = useState(() => createNavigationContainerRef<ParamListBase>());
  const followsLinks = useSignedInAtStart();

  useEffect(() => {
    const navigate = (request: NavigationRequest) => navigateByMessage(handle, request);
    const subscriptions = [
      subscribe(PubSubTypes.Navigation, navigate),
      subscribe(PubSubTypes.Back, () => navigate({ name: PubSubTypes.Back })),
      subscribe(PubSubTypes.Home, () => navigate(undefined)),
    ];
    return () => subscriptions.forEach((unsubscribe) => unsubscribe());
  }, [handle]);

  const [reportView] = useState(() => {
    let shown: string | undefined;
    return () => {
      const name = handle.getCurrentRoute()?.name;
      if (name && name !== shown) void monitoring.view(name);
      shown = name;
    };
  });

  return (
    <NavigationContainer
      ref={handle}
      // Any earlier, and the address of the page would stand in for the start-up screen.
      linking={followsLinks ? linking : undefined}
      fallback={<ActivityIndicator size="large" color="blue" />}
      documentTitle={{ enabled: false }}
      onReady={reportView}
      onStateChange={reportView}
      onUnhandledAction={reportDroppedRequest}
    >
      <Stack.Navigator
        initialRouteName={AppRoutes.SplashScreen}
        screenOptions={{ headerShown: false }}
        screenLayout={layOutScreen}
        UNSTABLE_router={stackRules}
      >
        <Stack.Screen name={AppRoutes.SplashScreen} component={SplashScreen} />
        {routesListing.map(({ name, component }) => (
          <Stack.Screen key={name} name={name} component={component} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>
  );
}

/** Signing out ends it: a browser's "back" must not bring up the last user's screens. */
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

type Shown = { route: { name: string }; children: ReactElement };

const layOutScreen = ({ route, children }: Shown) => (
  <ScreenBoundary>
    <Suspense fallback={<Waiting />}>
      {route.name === AppRoutes.SplashScreen ? children : <ScreenFrame>{children}</ScreenFrame>}
    </Suspense>
  </ScreenBoundary>
);

const Waiting = () => (
  <View style={styles.waiting}>
    <ActivityIndicator size="large" color={colors.APP_GREEN} accessibilityLabel="Loading" />
  </View>
);

function reportDroppedRequest({ type, payload }: { type: string; payload?: object }) {
  if (__DEV__) console.warn(`No screen answers to ${type} ${JSON.stringify(payload)}`);
}

const styles = StyleSheet.create({
  waiting: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.WHITE },
});
