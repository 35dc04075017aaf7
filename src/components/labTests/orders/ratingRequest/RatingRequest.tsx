/*
 * Connects the rating pop-up to navigation: a rating ends the request and opens the rating screen
 * with the stars, the word and the order, while closing just ends the request.
 */
import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { DIAGNOSTIC_RATING_SOURCE } from '@/helpers/analytics/names/sources';
import type { Order } from '../../home/orders';
import { PhleboRatingPopUp } from './PhleboRatingPopUp';

type RatingRequestProps = { order: Order; onEnd: () => void; popUpHeight?: number };

/** Asks above a page for the rating of an order, and leads to where the user says more. */
export function RatingRequest({ order, onEnd, popUpHeight }: RatingRequestProps) {
  const navigation = useNavigation<Navigation>();
  return (
    <PhleboRatingPopUp
      data={order}
      popUpHeight={popUpHeight}
      onPressClose={onEnd}
      onPressRating={(ratingStar, csatStatus) => {
        // Ended here as well because onPressClose waits for a storage write; this way the owner
        // knows of the end before the navigation starts.
        onEnd();
        navigation.navigate(AppRoutes.TestRatingScreen, {
          ratingStar,
          orderDetails: order,
          source: DIAGNOSTIC_RATING_SOURCE.POPUP,
          csatStatus,
        });
      }}
    />
  );
}
