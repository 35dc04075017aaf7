import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BankPaymentNote } from '@/components/shared/payment/BankPaymentNote';
import { Button } from '@/components/ui/Button';
import { EmptyState } from '@/components/ui/EmptyState';
import { FailureCard } from '@/components/ui/FailureCard';
import { Header } from '@/components/ui/Header';
import { ScrollView } from '@/components/ui/ScrollView';
import { StickyBottomComponent } from '@/components/ui/StickyBottomComponent';
import { viewStyles } from '@/components/ui/theme';
import { diagnosticsCartPage, diagnosticsCartPageConfigMessages } from '@/config/strings/labTestCart';
import { diagnostics } from '@/config/strings/labTests';
import { SCREEN_NAMES } from '@/config/tables/labTestWords';
import { goodsOf } from '@/helpers/labTests/patients';
import { useAppCommonData } from '@/providers/AppCommonData';
import { PageCallToOrder } from '../../callToOrder/PageCallToOrder';
import { ExpressSlotStrip } from '../../place/ExpressSlotStrip';
import { BookingProgressSteps } from './BookingProgressSteps';
import { FurtherItems } from './FurtherItems';
import { HomeVisitAddressCard } from './HomeVisitAddressCard';
import { PatientSection } from './PatientSection';
import { useCartPage } from './useCartPage';

const { cart: title, emptyCart, scheduleAppointment } = diagnosticsCartPage;
const addTests = '+ ADD TESTS';

/** What each of the family is to get, and where, before the time of the visit is chosen. */
export function CartPage() {
  const page = useCartPage();
  const { order, carts, place } = page;
  const { diagnosticServiceabilityData: city, diagnosticLocation: location } = useAppCommonData();
  const [isCallSmall, setIsCallSmall] = useState(false);
  const isFilled = carts.length > 0;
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
      <View style={styles.fill}>
        <ScrollView
          bounces={false}
          scrollEventThrottle={100}
          onScroll={() => setIsCallSmall(true)}
          style={styles.fill}
          contentContainerStyle={styles.content}
        >
          <View style={styles.list}>
            <BankPaymentNote things={goodsOf(carts)} />
            <HomeVisitAddressCard {...place.card} />
            {place.areAddressesMissing && (
              <FailureCard
                text="Your saved addresses could not be loaded."
                onPress={place.reloadAddresses}
                style={styles.notice}
              />
            )}
            {place.isUnknown && (
              <FailureCard
                text="We could not check your address."
                onPress={place.retry}
                style={styles.notice}
              />
            )}
            {carts.map((own) => (
              <PatientSection key={own.patientId} own={own} page={page} />
            ))}
            {page.hasUnassigned && (
              <FailureCard
                text={diagnostics.needToAddPaitent}
                button="ADD PATIENTS"
                onPress={page.addPatients}
                style={styles.notice}
              />
            )}
            {isFilled || page.hasUnassigned ? (
              <Button title={addTests} isOutlined onPress={page.addTests} />
            ) : (
              <EmptyState
                testID="emptyCart"
                title={page.isWaiting ? diagnosticsCartPageConfigMessages.noItemsAvailableMessage : emptyCart}
                button={addTests}
                onPress={page.addTests}
                style={styles.notice}
              />
            )}
          </View>
          <FurtherItems page={page} />
        </ScrollView>
        <PageCallToOrder
          pageId="TESTCART"
          cityId={page.cityId}
          isSmall={isCallSmall}
          resize={setIsCallSmall}
        />
      </View>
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

const styles = StyleSheet.create({
  fill: { flex: 1 },
  // The button to order by telephone stands over the end.
  content: { gap: 16, paddingTop: 16, paddingBottom: 80 },
  list: { gap: 16, paddingHorizontal: 16 },
  notice: { margin: 0 },
});
