/*
 * Reads the user's cards and wallets, deletes a card and unlinks a wallet. Both changes hand
 * settle a mutation to send, a query for the present list and a test that finds the outcome in
 * that list. A change can thus be recognised as done even when the answer to its mutation was
 * lost.
 */
import type { VeloraClient } from '@/graphql/client/client';
import {
  DELETE_SAVED_CARD_V2,
  DELINK_USER_WALLET_V2,
  FETCH_SAVED_CARDS,
  LIST_USER_WALLETS,
} from '@/graphql/documents/payments/instruments';
import type { ResultOf } from '@/graphql/graphql';
import { noResult, settle } from '@/helpers/settle';

type Present<Value> = NonNullable<Value>;

/**
 * Taken from the query's result with null removed at each level, so the type follows the fields
 * that the query asks for.
 */
export type ManagedCard = Present<
  Present<Present<ResultOf<typeof FETCH_SAVED_CARDS>['getSavedCardList']>['cards']>[number]
>;
export type LinkedAccount = Present<
  Present<Present<ResultOf<typeof LIST_USER_WALLETS>['listUserWallets']>['list']>[number]
>;

export async function askForCards(client: VeloraClient, customer_id: string): Promise<ManagedCard[]> {
  const { data } = await client.query({ query: FETCH_SAVED_CARDS, variables: { customer_id } });
  return (data.getSavedCardList?.cards ?? []).filter((card) => card !== null);
}

export async function askForWallets(client: VeloraClient): Promise<LinkedAccount[]> {
  const { data } = await client.query({
    query: LIST_USER_WALLETS,
    variables: { is_mobile: true, refresh_balance: true },
  });
  // Wallets that are known but not linked are left out, and null entries go with them.
  return (data.listUserWallets?.list ?? []).filter((wallet) => wallet?.linked);
}

/** Gives the cards that are left. */
export const deleteCard = (client: VeloraClient, customerId: string, card: ManagedCard, all: ManagedCard[]) =>
  settle({
    async send() {
      const { data } = await client.mutate({
        mutation: DELETE_SAVED_CARD_V2,
        variables: { cardReference: card.card_reference ?? '' },
      });
      const answer = data.deleteCardFromLockerV2;
      // A refusal must not reach the next line, which would return a list as if the card were
      // gone.
      if (!answer?.deleted) throw noResult(answer?.deleted);
      return all.filter(({ card_token }) => card_token !== answer.card_token);
    },
    // While the card is still listed there is no result, hence undefined. Once it is missing, the
    // fresh list itself is the result.
    ask: () => askForCards(client, customerId),
    resultIn: (held) =>
      held.some(({ card_reference }) => card_reference === card.card_reference) ? undefined : held,
    isEnding: true,
  });

/** The back end may go on listing the wallet as linked for a while. */
export const delinkWallet = (client: VeloraClient, customerId: string, walletName: string) =>
  settle({
    async send() {
      await client.mutate({
        mutation: DELINK_USER_WALLET_V2,
        variables: { customerId, walletName },
      });
      return true;
    },
    ask: () => askForWallets(client),
    // False is turned into undefined, since a wallet still listed means no result yet and not a
    // result of false.
    resultIn: (held) => !held.some(({ wallet }) => wallet === walletName) || undefined,
    isEnding: true,
  });
