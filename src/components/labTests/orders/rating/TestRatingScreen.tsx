/*
 * Finds the order to rate and shows the form for it, with a button in the header that opens the
 * order's details. The outer component only reads the params and keys the page by the order; Page
 * does the loading. The form appears as soon as an order was handed over or loaded, or when
 * loading failed, so the spinner is left for links that are still on their way.
 */
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Navigation } from '@/common/navigation';
import { Header } from '@/components/ui/Header';
import { InfoDarkBlue } from '@/components/ui/icons/InfoDarkBlue';
import { Spinner } from '@/components/ui/Spinner';
import { viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { orders } from '@/config/strings/pharmacyOrders';
import { useClient } from '@/graphql/client/context';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { generateTestID } from '@/helpers/testId';
import { useLoad } from '@/helpers/useLoad';
import { useCurrentPatient } from '@/providers/patients';
import { loadOrderToRate, orderToRate } from './loads';
import type { TestRatingParams } from './model';
import { OrderSheet } from './OrderSheet';
import { RatingForm } from './RatingForm';

const noParams: TestRatingParams = {};

/** Asks how an order of lab tests and its collector did. */
export function TestRatingScreen() {
  const { params = noParams } = useRoute<RouteProp<{ rating: TestRatingParams | undefined }>>();
  // A link opens its order in place of the one that shows.
  return <Page key={params.orderDetails?.id ?? params.orderId} params={params} />;
}

function Page({ params }: { params: TestRatingParams }) {
  const navigation = useNavigation<Navigation>();
  const client = useClient();
  // Stands in when the order names no patient, as earlier feedback is looked up by patient.
  const patientId = useCurrentPatient()?.id;
  const { orderDetails, orderFeedBack } = params;
  // The answer replaces the first guess made from the params. A completed order handed over
  // without feedback starts with its overall section open; if the server then knows of one
  // feedback, isOverallClosed turns true.
  const { state, answer } = useLoad('', () => loadOrderToRate(client, params, patientId), {
    // With an order at hand the form can go on, so the failure stays quiet. Otherwise the user is
    // told.
    onFailure: (error) => orderDetails || handleGraphQlError(error),
  });
  // A page that hands over the order leaves nothing to wait for.
  const order = answer?.order ?? orderDetails;
  // The sheet can be opened before the order is known and then gets an empty one.
  const [isOrderOpen, setIsOrderOpen] = useState(false);

  return (
    <View style={viewStyles.container}>
      <Header
        title={orders.ratingHeader}
        leftIcon="backArrow"
        onPressLeftIcon={navigation.goBack}
        rightComponent={
          <Touchable
            {...generateTestID('button-infoDark')}
            accessibilityLabel="Order details"
            onPress={() => setIsOrderOpen(true)}
          >
            <InfoDarkBlue style={styles.info} />
          </Touchable>
        }
      />
      {(order || state === 'failed') && (
        <RatingForm toRate={answer ?? orderToRate(order, orderFeedBack)} params={params} />
      )}
      {isOrderOpen && <OrderSheet order={order ?? {}} onClose={() => setIsOrderOpen(false)} />}
      <Spinner visible={!order && state === 'loading'} />
    </View>
  );
}

const styles = StyleSheet.create({
  info: { width: 20, height: 20 },
});
