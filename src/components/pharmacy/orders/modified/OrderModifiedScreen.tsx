/*
 * Shows how the billing of an order differs from what was ordered. The order arrives whole in the
 * route's params, so nothing is fetched here; changesOf sorts the differences into removed, added
 * and changed products, and each kind goes to the component that words it.
 */
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { Navigation } from '@/common/navigation';
import { Header } from '@/components/ui/Header';
import { ScrollView } from '@/components/ui/ScrollView';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { ifKnown } from '@/helpers/text';
import { BillingQueries } from './BillingQueries';
import { ChangedItems } from './ChangedItems';
import { ItemMessages } from './ItemMessages';
import { changesOf, type ModifiedOrder } from './model';

/**
 * The screen reads orderDetails without a check, so whoever navigates here has to pass it.
 */
export type OrderModifiedParams = { orderDetails: ModifiedOrder };

/** Tells what the pharmacy changed of an order when it billed it. */
export function OrderModifiedScreen() {
  const { params } = useRoute<RouteProp<{ OrderModifiedScreen: OrderModifiedParams }>>();
  const navigation = useNavigation<Navigation>();
  // The three are arrays even when the order has no bill, so their lengths can be read directly.
  const { removed, added, changed } = changesOf(params.orderDetails);
  const notice = `Your order${ifKnown` #${params.orderDetails.orderAutoId}`} has been modified.`;
  // The link for questions shows in either case: inside the table's card when there are changed
  // items, otherwise alone with a margin of its own. An order with only a removed product thus
  // gets the messages and then the separate link.
  return (
    <View style={viewStyles.container}>
      <Header title="ORDER MODIFIED" leftIcon="backArrow" onPressLeftIcon={() => navigation.goBack()} />
      <ScrollView bounces={false} contentContainerStyle={styles.page}>
        <Text style={styles.notice}>{notice}</Text>
        {(removed.length > 0 || added.length > 0) && <ItemMessages removed={removed} added={added} />}
        {changed.length > 0 ? (
          <ChangedItems items={changed}>
            <BillingQueries />
          </ChangedItems>
        ) : (
          <BillingQueries style={styles.alone} />
        )}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { paddingBottom: 20 },
  notice: {
    ...fonts.IBMPlexSansMedium(13),
    lineHeight: 18,
    paddingVertical: 12,
    paddingHorizontal: 20,
    textAlign: 'center',
    color: colors.SHERPA_BLUE,
    backgroundColor: colors.LIGHT_BLUE_ESTIMATE,
  },
  alone: { margin: 20 },
});
