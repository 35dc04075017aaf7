/*
 * Creates a wallet at the server for a code and a mobile number, and keeps the answer as the
 * linking state that the pop-up is drawn from. While a request runs, a ref marks its code, and the
 * answer, a failure or hide clears the mark. A failure is logged, reported to the parent and shown
 * as an alert.
 */
import { useRef, useState } from 'react';
import { inTime } from '@/common/inTime';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { general } from '@/config/strings/general';
import { useClient } from '@/graphql/client/context';
import { CREATE_WALLET } from '@/graphql/documents/payments/instruments';
import { useNewestWins } from '@/helpers/newestWins';
import { getDefaultLinkingWalletOTP } from '@/helpers/payments/paymentMethods';
import { CommonBugFender } from '@/platform/logging';
import { useCurrentPatient } from '@/providers/patients';

/** A wallet that waits for the code that its provider has sent. */
export type Linking = { code: string; id: string; mobileNumber: string; otpLength: number };

export function useWalletLinking(isPharmacy: boolean, onFailCreateWallet: () => void) {
  const client = useClient();
  const patient = useCurrentPatient();
  const { showVelAlert } = useUIElements();
  const requests = useNewestWins();
  const [linking, setLinking] = useState<Linking>();
  // A ref and not state, because a second tap may come before the next render and must already see
  // the mark of the first.
  const sending = useRef<string>(undefined);

  async function create(gateway: string, mobile_number: string) {
    const { data } = await client.mutate({
      mutation: CREATE_WALLET,
      variables: { is_pharma_juspay: isPharmacy, createWallet: { gateway, mobile_number } },
    });
    return data.createWallet;
  }

  /** Lets the provider send its code. A second tap asks for no second one, which would void the first. */
  function sendOTP(code: string, mobileNumber = patient?.mobileNumber ?? '') {
    // Only the code is compared: the same wallet with another number is ignored while its request
    // runs, but another wallet gets through.
    if (sending.current === code) return;
    sending.current = code;
    requests.run(() => inTime(create(code, mobileNumber), 'Creating the wallet'), {
      onAnswer: (wallet) => {
        sending.current = undefined;
        // The number is kept without its prefix, and this short form is what a resend hands back
        // to sendOTP. If the answer names no OTP length, the default for this code is used.
        setLinking({
          code,
          id: wallet?.id ?? '',
          mobileNumber: mobileNumber.replace('+91', ''),
          otpLength: wallet?.linking_otp_length ?? getDefaultLinkingWalletOTP(code),
        });
      },
      onFailure: (error) => {
        void CommonBugFender('WalletLinkingModal_createWallet', error);
        sending.current = undefined;
        onFailCreateWallet();
        showVelAlert({ title: general.genericErrorTitle, description: general.genericError });
      },
    });
  }

  // The mark has to go together with the state: left standing, it would make the next sendOTP for
  // the same wallet return at once.
  function hide() {
    requests.stop();
    sending.current = undefined;
    setLinking(undefined);
  }

  return { linking, sendOTP, hide };
}
