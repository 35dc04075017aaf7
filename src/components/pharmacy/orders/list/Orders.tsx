/*
 * Draws one patient's orders as a list of cards, or a notice or spinner in its place. The groups
 * of orders come from useOrderList and the handlers of the cards from useOrderActions. The two
 * hooks are tied by replace: an order handed to it is kept beside the groups, and latestOf puts it
 * on the card in place of the listed one, so the groups array itself stays the same.
 */
import { ActivityIndicator, StyleSheet } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Card } from '@/components/ui/Card';
import { FlashList } from '@/components/ui/FlashList';
import { News } from '@/components/ui/News';
import { Spinner } from '@/components/ui/Spinner';
import { colors } from '@/components/ui/theme';
import { common } from '@/config/strings/common';
import { OrderCard } from './OrderCard';
import { useOrderActions } from './useOrderActions';
import { useOrderList } from './useOrderList';

type OrdersProps = { patientId?: string; renewsToken: boolean };

export function Orders({ patientId, renewsToken }: OrdersProps) {
  const { groups, latestOf, replace, status, hasFailed, loadMore } = useOrderList(patientId, renewsToken);
  const actions = useOrderActions(patientId, replace);
  // One flag drives two indicators: with groups on screen it puts More below the list, without
  // them it shows the Spinner.
  const isLoading = status === 'loading';
  // The failure card does not hide groups that are already there. The empty notice also needs the
  // status 'shown', so a first load that failed does not claim that there are no orders.
  return (
    <>
      {hasFailed && (
        <News role="alert" says={common.somethingWentWrong}>
          <Card heading="Uh oh! :(" description={common.somethingWentWrong} />
        </News>
      )}
      {groups.length > 0 && (
        <FlashList
          // A new order shows at the top, not above what is in sight.
          maintainVisibleContentPosition={{ disabled: true }}
          data={groups}
          keyExtractor={([first]) => first!.id}
          renderItem={({ item, index }) => (
            <OrderCard order={item.map(latestOf)} index={index} actions={actions} />
          )}
          onEndReached={loadMore}
          onEndReachedThreshold={0.5}
          ListFooterComponent={isLoading ? <More /> : null}
          contentContainerStyle={styles.content}
        />
      )}
      {!groups.length && status === 'shown' && (
        <News role="status" says={common.noActiveOrders}>
          <Card heading={common.uhOh} description={common.noActiveOrders}>
            <Button title="ORDER NOW" onPress={actions.orderNow} style={styles.button} />
          </Card>
        </News>
      )}
      <Spinner visible={isLoading && !groups.length} />
    </>
  );
}

const More = () => (
  <ActivityIndicator size="large" color={colors.APP_GREEN} accessibilityLabel="Loading" style={styles.more} />
);

const styles = StyleSheet.create({
  content: { paddingTop: 8, paddingBottom: 24 },
  more: { marginVertical: 16 },
  button: { marginTop: 16 },
});
