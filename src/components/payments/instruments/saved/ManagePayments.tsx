/*
 * Lists the saved cards and then the linked wallets, with a spinner while the page's hook is busy.
 * Unlinking a wallet starts at once, but deleting a card first puts it into local state, which
 * opens the confirmation. Only consent there passes the card on to the hook, whose lists then
 * decide what is shown.
 */
import { useRoute, type RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PubSubTypes } from '@/common/pubSubTypes';
import { Header } from '@/components/ui/Header';
import { ScrollView } from '@/components/ui/ScrollView';
import { Spinner } from '@/components/ui/Spinner';
import { viewStyles } from '@/components/ui/theme';
import { publish } from '@/platform/bus';
import type { ManagedCard } from './accounts';
import { DeleteCardAlert } from './DeleteCardAlert';
import { LinkedWallet } from './LinkedWallet';
import { SavedCard } from './SavedCard';
import { useManagePayments } from './useManagePayments';

/** The cards and wallets that the user can pay with at once. */
export function ManagePayments() {
  // The screen can be opened without params, in which case the hook gets no customer id.
  const { params } = useRoute<RouteProp<{ ManagePayments: { customerId?: string } | undefined }>>();
  const page = useManagePayments(params?.customerId);
  // Holds the card in question and also tells whether the dialog is open, so there is no dialog
  // without a card.
  const [toDelete, setToDelete] = useState<ManagedCard>();
  const dismiss = () => setToDelete(undefined);
  return (
    <View style={viewStyles.container}>
      <Header
        leftIcon="backArrow"
        title="MANAGE PAYMENTS"
        onPressLeftIcon={() => publish(PubSubTypes.Back)}
      />
      <ScrollView bounces={false} contentContainerStyle={styles.list}>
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
            // Closing first keeps the dialog from staying up during the deletion. The card is
            // still at hand on the next line, because this handler keeps the value from its own
            // render.
            dismiss();
            page.remove(toDelete);
          }}
        />
      )}
      <Spinner visible={page.isBusy} />
    </View>
  );
}

const styles = StyleSheet.create({ list: { gap: 12, padding: 20 } });
