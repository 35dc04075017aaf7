/*
 * Draws the lab-test landing page and decides when each part of it mounts. The hooks build on one
 * another: the visit state seeds the home state, whose `home` value then drives the offer, the
 * user's own data and the landing event, and reaches nested components through `TestsHomeContext`.
 * The header renders at once, the scrolling sections wait for `isReady`, and the cart bar and
 * attendants come in a later pass, after `hasStood` is set. Scrolling feeds back into the visit
 * state and shrinks the call control in the cart bar.
 */
import { useRoute } from '@react-navigation/native';
import { lazy, startTransition, Suspense, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { patiently } from '@/common/patiently';
import { AppRoutes } from '@/common/routes';
import { ScrollView } from '@/components/ui/ScrollView';
import { colors } from '@/components/ui/theme';
import { useBackPress } from '@/components/ui/useBackPress';
import { navigateToHome } from '@/helpers/navigation';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useRoomForCart } from './useRoomForCart';
import { ExpressSlotStrip } from '../place/ExpressSlotStrip';
import { Attendants, HomeCartBar } from './afterFirstSight';
import { TestsHeader } from './header/TestsHeader';
import { useOwnData } from './ownOrders/useOwnData';
import { SectionsToCome } from './sections/SectionsToCome';
import { useOffer } from './sections/useOffer';
import { useHomeState } from './useHomeState';
import { useLandingEvent } from './useLandingEvent';
import { TestsHomeContext } from './useTestsHome';
import { useVisits } from './useVisits';

/** The script of the sections is fetched while the page loads what they show. */
const fetchSections = () => patiently(() => import('./sections/HomeSections'));
/**
 * `lazy` expects a module with a default export, while the sections are a named one, so the loaded
 * module is rewrapped here.
 */
const HomeSections = lazy(async () => ({ default: (await fetchSections()).HomeSections }));

/** Where lab tests begin: what is offered where the user is, at its prices there, and their own orders. */
export function Tests() {
  // Must run first: `isFirstVisit` goes into `useHomeState`, and `isReady` gates what mounts
  // below.
  const visits = useVisits();
  const { isFocused, isReady } = visits;
  const state = useHomeState(visits.isFirstVisit);
  const { home } = state;
  const offer = useOffer(home);
  const own = useOwnData(home);
  useLandingEvent(home, visits, offer);
  useBackPress(isFocused, () => navigateToHome());

  const { diagnosticLocation } = useAppCommonData();
  // Shared between the scroll view, which sets it to true, and `HomeCartBar`, which receives both
  // the value and its setter.
  const [isCallSmall, shrinkCall] = useState(false);
  const room = useRoomForCart(home.cityId);
  // The tab bar keeps clear of the screen's edge; a link opens the page without one.
  const { bottom } = useSafeAreaInsets();
  // The bottom inset is added as padding when the route is not the tab itself; adding it on the
  // tab as well would leave a double gap.
  const isTab = useRoute().name === AppRoutes.TESTS;
  const [hasStood, setHasStood] = useState(false);
  // Effects run after a commit, so the late parts never join the render in which `isReady` first
  // turns true. The transition gives them low priority. Nothing sets `hasStood` back to false: if
  // `isReady` drops again, the attendants stay mounted while the cart bar, which checks both,
  // goes.
  useEffect(() => {
    if (isReady) startTransition(() => setHasStood(true));
  }, [isReady]);

  return (
    <TestsHomeContext value={home}>
      <View style={[styles.screen, !isTab && { paddingBottom: bottom }]}>
        <TestsHeader {...state.header} />
        {home.place.kind === 'served' && diagnosticLocation && (
          <ExpressSlotStrip serviceabilityObject={home.place.city} selectedAddress={diagnosticLocation} />
        )}
        <View style={styles.body}>
          {isReady && (
            <ScrollView
              testID="testsPage"
              onScroll={(event) => {
                visits.countScroll(event);
                // Runs on every scroll event, at most about once per 100 ms; setting true again
                // changes nothing.
                shrinkCall(true);
              }}
              scrollEventThrottle={100}
              contentContainerStyle={{ paddingBottom: room }}
            >
              <Suspense
                fallback={
                  <View style={styles.waiting}>
                    <SectionsToCome />
                  </View>
                }
              >
                <HomeSections offer={offer} own={own} />
              </Suspense>
            </ScrollView>
          )}
          {isReady && hasStood && (
            <Suspense>
              <HomeCartBar isCallSmall={isCallSmall} shrinkCall={shrinkCall} />
            </Suspense>
          )}
        </View>
        {hasStood && (
          <Suspense>
            <Attendants state={state} isFocused={isFocused} isReady={isReady} />
          </Suspense>
        )}
      </View>
    </TestsHomeContext>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.WHITE },
  body: { flex: 1, backgroundColor: colors.CARD_BG },
  waiting: { paddingVertical: 16 },
});
