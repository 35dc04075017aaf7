/*
 * Turns the state and handlers of the payment screen into props for the wallet, pay-later and
 * voucher sections. `common` supplies what the first two share, and each builder adds its own. The
 * `wallets` list is left out of both types, so the caller has to add it.
 */
import type { PayLaterWalletsProps, VouchersProps, WalletsProps } from '../../sections';
import type { PaymentScreen } from './usePaymentMethods';

// What the sections get on the screen and in its sheet alike.

const common = ({ payment, kit, instruments, pay }: PaymentScreen) => ({
  linked: instruments.linkedWallets,
  createdWallet: kit.createdWallets,
  walletLinking: kit.walletLinking,
  amount: payment.toPay,
  onPressDirectDebit: pay.payFromLinked,
  onPressSelfLink: pay.selfLink,
});

export const walletProps = (screen: PaymentScreen): Omit<WalletsProps, 'wallets'> => ({
  ...common(screen),
  showPhonePeWallet: screen.kit.isPhonePeReady,
  onPressPayNow: screen.pay.payByWallet,
  onPressLinkWallet: screen.pay.linkWallet,
});

/**
 * Linking here goes to `linkAndPay`, whereas `walletProps` passes `linkWallet` under the same prop
 * name.
 */
export const payLaterProps = (screen: PaymentScreen): Omit<PayLaterWalletsProps, 'wallets'> => ({
  ...common(screen),
  eligibleApps: screen.kit.payLater,
  onPressLinkWallet: screen.pay.linkAndPay,
});

/**
 * Two separate states: `voucherSelected` follows the section being open, `isPartialVoucherPayment`
 * a voucher held in the payment.
 */
export const voucherProps = ({ payment, pay, isVoucherOpen, openVoucher }: PaymentScreen): VouchersProps => ({
  voucherSelected: isVoucherOpen,
  setVoucherSelected: openVoucher,
  amount: payment.toPay,
  onPressRedeemAndPlaceOrder: pay.redeem,
  isPartialVoucherPayment: Boolean(payment.voucher),
  onUnSelectPartialPayment: () => payment.change({ type: 'creditsDropped' }),
  doctorId: payment.order.doctorId,
});
