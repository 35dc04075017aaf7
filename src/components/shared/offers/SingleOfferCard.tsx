/*
 * Draws one offer with the props and template colours of OfferCard, but with a height that follows
 * its contents. Title and subtitle are gathered into a list with their test names, styles and
 * colours, and one loop draws them. The card is kept from screen readers by partOfButton, which
 * leaves the action to the button in the bottom row. The offer's is_active is not read here: that
 * row is drawn for whatever offer is handed in.
 */
import { StyleSheet, View } from 'react-native';
import { CashbackIcon } from '@/components/ui/icons/CashbackIcon';
import { Button } from '@/components/ui/Button';
import { LinearGradientVerticalComponent } from '@/components/ui/LinearGradientVerticalComponent';
import { Text } from '@/components/ui/Text';
import { fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { couponText, offerStyles, partOfButton } from './cards';
import type { OfferCardProps } from './OfferCard';

/** The only offer that there is, as wide as the page. */
export function SingleOfferCard({
  offer,
  template,
  notch,
  onPress,
  onPressButton,
  look = {},
}: OfferCardProps) {
  const { textIDs = {} } = look;
  const { primary_color, secondary_color } = template.banner_bg_color;
  const { coupon_code: code, cta } = offer;
  // Nothing is cut by length as in the strip card; the loop holds each text to one line instead. A
  // testID that is undefined falls back to the text itself, as defaults in destructuring apply to
  // undefined. The index can serve as key because the two entries never change places.
  const lines = [
    {
      text: offer.title?.text ?? '',
      testID: textIDs.title,
      style: [offerStyles.title, look.title],
      color: template.title_text_color,
    },
    {
      text: offer.subtitle?.text ?? '',
      testID: textIDs.subtitle,
      style: offerStyles.subtitle,
      color: template.subtitle_text_color,
    },
  ];
  // Empty without a code, and the text element then stays in the row, so space-between still keeps
  // the button at the right edge. The icon tests the code itself, which comes to the same: null,
  // undefined and an empty string count as no code in both.
  const coupon = couponText(code);
  return (
    <Touchable
      testID={look.testID ?? `button-${offer.title?.text ?? 'offer'}`}
      {...partOfButton}
      opacity={look.opacity ?? 0.7}
      onPress={onPress}
      style={[offerStyles.card, styles.card, look.card]}
    >
      <LinearGradientVerticalComponent colors={[primary_color, secondary_color]} style={styles.ground}>
        <View style={styles.row}>
          <Text
            {...generateTestID(textIDs.notch ?? notch)}
            accessibilityLabel={notch}
            numberOfLines={1}
            style={[
              offerStyles.notch,
              { color: template.left_notch.text_color, backgroundColor: template.left_notch.bg_color },
            ]}
          >
            {notch}
          </Text>
          {!!code && <CashbackIcon style={[styles.icon, { tintColor: template.coupon_color }]} />}
        </View>
        <View style={styles.texts}>
          {lines.map(({ text, testID = text, style, color }, index) => (
            <Text
              key={index}
              {...generateTestID(testID)}
              accessibilityLabel={text}
              numberOfLines={1}
              style={[style, { color }]}
            >
              {text}
            </Text>
          ))}
        </View>
        <View style={[styles.row, styles.bottom]}>
          <Text
            {...generateTestID(textIDs.coupon ?? coupon)}
            accessibilityLabel={coupon}
            style={[offerStyles.coupon, !!coupon && look.coupon, { color: template.coupon_color }]}
          >
            {coupon}
          </Text>
          <Button
            title={cta?.text ?? ''}
            onPress={onPressButton}
            style={[styles.button, { backgroundColor: template.cta.bg_color }]}
            titleTextStyle={[styles.buttonText, { color: template.cta.text_color }]}
          />
        </View>
      </LinearGradientVerticalComponent>
    </Touchable>
  );
}

/**
 * The row style serves twice. At the top it has no padding, so the notch sits flush with the
 * corner and the icon brings margins of its own; at the bottom the padding is added by a second
 * style.
 */
const styles = StyleSheet.create({
  card: { marginHorizontal: 16 },
  ground: { minHeight: 90 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  icon: { width: 28, height: 28, marginRight: 12, marginTop: 8 },
  texts: { flex: 1, gap: 2, paddingHorizontal: 12, paddingVertical: 4 },
  bottom: { paddingHorizontal: 12, paddingBottom: 12 },
  button: { width: 106, height: 32 },
  buttonText: fonts.IBMPlexSansBold(13),
});
