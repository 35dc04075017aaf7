import { startTransition, useEffect, useState, type ComponentType } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { AppConfig } from '@/config/AppConfig';
import { useHome } from './HomeContext';
import { Services } from './programmes/Services';
import { Welvio } from './programmes/Welvio';
import { ActiveAppointments } from './sections/ActiveAppointments';
import { Articles } from './sections/Articles';
import { Banners } from './sections/Banners';
import { ConsultShortcuts } from './sections/ConsultShortcuts';
import { FirstFoldBanner } from './sections/FirstFoldBanner';
import { Membership } from './sections/Membership';
import { MyDoctors } from './sections/MyDoctors';
import { Offers } from './sections/Offers';
import { Referral } from './sections/Referral';
import { SectionBoundary } from './sections/SectionBoundary';
import { ServiceTiles } from './sections/ServiceTiles';
import { SymptomChecker } from './sections/SymptomChecker';

/** Home from top to bottom. Each section knows whether it has something to show. */
const sections: { Section: ComponentType; isLeftOutOfLeanerVersion?: boolean }[] = [
  { Section: ServiceTiles },
  { Section: Offers },
  { Section: SymptomChecker },
  { Section: FirstFoldBanner },
  { Section: Membership, isLeftOutOfLeanerVersion: true },
  { Section: ActiveAppointments, isLeftOutOfLeanerVersion: true },
  { Section: MyDoctors, isLeftOutOfLeanerVersion: true },
  { Section: Referral, isLeftOutOfLeanerVersion: true },
  { Section: Banners },
  { Section: ConsultShortcuts },
  { Section: Services },
  { Section: Welvio },
  { Section: Articles },
];

/** As many sections as the first sight of the page can hold. */
const IN_SIGHT = 5;

export function HomePage() {
  const { countScroll } = useHome();
  const [isWhole, setIsWhole] = useState(false);
  // The user sees the top while the rest is drawn below it.
  useEffect(() => startTransition(() => setIsWhole(true)), []);
  const isLeaner = AppConfig.Configuration.IS_LEANER_VERSION;
  const drawn = isWhole ? sections : sections.slice(0, IN_SIGHT);
  return (
    <ScrollView
      bounces={false}
      onScroll={countScroll}
      scrollEventThrottle={100}
      contentContainerStyle={styles.page}
    >
      {drawn.map(({ Section, isLeftOutOfLeanerVersion }, place) =>
        isLeaner && isLeftOutOfLeanerVersion ? null : (
          <SectionBoundary key={place}>
            <Section />
          </SectionBoundary>
        ),
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { paddingTop: 8, paddingBottom: 24 } });
