/*
 * Offers items that could be added to the cart and asks for which patients a chosen one is meant.
 * A press on an item goes to `further.choose`; while `further.chosen` is set, the overlay with the
 * patients lies over the page. Its answer goes back through `further.addFor`, so the carts are not
 * changed here. Both steps share the list of patients worked out from the carts and the family.
 */
import { StyleSheet, View } from 'react-native';
import { LongRightArrow } from '@/components/ui/icons/LongRightArrow';
import { TestTubes } from '@/components/ui/icons/TestTubes';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { AppRoutes } from '@/common/routes';
import { diagnosticsCartPage } from '@/config/strings/labTestCart';
import { DIAGNOSTIC_ADD_TO_CART_SOURCE_TYPE } from '@/config/tables/labTestWords';
import { getSelectedPatientListForCartPageRecommendations } from '@/helpers/labTests/recommendations';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useAllCurrentPatients } from '@/providers/patients';
import { ItemCard } from '../../cards/ItemCard';
import { headingFor } from './furtherItems';
import { MultiSelectPatientListOverlay } from './MultiSelectPatientListOverlay';
import type { CartPageView } from './useCartPage';

const { youCanAdd } = diagnosticsCartPage;

/** What goes with the cart. Children may have one test only: to them nothing is offered. */
export function FurtherItems({ page: { carts, further, goBack } }: { page: CartPageView }) {
  const { paysMemberPrices: isMember, selectedPatient } = useDiagnosticsCart();
  const { allCurrentPatients } = useAllCurrentPatients();
  // The fallback turns a missing result into an empty list, so the length test below holds in both
  // cases.
  const patients = getSelectedPatientListForCartPageRecommendations(carts, allCurrentPatients) || [];
  const { items, chosen } = further;
  // Has to come after the hooks, which React needs in the same order at each render. It hides the
  // overlay as well, since that is drawn in the same tree.
  if (!patients.length || !items.length) return null;
  // Used both as the visible heading and as the data source given to the cards, so a new wording
  // changes both.
  const heading = further.areRecommended ? 'Recommendations' : 'You can also order';
  return (
    <View>
      <ItemCard
        firstTile={
          <View style={styles.tile}>
            <TestTubes />
            <Text role="heading" aria-level={2} style={styles.heading}>
              {youCanAdd}
            </Text>
            <LongRightArrow />
          </View>
        }
        data={items}
        recommedationDataSource={heading}
        widgetHeading={heading}
        isOrvanaSubscribed={isMember}
        isPriceAvailable
        source={DIAGNOSTIC_ADD_TO_CART_SOURCE_TYPE.CART_PAGE}
        sourceScreen={AppRoutes.CartPage}
        changeCTA
        onPressAddToCartFromCart={further.choose}
      />
      {chosen && (
        <MultiSelectPatientListOverlay
          {...headingFor(chosen.item, chosen.cartItem, isMember)}
          itemSelected={chosen.item}
          listToShow={patients}
          patientCartItems={carts}
          patientSelected={selectedPatient}
          onPressClose={further.close}
          onPressAndroidBack={() => {
            // The back key does two things: it gives up the choice and then leaves the cart. A
            // plain close does only the first, through `onPressClose`.
            further.close();
            goBack();
          }}
          onPressDone={(all) => further.addFor(all.map(({ id }) => id))}
        />
      )}
    </View>
  );
}

/**
 * The tile has a fixed width of 100 because it stands as the first card in the row of items.
 */
const styles = StyleSheet.create({
  tile: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 10, width: 100, marginRight: 10 },
  heading: {
    ...fonts.IBMPlexSansSemiBold(15),
    lineHeight: 22,
    textAlign: 'center',
    color: colors.SHERPA_BLUE,
  },
});
