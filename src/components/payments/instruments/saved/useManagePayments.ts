import { useEffect, useEffectEvent, useState } from 'react';
import { useGetJuspayId } from '@/components/shared/payment/customer/useGetJuspayId';
import { useClient } from '@/graphql/client/context';
import { useNewestWins } from '@/helpers/newestWins';
import { useSaving } from '@/helpers/useSaving';
import { CommonBugFender } from '@/platform/logging';
import { fetchWalletBalance } from '@/platform/payments';
import { useCurrentPatient } from '@/providers/patients';
import { useGetClientAuthToken } from '../../pay/useGetClientAuthToken';
import {
  askForCards,
  askForWallets,
  delinkWallet,
  deleteCard,
  type LinkedAccount,
  type ManagedCard,
} from './accounts';

const WALLETS = 'Manage_Payments_fetchLinkedWallet';

/** `kitCustomer`: for whom the payment kit was started on the way here. */
export function useManagePayments(kitCustomer?: string) {
  const client = useClient();
  const patient = useCurrentPatient();
  const { cusId: customerId, isfetchingId } = useGetJuspayId();
  const clientToken = useGetClientAuthToken(kitCustomer, 'pharma');
  const cardLoads = useNewestWins();
  const walletLoads = useNewestWins();
  const [cards, setCards] = useState<ManagedCard[]>();
  const [wallets, setWallets] = useState<LinkedAccount[]>();
  const [failed, setFailed] = useState({ cards: false, wallets: false });
  const changing = useSaving();

  const refreshBalances = useEffectEvent((token: string) => fetchWalletBalance(patient?.id ?? '', token));
  useEffect(() => {
    if (clientToken) refreshBalances(clientToken);
  }, [clientToken]);

  function loadCards() {
    cardLoads.run(() => askForCards(client, customerId), {
      onAnswer: setCards,
      onFailure: () => setFailed((last) => ({ ...last, cards: true })),
    });
  }
  function loadWallets() {
    walletLoads.run(() => askForWallets(client), {
      onAnswer: setWallets,
      onFailure(error) {
        void CommonBugFender(WALLETS, error);
        setFailed((last) => ({ ...last, wallets: true }));
      },
    });
  }
  const beginCards = useEffectEvent(loadCards);
  const beginWallets = useEffectEvent(loadWallets);
  useEffect(() => beginWallets(), []);
  useEffect(() => {
    if (!isfetchingId) beginCards();
  }, [isfetchingId]);

  return {
    cards: cards ?? [],
    wallets: wallets ?? [],
    isBusy: changing.isBusy || (!cards && !failed.cards),
    hasFailed: failed.cards || failed.wallets,
    loadAgain() {
      setFailed({ cards: false, wallets: false });
      if (failed.cards) loadCards();
      if (failed.wallets) loadWallets();
    },
    error: changing.error,
    remove: (card: ManagedCard) =>
      void changing.run('Manage_Payments_deleteCard', async () =>
        setCards(await deleteCard(client, customerId, card, cards ?? [])),
      ),
    delink: (walletName: string) =>
      void changing.run(WALLETS, async () => setWallets(await delinkWallet(client, customerId, walletName))),
  };
}
