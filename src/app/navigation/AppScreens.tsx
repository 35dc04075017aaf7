import {
  lazy,
  startTransition,
  Suspense,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
  type PropsWithChildren,
} from 'react';
import { StyleSheet, View } from 'react-native';
import { firstScreenStands, FirstScreenReport } from '@/common/firstScreen';
import { PubSubTypes, type NavigationRequest } from '@/common/pubSubTypes';
import { FirstRoutes } from '@/common/firstRoutes';
import { SplashScreen } from '@/app/startup/SplashScreen';
import { Login } from '@/components/account/login/Login';
import { onBackPress } from '@/platform/back';
import { subscribe } from '@/platform/bus';
import { target } from '@/platform/os';
import { isInFront, type StackRoute } from './frontScreens';
import { ScreenBoundary } from './ScreenBoundary';

const fetchNavigator = async () => (await import('@/app/startup/home')).navigator();
const Navigator = lazy(fetchNavigator);
const fetchCodePage = async () => (await import('@/app/startup/home')).codePage();

/** On a slow network login's own pictures and fonts take this long. */
const LOGIN_HEAD_START = 2500;

type Navigate = (request: NavigationRequest) => void;

/** Everything that the user moves through. Whoever has no navigation of their own asks for it over the bus. */
export function AppScreens() {
  const [stack, setStack] = useState<StackRoute[]>([{ name: FirstRoutes.SplashScreen, key: 'start' }]);
  const [needsNavigator, setNeedsNavigator] = useState(false);
  const navigator = useRef<Navigate>(undefined);
  const waiting = useRef<NavigationRequest[]>([]);

  useEffect(() => {
    const navigate: Navigate = (request) => {
      if (navigator.current) return navigator.current(request);
      const login = waiting.current.length ? undefined : loginOf(request);
      if (login) return setStack([login]);
      waiting.current.push(request);
      // React holds back for 300 ms what takes the place of a fallback; in a transition there is none.
      startTransition(() => setNeedsNavigator(true));
    };
    const subscriptions = [
      subscribe(PubSubTypes.Navigation, navigate),
      subscribe(PubSubTypes.Back, () => navigate({ name: PubSubTypes.Back })),
      subscribe(PubSubTypes.Home, () => navigate(undefined)),
    ];
    void firstScreenStands.then(fetchNavigator).catch(() => {});
    return () => subscriptions.forEach((unsubscribe) => unsubscribe());
  }, []);

  const goBack = useEffectEvent(() => {
    if (stack.length < 2) return false;
    navigator.current?.({ name: PubSubTypes.Back });
    return true;
  });
  // Asked after every screen. On phones the navigator answers the back key itself.
  useEffect(() => (target === 'web' ? onBackPress(() => goBack()) : undefined), []);

  const top = stack.at(-1);
  const login = stack.find(({ name }) => name === FirstRoutes.Login);

  const takeOver = (navigate: Navigate) => {
    navigator.current = navigate;
    for (const request of waiting.current.splice(0)) navigate(request);
  };

  return (
    <View style={styles.fill}>
      <ScreenBoundary>
        <Suspense>
          {needsNavigator && <Navigator initialStack={stack} onStackChange={setStack} onReady={takeOver} />}
        </Suspense>
      </ScreenBoundary>
      {top?.name === FirstRoutes.SplashScreen && (
        <Front isShown>
          <SplashScreen />
        </Front>
      )}
      {login && (
        <Front key={login.key} isShown={isInFront(top)}>
          <Login {...login.params} />
          <FirstScreenReport headStart={LOGIN_HEAD_START} fetchNext={fetchCodePage} />
        </Front>
      )}
    </View>
  );
}

const Front = ({ isShown, children }: PropsWithChildren<{ isShown: boolean }>) => (
  <View style={[styles.front, !isShown && styles.hidden]}>
    <ScreenBoundary>{children}</ScreenBoundary>
  </View>
);

/** Login alone needs no navigator. */
function loginOf(request: NavigationRequest): StackRoute | undefined {
  if (!request || Array.isArray(request) || request.name !== FirstRoutes.Login || !request.isReset)
    return undefined;
  return { name: FirstRoutes.Login, key: 'login', params: request.params };
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  front: StyleSheet.absoluteFill,
  hidden: { display: 'none' },
});
