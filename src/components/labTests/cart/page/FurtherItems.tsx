import { StyleSheet, View } from 'react-native';
import { SectionName } from '@/components/ui/SectionName';
import { TestTubes } from '@/components/ui/icons/TestTubes';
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
export function FurtherItems({ page: { carts, further } }: { page: CartPageView }) {
  const { paysMemberPrices: isMember } = useDiagnosticsCart();
  const { allCurrentPatients } = useAllCurrentPatients();
  const patients = getSelectedPatientListForCartPageRecommendations(carts, allCurrentPatients) || [];
  const { items, chosen } = further;
  if (!patients.length || !items.length) return null;
  const heading = further.areRecommended ? 'Recommendations' : 'You can also order';
  return (
    <View>
      <SectionName
        leftImage={<TestTubes style={styles.icon} />}
        leftText={youCanAdd}
        leftTextStyle={styles.heading}
      />
      <ItemCard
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
          onPressClose={further.close}
          onPressDone={(all) => further.addFor(all.map(({ id }) => id))}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  icon: { width: 24, height: 24 },
  heading: { flex: 1 },
});
