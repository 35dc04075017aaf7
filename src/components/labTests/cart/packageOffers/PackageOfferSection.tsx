import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { diagnosticsCartPage } from '@/config/strings/labTestCart';
import { generateTestID } from '@/helpers/testId';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { packageCard } from './offers';
import { PackageRecommendationCard } from './PackageRecommendationCard';
import type { PackageOffers } from './usePackageOffers';

const more = diagnosticsCartPage.viewMoreRecommendaedPackages;

type PackageOfferSectionProps = { packages: PackageOffers; areMemberPricesShown: boolean };

/** The best package in place of what is booked, and the way to the others. */
export function PackageOfferSection({ packages, areMemberPricesShown }: PackageOfferSectionProps) {
  const { patientCartItems } = useDiagnosticsCart();
  const [isOpen, setIsOpen] = useState(true);
  const [first] = packages.offers;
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
        <Touchable {...generateTestID('button-viewMorePackages')} onPress={packages.openList}>
          <Text style={viewStyles.yellowTextStyle}>{more}</Text>
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: 12 } });
