import { FlashList } from '@shopify/flash-list';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { ForPatient } from '@/components/shared/people/who/ForPatient';
import { EmptyState } from '@/components/ui/EmptyState';
import { FailureCard } from '@/components/ui/FailureCard';
import { Spinner } from '@/components/ui/Spinner';
import { colors } from '@/components/ui/theme';
import { common } from '@/config/strings/common';
import { OrderCard } from './OrderCard';
import { useOrderActions } from './useOrderActions';
import { useOrderList } from './useOrderList';

type OrdersProps = { patientId?: string; renewsToken: boolean };

export function Orders({ patientId, renewsToken }: OrdersProps) {
  const { groups, status, loadMore } = useOrderList(patientId, renewsToken);
  const actions = useOrderActions(patientId);
  const isLoading = status === 'loading';
  return (
    <View style={styles.fill}>
      {status === 'failed' && (
        <FailureCard heading="Uh oh! :(" text={common.somethingWentWrong} onPress={loadMore} />
      )}
      {groups.length > 0 && (
        <FlashList
          keyboardShouldPersistTaps="handled"
          // A new order shows at the top, not above what is in sight.
          maintainVisibleContentPosition={{ disabled: true }}
          data={groups}
          keyExtractor={([first]) => first!.id}
          renderItem={({ item, index }) => <OrderCard order={item} index={index} actions={actions} />}
          // After a failure only the "try again" button asks for more.
          onEndReached={status === 'failed' ? undefined : loadMore}
          onEndReachedThreshold={0.5}
          ListFooterComponent={isLoading ? <More /> : null}
          contentContainerStyle={styles.content}
        />
      )}
      {!groups.length && status === 'shown' && (
        <EmptyState
          title={common.uhOh}
          text={common.noActiveOrders}
          note={<ForPatient patientIds={[patientId]} />}
          button="ORDER NOW"
          onPress={actions.orderNow}
        />
      )}
      <Spinner visible={isLoading && !groups.length} />
    </View>
  );
}

const More = () => (
  <ActivityIndicator size="large" color={colors.APP_GREEN} accessibilityLabel="Loading" style={styles.more} />
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { paddingTop: 8, paddingBottom: 24 },
  more: { marginVertical: 16 },
});
