import { Suspense, useEffect, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScreenBoundary } from '@/app/navigation/ScreenBoundary';
import { PubSubTypes } from '@/common/pubSubTypes';
import { lazyScreen } from '@/common/screenEntry';
import { Spinner } from '@/components/ui/Spinner';
import { takeToHomePage } from '@/helpers/navigation';
import { subscribe } from '@/platform/bus';
import { bookingLink } from './bookingLink';

const OneTapBooking = lazyScreen(async () => ({
  default: (await import('@/components/labTests/oneTap/OneTapBooking')).OneTapBooking,
}));

/** Turns a link into a booking of lab tests, over the page that is open. */
export function LinkedBooking() {
  const link = useSyncExternalStore(bookingLink.subscribe, bookingLink.get, bookingLink.get);
  // The booking ends with the page that it leads to, or with another one that is opened meanwhile.
  useEffect(() => subscribe(PubSubTypes.Navigation, () => bookingLink.set(undefined)), []);
  if (!link) return null;
  return (
    <View style={StyleSheet.absoluteFill}>
      <ScreenBoundary onLeave={takeToHomePage}>
        <Suspense fallback={<Spinner />}>
          <OneTapBooking key={link} link={link} />
        </Suspense>
      </ScreenBoundary>
    </View>
  );
}
