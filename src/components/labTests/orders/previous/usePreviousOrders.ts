import { useIsFocused, useRoute, type RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import { useBackPress } from '@/components/ui/useBackPress';
import { diagnostics } from '@/config/strings/labTests';
import { useClient } from '@/graphql/client/context';
import type { ItemId } from '@/helpers/labTests/types';
import { navigateToHome } from '@/helpers/navigation';
import { useAgainOnNews } from '@/helpers/useAgainOnNews';
import { useLoad } from '@/helpers/useLoad';
import type { Patient } from '@/providers/appCommonValues';
import { useCurrentPatient } from '@/providers/patients';
import { itemsToShow } from '../../cards/model';
import type { TestItems } from '../../cards/types';
import { useLabTestCity } from '../../place/useLabTestCity';
import { loadBookings, loadSuggestions, type Bookings } from './loads';

export type PreviousOrdersParams = {
  /** "deeplink" for who followed a link. */
  movedFrom?: string;
  cityId?: ItemId;
  /** Recommendations with their prices, as the lab-test home has loaded them. */
  pastOrderRecommendations?: TestItems;
};

export type Row = {
  title: string;
  /** How cards and events know the row. */
  section: string;
  /** The name under which the whole list opens. */
  listName: string;
  items: TestItems;
  /** How many of them the row shows; all without it. */
  most?: number;
};

const MOST_BOOKED = 10;
const noBookings: Bookings = { frequent: [], recent: [] };

/** What was booked before, by whom the user chooses, and what goes with it. */
export function usePreviousOrders(isSummaryOpen: boolean) {
  const { params = {} } = useRoute<RouteProp<{ previous: PreviousOrdersParams | undefined }>>();
  const { movedFrom, pastOrderRecommendations } = params;
  const client = useClient();
  const cityId = useLabTestCity(params.cityId);
  const mobileNumber = useCurrentPatient()?.mobileNumber ?? '';
  const [patient, setPatient] = useState<Patient>();
  const isFocused = useIsFocused();
  // The summary of the cart closes first.
  useBackPress(isFocused && movedFrom === diagnostics.deeplink && !isSummaryOpen, () => navigateToHome());

  const question = cityId && mobileNumber ? `${mobileNumber} in ${cityId}` : '';
  const bookings = useLoad(
    'fetchUserPreviousBookedItemsError_TestPreviousOrders',
    () => loadBookings(client, Number(cityId), mobileNumber, patient?.id),
    { key: question && `${question}, ${patient?.id}` },
  );
  const suggestions = useLoad(
    'TestPreviousOrders_suggestions',
    () => loadSuggestions(client, Number(cityId), mobileNumber, pastOrderRecommendations),
    { key: question },
  );

  // Suggestions that could not be loaded count as none, not as a failure.
  useAgainOnNews(bookings.state === 'failed', suggestions.load);

  const { frequent, recent } = bookings.state === 'loaded' ? bookings.answer : noBookings;
  const rows: Row[] = [
    {
      title: diagnostics.previousFreqBookHeading,
      section: diagnostics.previouslyOrderedItems,
      listName: diagnostics.previousFreqBookHeading,
      items: frequent,
      most: MOST_BOOKED,
    },
    {
      title: diagnostics.previousBookedTestHeading,
      section: diagnostics.previouslyOrderedItems,
      listName: diagnostics.previousBookedTestHeading,
      items: recent,
      most: MOST_BOOKED,
    },
    {
      title: diagnostics.previousRecommendationHeadingListing,
      section: diagnostics.previouslyOrderedRecom,
      listName: diagnostics.previousRecommendationHeading,
      items: suggestions.answer ?? [],
    },
  ];
  return {
    cityId,
    patient,
    choosePatient(chosen: Patient | undefined) {
      if (chosen?.id === patient?.id) bookings.retry();
      setPatient(chosen);
    },
    rows: rows
      .map((row) => ({ ...row, items: itemsToShow(row.items, true) }))
      .filter(({ items }) => items.length > 0),
    isLoading: bookings.state === 'loading',
    hasFailed: bookings.state === 'failed',
    areSuggestionsLoading: suggestions.state === 'loading',
  };
}
