/*
 * Shows one card for each cart with the number of its items, and leads to the cart that is
 * pressed. The counts come from `useCarts` and drive both the look of the cards and, for lab
 * tests, the destination. Medicines lead to the same route whatever their count. Going back is
 * published on the bus instead of being done through the navigation object.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Navigation } from '@/common/navigation';
import { PubSubTypes } from '@/common/pubSubTypes';
import { AppRoutes } from '@/common/routes';
import { Header } from '@/components/ui/Header';
import { MedicineCartIcon } from '@/components/ui/icons/MedicineCartIcon';
import { TestsCartIcon } from '@/components/ui/icons/TestsCartIcon';
import { ScrollView } from '@/components/ui/ScrollView';
import { SectionHeader } from '@/components/ui/SectionHeader';
import { Separator } from '@/components/ui/Separator';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { DiagnosticHomePageSource } from '@/helpers/analytics/names/sources';
import { generateTestID } from '@/helpers/testId';
import { publish } from '@/platform/bus';
import { useCarts } from '@/providers/carts';

/** Which of the two carts to go on with. */
export function MedAndTestCart() {
  const navigation = useNavigation<Navigation>();
  const { medicines, labTests } = useCarts();

  // Zero lab tests lead to the screen for an empty cart, without parameters. One or more lead to
  // the tests route, with `openWidget` set and the cart page named as the source.
  const openLabTests = () =>
    labTests
      ? navigation.navigate(AppRoutes.TESTS, {
          openWidget: true,
          homeScreenAttributes: { Source: DiagnosticHomePageSource.CARTPAGE },
        })
      : navigation.navigate(AppRoutes.EmptyTestsCart);

  return (
    <View style={viewStyles.container}>
      <Header
        title="MY CART"
        leftIcon="backArrow"
        onPressLeftIcon={() => publish(PubSubTypes.Back)}
        container={styles.header}
      />
      <ScrollView bounces={false} contentContainerStyle={styles.content}>
        <SectionHeader leftText="SELECT A CART TO CHECKOUT" />
        <CartCard
          title="Medicines & Essentials"
          count={medicines}
          icon={<MedicineCartIcon />}
          onPress={() => navigation.navigate(AppRoutes.PharmacyCart)}
        />
        <CartCard title="Tests" count={labTests} icon={<TestsCartIcon />} onPress={openLabTests} />
      </ScrollView>
    </View>
  );
}

/**
 * `count` is a plain number of items, with 0 for an empty cart. `icon` is a finished element, so
 * the card does not size or colour it.
 */
type CartCardProps = { title: string; count: number; icon: ReactNode; onPress: () => void };

/**
 * The count alone decides how a card looks: 0 gives 'No Items' and the `empty` style, 3 gives '3
 * Items' and the plain card. `empty` stands after `card` in the style array so that its background
 * wins. Both cards carry the same test ID, so a test has to tell them apart by their order.
 */
const CartCard = ({ title, count, icon, onPress }: CartCardProps) => (
  <Touchable
    {...generateTestID('button-medAndTestCard')}
    onPress={onPress}
    style={[styles.card, !count && styles.empty]}
  >
    <View style={styles.texts}>
      <Text style={styles.title}>{title}</Text>
      <Separator />
      <Text style={styles.description}>{count ? `${count} Items` : 'No Items'}</Text>
    </View>
    {icon}
  </Touchable>
);

const styles = StyleSheet.create({
  header: { borderBottomWidth: 0 },
  content: { gap: 16, paddingVertical: 20 },
  card: {
    ...viewStyles.cardViewStyle,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 20,
    marginHorizontal: 20,
    padding: 16,
  },
  empty: { backgroundColor: colors.DEFAULT_BACKGROUND_COLOR },
  texts: { flex: 1, gap: 8 },
  title: { ...fonts.IBMPlexSansMedium(17), lineHeight: 24, color: colors.SHERPA_BLUE },
  description: { ...fonts.IBMPlexSansMedium(12), lineHeight: 20, color: colors.SHERPA_BLUE },
});
