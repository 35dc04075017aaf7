/*
 * Decides which payment modes are offered and gives each its shown name and icon. A mode must be
 * in the table, pass the version check, have a supported method where it needs one, and for CRED
 * the user must be eligible.
 */
import { BankIcon } from '@/components/ui/icons/BankIcon';
import { Card } from '@/components/ui/icons/Card';
import { PayCash } from '@/components/ui/icons/PayCash';
import { UPI } from '@/components/ui/icons/UPI';
import { Voucher } from '@/components/ui/icons/Voucher';
import { WalletHomeHC } from '@/components/ui/icons/WalletHomeHC';
import { paymentModeVersionCheck } from '@/helpers/payments/paymentOffers';
import { supportedPaymentModes } from '@/helpers/payments/paymentMethods';
import type { OtherPaymentOptionsProps } from '../../sections';
import type { PaymentMethod, PaymentMode } from '@/components/shared/payment/types';

/** The names also go to analytics. */
const modes = new Map([
  ['FEATURED_BANKS', { name: 'NetBanking', Icon: BankIcon }],
  ['UPI', { name: 'UPI Apps', Icon: UPI }],
  ['COD', { name: 'Pay on Delivery', Icon: PayCash }],
  ['CRED', { name: 'CRED pay', Icon: Card }],
  ['WALLET', { name: 'Wallets', Icon: WalletHomeHC }],
  ['CARD', { name: 'Debit / Credit Cards', Icon: Card }],
  ['PAY_LATER', { name: 'Buy Now Pay Later', Icon: WalletHomeHC }],
  ['REWARD', { name: 'Rewards', Icon: WalletHomeHC }],
  ['VOUCHER', { name: 'Vouchers', Icon: Voucher }],
]);

/**
 * These two count as usable with no methods listed under them.
 */
const withoutMethods = ['COD', 'VOUCHER'];

const hasMethods = ({ name, payment_methods }: PaymentMode) =>
  withoutMethods.includes(name ?? '') ||
  supportedPaymentModes(payment_methods as PaymentMethod[] | null).length > 0;

/** The groups that somebody can open, with how they are shown. */
export const rowsOf = ({ paymentOptions, cred }: Pick<OtherPaymentOptionsProps, 'paymentOptions' | 'cred'>) =>
  paymentOptions.flatMap((mode) => {
    // A mode that isn't in the table has no look and is dropped below, so a new mode needs an
    // entry there to appear.
    const look = modes.get(mode.name ?? '');
    const isUsable = paymentModeVersionCheck(mode.minimum_supported_version) && hasMethods(mode);
    // Missing CRED data counts as not eligible; other modes skip this test.
    const isEligible = mode.name !== 'CRED' || cred?.isEligible;
    // An empty array makes flatMap leave the mode out, and the order of the input is kept.
    return look && isUsable && isEligible ? [{ mode, ...look }] : [];
  });
