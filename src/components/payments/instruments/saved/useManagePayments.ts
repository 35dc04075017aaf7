/*
 * Loads the saved cards and linked wallets of the signed-in customer and offers removing a card or
 * delinking a wallet. Cards wait until the customer id has been fetched, while wallets are asked
 * for at once. Both changes go through one shared saving state, which makes up the busy flag
 * together with the loading of the cards. Wallet balances are fetched separately, as soon as a
 * client token exists.
 */
import { useEffect, useEffectEvent } from 'react';
import { useGetJuspayId } from '@/components/shared/payment/customer/useGetJuspayId';
import { useClient } from '@/graphql/client/context';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { useLoad } from '@/helpers/useLoad';
import { useSaving } from '@/helpers/useSaving';
import { fetchWalletBalance } from '@/platform/payments';
import { useCurrentPatient } from '@/providers/patients';
import { useGetClientAuthToken } from '../../pay/useGetClientAuthToken';
import { askForCards, askForWallets, delinkWallet, deleteCard, type ManagedCard } from './accounts';

const WALLETS = 'Manage_Payments_fetchLinkedWallet';

const onFailure = (error: unknown) => handleGraphQlError(error);

/** `kitCustomer`: for whom the payment kit was started on the way here. */
export function useManagePayments(kitCustomer?: string) {
  const client = useClient();
  const patient = useCurrentPatient();
  const { cusId: customerId, isfetchingId } = useGetJuspayId();
  const clientToken = useGetClientAuthToken(kitCustomer, 'pharma');
  const cards = useLoad('Manage_Payments_fetchSavedCards', () => askForCards(client, customerId), {
    isWanted: !isfetchingId,
    onFailure,
  });
  const wallets = useLoad(WALLETS, () => askForWallets(client), { onFailure });
  const changing = useSaving(handleGraphQlError);

  // Reads the current patient when it runs, so the effect below depends on the token alone and a
  // change of patient does not by itself fetch again.
  const refreshBalances = useEffectEvent((token: string) => fetchWalletBalance(patient?.id ?? '', token));
  useEffect(() => {
    if (clientToken) refreshBalances(clientToken);
  }, [clientToken]);

  return {
    cards: cards.answer ?? [],
    wallets: wallets.answer ?? [],
    isBusy: changing.isBusy || cards.state === 'loading',
    remove: (card: ManagedCard) =>
      void changing.run('Manage_Payments_deleteCard', async () =>
        cards.take(await deleteCard(client, customerId, card, cards.answer ?? [])),
      ),
    delink: (walletName: string) =>
      void changing.run(WALLETS, async () => {
        // The list is loaded again only after the delinking has succeeded; asked for earlier, it
        // could still hold the wallet.
        await delinkWallet(client, customerId, walletName);
        wallets.load();
      }),
  };
}
