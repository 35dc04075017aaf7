/*
 * Draws a card that offers a package in place of tests in the cart. The heading is a button that
 * folds the card; the body lists the price, the number of tests, those that the patient has
 * already and those that would be new. The figures and texts are worked out by helpers from the
 * package and the cart, so the card itself only lays them out. Whether it is open is up to the
 * parent, which must change showRecommedation when the arrow is pressed.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { DropdownBlueDown } from '@/components/ui/icons/DropdownBlueDown';
import { DropdownBlueUp } from '@/components/ui/icons/DropdownBlueUp';
import { GreenTickIcon } from '@/components/ui/icons/GreenTickIcon';
import { OldPrice } from '@/components/ui/OldPrice';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { common } from '@/config/strings/common';
import { diagnosticsCartPage } from '@/config/strings/labTestCart';
import { getRecommendationParameters } from '@/helpers/labTests/recommendations';
import type { DiagnosticsCartItem } from '@/helpers/labTests/types';
import { plainRupees } from '@/helpers/money';
import { nameFormater } from '@/helpers/text';
import { headingOf } from './heading';
import type { RecommendedPackage } from './offers';

type PackageRecommendationCardProps = {
  data: RecommendedPackage;
  /** What the patient has selected. */
  cartItems: readonly DiagnosticsCartItem[];
  /** What the package would be in the cart. */
  addToCartObject: DiagnosticsCartItem;
  /** How much more the order costs with the package in place of the tests that it includes. */
  priceDiff: number;
  /** The number of patients who would get the package. */
  patientCount: number;
  /**
   * Passed to the price helper, and also a condition for showing the struck-out price.
   */
  isOrvana: boolean;
  /** The card is open. */
  showRecommedation: boolean;
  /**
   * Left out, the card only informs and cannot be used to select the package.
   */
  showAddButton?: boolean;
  /**
   * Called on a press anywhere in the header, not on the arrow alone.
   */
  onPressArrow: () => void;
  onPressSelectPackage: () => void;
};

/** Offers a package in place of tests that are in the cart. */
export function PackageRecommendationCard(props: PackageRecommendationCardProps) {
  // The prop is renamed to isOpen here; it drives the arrow, the body and the expanded state that
  // screen readers announce.
  const { data, cartItems, addToCartObject, priceDiff, isOrvana, showRecommedation: isOpen } = props;
  // Prices, the count of tests and both lists come from this one call, so they rest on the same
  // package and the same selection.
  const shown = getRecommendationParameters(data, isOrvana, cartItems, 0, addToCartObject);
  // The heading can be missing. The header's label then falls back on the name of the package, so
  // that the button still has something to be announced by.
  const heading = headingOf(data, shown.newItemText, priceDiff, props.patientCount);
  // The capital matters: JSX takes a lower-case tag for a built-in element and not for this
  // variable.
  const Arrow = isOpen ? DropdownBlueUp : DropdownBlueDown;
  // The struck-out price needs a value as well as the member flag, so a price of 0 or none is not
  // drawn. The line for new tests likewise appears only when there is a text for it. The double
  // negation turns such values into booleans, because React Native cannot render a bare 0 or text
  // outside a Text.
  return (
    <View style={styles.card}>
      <Touchable
        testID="button-recommendationHeading"
        accessibilityLabel={heading ?? data.itemName ?? undefined}
        aria-expanded={isOpen}
        onPress={props.onPressArrow}
        style={styles.header}
      >
        <Text style={styles.heading}>{heading}</Text>
        <Arrow />
      </Touchable>
      {isOpen && (
        <View style={styles.body}>
          <View style={styles.row}>
            <Text style={styles.name}>{data.itemName}</Text>
            {isOrvana && !!shown.slashedPrice && (
              <OldPrice style={styles.slashed}>{plainRupees(shown.slashedPrice)}</OldPrice>
            )}
            <Text style={styles.price}>{plainRupees(shown.priceToShow)}</Text>
          </View>
          <Text style={styles.text}>Includes {shown.totalInclusionCount} Tests</Text>
          {shown.existingItems.map(({ itemId, name }) => (
            <Included key={itemId}>{name ?? ''}</Included>
          ))}
          {!!shown.newItemText && (
            <Included>{`${diagnosticsCartPage.additionalText} ${shown.newItemText}`}</Included>
          )}
          {props.showAddButton && (
            <Button
              testID="selectPackage"
              title={nameFormater(common.selectPackage, 'upper')}
              onPress={props.onPressSelectPackage}
              style={styles.button}
            />
          )}
        </View>
      )}
    </View>
  );
}

/**
 * One ticked line of the list. It takes a single string, which is why callers join their words in
 * a template and replace a missing name with an empty one. It may be declared below the card
 * because it is read only when the card renders.
 */
const Included = ({ children }: { children: string }) => (
  <View style={styles.included}>
    <GreenTickIcon style={styles.tick} />
    <Text style={styles.test}>{children}</Text>
  </View>
);

/**
 * In the rows, the texts with flex 1 take the free width and wrap, which keeps prices and the
 * arrow at the far end. The header has a least height and not a fixed one, so a long heading makes
 * it grow. Hidden overflow keeps the header's background within the outline of the card.
 */
const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, overflow: 'hidden' },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    minHeight: 44,
    paddingHorizontal: 14,
    paddingVertical: 8,
    backgroundColor: colors.TEST_CARD_BUTTOM_BG,
  },
  heading: { ...fonts.IBMPlexSansSemiBold(14), flex: 1, lineHeight: 20, color: colors.SHERPA_BLUE },
  body: { gap: 8, padding: 14 },
  row: { flexDirection: 'row', alignItems: 'baseline', gap: 8 },
  name: { ...fonts.IBMPlexSansSemiBold(14), flex: 1, lineHeight: 20, color: colors.SHERPA_BLUE },
  slashed: {
    ...fonts.IBMPlexSansRegular(13),
    color: colors.SHERPA_BLUE,
  },
  price: { ...fonts.IBMPlexSansBold(14), lineHeight: 20, color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansMedium(12), lineHeight: 18, color: colors.SHERPA_BLUE },
  included: { flexDirection: 'row', gap: 8 },
  tick: { width: 16, height: 16 },
  test: { ...fonts.IBMPlexSansRegular(12), flex: 1, lineHeight: 18, color: colors.SHERPA_BLUE },
  button: { marginTop: 6 },
});
