/*
 * Renders the page header with a back arrow, an add-items button on the cart page alone, and a
 * loading shimmer while the store says that the server cart is loading. The screen prop decides
 * both where the arrow leads and whether the button is there.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { StackNavigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { Header } from '@/components/ui/Header';
import { renderCartLoading } from '@/components/ui/shimmer/pharmacy';
import { TextButton } from '@/components/ui/TextButton';
import { pharmacyStrings } from '@/config/strings/pharmacyCart';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { reportCartAction } from '../shared/events';
import { useCartPayment } from '../shared/useCartPayment';

type CartHeaderProps = {
  screen: 'cart' | 'review' | 'upload';
  headerTitle: string;
  /**
   * Replaces the plain step back on the cart and upload pages; the review page ignores it.
   */
  goBackFunctionality?: () => void;
};

/** The header of the cart and its pages, which shows that a change is on its way. */
export function CartHeader({ screen, headerTitle, goBackFunctionality }: CartHeaderProps) {
  const navigation = useNavigation<StackNavigation>();
  const { serverCartLoading } = useSelector(pharmacyCartSelector);

  // The review page is tested first because it has a fixed target: popTo drops whatever was
  // stacked above the cart, where goBack would return only to the page before.
  function goBack() {
    if (screen === 'review') navigation.popTo(AppRoutes.PharmacyCart);
    else if (goBackFunctionality) goBackFunctionality();
    else navigation.goBack();
  }

  return (
    <View>
      <Header
        leftIcon="backArrow"
        onPressLeftIcon={goBack}
        title={headerTitle}
        rightComponent={screen === 'cart' && <AddItems />}
      />
      <View style={styles.loading}>{serverCartLoading && renderCartLoading()}</View>
    </View>
  );
}

/**
 * A component of its own, so that its hooks run only where the button is shown, on the cart page.
 */
function AddItems() {
  const navigation = useNavigation<StackNavigation>();
  const { healthCredits } = useCartPayment();
  const addItems = () => {
    reportCartAction('add_items_clicked', healthCredits);
    navigation.navigate(AppRoutes.MedicineSearch);
  };
  return <TextButton title={pharmacyStrings.addItems} testID="addItems" onPress={addItems} />;
}

const styles = StyleSheet.create({
  // Comes and goes over the page: what the user is about to tap stays where it is.
  loading: { position: 'absolute', top: '100%', left: 0, right: 0, zIndex: 1 },
});
