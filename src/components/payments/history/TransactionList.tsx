/*
 * Draws the payments in one of three ways: a spinner before there are rows, a picture with a
 * sentence when there are none, or a list of cards that asks for more near its end. Rows and
 * paging come from the payments hook by way of the page, and each card's presses are passed up
 * together with its transaction.
 */
import { ActivityIndicator, Image, StyleSheet, View } from 'react-native';
import { FlatList } from '@/components/ui/FlatList';
import { Spinner } from '@/components/ui/Spinner';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { LocalStrings } from '@/config/strings/localStrings';
import { generateTestID } from '@/helpers/testId';
import type { Transaction } from './model';
import { TransactionCard } from './TransactionCard';
import type { useGetPayments } from './useGetPayments';

/**
 * Taken from the hook's own result, so the page can spread that result into the list and a change
 * to the hook shows up here in type checks.
 */
type TransactionListProps = ReturnType<typeof useGetPayments> & {
  onPress: (transaction: Transaction) => void;
  onGoOn: (transaction: Transaction) => void;
};

export function TransactionList({ rows, isLoadingMore, loadMore, onPress, onGoOn }: TransactionListProps) {
  // Missing rows mean not loaded, an empty array means nothing paid. This test has to stay first,
  // as reading the length of missing rows would throw.
  if (!rows) return <Spinner backgroundColor="transparent" />;
  if (rows.length === 0)
    return (
      <View style={styles.empty}>
        <Image
          source={require('@/images/payments/no_transactions.webp')}
          resizeMode="contain"
          style={styles.picture}
        />
        <Text {...generateTestID('noPayments')} style={styles.text}>
          {LocalStrings.noPayments}
        </Text>
      </View>
    );
  // The threshold is a share of the visible length: in a list 700 high, more is asked for within
  // 140 of the end.
  return (
    <FlatList
      testID="transactions"
      data={rows}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => (
        <TransactionCard transaction={item} onPress={() => onPress(item)} onGoOn={() => onGoOn(item)} />
      )}
      onEndReached={loadMore}
      onEndReachedThreshold={0.2}
      contentContainerStyle={styles.list}
      ListFooterComponent={
        <View style={styles.footer}>
          {isLoadingMore && <ActivityIndicator color={colors.APP_GREEN} accessibilityLabel="Loading" />}
        </View>
      }
    />
  );
}

/**
 * The footer keeps its height with or without the indicator, so the rows do not jump when loading
 * starts or ends.
 */
const styles = StyleSheet.create({
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 24 },
  picture: { width: 160, height: 160 },
  text: { ...fonts.IBMPlexSansMedium(15), lineHeight: 21, color: colors.SHERPA_BLUE },
  list: { paddingVertical: 12 },
  footer: { height: 50, justifyContent: 'center' },
});
