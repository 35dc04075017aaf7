/*
 * Turns changes of focus into two steps, arrive and leave, and tells the first visit from later
 * ones by a counter. Arriving restores kept values, starts the loads of a visit and resets the
 * scroll count; leaving hides the content, empties the shared return parameters and reports the
 * count. Counters live in refs because changing them must not cause a render.
 */
import { useIsFocused, useRoute } from '@react-navigation/native';
import { startTransition, useEffect, useEffectEvent, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useAppCommonData } from '@/providers/AppCommonData';
import { StorageKeys } from '@/common/storageKeys';
import { CommonBugFender } from '@/platform/logging';
import { storage } from '@/platform/storage';
import { useHomeEvents } from '@/components/shared/homePages/events';
import type { HomeParams, HomeRoute } from '@/components/shared/homePages/types';
import type { HomeLoads } from './useHomeLoads';

/**
 * Failures are caught and logged here because arrive does not wait for this call.
 */
async function clearAppOpenedFlag() {
  try {
    if (await storage.get(StorageKeys.appOpened)) await storage.remove(StorageKeys.appOpened);
  } catch (error) {
    void CommonBugFender('ConsultRoom_logHomePageMovedAwayError', error);
  }
}

/** What happens whenever the user comes to home, and whenever they leave it. */
export function useFocusCycle(loads: HomeLoads) {
  const { params } = useRoute<HomeRoute>();
  const isFocused = useIsFocused();
  const { homeScreenParamsOnPop: returnedRef, setTabRouteJourney } = useAppCommonData();
  const { postScrollEvent } = useHomeEvents();
  const [isContentReady, setIsContentReady] = useState(false);
  /** The welcome to a new member belongs to the first visit. */
  const [isActivated, setIsActivated] = useState(Boolean(params?.orvanaActivated));
  const visits = useRef(0);
  const scrolled = useRef({ count: 0, offset: 0 });

  const arrive = useEffectEvent(() => {
    // On a return the tab changes at once and the page follows. The first time the page waits for what the
    // device has kept: without that it would jump.
    const restored = loads.restoreAll();
    const showPage = () => setIsContentReady(true);
    if (visits.current) startTransition(showPage);
    else void restored.then(showPage);
    void clearAppOpenedFlag();
    loads.saveDeviceToken();
    loads.loadMissingMembership();
    // These are parameters left by the screen the user came back from. Leaving sets them to null,
    // so they count for one visit.
    const returned = returnedRef.current as HomeParams | null;
    if (!returned?.isFreeConsult && !returned?.isReset) void loads.checkCallPermissions();
    scrolled.current = { count: 0, offset: 0 };
    setTabRouteJourney((journey) => ({
      previousRoute: journey?.currentRoute ?? 'Home',
      currentRoute: 'Home',
    }));
    visits.current += 1;
  });

  const leave = useEffectEvent(() => {
    setIsContentReady(false);
    setIsActivated(false);
    returnedRef.current = null;
    postScrollEvent(scrolled.current.count);
  });

  // Home can be mounted without focus. The check of visits keeps leave from reporting a visit that
  // never began.
  useEffect(() => {
    if (isFocused) arrive();
    else if (visits.current) leave();
  }, [isFocused]);

  // Focus is checked again here because leave runs after the render, and because a slow first
  // restore may set the flag when the user has already gone.
  return {
    isContentReady: isFocused && isContentReady,
    isActivated,
    endActivation: () => setIsActivated(false),

    countScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      const { y } = nativeEvent.contentOffset;
      // Counts events that moved further down than the one before. Offsets of 120, 300, 200 and
      // 260 give 3, since only the step to 200 goes up.
      if (y > scrolled.current.offset) scrolled.current.count += 1;
      scrolled.current.offset = y;
    },
  };
}
