import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { AppRoutes } from '@/common/routes';
import { MembershipPlansPopup } from '@/components/consultations/membershipPlans/MembershipPopups';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { banner_context } from '@/config/strings/codes';
import { general } from '@/config/strings/general';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import {
  setOrvanaMembershipCharges,
  setOrvanaSubPlanId,
  type MembershipPlan,
} from '@/store/orvanaMembership/slice';
import { useCartErrorAlert } from '../cart/useCartErrorAlert';
import { Failed, Waiting } from '../listing/Messages';
import { AddedToCartToast } from '../products/AddedToCartToast';
import { MedicineListingProducts } from '../products/MedicineListingProducts';
import { useAddedToast } from '../products/useAddedToast';
import { MedicineListingHeader } from '../toolbar/MedicineListingHeader';
import { OrvanaBottomContainer } from './OrvanaBottomContainer';
import { useBuyAgainProducts } from './useBuyAgainProducts';

/** Earlier medicines, to be ordered again with one tap. */
export function MedicineBuyAgain() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const dispatch = useDispatch();
  const { status, products, loadAgain } = useBuyAgainProducts();
  const toast = useAddedToast();
  const [hasPlans, setHasPlans] = useState(false);
  useCartErrorAlert();
  useEffect(() => postCleverTapEvent('Pharmacy Buy Again Viewed', {}), []);

  function choosePlan(plan?: MembershipPlan) {
    dispatch(setOrvanaMembershipCharges(plan?.currentSellingPrice ?? 0));
    if (plan) dispatch(setOrvanaSubPlanId(plan.subPlanId ?? ''));
  }

  return (
    <View style={viewStyles.container}>
      <MedicineListingHeader
        movedFrom="home"
        navSrcForSearchSuccess="Medicine Buy Again"
        showVeloraPharmacyLogo
      />
      <View style={styles.band}>
        <Text style={styles.text}>{general.selectFromOrderedItems}</Text>
      </View>
      <MedicineListingProducts
        data={products}
        totalProducts={products.length}
        view="list"
        addToCartSource="Pharmacy List"
        movedFrom="buy again"
        productPageViewedEventProps={{ SectionName: 'Buy Again' }}
        onAddedSuccessfully={toast.show}
        ListEmptyComponent={
          {
            loading: <Waiting />,
            failed: <Failed onRetry={loadAgain} />,
            shown: <Text style={styles.nothing}>{general.sorryNoProductsHere}</Text>,
          }[status]
        }
      />
      {toast.isShown && <AddedToCartToast />}
      <OrvanaBottomContainer
        onPressGoToCart={() => navigation.navigate(AppRoutes.PharmacyCart)}
        onPressUpgradeTo={() => setHasPlans(true)}
      />
      {hasPlans && (
        <MembershipPlansPopup
          isConsultJourney={false}
          from={banner_context.PHARMACY_HOME}
          source="Pharma"
          orvanaEventSource="Medicine Homepage Sticky"
          closeModal={() => setHasPlans(false)}
          onSelectMembershipPlan={choosePlan}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  band: { paddingVertical: 12, paddingHorizontal: 20, backgroundColor: colors.WHITE },
  text: { ...fonts.IBMPlexSansMedium(14), lineHeight: 19, color: colors.SHERPA_BLUE },
  nothing: {
    ...fonts.IBMPlexSansMedium(14),
    lineHeight: 20,
    padding: 32,
    textAlign: 'center',
    color: colors.SHERPA_BLUE,
  },
});
