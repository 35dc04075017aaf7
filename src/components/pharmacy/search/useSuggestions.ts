/*
 * Turns the typed text into suggestion rows and a status for the page. A change of text or hub
 * makes a new key, the key starts a pause, and the pause ends in a request whose answer goes to
 * the state and to `onFound`. The key kept in the state is what tells a current answer from an
 * outdated one. Rows stay visible while a newer text is being looked up.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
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

/**
 * Milliseconds without a new key before the request goes out.
 */
const PAUSE = 300;
const noRows: SuggestionRow[] = [];

/**
 * Looks up what the user types, once they pause. What has been asked is answered and reported also where the text was
 * shortened or sent on meanwhile.
 */
export function useSuggestions(text: string, onFound: (rows: SuggestionRow[]) => void) {
  const { authToken } = useAuth();
  const { axdcCode } = useSelector(pharmacyHomepageSelector);
  const { showVelAlert } = useUIElements();
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  // Pauses and searches are kept apart so that typing on replaces a waiting pause, but not a
  // request already sent.
  const pauses = useNewestWins();
  const searches = useNewestWins();
  const [found, setFound] = useState({ key: '', rows: noRows, isSearching: false, hasFailed: false });
  const isSearch = text.length >= SHORTEST_SEARCH;
  // What is in stock depends on the hub.
  const key = isSearch ? JSON.stringify([text, axdcCode]) : '';
  // Setting state during render makes React render again at once, and storing the key ends the
  // loop. Shortening 'dol' to 'do' empties the key but leaves `isSearching` on until the running
  // lookup is answered.
  if (key !== found.key) setFound({ ...found, key, isSearching: isSearch || found.isSearching });

  async function ask() {
    // Read at the time of asking and not part of the key, so a new pincode alone starts no lookup.
    const pincode = pharmacyCartSelector(store.getState()).cartLocationDetails?.zipcode;
    const asked = getMedicineSearchSuggestionsApi(authToken, text, axdcCode, pincode);
    const { data } = await inTime(asked, 'Searching medicines');
    return rowsOf(data.data ?? []);
  }

  const show = (rows: SuggestionRow[], hasFailed = false) =>
    setFound((last) => {
      // The text typed since is still to be answered: nobody can say yet that there is nothing.
      const isOutdated = last.key !== '' && last.key !== key;
      // If 'dolo' is answered after 'dolo 6' was typed, its rows show but the status stays
      // 'searching'. With an emptied key nothing more is awaited, so searching ends.
      return { ...last, rows, isSearching: isOutdated, hasFailed };
    });

  const search = () =>
    searches.run(ask, {
      onAnswer(rows) {
        show(rows);
        onFound(rows);
      },
      onFailure(error) {
        void CommonBugFender('MedicineSearch_suggestions', error);
        show(noRows, true);
        // The failure is logged in any case; the alert is left out once the user is on another
        // screen.
        if (navigation.isFocused()) showVelAlert({ title: common.uhOh, description: failures.genericError });
      },
    });
  // An effect event sees the latest render, so the effect can depend on the key alone and a mere
  // re-render doesn't restart the pause.
  const searchLater = useEffectEvent(() => pauses.run(async () => search(), {}, PAUSE));
  useEffect(() => {
    if (key) searchLater();
  }, [key]);
  // Repeats a failed lookup directly, without the pause, as long as the text is still long enough.
  useAgainOnNews(isSearch && found.hasFailed, search);

  // The cleanup runs when focus is lost, so old rows don't greet a returning user.
  useEffect(
    () => (isFocused ? () => setFound((last) => ({ ...last, rows: noRows })) : undefined),
    [isFocused],
  );

  const outcome = found.hasFailed ? 'failed' : 'found';
  return {
    status: found.isSearching ? 'searching' : isSearch ? outcome : 'none',
    rows: found.rows,
  } as const;
}
