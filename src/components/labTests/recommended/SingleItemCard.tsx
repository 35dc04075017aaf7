/*
 * Draws one test as a card with a name, a price, up to two lines with icons, a booking button and
 * a band at the bottom. Configured content comes first, and the props or built-in icons and texts
 * fill in where it is missing. The card holds no state and does no booking: it reports presses
 * through two callbacks, one for opening the test and one for the button.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { CachedImage } from '@/components/ui/CachedImage';
import { ClockBlue } from '@/components/ui/icons/ClockBlue';
import { HomeBlue } from '@/components/ui/icons/HomeBlue';
import { VirusGreen } from '@/components/ui/icons/VirusGreen';
import { OldPrice } from '@/components/ui/OldPrice';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable, TouchArea } from '@/components/ui/Touchable';
import { diagnostics } from '@/config/strings/labTests';
import { rupees } from '@/helpers/money';

/**
 * Every field may be missing: it then has a substitute, or its line is left out. The first line
 * has only its icon here, because its text arrives as the reportMsg prop.
 */
type Configured = {
  itemName?: string;
  itemNameIcon?: string;
  /** Rupees, in place of what the test costs. */
  price?: number;
  textLine1Icon?: string;
  textLine2?: string;
  textLine2Icon?: string;
  textLine3?: string;
  ctaText?: string;
};

type SingleItemCardProps = {
  configContent: Configured;
  itemName: string;
  price: number;
  /** Struck out beside the price. */
  slashedPrice?: number;
  reportMsg: string;
  onPressCard: () => void;
  onPressBook: () => void;
};

/**
 * The type of ClockBlue stands for small icons in general, so HomeBlue is passed in the same way.
 */
type SmallPictureProps = { address?: string; Fallback: typeof ClockBlue };

/**
 * An empty address counts as missing and gives the fallback icon, drawn in the same 16 by 16 style
 * as the picture.
 */
const SmallPicture = ({ address, Fallback }: SmallPictureProps) =>
  address ? (
    <CachedImage source={{ uri: address }} resizeMode="contain" style={styles.smallPicture} />
  ) : (
    <Fallback style={styles.smallPicture} />
  );

/** One test that the operator puts forward. */
export function SingleItemCard(props: SingleItemCardProps) {
  const { configContent: content, price, slashedPrice, reportMsg, onPressCard } = props;
  // An empty configured name falls back to the prop too, which ?? would not do.
  const name = content.itemName || props.itemName;
  // A configured 499 is shown in place of a price of 650, but a configured 0 counts as not set and
  // shows 650. The struck-out price is not affected by this.
  const shownPrice = rupees(content.price || price);
  // The double negations below turn 0 and empty strings into false, which renders nothing. A bare
  // 0 would be rendered as text, and React Native does not allow that outside a Text.
  return (
    // It holds a button: to a screen reader and a keyboard the name is what opens the test.
    <TouchArea testID="button-singleItemCard" onPress={onPressCard} style={styles.card}>
      <View style={styles.content}>
        <View style={styles.row}>
          {content.itemNameIcon ? (
            <CachedImage source={{ uri: content.itemNameIcon }} resizeMode="contain" style={styles.picture} />
          ) : (
            <VirusGreen style={styles.picture} />
          )}
          <Touchable accessibilityLabel={name} opacity={0.7} onPress={onPressCard} style={styles.fill}>
            <Text numberOfLines={2} style={styles.name}>
              {name}
            </Text>
          </Touchable>
          {!!slashedPrice && (
            <OldPrice testID={rupees(slashedPrice)} style={styles.struck}>
              {rupees(slashedPrice)}
            </OldPrice>
          )}
          <Text style={styles.price}>{shownPrice}</Text>
        </View>
        <View style={[styles.row, styles.inset]}>
          <View style={styles.fill}>
            {!!reportMsg && (
              <View style={styles.line}>
                <SmallPicture address={content.textLine1Icon} Fallback={ClockBlue} />
                <Text style={styles.text}>{reportMsg}</Text>
              </View>
            )}
            {!!content.textLine2 && (
              <View style={styles.line}>
                <SmallPicture address={content.textLine2Icon} Fallback={HomeBlue} />
                <Text style={styles.text}>{content.textLine2}</Text>
              </View>
            )}
          </View>
          <Button
            title={content.ctaText || diagnostics.bookNow}
            onPress={props.onPressBook}
            style={styles.button}
          />
        </View>
      </View>
      {!!content.textLine3 && <Text style={styles.band}>{content.textLine3}</Text>}
    </TouchArea>
  );
}

/**
 * The inset of 33 is the picture's width of 25 plus the row's gap of 8, so the second row starts
 * level with the name; a change to either number has to be carried over. The content grows to fill
 * the minimum height, which keeps the band at the bottom edge, and the hidden overflow cuts the
 * band to the card's rounded corners.
 */
const styles = StyleSheet.create({
  card: {
    alignSelf: 'center',
    width: '92%',
    minHeight: 120,
    borderRadius: 10,
    backgroundColor: '#e8f4f8',
    overflow: 'hidden',
  },
  content: { flexGrow: 1, gap: 8, padding: 12 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  inset: { paddingLeft: 33 },
  fill: { flex: 1, minWidth: 90, gap: 4 },
  picture: { width: 25, height: 25 },
  smallPicture: { width: 16, height: 16 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { ...fonts.IBMPlexSansSemiBold(14), lineHeight: 19, color: colors.SHERPA_BLUE },
  struck: { ...fonts.IBMPlexSansRegular(13), color: colors.TEXT_LIGHT_BLUE },
  price: { ...fonts.IBMPlexSansBold(16), lineHeight: 22, color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansRegular(12), flexShrink: 1, lineHeight: 16, color: colors.SHERPA_BLUE },
  button: { width: 110, height: 36 },
  band: {
    ...fonts.IBMPlexSansMedium(12),
    lineHeight: 16,
    paddingVertical: 5,
    textAlign: 'center',
    color: colors.SHERPA_BLUE,
    backgroundColor: '#d7f0e3',
  },
});
