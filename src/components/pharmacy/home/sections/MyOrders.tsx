/*
 * Draws a card with two parts: medicines bought before, read from the store, and a row that leads
 * to the orders. The caller says through `buyAgainLoading` whether the products are still on their
 * way, and a placeholder stands in for them until then. The row is there in every state, so the
 * orders can be reached while the products load or if there are none.
 */
import { useNavigation } from '@react-navigation/native';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { postMyOrdersClicked } from '@/components/shared/addresses/pharmacyEvents';
import { ArrowRight } from '@/components/ui/icons/ArrowRight';
import { MedicineFilledIcon } from '@/components/ui/icons/MedicineFilledIcon';
import { Separator } from '@/components/ui/Separator';
import { Block } from '@/components/ui/shimmer/Block';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { general } from '@/config/strings/general';
import { generateTestID } from '@/helpers/testId';
import { useCurrentPatient } from '@/providers/patients';
import { pharmacyHomepageSelector } from '@/store/pharmacyHomepage/slice';
import { BuyAgainSection } from '../../orders/parts/BuyAgainSection';

/**
 * Taken from the props of `BuyAgainSection`, so the cast below follows that component if its
 * product type changes. The cast itself checks nothing at run time.
 */
type Bought = ComponentProps<typeof BuyAgainSection>['products'];

/**
 * The card is only a glimpse: of five products the first two are shown, and pressing the section
 * opens the buy-again page.
 */
const SHOWN = 2;

/** Earlier medicines to buy again, and the way to the orders. */
export function MyOrders({ buyAgainLoading }: { buyAgainLoading: boolean }) {
  const navigation = useNavigation<Navigation>();
  const patient = useCurrentPatient();
  const { buyAgainProducts } = useSelector(pharmacyHomepageSelector);

  // The click is posted with the current patient before the navigation starts.
  function openOrders() {
    postMyOrdersClicked('Pharmacy Home', patient);
    navigation.navigate(AppRoutes.MyOrdersScreen);
  }

  // While loading, the placeholder wins even if the store already holds products. Afterwards an
  // empty list leaves the row alone in the card. The test is `length > 0` and not `length`,
  // because a bare 0 would be rendered as text outside a `Text`, which React Native does not
  // allow.
  return (
    <View style={styles.card}>
      {buyAgainLoading ? (
        <>
          <Separator />
          <View style={styles.waiting}>
            <Block width={40} height={40} />
            <Block width="70%" height={16} />
          </View>
        </>
      ) : (
        buyAgainProducts.length > 0 && (
          <BuyAgainSection
            products={buyAgainProducts.slice(0, SHOWN) as Bought}
            topDivider
            containerStyle={styles.buyAgain}
            onPress={() => navigation.navigate(AppRoutes.MedicineBuyAgain, { movedFrom: AppRoutes.Medicine })}
          />
        )
      )}
      <Touchable {...generateTestID('button-myOrders')} onPress={openOrders} style={styles.row}>
        <MedicineFilledIcon />
        <Text style={styles.title}>{general.myOrdersTitle}</Text>
        <ArrowRight />
      </Touchable>
    </View>
  );
}

/**
 * The card already pads its sides by 14, so the buy-again part sets its own side padding to 0 to
 * line up with the row. In the row the title's `flex: 1` takes the free width and pushes the arrow
 * to the far edge.
 */
const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, marginHorizontal: 20, paddingHorizontal: 14 },
  waiting: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 10 },
  buyAgain: {
    paddingVertical: 10,
    paddingHorizontal: 0,
    borderBottomWidth: 0.75,
    borderBottomColor: colors.SEPARATOR_LINE,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48 },
  title: { ...fonts.IBMPlexSansMedium(16), flex: 1, color: colors.SHERPA_BLUE },
});
