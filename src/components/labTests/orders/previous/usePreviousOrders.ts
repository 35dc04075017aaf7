import { useIsFocused, useRoute, type RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import { useBackPress } from '@/components/ui/useBackPress';
import { diagnostics } from '@/config/strings/labTests';
import { useClient } from '@/graphql/client/context';
import type { ItemId } from '@/helpers/labTests/types';
import { navigateToHome } from '@/helpers/navigation';
import type { Patient } from '@/providers/appCommonValues';
import { useCurrentPatient } from '@/providers/patients';
import { itemsToShow } from '../../cards/model';
import type { TestItems } from '../../cards/types';
import { useAnswer, valueOf } from '../../details/data/useAnswer';
import { useLabTestCity } from '../../place/useLabTestCity';
import { loadBookings, loadSuggestions } from './loads';

export type PreviousOrdersParams = {
  /** "deeplink" for who followed a link. */
  movedFrom?: string;
  cityId?: ItemId;
  /** With their prices, from the lab-test home. */
  pastOrderRecommendations?: TestItems;
};

export type Row = {
  title: string;
  /** How cards and events know the row. */
  section: string;
  /** Under which name the whole list opens. */
  listName: string;
  items: TestItems;
};

/** What was booked before, by whom the user chooses, and what goes with it. */
export function usePreviousOrders() {
  const { params = {} } = useRoute<RouteProp<{ previous: PreviousOrdersParams | undefined }>>();
  const { movedFrom, pastOrderRecommendations } = params;
  const client = useClient();
  const cityId = useLabTestCity(params.cityId);
  const mobileNumber = useCurrentPatient()?.mobileNumber ?? '';
  const [patient, setPatient] = useState<Patient>();
  const [picks, setPicks] = useState(0);
  const [attempt, setAttempt] = useState(0);
  const isFocused = useIsFocused();
  useBackPress(isFocused && movedFrom === diagnostics.deeplink, () => navigateToHome());

  const question = cityId && mobileNumber ? `${mobileNumber} in ${cityId}, ${attempt}` : '';
  const bookings = useAnswer(question && `${question}, ${patient?.id}, ${picks}`, () =>
    loadBookings(client, Number(cityId), mobileNumber, patient?.id),
  );
  const suggestions = useAnswer(question, () =>
    loadSuggestions(client, Number(cityId), mobileNumber, pastOrderRecommendations),
  );

  const { frequent = [], recent = [] } = valueOf(bookings) ?? {};
  const rows: Row[] = [
    {
      title: diagnostics.previousFreqBookHeading,
      section: diagnostics.previouslyOrderedItems,
      listName: diagnostics.previousFreqBookHeading,
      items: frequent,
    },
    {
      title: diagnostics.previousBookedTestHeading,
      section: diagnostics.previouslyOrderedItems,
      listName: diagnostics.previousBookedTestHeading,
      items: recent,
    },
    {
      title: diagnostics.previousRecommendationHeadingListing,
      section: diagnostics.previouslyOrderedRecom,
      listName: diagnostics.previousRecommendationHeading,
      items: valueOf(suggestions) ?? [],
    },
  ];
  return {
    cityId,
    patient,
    choosePatient(chosen: Patient | undefined) {
      setPatient(chosen);
      setPicks((count) => count + 1);
    },
    rows: rows
      .map((row) => ({ ...row, items: itemsToShow(row.items, true) }))
      .filter(({ items }) => items.length > 0),
    isLoading: bookings.kind === 'loading',
    hasFailed: bookings.kind === 'failed',
    areSuggestionsLoading: suggestions.kind === 'loading',
    retry: () => setAttempt((count) => count + 1),
  };
}
