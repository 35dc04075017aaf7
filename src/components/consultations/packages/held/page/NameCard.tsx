/*
 * Draws the head of a held package: its name over a picture, and below it the number of booked
 * consultations and the last day of validity. Both facts are worked out from the subscription at
 * each render, so the card follows whatever object it is given.
 */
import { StyleSheet, View } from 'react-native';
import { CachedImage } from '@/components/ui/CachedImage';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { consultPackages as texts } from '@/config/strings/consultPackages';
import { dateFormatterDDMM } from '@/helpers/dates';
import { storedDayRead } from '@/helpers/days';
import { generateTestID } from '@/helpers/testId';
import type { PackageSubscription } from '../../types';
import { bookedWith } from './model';

export function NameCard({ held }: { held: PackageSubscription }) {
  // Without an end date the value stays empty and no date is formatted. The booked count is a sum
  // over the benefits: used counts of 2, 1 and a missing one show as 3, and no benefits at all
  // show as 0.
  const { name, subscriptionEndDate: end } = held;
  // The picture comes before the name because later siblings are painted on top. It fills the
  // banner absolutely and so takes no room in the layout.
  return (
    <View style={styles.card}>
      <View style={styles.banner}>
        <CachedImage
          source={{ uri: held.post_purchase_background_image_url ?? '' }}
          resizeMode="cover"
          style={StyleSheet.absoluteFill}
        />
        <Text role="heading" aria-level={2} style={styles.name}>
          {name}
        </Text>
      </View>
      <View style={styles.facts}>
        <Fact name={texts.bookedConsult} value={String(bookedWith(held))} />
        <View style={styles.line} />
        <Fact name={texts.validTill} value={end ? dateFormatterDDMM(storedDayRead(end), 'D MMM YYYY') : ''} />
      </View>
    </View>
  );
}

/**
 * The name serves as both the visible label and the test id of the value, so two facts on one card
 * need different names to be told apart.
 */
const Fact = ({ name, value }: { name: string; value: string }) => (
  <View style={styles.fact}>
    <Text style={styles.label}>{name}</Text>
    <Text {...generateTestID(name)} accessibilityLabel={value} style={styles.value}>
      {value}
    </Text>
  </View>
);

/**
 * The banner clips its content, as the picture would otherwise cover the rounded corners, and its
 * own colour shows wherever no picture is drawn.
 */
const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, margin: 20, marginBottom: 8 },
  banner: {
    justifyContent: 'flex-end',
    overflow: 'hidden',
    height: 100,
    borderRadius: 10,
    backgroundColor: colors.AQUA_BLUE,
  },
  name: {
    ...fonts.IBMPlexSansSemiBold(16),
    paddingVertical: 8,
    paddingHorizontal: 16,
    color: colors.WHITE,
  },
  facts: { flexDirection: 'row', paddingVertical: 16 },
  fact: { flex: 1, alignItems: 'center', gap: 4 },
  line: { width: 1, backgroundColor: colors.BORDER_COLOR },
  label: { ...fonts.IBMPlexSansMedium(12), color: colors.TEXT_LIGHT_BLUE },
  value: { ...fonts.IBMPlexSansSemiBold(16), color: colors.SHERPA_BLUE },
});
