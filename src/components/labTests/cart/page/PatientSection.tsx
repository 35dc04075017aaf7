/*
 * Draws the cart of one patient: name and details, item count and value, a card for each item, the
 * items of an order that is being changed, and a package offer. The page object brings the facts,
 * packages and actions, while member pricing, conflicts and the family come from providers. Each
 * card's callbacks lead back to the page with the patient and the item, so this component changes
 * nothing itself.
 */
import { StyleSheet, View } from 'react-native';
import { Separator } from '@/components/ui/Separator';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import type { ConflictNames } from '@/helpers/labTests/inclusions';
import { getPatientDetailsById } from '@/helpers/labTests/patients';
import type { DiagnosticsPatientCartItem } from '@/helpers/labTests/types';
import { generateTestID } from '@/helpers/testId';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useAllCurrentPatients } from '@/providers/patients';
import { PackageRecommendationCard } from '../packageOffers/PackageRecommendationCard';
import { CartItemCard } from './CartItemCard';
import { patientLines } from './model';
import { OrderedItems } from './OrderedItems';
import type { CartPageView } from './useCartPage';

/**
 * A patient's cart entry, and the page's shared view that is used for its facts, its packages and
 * its actions.
 */
type PatientSectionProps = { own: DiagnosticsPatientCartItem; page: CartPageView };

/** What one of the family is to get, and what it costs. */
export function PatientSection({ own: { patientId, cartItems }, page }: PatientSectionProps) {
  const { facts, packages, order } = page;
  // Says whether member prices apply. The same flag goes into the patient's total and into each
  // card, which keeps the two on one price basis.
  const { paysMemberPrices: isMember, duplicateItemsArray } = useDiagnosticsCart();
  const { allCurrentPatients } = useAllCurrentPatients();
  // May find no patient for the id. patientLines accepts that and leaves the details blank, so the
  // section and its items are still drawn.
  const patient = getPatientDetailsById(allCurrentPatients, patientId);
  // Gets the facts of the whole cart; countLine narrows them to the items of this patient.
  const lines = patientLines(patient, cartItems, facts.reportGenItems, isMember);
  // The provider holds the conflicts of all patients in one array. Each card gets just those of
  // its own patient, or another person's overlap would be shown here.
  const overlaps = (duplicateItemsArray as ConflictNames[]).filter((one) => one.patientId === patientId);
  // Undefined where no package was found for this patient or where the package is already selected
  // in their cart; the offer block is then left out.
  const offer = packages.cardFor(patientId);
  // Items are keyed by id, so an id may occur only once within a patient's cart. The separator
  // stands before each item but the first: three items get two lines.
  return (
    <View style={styles.section}>
      <View style={styles.band}>
        <Text {...generateTestID('salutionName')} role="heading" aria-level={2} style={styles.name}>
          {lines.name}
        </Text>
        <Text style={styles.text}>{lines.details}</Text>
      </View>
      <View style={styles.counts}>
        <Text {...generateTestID('eachPatientCount')} style={styles.text}>
          {lines.count}
        </Text>
        <Text {...generateTestID('cartValue')} style={styles.value}>
          {lines.value}
        </Text>
      </View>
      {cartItems.map((item, index) => (
        <View key={item.id}>
          {index > 0 && <Separator />}
          <CartItemCard
            cartItem={item}
            index={index}
            isOrvanaSubscribed={isMember}
            reportGenItem={facts.reportGenItemOf(item.id)}
            reportTat={facts.reportTatOf(item.id)}
            duplicateArray={overlaps}
            taken={packages.takenAs(patientId, item)}
            onPressCard={() => page.openItem(item)}
            onPressRemove={() => page.remove(patientId, item)}
            onPressUndo={() => page.undoPackage(patientId, item)}
          />
        </View>
      ))}
      {order && <OrderedItems order={order} />}
      {offer && (
        <View style={styles.offer}>
          <PackageRecommendationCard {...offer} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { ...viewStyles.cardViewStyle, overflow: 'hidden' },
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingHorizontal: 12,
    paddingVertical: 8,
    backgroundColor: colors.LIGHT_BLUE_THREE,
  },
  name: { ...fonts.IBMPlexSansSemiBold(14), flexShrink: 1, lineHeight: 20, color: colors.SHERPA_BLUE },
  counts: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: 12,
    paddingHorizontal: 12,
    paddingVertical: 8,
  },
  text: { ...fonts.IBMPlexSansRegular(12), flexShrink: 1, lineHeight: 18, color: colors.SHERPA_BLUE },
  value: { ...fonts.IBMPlexSansSemiBold(14), lineHeight: 18, color: colors.SHERPA_BLUE },
  offer: { padding: 12 },
});
