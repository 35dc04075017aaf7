/*
 * Shows the packages that the user holds as a strip of cards, with a button below it that leads to
 * all of them. Card and button each report to the section's callback before they navigate. A card
 * gets its width from the window and from how many cards are shown, and its two facts feed both
 * the visible text and the accessibility label.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { Button } from '@/components/ui/Button';
import { ArrowRight } from '@/components/ui/icons/ArrowRight';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { consultation } from '@/config/strings/consultations';
import { dateFormatterDDMM } from '@/helpers/dates';
import { storedDayRead } from '@/helpers/days';
import { generateTestID } from '@/helpers/testId';
import { dataToRenderWithMaxCount } from '@/helpers/values';
import type { BoughtPackage } from '../../home/loads/model';
import { CardStrip } from '../../home/sections/CardStrip';
import type { SectionCardProps } from '../../home/types';

/** The packages of consultations that the user has, and how much of each is used. */
export function MyPackages({ data, maxCount, onItemClick }: SectionCardProps<BoughtPackage>) {
  const navigation = useNavigation<Navigation>();
  const { width } = useWindowDimensions();
  // Everything below works on the capped list, so the card width depends on the cards shown and
  // not on all that the user holds.
  const shown = dataToRenderWithMaxCount(data, maxCount);

  // The rank counts from 1, as the caller adds one to the index.
  function open({ packageId, name, subscriptionId }: BoughtPackage, rank: number) {
    onItemClick?.(
      { ItemCountWidget: maxCount, ItemRank: rank, ItemTitle: name, ItemID: packageId },
      'Item Selected',
    );
    // The package id fills both the plan and the sub-plan. The subscription id goes along because
    // a user may hold several packages of one plan, and it tells them apart.
    navigation.navigate(AppRoutes.ConsultPackagePostPurchase, {
      planId: packageId,
      subPlanId: packageId,
      subscriptionId,
      // Goes back by means of this screen's navigation object, so the package page need not know
      // where it was opened from.
      onSubscriptionCancelled: () => navigation.goBack(),
    });
  }

  function openAll() {
    onItemClick?.({}, 'Clicked on View All');
    navigation.navigate(AppRoutes.Consult, { showPackages: true, isBack: true });
  }

  // In a window 390 wide a single card takes 358, while each of several takes 290, which leaves
  // the edge of the next one in sight as a hint to scroll. A package without a subscription id
  // falls back to its position as the key.
  return (
    <>
      <CardStrip onItemClick={onItemClick}>
        {shown.map((held, index) => (
          <PackageCard
            key={held.subscriptionId ?? index}
            held={held}
            width={width - (shown.length > 1 ? 100 : 32)}
            onPress={() => open(held, index + 1)}
          />
        ))}
      </CardStrip>
      <Button title={consultation.viewMyPackages} onPress={openAll} style={styles.all} />
    </>
  );
}

type PackageCardProps = { held: BoughtPackage; width: number; onPress: () => void };

/**
 * The width comes from outside because a card cannot tell whether it has neighbours.
 */
function PackageCard({ held: { name, booked, validTill }, width, onPress }: PackageCardProps) {
  // One list serves the label and the layout, so what is read aloud keeps the order and wording of
  // what is seen. The titles are also the React keys and must stay distinct. Without an end date
  // the second value is empty.
  const facts = [
    { title: 'Consultations Booked', value: booked },
    {
      title: 'Valid Till',
      value: validTill ? dateFormatterDDMM(storedDayRead(validTill), 'D MMM YYYY') : '',
    },
  ];
  // Three bookings are read as the name, then "Consultations Booked 3", then "Valid Till" with its
  // date. The dividing line belongs to each fact after the first, so two facts have one line
  // between them.
  return (
    <Touchable
      {...generateTestID('button-myPackage')}
      accessibilityLabel={[name, ...facts.map(({ title, value }) => `${title} ${value}`)].join(', ')}
      opacity={0.5}
      onPress={onPress}
      style={[styles.card, { width }]}
    >
      <View style={styles.top}>
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        <Text style={styles.view}>View</Text>
        <ArrowRight style={styles.arrow} />
      </View>
      <View style={styles.facts}>
        {facts.map(({ title, value }, index) => (
          <View key={title} style={[styles.fact, index > 0 && styles.parted]}>
            <Text style={styles.title}>{title}</Text>
            <Text style={styles.value}>{value}</Text>
          </View>
        ))}
      </View>
    </Touchable>
  );
}

/**
 * The card height is fixed and the name is held to one line, so the cards of a strip stay level
 * however long a name is. The name takes the free width and pushes "View" and the arrow to the
 * right edge.
 */
const styles = StyleSheet.create({
  card: {
    justifyContent: 'space-between',
    height: 100,
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.BORDER_COLOR,
    backgroundColor: colors.WHITE,
  },
  top: { flexDirection: 'row', alignItems: 'center' },
  name: { ...fonts.IBMPlexSansSemiBold(14), flex: 1, color: colors.LIGHT_BLUE },
  view: { ...fonts.IBMPlexSansSemiBold(12), color: colors.BUTTON_ORANGE },
  arrow: { width: 20, height: 20, tintColor: colors.APP_YELLOW },
  facts: { flexDirection: 'row' },
  fact: { flex: 1, gap: 2 },
  parted: { paddingLeft: 12, borderLeftWidth: 1, borderLeftColor: colors.BORDER_COLOR },
  title: { ...fonts.IBMPlexSansRegular(12), color: colors.SHADE_GREY },
  value: { ...fonts.IBMPlexSansSemiBold(14), color: colors.LIGHT_BLUE },
  all: { alignSelf: 'stretch', width: 'auto', height: 44, marginTop: 12, marginHorizontal: 16 },
});
