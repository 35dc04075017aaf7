import { ActivityIndicator, FlatList, Image, StyleSheet, View } from 'react-native';
import { ForPatient } from '@/components/shared/people/who/ForPatient';
import { EmptyState } from '@/components/ui/EmptyState';
import { FailureCard } from '@/components/ui/FailureCard';
import { Spinner } from '@/components/ui/Spinner';
import { colors } from '@/components/ui/theme';
import { LocalStrings } from '@/config/strings/localStrings';
import type { Transaction } from './model';
import { TransactionCard } from './TransactionCard';
import type { useGetPayments } from './useGetPayments';

type TransactionListProps = ReturnType<typeof useGetPayments> & {
  patientId?: string | null;
  onPress: (transaction: Transaction) => void;
  onGoOn: (transaction: Transaction) => void;
};

export function TransactionList({ patientId, rows, nextPage, ...props }: TransactionListProps) {
  const { loadMore, onPress, onGoOn } = props;
  if (!rows) return <Spinner backgroundColor="transparent" />;
  if (rows.length === 0)
    return (
      <EmptyState
        picture={
          <Image
            source={require('@/images/payments/no_transactions.webp')}
            resizeMode="contain"
            style={styles.picture}
          />
        }
        title={LocalStrings.noPayments}
        note={<ForPatient patientIds={[patientId]} />}
      />
    );
  return (
    <FlatList
      keyboardShouldPersistTaps="handled"
      testID="transactions"
      data={rows}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => (
        <TransactionCard transaction={item} onPress={() => onPress(item)} onGoOn={() => onGoOn(item)} />
      )}
      onEndReached={loadMore}
      onEndReachedThreshold={0.2}
      contentContainerStyle={styles.list}
      ListFooterComponent={<NextPage state={nextPage} onRetry={loadMore} />}
    />
  );
}

type NextPageProps = { state: TransactionListProps['nextPage']; onRetry: () => void };

const NextPage = ({ state, onRetry }: NextPageProps) => (
  <View style={styles.footer}>
    {state === 'loading' && <ActivityIndicator color={colors.APP_GREEN} accessibilityLabel="Loading" />}
    {state === 'failed' && <FailureCard text="The next payments could not be loaded." onPress={onRetry} />}
  </View>
);

const styles = StyleSheet.create({
  picture: { width: 160, height: 160 },
  list: { paddingVertical: 12 },
  footer: { minHeight: 50, alignItems: 'center', justifyContent: 'center', gap: 10, padding: 10 },
});
