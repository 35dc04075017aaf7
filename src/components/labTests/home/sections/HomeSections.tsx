/*
 * Lays out the lab-test home from two sources: the operator's offer and the user's own data.
 * Sections are picked by rank and drawn in fixed slots, with fixed cards and the user's orders
 * between them, and sections of other ranks close the page. Both sources come in as props, so
 * nothing is loaded here except the script of the orders.
 */
import { lazy, Suspense } from 'react';
import { StyleSheet, View } from 'react-native';
import { patiently } from '@/common/patiently';
import { ShieldIcon } from '@/components/ui/icons/ShieldIcon';
import { SectionBoundary } from '@/components/ui/SectionBoundary';
import { renderDiagnosticCardShimmer } from '@/components/ui/shimmer/labTests';
import { rankArr } from '@/config/tables/labTestLists';
import { TitledCard } from '../../cards/TitledCard';
import { DIAGNOSTICS_CERTIFICATE_IMAGE_ARRAY } from '../../options';
import { FeaturedItem } from '../../recommended/FeaturedItem';
import type { OwnData } from '../ownOrders/useOwnData';
import { HowToBook } from './HowToBook';
import { LowNetworkCard } from './LowNetworkCard';
import { otherSections, sectionsOfRank } from './model';
import { SectionOfHome } from './SectionOfHome';
import { SectionsToCome } from './SectionsToCome';
import type { Section } from './types';
import type { Offer } from './useOffer';
import { WhyBookUs } from './WhyBookUs';

type HomeSectionsProps = { offer: Offer; own: OwnData };

/** The script of the user's own orders is fetched while the operator's offer shows. */
const fetchOwnOrders = () => patiently(() => import('../ownOrders/OwnOrders'));
/**
 * `lazy` needs a module with a `default`, so the named export is wrapped in one. It stands outside
 * the component because a new lazy type on each render would mount the orders anew.
 */
const OwnOrders = lazy(async () => ({ default: (await fetchOwnOrders()).OwnOrders }));

/** The body of the lab-test home: what the operator offers, and between it what is the user's own. */
export function HomeSections({ offer, own }: HomeSectionsProps) {
  const { sections } = offer;
  // Two sections may share rank and title, so the index keeps their keys apart within one list.
  const draw = (section: Section, index: number) => (
    <SectionBoundary
      key={`${section.diagnosticwidgetsRankOrder} ${section.diagnosticWidgetTitle} ${index}`}
      label="Tests_renderSection"
    >
      <SectionOfHome section={section} offer={offer} />
    </SectionBoundary>
  );
  // Each name takes the sections of one entry of `rankArr`, in its order. `otherSections` leaves
  // out every rank in that table, so a seventh rank there would be drawn nowhere until it got a
  // slot below.
  const [first, second, third, fourth, fifth, sixth] = rankArr.map((rank) =>
    sectionsOfRank(sections, rank).map(draw),
  );
  // The card shows for failed sections, yet a press loads the user's own data again as well.
  function retry() {
    offer.loadAgain();
    own.loadAgain();
  }

  // Placeholders need an empty list, so sections that are already there stay visible during
  // another load.
  return (
    <View style={styles.page}>
      {offer.haveSectionsFailed && <LowNetworkCard onPress={retry} />}
      {offer.isLoading && !sections.length && <SectionsToCome />}
      {first}
      {!offer.isLoading && <FeaturedItem offer={offer} />}
      <Suspense fallback={renderDiagnosticCardShimmer()}>
        <OwnOrders own={own} recommendations={offer.recommendations} />
      </Suspense>
      {second}
      {third}
      <HowToBook />
      {fourth}
      {fifth}
      <WhyBookUs />
      {sixth}
      <TitledCard
        titleText="Certified safety and quality fullfiled by Velora Diagnostics."
        leftIcon={<ShieldIcon />}
        bottomView={<View style={styles.logos}>{DIAGNOSTICS_CERTIFICATE_IMAGE_ARRAY}</View>}
      />
      {otherSections(sections).map(draw)}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: 18, paddingVertical: 16 },
  logos: { flexDirection: 'row', justifyContent: 'space-around' },
});
