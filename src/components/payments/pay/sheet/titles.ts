import type { ShowBottomPopUpProps, SheetKind } from '../../sections';

export const NEW_CARD = 'New Debit/Credit Card';

const titles: Record<SheetKind, string> = {
  COD: 'Pay on Delivery',
  CARD: 'Saved Cards',
  NEWCARD: NEW_CARD,
  WALLET: 'Wallets',
  PAY_LATER: 'Pay Later',
  CRED: 'CRED Pay',
  UPI: 'UPI Apps',
  UPICOLLECT: 'Enter Your UPI ID',
  FEATURED_BANKS: 'Popular Banks',
  REWARD: 'Rewards',
  VOUCHER: 'Vouchers',
};

export function titleOf({
  paymentMode,
  UPIapps,
  savedCards,
}: Pick<ShowBottomPopUpProps, 'paymentMode' | 'UPIapps' | 'savedCards'>) {
  if (paymentMode === 'CARD' && !savedCards.length) return NEW_CARD;
  if (paymentMode === 'UPI' && !UPIapps.length) return 'VPA ID';
  return titles[paymentMode];
}
