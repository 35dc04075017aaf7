/*
 * Lists the quickly available replacements for a product in a section that can be folded when the
 * product itself is in stock. Substitutes reads the list from the store, renders nothing when it
 * is empty, and otherwise hands it to Section with a key made from the stock state. Section owns
 * the folded state, words its texts for medicines or other goods, and reports to analytics when
 * the list is open. The cart and the explanation callback come from the page, which also decides
 * what an explanation looks like.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { ProductDetails } from '@/common/pharmacyTypes';
import { DownOrange } from '@/components/ui/icons/DownOrange';
import { FasterSubstitutes } from '@/components/ui/icons/FasterSubstitutes';
import { UpOrange } from '@/components/ui/icons/UpOrange';
import { pharmaColors } from '@/components/ui/pharmaColors';
import { Separator } from '@/components/ui/Separator';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import { generateTestID } from '@/helpers/testId';
import { pharmacyHomepageSelector } from '@/store/pharmacyHomepage/slice';
import type { PageCart } from '../cart/useAddToCart';
import { isPharma } from '../model';
import type { FastSubstitute } from '../related/useFastSubstitutes';
import { ExplainButton } from './ExplainSubstitutes';
import { SubstituteCard } from './SubstituteCard';

type SubstitutesProps = {
  details: ProductDetails;
  isInStock?: boolean;
  cart: PageCart;
  onExplain: () => void;
};

/** What can replace the product and be there soon. */
export function Substitutes({ isInStock = true, ...props }: SubstitutesProps) {
  // An empty list ends here, so Section is not mounted and no view event goes out for it.
  const substitutes = useSelector(pharmacyHomepageSelector).productSubstitutes as FastSubstitute[];
  // Unfolded at first where the product itself cannot be had.
  return substitutes.length > 0 ? (
    <Section key={String(isInStock)} {...props} isInStock={isInStock} substitutes={substitutes} />
  ) : null;
}

type SectionProps = SubstitutesProps & { isInStock: boolean; substitutes: FastSubstitute[] };

function Section({ details, isInStock, substitutes, cart, onExplain }: SectionProps) {
  // This initial value is read just once per mount. The key in Substitutes changes from "true" to
  // "false" when stock runs out, which mounts a new Section that starts open; without the key the
  // old folded state would stay.
  const [isOpen, setIsOpen] = useState(!isInStock);
  const isMedicine = isPharma(details);
  const word = isMedicine ? 'SUBSTITUTES' : 'ALTERNATIVES';

  // As an effect event it reads the current details and stock when it runs, without making them
  // dependencies. Otherwise new details under an open list would send the event again.
  const tellOpen = useEffectEvent(() =>
    postCleverTapEvent('Pharmacy Fast Substitutes Viewed', {
      'Product Code': details.sku,
      'Product Name': details.name ?? '',
      'Stock type': isInStock ? 'In stock' : 'Out of stock',
      Type: isMedicine ? 'Pharma' : 'Non-Pharma',
    }),
  );
  // Runs on mount and after each toggle, so a list that starts open is reported at once, and
  // folding it sends nothing.
  useEffect(() => {
    if (isOpen) tellOpen();
  }, [isOpen]);

  // The arrow appears just in the touchable head. Out of stock, the head is a plain view, so the
  // list stays open with no way to fold it. The molecular composition note depends on isMedicine
  // alone and shows over a folded list too.
  const Arrow = isOpen ? UpOrange : DownOrange;
  return (
    <View style={styles.section}>
      {isInStock ? (
        <Touchable
          {...generateTestID('button-substitutes')}
          aria-expanded={isOpen}
          onPress={() => setIsOpen(!isOpen)}
          style={styles.head}
        >
          <FasterSubstitutes style={styles.icon} />
          <Text style={styles.title}>{`View FASTER AVAILABLE ${word} for this product !`}</Text>
          <Arrow style={styles.arrow} />
        </Touchable>
      ) : (
        <View style={styles.head}>
          <FasterSubstitutes style={styles.icon} />
          <Text style={styles.title}>
            {`Below are the ${word} available for this product you might want to look at!`}
          </Text>
        </View>
      )}
      {isMedicine && (
        <View style={styles.head}>
          <Text style={styles.text}>Substitutes are products with same molecular composition</Text>
          <ExplainButton onPress={onExplain} />
        </View>
      )}
      {isOpen &&
        substitutes.map((substitute, at) => (
          <View key={substitute.sku}>
            {at > 0 && <Separator />}
            <SubstituteCard substitute={substitute} cart={cart} isInStock={isInStock} />
          </View>
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 6, padding: 10, borderRadius: 8, backgroundColor: pharmaColors.orvanaBackground },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  icon: { width: 28, height: 28, resizeMode: 'contain' },
  arrow: { width: 16, height: 16, resizeMode: 'contain' },
  title: { ...fonts.IBMPlexSansSemiBold(13), flex: 1, lineHeight: 18, color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansRegular(12), flexShrink: 1, lineHeight: 17, color: colors.SHERPA_BLUE },
});
