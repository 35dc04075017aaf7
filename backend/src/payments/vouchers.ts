/*
 * Holds the vouchers of an account, checks them against number, PIN and expiry, and spends from
 * them. The balance check and the card details share find and obstacleOf, and spendVoucher changes
 * the same records that they read.
 */
import { voucherRows } from '../../demo/paymentMethods.ts';
import { perAccount, type Account } from '../core/accounts.ts';
import { signedIn, type Context } from '../core/context.ts';
import { DAY } from '../core/dates.ts';
import { round } from '../core/money.ts';

type Voucher = {
  number: string;
  pin: string;
  balance: number;
  expiresAt: number;
  singleUse: boolean;
  redeemed: number;
};

/**
 * A row is single-use unless it says "reusable". One marked "spent" therefore starts as single-use
 * and already redeemed, which makes voucherBalance give 0 whatever its balance.
 */
const vouchers = perAccount((): Voucher[] =>
  voucherRows.map(([number, pin, balance, days, use]) => ({
    number,
    pin,
    balance,
    expiresAt: Date.now() + days * DAY,
    singleUse: use !== 'reusable',
    redeemed: use === 'spent' ? 1 : 0,
  })),
);

const find = (account: Account, number: string) => vouchers(account).find((one) => one.number === number);

/**
 * The PIN is checked before the expiry, so a wrong PIN never reveals that a card has run out.
 * Undefined means that nothing stands in the way.
 */
function obstacleOf(voucher: Voucher | undefined, pin: string) {
  if (!voucher) return 'Invalid card number';
  if (voucher.pin !== pin) return 'Invalid Issuance Number. Request Failed';
  return voucher.expiresAt < Date.now() ? 'Card is Expired' : undefined;
}

/** What a voucher can still pay; 0 for one that cannot be used. */
export function voucherBalance(account: Account, number: string, pin: string) {
  const voucher = find(account, number);
  if (!voucher || obstacleOf(voucher, pin) || (voucher.singleUse && voucher.redeemed)) return 0;
  return voucher.balance;
}

/**
 * Expects a number that this account holds. The count of redemptions is what later closes a
 * single-use voucher, even with balance left.
 */
export function spendVoucher(account: Account, number: string, amount: number) {
  const voucher = find(account, number)!;
  voucher.balance = round(voucher.balance - amount);
  voucher.redeemed += 1;
}

/** Tells the balance only to whoever knows the PIN. */
export function voucherDetails(
  _: unknown,
  { PIN, cardNo }: { PIN: string; cardNo: string },
  context: Context,
) {
  const voucher = find(signedIn(context), cardNo);
  const obstacle = obstacleOf(voucher, PIN);
  // Depends on the PIN alone: an expired card with the right PIN is INACTIVE but still shows its
  // balance.
  const isKnown = voucher?.pin === PIN;
  return [
    {
      Reloadable: 'No',
      getCardStatus: obstacle ? 'INACTIVE' : 'ACTIVE',
      getMarketingMessage: obstacle ?? 'Card is Active',
      ...(isKnown && {
        balanceTotal: voucher.balance,
        getExpiryDate: new Date(voucher.expiresAt).toISOString().slice(0, 10).replaceAll('-', ''),
        oneTimeRedemption: voucher.singleUse ? 'Yes' : 'No',
        redeemCount: voucher.redeemed,
      }),
    },
  ];
}
