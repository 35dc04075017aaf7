/*
 * Holds the digits of a code, sends them to link the wallet and tells a wrong code from a missing
 * answer. A link attempt gives settle two sources, the mutation itself and the list of linked
 * wallets, and ends in onLinked or in the wrong mark, which the next edit removes.
 */
import { useState } from 'react';
import { useClient } from '@/graphql/client/context';
import { LINK_USER_WALLET, LIST_USER_WALLETS } from '@/graphql/documents/payments/instruments';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { noResult, settle } from '@/helpers/settle';
import { useSaving } from '@/helpers/useSaving';
import type { Linking } from './useWalletLinking';

/** The code that links a wallet, as it is typed and tried. */
export function useLinkingCode({ code, id }: Linking, isPharmacy: boolean, onLinked: () => void) {
  const client = useClient();
  const { isBusy, run } = useSaving(handleGraphQlError);
  const [otp, setOTP] = useState('');
  const [isWrong, setWrong] = useState(false);

  async function send() {
    const { data } = await client.mutate({
      mutation: LINK_USER_WALLET,
      variables: { is_pharma_juspay: isPharmacy, otp, wallet_id: id },
    });
    // False is an answer and means that the code was wrong. Null or undefined is no answer and has
    // to throw, or it would be shown as an incorrect code.
    const isRight = data.linkUserWallet?.success;
    if (isRight == null) throw noResult();
    return isRight;
  }

  async function isHeld() {
    const { data } = await client.query({ query: LIST_USER_WALLETS });
    return data.listUserWallets?.list?.some((wallet) => wallet?.wallet === code && wallet.linked);
  }

  return {
    otp,
    isWrong,
    isBusy,
    type(digits: string) {
      setOTP(digits);
      setWrong(false);
    },
    link: () =>
      void run('WalletLinkingModal_linkUserWallet', async () => {
        // Only a wallet found as linked counts as a result; its absence from the list becomes
        // undefined and does not make the code wrong.
        const isRight = await settle({ send, ask: isHeld, resultIn: (held) => held || undefined });
        if (isRight) onLinked();
        else setWrong(true);
      }),
  };
}
