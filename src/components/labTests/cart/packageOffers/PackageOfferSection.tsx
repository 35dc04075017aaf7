/*
 * Puts the first of the package offers on a card, with a link to the full list when there are
 * more. The offers, and what happens on taking one, come from the caller; only whether the card is
 * open is kept here.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextButton } from '@/components/ui/TextButton';
import { diagnosticsCartPage } from '@/config/strings/labTestCart';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { packageCard } from './offers';
import { PackageRecommendationCard } from './PackageRecommendationCard';
import type { PackageOffers } from './usePackageOffers';

const more = diagnosticsCartPage.viewMoreRecommendaedPackages;

type PackageOfferSectionProps = { packages: PackageOffers; areMemberPricesShown: boolean };

/** The best package in place of what is booked, and the way to the others. */
export function PackageOfferSection({ packages, areMemberPricesShown }: PackageOfferSectionProps) {
  const { patientCartItems } = useDiagnosticsCart();
  // The card starts open, and its heading folds it.
  const [isOpen, setIsOpen] = useState(true);
  const [first] = packages.offers;
  // Nothing is drawn without an offer, nor after a package has been taken. This check comes after
  // the hooks, which React needs to run in the same order on each render.
  if (!first || packages.isTaken) return null;
  return (
    <View style={styles.section}>
      <PackageRecommendationCard
        {...packageCard(first, patientCartItems, areMemberPricesShown)}
        showRecommedation={isOpen}
        showAddButton
        onPressArrow={() => setIsOpen(!isOpen)}
        onPressSelectPackage={packages.takeFirst}
      />
      {packages.offers.length > 1 && (
        <TextButton title={more} testID="viewMorePackages" onPress={packages.openList} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: 12 } });
