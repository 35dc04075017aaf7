/*
 * Shows the OTP pop-up in a layer of its own while a wallet waits for its code. The parent starts
 * this through the ref, whose sendOTP comes from the hook; the hook's linking state then makes the
 * pop-up appear. Closing, success and opening the terms each clear that state first and tell the
 * parent afterwards.
 */
import { useImperativeHandle, type Ref } from 'react';
import type { BusinessLine } from '@/components/shared/payment/types';
import { TopLayer } from '@/components/ui/TopLayer';
import type { WalletLinkingHandle } from '../../sections';
import { OTPVerificationPopUp } from './OTPVerificationPopUp';
import { useWalletLinking } from './useWalletLinking';

type WalletLinkingModalProps = {
  businessLine: BusinessLine;
  onSuccessLinking: () => void;
  onFailCreateWallet: () => void;
  onPressTermCondition: (code: string) => void;
  ref?: Ref<WalletLinkingHandle>;
};

/** Links a wallet by the code that its provider sends. Invisible until then. */
export function WalletLinkingModal({
  ref,
  businessLine,
  onFailCreateWallet,
  ...props
}: WalletLinkingModalProps) {
  const isPharmacy = businessLine === 'pharma';
  const { linking, sendOTP, hide } = useWalletLinking(isPharmacy, onFailCreateWallet);
  useImperativeHandle(ref, () => ({ sendOTP }));
  if (!linking) return null;
  const { code, mobileNumber } = linking;

  // Giving up is reported through the same callback that the hook uses when a wallet cannot be
  // created, so the parent has one place to reset.
  const close = () => {
    hide();
    onFailCreateWallet();
  };
  const finish = () => {
    hide();
    props.onSuccessLinking();
  };
  // The code was read from linking during this render, so it outlives the hide.
  const openTerms = () => {
    hide();
    props.onPressTermCondition(code);
  };

  return (
    <TopLayer aria-label="Link your wallet" onRequestClose={close}>
      <OTPVerificationPopUp
        key={code}
        linking={linking}
        isPharmacy={isPharmacy}
        onLinked={finish}
        onPressResendOTP={() => sendOTP(code, mobileNumber)}
        onPressClosePopUp={close}
        onPressTermConditions={code === 'LAZYPAY' ? openTerms : undefined}
      />
    </TopLayer>
  );
}
