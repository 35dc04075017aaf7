import { Suspense, useEffect } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { ahead } from '@/common/ahead';
import { ScrollView } from '@/components/ui/ScrollView';
import { renderNewConsultHomeShimmer } from '@/components/ui/shimmer/consultations';
import { fetchDoctors, fetchSearch, Results, Suggestions, TabbedSections } from './afterFirstSight';
import type { PageBodyProps } from './TabbedSections';

/** The results of a search, the suggestions for one, or the tabs with their sections. */
export function PageBody({ home, page }: PageBodyProps) {
  const { search, isInFront, tabs } = home;
  const stands = Boolean(tabs.selected);
  useEffect(() => {
    // A failure is no matter: whoever opens them fetches the scripts again.
    if (stands) void Promise.all([ahead(fetchDoctors), ahead(fetchSearch)]).catch(() => {});
  }, [stands]);
  // Other screens share the text: while one of them is in front, this page stays as it was.
  const isSearching = isInFront && !search.isIdle;
  if (isSearching && search.isSearching) return waiting;
  const searched = search.isSearch ? 'results' : 'suggestions';
  const content = isSearching ? searched : 'sections';
  const Content = contents[content];
  return (
    <ScrollView
      // A new key for each content, so that each begins at its top.
      key={content}
      keyboardDismissMode="on-drag"
      style={styles.body}
    >
      <Suspense fallback={isSearching ? waiting : renderNewConsultHomeShimmer()}>
        <Content home={home} page={page} />
      </Suspense>
    </ScrollView>
  );
}

const contents = { results: Results, suggestions: Suggestions, sections: TabbedSections };

const styles = StyleSheet.create({ body: { flex: 1 } });

const waiting = (
  <ActivityIndicator size="large" color="green" accessibilityLabel="Loading" style={styles.body} />
);
