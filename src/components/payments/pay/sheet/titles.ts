/*
 * Gives the sheet its title by the kind of payment, with two exceptions that depend on what there
 * is to list.
 */
import type { ShowBottomPopUpProps, SheetKind } from '../../sections';

export const NEW_CARD = 'NEW DEBIT/CREDIT CARD';

const titles: Record<SheetKind, string> = {
  COD: 'PAY ON DELIVERY',
  CARD: 'SAVED CARDS',
  NEWCARD: NEW_CARD,
  WALLET: 'WALLETS',
  PAY_LATER: 'PAY LATER',
  CRED: 'CRED PAY',
  UPI: 'UPI APPS',
  UPICOLLECT: 'ENTER YOUR UPI ID',
  FEATURED_BANKS: 'POPULAR BANKS',
  REWARD: 'REWARDS',
  VOUCHER: 'VOUCHERS',
};

export function titleOf({
  paymentMode,
  UPIapps,
  savedCards,
}: Pick<ShowBottomPopUpProps, 'paymentMode' | 'UPIapps' | 'savedCards'>) {
  // With no saved card the CARD sheet has only the new card to offer, so it takes that title.
  if (paymentMode === 'CARD' && !savedCards.length) return NEW_CARD;
  if (paymentMode === 'UPI' && !UPIapps.length) return 'VPA ID';
  return titles[paymentMode];
}
