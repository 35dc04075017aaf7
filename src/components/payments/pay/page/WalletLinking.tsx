/*
 * Mounts the modal that links a wallet and hands its results to the kit: success refreshes the
 * wallets, failure clears the mark of the wallet being linked. The modal is reached through the
 * linking ref.
 */
import { AppRoutes } from '@/common/routes';
import { AppConfig } from '@/config/AppConfig';
import { goTo } from '@/helpers/goTo';
import { WalletLinkingModal } from '../../instruments/wallets/WalletLinkingModal';
import type { PaymentScreen } from './usePaymentMethods';

/** Invisible until a wallet is linked by a one-time code. */
export function WalletLinking({ screen }: { screen: PaymentScreen }) {
  const { kit, payment, linking, closeSheet } = screen;

  function openTerms(code: string) {
    if (code !== 'LAZYPAY') return;
    // The mark and the sheet are cleared before the terms open as a page of their own.
    kit.setWalletLinking('');
    closeSheet();
    goTo({
      name: AppRoutes.CommonWebView,
      params: { url: AppConfig.Configuration.LAZYPAY_TNC_URL, isGoBack: true },
    });
  }

  return (
    <WalletLinkingModal
      ref={linking}
      businessLine={payment.order.businessLine}
      onSuccessLinking={kit.refreshWallets}
      onFailCreateWallet={() => kit.setWalletLinking('')}
      onPressTermCondition={openTerms}
    />
  );
}
