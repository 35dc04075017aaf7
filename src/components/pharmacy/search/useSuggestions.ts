import { useEffect, useEffectEvent, useState } from 'react';
import { useSelector } from 'react-redux';
import { getMedicineSearchSuggestionsApi } from '@/api/productSearch';
import { inTime } from '@/common/inTime';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { failures } from '@/config/strings/failures';
import { useNewestWins } from '@/helpers/newestWins';
import { useAgainOnNews } from '@/helpers/useAgainOnNews';
import { CommonBugFender } from '@/platform/logging';
import { useAuth } from '@/providers/Auth';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { pharmacyHomepageSelector } from '@/store/pharmacyHomepage/slice';
import { store } from '@/store/store';
import { rowsOf, SHORTEST_SEARCH, type SuggestionRow } from './model';

const PAUSE = 300;
const noRows: SuggestionRow[] = [];
const nothing = { key: '', rows: noRows, hasFailed: false };

/** Looks up what the user types, once they pause. */
export function useSuggestions(text: string, onFound: (rows: SuggestionRow[]) => void) {
  const { authToken } = useAuth();
  const { axdcCode } = useSelector(pharmacyHomepageSelector);
  const { showVelAlert } = useUIElements();
  const searches = useNewestWins();
  const [answer, setAnswer] = useState(nothing);
  const isSearch = text.length >= SHORTEST_SEARCH;
  // The same text typed again is a new search.
  if (!isSearch && answer !== nothing) setAnswer(nothing);
  // What is in stock depends on the hub.
  const key = isSearch ? JSON.stringify([text, axdcCode]) : '';

  async function ask() {
    const pincode = pharmacyCartSelector(store.getState()).cartLocationDetails?.zipcode;
    const asked = getMedicineSearchSuggestionsApi(authToken, text, axdcCode, pincode);
    const { data } = await inTime(asked, 'Searching medicines');
    return rowsOf(data.data ?? []);
  }

  function search() {
    if (!key) return searches.stop();
    return searches.run(
      ask,
      {
        onAnswer(rows) {
          setAnswer({ key, rows, hasFailed: false });
          onFound(rows);
        },
        onFailure(error) {
          void CommonBugFender('MedicineSearch_suggestions', error);
          setAnswer({ key, rows: noRows, hasFailed: true });
          showVelAlert({ title: common.uhOh, description: failures.genericError });
        },
      },
      PAUSE,
    );
  }
  const follow = useEffectEvent(search);
  useEffect(() => void follow(), [key]);

  const isAnswered = answer.key === key;
  const outcome = answer.hasFailed ? 'failed' : 'found';
  useAgainOnNews(isAnswered && answer.hasFailed, search);
  return {
    status: isSearch ? (isAnswered ? outcome : 'searching') : 'none',
    rows: isSearch && isAnswered ? answer.rows : noRows,
  } as const;
}
