import type { KitWallet } from './answers';

export type WalletBalance = {
  linked: boolean;
  token?: string;
  id?: string;
  wallet: string;
  current_balance?: number;
};

/** Linked wallets by their code. */
export type WalletBalances = Record<string, WalletBalance>;

const balanceOf = (
  { linked = false, token, id }: KitWallet,
  wallet = '',
  current_balance?: number,
): WalletBalances => ({ [wallet]: { linked, token, id, wallet, current_balance } });

/** The balances of a refreshed list; one link can cover several accounts. */
export const formatRefreshWalletPayloadList = (list: KitWallet[] | undefined): WalletBalances =>
  Object.assign(
    {},
    ...(list ?? [])
      .filter(({ linked }) => linked)
      .flatMap((record) =>
        record.subDetails?.length
          ? record.subDetails.map((part) => balanceOf(record, part.paymentMethod, part.currentBalance))
          : [balanceOf(record, record.wallet, record.currentBalance)],
      ),
  ) as WalletBalances;

/** The balance of a wallet that has just been linked. */
export const formatRefreshWalletPayload = (record: KitWallet): WalletBalances =>
  record.linked ? balanceOf(record, record.wallet, record.currentBalance) : {};
