/*
 * Decides which extras accompany the lab-test home: the Medibar, the location picker, a notice
 * about the location or a request for a rating. The last three exclude one another, with the
 * picker first, then the notice, then the rating, and they need the page to have focus. Place
 * matters come from the shared home state, while the rating and the Medibar have hooks of their
 * own.
 */
import { useNavigation } from '@react-navigation/native';
import { lazy, Suspense, useEffect } from 'react';
import type { Navigation } from '@/common/navigation';
import { patiently } from '@/common/patiently';
import { Medibar } from '@/components/shared/homePages/medibar/Medibar';
import { useMedibar } from '@/components/shared/homePages/medibar/useMedibar';
import { uxCamScreenName } from '@/config/strings/screenNames';
import { tagScreenForUxCam } from '@/helpers/sessionRecording';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { PlaceNotice } from './PlaceNotice';
import { PlacePicker } from './PlacePicker';
import type { HomeState } from './useHomeState';
import { useRatingRequest } from './useRatingRequest';

type AttendantsProps = {
  state: HomeState;
  /**
   * While this is false the picker, notice and rating are taken away. The Medibar does not depend
   * on it.
   */
  isFocused: boolean;
  /** The page has been drawn. */
  isReady: boolean;
};

const PAGE = 'Diagnostic Home';

/** Fetched late: few users are asked for a rating, and the script that reads its HTML text is large. */
const fetchRating = () => patiently(() => import('../orders/ratingRequest/RatingRequest'));
/**
 * React's lazy expects a default export, so the named component is wrapped as one.
 */
const RatingRequest = lazy(async () => ({ default: (await fetchRating()).RatingRequest }));

/** What stands around the page of the lab-test home, one thing at a time above it. */
export function Attendants({ state, isFocused, isReady }: AttendantsProps) {
  const navigation = useNavigation<Navigation>();
  // The Medibar gives way as soon as the cart holds something.
  const { cartItems } = useDiagnosticsCart();
  const { orderToRate, endRating } = useRatingRequest();
  const { medibarData, closeMedibar } = useMedibar('diagnostics_page', PAGE);
  useEffect(() => tagScreenForUxCam(uxCamScreenName.diagHomePage), []);

  // A notice about a missing location leads to locating the phone, the other one to changing the
  // place. An open picker hides the notice without closing it.
  const { notice, isPickerOpen } = state;
  return (
    <>
      {isReady && !cartItems.length && medibarData && (
        <Medibar medibarData={medibarData} navSrc={PAGE} navigation={navigation} onClose={closeMedibar} />
      )}
      {isFocused && isPickerOpen && <PlacePicker {...state} />}
      {isFocused && notice && !isPickerOpen && (
        <PlaceNotice
          notice={notice}
          onPress={notice === 'noLocation' ? state.header.locate : state.changePlace}
          onClose={state.closeNotice}
        />
      )}
      {isFocused && orderToRate && !notice && !isPickerOpen && (
        <Suspense>
          <RatingRequest order={orderToRate} onEnd={endRating} />
        </Suspense>
      )}
    </>
  );
}
