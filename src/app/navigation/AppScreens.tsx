/*
 * Shows splash, login and code page itself and loads the navigator only when a request needs it.
 * Requests come over the bus into `navigate`, which either changes the stack here or queues them
 * and mounts the navigator. The navigator starts from the current stack, takes the queued requests
 * over in `takeOver`, and from then on receives every request directly, reporting stack changes
 * back. The stack thus stays the one source for which front screen is visible.
 */
import {
  Suspense,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
  useTransition,
  type PropsWithChildren,
} from 'react';
import { StyleSheet, View } from 'react-native';
import { ahead } from '@/common/ahead';
import { FirstScreenReport } from '@/common/firstScreen';
import { PubSubTypes, type NavigationRequest } from '@/common/pubSubTypes';
import { FirstRoutes } from '@/common/firstRoutes';
import { lazyScreen } from '@/common/screenEntry';
import { fetchNavigator } from '@/app/startup/fetchHome';
import { SplashScreen } from '@/app/startup/SplashScreen';
import { Login } from '@/components/account/login/Login';
import { Spinner } from '@/components/ui/Spinner';
import { onBackPress } from '@/platform/back';
import { subscribe } from '@/platform/bus';
import { monitoring } from '@/platform/monitoring';
import { target } from '@/platform/os';
import { isInFront, moveInFront, type StackRoute } from './frontScreens';
import { ScreenBoundary } from './ScreenBoundary';
import { ScreenFocus } from './ScreenFocus';

const Navigator = lazyScreen(fetchNavigator);
/**
 * Used both by the lazy screen and by the fetch ahead, so that the page's module is already loaded
 * when the code page is first shown.
 */
const fetchCodePage = async () => (await import('@/components/account/login/later')).codePage();
const CodePage = lazyScreen(async () => ({ default: (await fetchCodePage()).CodePage }));

/** Fetches the screens that follow login, the next one first. */
async function fetchNext() {
  // Only in a browser is the code page fetched here, and it comes before the navigator because it
  // is the next step after login.
  if (target === 'web') await fetchCodePage();
  await ahead(fetchNavigator);
}

/** Milliseconds in which login's own pictures and fonts are fetched, before the screens that follow it. */
const LOGIN_HEAD_START = 1000;

type Navigate = (request: NavigationRequest) => void;

/** All screens: those in front of the navigator, and the navigator. Moves between them on messages over the bus. */
export function AppScreens() {
  const [stack, setStack] = useState<StackRoute[]>([{ name: FirstRoutes.SplashScreen, key: 'start' }]);
  const [needsNavigator, setNeedsNavigator] = useState(false);
  const [isOpening, startOpening] = useTransition();
  const navigator = useRef<Navigate>(undefined);
  // Requests that arrived before the navigator was ready, oldest first.
  const waiting = useRef<NavigationRequest[]>([]);

  // An effect event, so that the subscriptions made once below still see the latest stack.
  const navigate = useEffectEvent((request: NavigationRequest) => {
    if (navigator.current) return navigator.current(request);
    // While something waits, later requests must queue as well, or they would overtake it.
    // `moveInFront` gives undefined for a move that needs the navigator.
    const moved = waiting.current.length ? undefined : moveInFront(stack, request);
    // Going back or replacing a screen leaves the stack no longer than before and is applied at
    // once; only a growing stack goes through the transition.
    if (moved && moved.length <= stack.length) return setStack(moved);
    if (!moved) waiting.current.push(request);
    // A transition, since React holds back for 300 ms what replaces a fallback, and a transition shows none.
    startOpening(() => (moved ? setStack(moved) : setNeedsNavigator(true)));
  });
  useEffect(() => {
    const subscriptions = [
      subscribe<NavigationRequest>(PubSubTypes.Navigation, (request) => navigate(request)),
      subscribe(PubSubTypes.Back, () => navigate({ name: PubSubTypes.Back })),
      subscribe(PubSubTypes.Home, () => navigate(undefined)),
    ];
    return () => subscriptions.forEach((unsubscribe) => unsubscribe());
  }, []);

  const goBack = useEffectEvent(() => {
    // False leaves the press to others: with a single screen there is nothing to go back to.
    if (stack.length < 2) return false;
    navigate({ name: PubSubTypes.Back });
    return true;
  });
  // A browser's "back" that no screen has taken. On phones the navigator answers the back key itself.
  useEffect(() => (target === 'web' ? onBackPress(() => goBack()) : undefined), []);

  const top = stack.at(-1);
  // Login is searched in the whole stack and not just on top. With login below the code page it
  // stays mounted but hidden, so its state is still there after going back.
  const login = stack.find(({ name }) => name === FirstRoutes.Login);
  const code = stack.find((route) => route.name === FirstRoutes.OTPVerification && isInFront(route));

  // Name and key are taken out as plain strings, so a new stack array with the same top screen is
  // not reported again, while a second visit under a new key is.
  const { name: topName = '', key: topKey } = top ?? {};
  // The navigator reports its own screens.
  useEffect(() => {
    if (isInFront({ name: topName })) void monitoring.view(topName);
  }, [topName, topKey]);

  const takeOver = (carryOut: Navigate) => {
    // Set before the queue is worked off, so a request made meanwhile goes straight to the
    // navigator and does not land in a queue that nobody empties again.
    navigator.current = carryOut;
    for (const request of waiting.current.splice(0)) carryOut(request);
  };

  // The navigator comes first and the front screens after it, so they cover it. Its `Suspense` has
  // no fallback, which leaves the front screen visible while it loads. `needsNavigator` is never
  // reset, so it stays mounted.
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
        <Front key={login.key} isShown={top === login}>
          <Login {...login.params} />
          <FirstScreenReport headStart={LOGIN_HEAD_START} fetchNext={fetchNext} />
        </Front>
      )}
      {code && (
        <Front key={code.key} isShown={top === code}>
          <CodePage request={code.params} isShown={top === code} />
        </Front>
      )}
      {isOpening && top === login && <Spinner />}
    </View>
  );
}

/**
 * A layer over the whole area. Hiding it by style keeps its children mounted, and its own boundary
 * keeps an error in one layer from taking down the others.
 */
const Front = ({ isShown, children }: PropsWithChildren<{ isShown: boolean }>) => (
  <View style={[styles.front, !isShown && styles.hidden]}>
    <ScreenBoundary>
      <ScreenFocus isShown={isShown}>{children}</ScreenFocus>
    </ScreenBoundary>
  </View>
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  front: StyleSheet.absoluteFill,
  hidden: { display: 'none' },
});
