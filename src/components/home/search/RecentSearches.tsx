/*
 * Lists the user's recent searches and starts one again at a tap. The list comes from
 * `useRecentSearches`; a tap first reports the keyword to analytics, then hands the same text to
 * `onSearch`. With no searches, the heading is left out and the scroll view stays empty.
 */
import { StyleSheet } from 'react-native';
import { useHomeEvents } from '@/components/shared/homePages/events';
import { TimeHistory } from '@/components/ui/icons/TimeHistory';
import { ScrollView } from '@/components/ui/ScrollView';
import { SectionTitleHeader } from '@/components/ui/SectionTitleHeader';
import { CleverTapEventName } from '@/helpers/analytics/names';
import { useFootRoom } from '../HomeContext';
import { SearchRow } from './SearchRow';
import { useRecentSearches } from './useRecentSearches';

export function RecentSearches({ onSearch }: { onSearch: (text: string) => void }) {
  const { recentGlobalSearchList } = useRecentSearches();
  const { postHomeCleverTapEvent } = useHomeEvents();
  const paddingBottom = useFootRoom();

  // The event is not awaited, so a slow or failing report does not hold up the search.
  function choose(keyword: string) {
    const event = CleverTapEventName.RECENT_SEARCH_CLICKED_UNDER_SEARCH_BAR;
    void postHomeCleverTapEvent(event, 'Search bar', { keyword });
    onSearch(keyword);
  }

  // Rows are keyed by their place, so the same text may occur twice without clashing keys. This
  // suits rows that hold no state of their own.
  return (
    <ScrollView bounces={false} contentContainerStyle={{ paddingBottom }}>
      {recentGlobalSearchList.length > 0 && <SectionTitleHeader title="RECENT SEARCHES" />}
      {recentGlobalSearchList.map(({ text }, place) => (
        <SearchRow
          key={place}
          icon={<TimeHistory style={styles.icon} />}
          text={text}
          onPress={() => choose(text)}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  icon: { width: 20, height: 20 },
});
