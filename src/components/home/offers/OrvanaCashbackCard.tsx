/*
 * Draws a fixed banner on a gradient: a logo with a tag, two lines of text and the words SHOP NOW.
 * It takes no props and reads no state, so it looks the same whatever the offer holds.
 * OffersForYou asks for it when the only offer has the template ORVANA.
 */
import { StyleSheet, View } from 'react-native';
import { offerStyles } from '@/components/shared/offers/cards';
import { OrvanaLogo } from '@/components/ui/icons/OrvanaLogo';
import { LinearGradientComponent } from '@/components/ui/LinearGradientComponent';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';

/**
 * The order counts: index 0 is falsy and gets the title style, and a later line gets the subtitle
 * style. Each text is also its React key, so two equal lines would clash.
 */
const lines = ['Get ₹250 instant cashback', 'on Medicine Order'];

/** Tells members of their cashback; nothing in it can be pressed. */
export const OrvanaCashbackCard = () => (
  <LinearGradientComponent
    colors={[colors.LIGHT_ORANGE_1, colors.SOAP_STONE]}
    style={[offerStyles.card, styles.card]}
  >
    <View style={styles.logo}>
      <OrvanaLogo style={styles.logoPicture} />
      <Text style={styles.tag}>Offer</Text>
    </View>
    <View style={styles.texts}>
      {lines.map((line, index) => (
        <Text key={line} style={[index ? offerStyles.subtitle : offerStyles.title, styles.text]}>
          {line}
        </Text>
      ))}
    </View>
    <Text style={styles.action}>SHOP NOW</Text>
  </LinearGradientComponent>
);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 16,
    padding: 12,
    borderWidth: 1,
    borderColor: colors.PEACH_CREAM,
  },
  logo: { alignItems: 'center', gap: 4 },
  logoPicture: { width: 52, height: 31 },
  tag: {
    ...fonts.IBMPlexSansSemiBold(10),
    overflow: 'hidden',
    paddingHorizontal: 6,
    borderRadius: 4,
    color: colors.WHITE,
    backgroundColor: colors.APP_GREEN,
  },
  texts: { flex: 1 },
  text: { color: colors.LIGHT_BLUE },
  action: { ...fonts.IBMPlexSansBold(12), color: colors.APP_YELLOW },
});
