/*
 * Draws one package as a pressable card: a tag for a best seller, the name, the description as
 * HTML, icons, a price and a button. The card and its button run the same onPress, so the caller
 * alone decides where a press leads. The first plan drives the layout, since its type decides
 * where the icons go and its final price is the one shown. A package without plans still gets a
 * card, only without icons and price.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { ConsultPackageSummary } from '@/api/contentTypes';
import { Button } from '@/components/ui/Button';
import { CachedImage } from '@/components/ui/CachedImage';
import { HtmlText } from '@/components/ui/HtmlText';
import { ScrollView } from '@/components/ui/ScrollView';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { TouchArea } from '@/components/ui/Touchable';
import { consultPackageList as texts } from '@/config/strings/consultPackages';
import { ifKnown } from '@/helpers/text';

const BESTSELLER = 'BESTSELLER';

/**
 * onPress takes no argument, so whoever draws the card must bind the package to it beforehand.
 */
type PackageCardProps = { offered: ConsultPackageSummary; onPress: () => void };

/** A package on sale, with the price of its first plan. */
export function PackageCard({ offered, onPress }: PackageCardProps) {
  // The hook redraws the card when the window changes, so the description is laid out anew: a
  // window 360 wide gives it 360 - 72 = 288.
  const { width } = useWindowDimensions();
  const { PackageName: name = '', PackageDescription: about, SpecailtyIcons, PackagePlanDetails } = offered;
  // The first plan as delivered, not the cheapest: prices of 1999 and 999 in this order show
  // ₹1999.
  const plan = PackagePlanDetails?.[0];
  // Built once for two places: an 'Individual' plan shows only the first icon, beside the name,
  // and a 'Multiple' plan shows them all in a sideways scrolling row. A missing list becomes an
  // empty one, so icons[0] is undefined and React draws nothing.
  const icons = (SpecailtyIcons ?? []).map(({ MobileIcon }, index) => (
    <CachedImage key={index} source={{ uri: MobileIcon ?? '' }} resizeMode="contain" style={styles.icon} />
  ));
  return (
    // Not offered to screen readers and the keyboard: the button in the card leads to the same page.
    <TouchArea testID="packageCard" onPress={onPress} style={styles.card}>
      {offered.PackageBestSeller && <Text style={styles.tag}>{BESTSELLER}</Text>}
      <View style={styles.head}>
        {plan?.PackagePlanType === 'Individual' && icons[0]}
        <Text role="heading" aria-level={2} style={styles.name}>
          {name}
        </Text>
      </View>
      {!!about && <HtmlText html={about} contentWidth={width - 72} />}
      {plan?.PackagePlanType === 'Multiple' && (
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.icons}>
          {icons}
        </ScrollView>
      )}
      <View style={styles.foot}>
        <View style={styles.price}>
          {plan && (
            <>
              <Text style={styles.from}>Starting at</Text>
              <Text style={styles.amount}>{ifKnown`₹${plan.PackagePlanFinalPrice}`}</Text>
            </>
          )}
        </View>
        <Button
          title={texts.viewDetails}
          accessibilityLabel={`${texts.viewDetails}${ifKnown`: ${name}`}`}
          onPress={onPress}
          style={styles.button}
        />
      </View>
    </TouchArea>
  );
}

/**
 * The negative margins of the tag cancel the card's padding of 16 and put it into the corner, so
 * these numbers must change together.
 */
const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, gap: 8, padding: 16 },
  tag: {
    ...fonts.IBMPlexSansSemiBold(10),
    alignSelf: 'flex-end',
    marginTop: -16,
    marginRight: -16,
    paddingVertical: 4,
    paddingHorizontal: 12,
    borderTopRightRadius: 10,
    borderBottomLeftRadius: 10,
    overflow: 'hidden',
    color: colors.WHITE,
    backgroundColor: colors.APP_GREEN,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  icon: { width: 24, height: 24 },
  icons: { gap: 12 },
  name: { ...fonts.IBMPlexSansSemiBold(16), flexShrink: 1, color: colors.SHERPA_BLUE },
  foot: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
  price: { flex: 1, minWidth: 80 },
  from: { ...fonts.IBMPlexSansRegular(12), color: colors.TEXT_LIGHT_BLUE },
  amount: { ...fonts.IBMPlexSansBold(16), color: colors.SHERPA_BLUE },
  button: { width: 140 },
});
