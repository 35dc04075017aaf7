import { startTransition, Suspense, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { ScrollView } from '@/components/ui/ScrollView';
import { MoreSections } from './afterFirstSight';
import { useFootRoom, useHome } from './HomeContext';
import { FirstFoldBanner } from './sections/FirstFoldBanner';
import { Offers } from './sections/Offers';
import { Sections } from './sections/Sections';
import { ServiceTiles } from './sections/ServiceTiles';
import { SymptomChecker } from './sections/SymptomChecker';

/** As many sections as the first sight of the page can hold. */
const inSight = [
  { Section: ServiceTiles },
  { Section: Offers },
  { Section: SymptomChecker },
  { Section: FirstFoldBanner },
];

/** Home from top to bottom. */
export function HomePage() {
  const { countScroll } = useHome();
  const paddingBottom = useFootRoom();
  const [isWhole, setIsWhole] = useState(false);
  // The user sees the top while the rest is drawn below it.
  useEffect(() => startTransition(() => setIsWhole(true)), []);
  return (
    <ScrollView
      bounces={false}
      onScroll={countScroll}
      scrollEventThrottle={100}
      contentContainerStyle={[styles.page, { paddingBottom }]}
    >
      <Sections sections={inSight} />
      {isWhole && (
        <Suspense>
          <MoreSections />
        </Suspense>
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { paddingTop: 8 },
});
