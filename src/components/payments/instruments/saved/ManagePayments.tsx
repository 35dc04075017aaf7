import { useRoute, type RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PubSubTypes } from '@/common/pubSubTypes';
import { EmptyState } from '@/components/ui/EmptyState';
import { FailureCard } from '@/components/ui/FailureCard';
import { Header } from '@/components/ui/Header';
import { SaveNotice } from '@/components/ui/SaveNotice';
import { ScrollView } from '@/components/ui/ScrollView';
import { Spinner } from '@/components/ui/Spinner';
import { viewStyles } from '@/components/ui/theme';
import { unsure } from '@/config/strings/lostAnswers';
import { publish } from '@/platform/bus';
import type { ManagedCard } from './accounts';
import { DeleteCardAlert } from './DeleteCardAlert';
import { LinkedWallet } from './LinkedWallet';
import { SavedCard } from './SavedCard';
import { useManagePayments } from './useManagePayments';

const outcomes = {
  notSaved: 'This was not removed. Please try again.',
  refused: 'This could not be removed. Please try again later.',
  unsure: unsure.removed,
};

/** The cards and wallets that the user can pay with at once. */
export function ManagePayments() {
  const { params } = useRoute<RouteProp<{ ManagePayments: { customerId?: string } | undefined }>>();
  const page = useManagePayments(params?.customerId);
  const [toDelete, setToDelete] = useState<ManagedCard>();
  const dismiss = () => setToDelete(undefined);
  return (
    <View style={viewStyles.container}>
      <Header
        leftIcon="backArrow"
        title="MANAGE PAYMENTS"
        onPressLeftIcon={() => publish(PubSubTypes.Back)}
      />
      <SaveNotice error={page.error} texts={outcomes} />
      <ScrollView bounces={false} contentContainerStyle={styles.list}>
        {page.hasFailed && (
          <FailureCard
            text="Your saved cards and wallets could not all be loaded."
            onPress={page.loadAgain}
            style={styles.notice}
          />
        )}
        {page.isEmpty && (
          <EmptyState
            title="No card is saved and no wallet is linked yet."
            text="You can do both while you pay."
            style={styles.notice}
          />
        )}
        {page.cards.map((card) => (
          <SavedCard key={card.card_reference} cardInfo={card} onPressDeleteCard={() => setToDelete(card)} />
        ))}
        {page.wallets.map((wallet) => (
          <LinkedWallet key={wallet.id} wallet={wallet} onPressDelink={page.delink} />
        ))}
      </ScrollView>
      {toDelete && (
        <DeleteCardAlert
          cardInfo={toDelete}
          onDismiss={dismiss}
          onConfirmDelete={() => {
            dismiss();
            page.remove(toDelete);
          }}
        />
      )}
      <Spinner visible={page.isBusy} />
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 12, padding: 20 },
  notice: { margin: 0 },
});
