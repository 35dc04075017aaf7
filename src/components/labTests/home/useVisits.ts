/*
 * Follows the focus of the page and reports visits and scrolling. Gaining focus runs arrive,
 * losing it or unmounting runs leave, and the two share the scroll counter kept in a ref, so that
 * scrolling draws nothing anew. A timer independent of focus repeats the report while nothing has
 * been scrolled. The effect events read the newest patient, membership and route without
 * restarting the effects.
 */
import { useIsFocused, useRoute, type RouteProp } from '@react-navigation/native';
import { startTransition, useEffect, useEffectEvent, useRef, useState } from 'react';
import { AppState, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import { DiagnosticHomepageViewedEvent } from '@/helpers/analytics/landingPages';
import { postScrollScreenDiagEvent } from '@/helpers/analytics/labTests/home';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useAllCurrentPatients } from '@/providers/patients';
import type { TestsParams } from './types';

const TWO_MINUTES = 120_000;
const DEEPLINK = 'deeplink';

/** What happens whenever the user comes to the page, and whenever they leave it. */
export function useVisits() {
  const { params } = useRoute<RouteProp<{ Tests: TestsParams | undefined }>>();
  const { movedFrom, homeScreenAttributes } = params ?? {};
  const isFocused = useIsFocused();
  const { currentPatient: patient, allCurrentPatients: family } = useAllCurrentPatients();
  const { isDiagnosticOrvanaSubscription: isMember } = useDiagnosticsCart();
  const { setBannerData, tabRouteJourney, setTabRouteJourney } = useAppCommonData();
  /** The tab from which the user has come. */
  const cameFrom = useRef('TESTS');
  const [isReady, setIsReady] = useState(false);
  const [isFirstVisit, setIsFirstVisit] = useState(true);
  // count holds the downward scroll events since the last arrival, offset the position last seen.
  const scrolled = useRef({ count: 0, offset: 0 });
  const [untouchedSince, setUntouchedSince] = useState(0);

  const tellScrolls = useEffectEvent(() =>
    postScrollScreenDiagEvent({
      patient,
      family,
      isMember,
      source: homeScreenAttributes?.Source,
      scrolls: scrolled.current.count,
    }),
  );
  const arrive = useEffectEvent(() => {
    // First the tab bar shows the new tab, then the page is drawn.
    startTransition(() => setIsReady(true));
    setBannerData(null);
    // Read before the next line overwrites the journey with this tab.
    cameFrom.current = tabRouteJourney?.currentRoute || 'TESTS';
    setTabRouteJourney({ previousRoute: cameFrom.current, currentRoute: 'TESTS' });
    // Deep links are left out, since tellDeeplink reports them once on mounting.
    if (movedFrom && movedFrom !== DEEPLINK) DiagnosticHomepageViewedEvent(patient, 'Bottom bar');
    // Must come before the count is reset. After a visit with scrolling the new time restarts the
    // timer effect, which reports at once; otherwise the running timer simply goes on.
    if (scrolled.current.count > 0) setUntouchedSince(Date.now());
    scrolled.current.count = 0;
  });
  const leave = useEffectEvent(() => {
    setIsReady(false);
    setIsFirstVisit(false);
    tellScrolls();
  });

  useEffect(() => {
    if (!isFocused) return undefined;
    arrive();
    const application = AppState.addEventListener('change', (state) => {
      // Going to the background takes no focus away, so leave would not report it.
      if (state !== 'active') tellScrolls();
    });
    return () => {
      application.remove();
      leave();
    };
  }, [isFocused]);
  // The reports of a page that nobody scrolls go on from visit to visit.
  useEffect(() => {
    tellScrolls();
    const timer = setInterval(() => {
      if (scrolled.current.count === 0) tellScrolls();
    }, TWO_MINUTES);
    return () => clearInterval(timer);
  }, [untouchedSince]);

  const tellDeeplink = useEffectEvent(() => {
    if (movedFrom === DEEPLINK) DiagnosticHomepageViewedEvent(patient, 'Direct');
  });
  useEffect(() => tellDeeplink(), []);

  // Combined with isFocused, isReady is false in the very render that loses focus, before leave
  // has run.
  return {
    isFocused,
    cameFrom,
    isReady: isFocused && isReady,
    isFirstVisit,

    countScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      const { y } = nativeEvent.contentOffset;
      // Upward moves do not count: the positions 120, 80 and 200 after 0 give a count of 2. The
      // offset outlives a visit, so the next one is compared with where the last one ended.
      if (y > scrolled.current.offset) scrolled.current.count += 1;
      scrolled.current.offset = y;
    },
  };
}

export type Visits = ReturnType<typeof useVisits>;
