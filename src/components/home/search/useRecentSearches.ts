import { useAppCommonData } from '@/providers/AppCommonData';
import { useClient } from '@/graphql/client/context';
import { CommonBugFender } from '@/platform/logging';
import { fetchLater } from '../afterFirstSight';

const MOST_KEPT = 4;
const PAUSE = 500;

/** What the user searched for last, here or on another phone. */
export function useRecentSearches() {
  const client = useClient();
  const { recentGlobalSearchList, setRecentGlobalSearchList } = useAppCommonData();

  async function saveRecentSearch(searchText: string) {
    try {
      await (await fetchLater()).lookUp.keep(client, searchText);
      setRecentGlobalSearchList((list) => [{ text: searchText }, ...list].slice(0, MOST_KEPT));
    } catch (error) {
      void CommonBugFender('HomeScreen_SaveSearchAPIFailure', error);
    }
  }

  return {
    recentGlobalSearchList,
    /** Saves a text after a pause, so that the search itself goes out first. */
    saveLater(searchText: string) {
      setTimeout(() => void saveRecentSearch(searchText), PAUSE);
    },
  };
}
