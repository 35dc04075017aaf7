/*
 * Draws an offer as a pressable gradient card of fixed strip size, with texts from the offer and
 * colours from the template. Styles go in layers: the shared ones, then those of the look, then
 * the template's colour, so a look can change the shape of a title or coupon but not its colour.
 * The coupon and the arrow are drawn only for an active offer. SingleOfferCard takes the same
 * props, so a change to them reaches both cards.
 */
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import type { OfferTemplate } from '@/config/tables/offersTemplate';
import { ArrowYellow } from '@/components/ui/icons/ArrowYellow';
import { LinearGradientVerticalComponent } from '@/components/ui/LinearGradientVerticalComponent';
import { Text } from '@/components/ui/Text';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { couponText, offerStyles, partOfButton, STRIP_CARD } from './cards';
import type { Offer } from './types';

export type OfferCardProps = {
  offer: Offer;
  template: OfferTemplate;
  /**
   * The strip card shows it from two characters on and keeps its last 22, so one of 30 characters
   * loses its first 8. The wide card passes it whole and holds it to one line.
   */
  notch?: string;
  onPress: () => void;
  /**
   * The strip card hides its arrow from screen readers, while the wide card hides itself and
   * leaves its button. Since only one of the two controls is met in either case, this has to lead
   * to the same result as onPress.
   */
  onPressButton: () => void;
  look?: OfferLook;
};

/** How the cards of a page differ from those of home. */
type OfferLook = {
  testID?: string;
  /** The names of its texts for tests, where these are not the texts themselves. */
  textIDs?: { notch?: string; title?: string; subtitle?: string; coupon?: string };
  /**
   * Comes last among the styles of the card, so it can override the strip's width and height or
   * the wide card's side margins.
   */
  card?: StyleProp<ViewStyle>;
  title?: StyleProp<TextStyle>;
  /**
   * Applied only while there is a coupon text, so a border or background given here leaves no
   * empty shape on a card without a code.
   */
  coupon?: StyleProp<TextStyle>;
  /** While it is pressed. */
  opacity?: number;
};

/** One of several offers. */
export function OfferCard({
  offer,
  template,
  notch = '',
  onPress,
  onPressButton,
  look = {},
}: OfferCardProps) {
  const { textIDs = {} } = look;
  const { primary_color, secondary_color } = template.banner_bg_color;
  // Cut before use, so that the visible text, the label and the fallback test name agree. A title
  // of 70 characters keeps 60; a missing one becomes an empty string.
  const title = (offer.title?.text ?? '').slice(0, 60);
  const subtitle = (offer.subtitle?.text ?? '').slice(0, 25);
  const coupon = couponText(offer.coupon_code);
  return (
    <Touchable
      {...generateTestID(look.testID ?? `button-${title}`)}
      opacity={look.opacity ?? 0.7}
      onPress={onPress}
      style={[offerStyles.card, STRIP_CARD, look.card]}
    >
      <LinearGradientVerticalComponent colors={[primary_color, secondary_color]} style={styles.ground}>
        {notch.length > 1 && (
          <Text
            {...generateTestID(notch)}
            style={[
              offerStyles.notch,
              { color: template.left_notch.text_color, backgroundColor: template.left_notch.bg_color },
            ]}
          >
            {notch.slice(-22)}
          </Text>
        )}
        <View style={styles.texts}>
          <Text
            {...generateTestID(textIDs.title ?? title)}
            accessibilityLabel={title}
            numberOfLines={3}
            style={[offerStyles.title, look.title, { color: template.title_text_color }]}
          >
            {title}
          </Text>
          <Text
            {...generateTestID(textIDs.subtitle ?? subtitle)}
            accessibilityLabel={subtitle}
            numberOfLines={1}
            style={[offerStyles.subtitle, { color: template.subtitle_text_color }]}
          >
            {subtitle}
          </Text>
        </View>
        {offer.is_active && (
          <View style={styles.bottom}>
            <Text
              {...generateTestID(textIDs.coupon ?? coupon)}
              accessibilityLabel={coupon}
              style={[offerStyles.coupon, !!coupon && look.coupon, { color: template.coupon_color }]}
            >
              {coupon}
            </Text>
            <Touchable testID="button-rightArrow" {...partOfButton} opacity={0.5} onPress={onPressButton}>
              <ArrowYellow style={styles.arrow} />
            </Touchable>
          </View>
        )}
      </LinearGradientVerticalComponent>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  ground: { flex: 1 },
  texts: { flex: 1, justifyContent: 'center', gap: 2, paddingHorizontal: 12 },
  bottom: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    paddingHorizontal: 12,
    paddingBottom: 10,
  },
  arrow: { width: 24, height: 24 },
});
