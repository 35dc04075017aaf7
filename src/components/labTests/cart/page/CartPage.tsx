/*
 * Lays out the cart page and leaves its logic to `useCartPage`. The hook runs once here, and its
 * result is handed down to the patient sections and the further items, so they work on the same
 * carts and the same choice. Its callbacks serve the header and the buttons, while the address
 * card gets its props from `place.card`. The page itself keeps only the size of the call button.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BankPaymentNote } from '@/components/shared/payment/BankPaymentNote';
import { usePaymentNews } from '@/components/shared/payment/usePaymentNews';
import { Button } from '@/components/ui/Button';
import { Header } from '@/components/ui/Header';
import { ScrollView } from '@/components/ui/ScrollView';
import { StickyBottomComponent } from '@/components/ui/StickyBottomComponent';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { diagnosticsCartPage } from '@/config/strings/labTestCart';
import { diagnostics } from '@/config/strings/labTests';
import { SCREEN_NAMES } from '@/config/tables/labTestWords';
import { goodsOf } from '@/helpers/labTests/patients';
import { generateTestID } from '@/helpers/testId';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { PageCallToOrder } from '../../callToOrder/PageCallToOrder';
import { ExpressSlotStrip } from '../../place/ExpressSlotStrip';
import { BookingProgressSteps } from './BookingProgressSteps';
import { FurtherItems } from './FurtherItems';
import { HomeVisitAddressCard } from './HomeVisitAddressCard';
import { PatientSection } from './PatientSection';
import { useCartPage } from './useCartPage';

const { cart: title, emptyCart, scheduleAppointment } = diagnosticsCartPage;

/** What each of the family is to get, and where, before the time of the visit is chosen. */
export function CartPage() {
  const page = useCartPage();
  // `order` is set while a placed order is being changed. It switches the title, the progress
  // steps and the label of the bottom button together.
  const { order, carts, place } = page;
  // City and location come from the app as a whole and feed the strip of express slots, which
  // needs both. The call button below uses the city of the delivery address instead, and the two
  // can differ.
  const { diagnosticServiceabilityData: city, diagnosticLocation: location } = useAppCommonData();
  const { deliveryAddressCityId } = useDiagnosticsCart();
  // Scrolling only ever sets this to true. The way back to the large button is `resize`, which is
  // handed to the call button.
  const [isCallSmall, setIsCallSmall] = useState(false);
  // Called for its effect alone; nothing it might return is used here.
  usePaymentNews();
  return (
    <View style={viewStyles.newContainer}>
      <Header
        title={order ? diagnostics.modifyHeader : title}
        leftIcon="backArrow"
        onPressLeftIcon={page.goBack}
      />
      <BookingProgressSteps
        currentPage={SCREEN_NAMES.CART}
        isModify={Boolean(order)}
        disableTouch={page.isFromLink}
        reportGenDetails={page.facts.reportGenItems}
      />
      {city && location && <ExpressSlotStrip serviceabilityObject={city} selectedAddress={location} />}
      <ScrollView
        bounces={false}
        scrollEventThrottle={100}
        onScroll={() => setIsCallSmall(true)}
        style={styles.fill}
        contentContainerStyle={styles.content}
      >
        <View style={styles.list}>
          <BankPaymentNote things={goodsOf(carts)} />
          <Button title="+ ADD TESTS" isOutlined={carts.length > 0} onPress={page.addTests} />
          {carts.map((own) => (
            <PatientSection key={own.patientId} own={own} page={page} />
          ))}
          {!carts.length && (
            <Text {...generateTestID('emptyCart')} style={styles.empty}>
              {emptyCart}
            </Text>
          )}
        </View>
        <FurtherItems page={page} />
      </ScrollView>
      <HomeVisitAddressCard {...place.card} />
      <PageCallToOrder
        pageId="TESTCART"
        cityId={deliveryAddressCityId}
        isSmall={isCallSmall}
        resize={setIsCallSmall}
        customMargin={place.card.showNonServiceableText ? 240 : 180}
      />
      <StickyBottomComponent position={false}>
        <Button
          title={order ? 'PROCEED TO NEW CART' : scheduleAppointment}
          disabled={!page.canProceed}
          onPress={page.proceed}
        />
      </StickyBottomComponent>
    </View>
  );
}

/**
 * The side padding belongs to `list` and not to `content`, so the further items below can run to
 * the edges of the screen. The gap of 16 is the same between sections and within the list.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { gap: 16, paddingVertical: 16 },
  list: { gap: 16, paddingHorizontal: 20 },
  empty: {
    ...fonts.IBMPlexSansMedium(14),
    lineHeight: 20,
    marginVertical: 24,
    textAlign: 'center',
    color: colors.SHERPA_BLUE,
  },
});
