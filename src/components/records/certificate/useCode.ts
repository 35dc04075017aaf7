/*
 * Holds the state of the page for the code: what was typed, the transaction id that belongs to it
 * and the seconds until another code may be asked for. Submitting runs signIn, which has the code
 * checked and fetches the people, and hands its result to goOn, which alerts or navigates.
 * Resending fetches a new transaction id, which replaces the one that the page was opened with.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { useRegistry } from '@/components/shared/registry/useRegistry';
import { getBeneficiaries } from '@/graphql/calls/vaccination';
import type { VeloraClient } from '@/graphql/client/client';
import { showAlert } from '@/platform/alerts';
import {
  askToSignInAgain,
  checkCode,
  requestCode,
  type Beneficiary,
  type CodeParams,
  type Refusal,
  type SelectionParams,
} from './registry';

const SECONDS = 60;

type Signed = { token: string; people: Beneficiary[] } | { refusal: Refusal };

/** Signs in to the registry with the code that it has sent, or has another one sent. */
export function useCode({ phoneNo = '', taxationID = '' }: CodeParams) {
  const navigation = useNavigation<Navigation>();
  const { isBusy, ask } = useRegistry();
  const [otp, setOtp] = useState('');
  const [txnId, setTxnId] = useState(taxationID);
  const [secondsLeft, setSecondsLeft] = useState(0);
  // The registry takes a code once, and the list may have to be asked for again.
  const accepted = useRef<{ code: string; token: string }>(undefined);

  useEffect(() => {
    // Every change of the count sets one timer for the next second, so 60 runs down to 0 and then
    // stops. The cleanup cancels a pending tick when the page goes away or the count is set anew.
    if (!secondsLeft) return undefined;
    const timer = setTimeout(() => setSecondsLeft(secondsLeft - 1), 1000);
    return () => clearTimeout(timer);
  }, [secondsLeft]);

  async function signIn(client: VeloraClient): Promise<Signed> {
    // The transaction id is part of the key, so the same digits typed after a resend are checked
    // again and do not reuse the earlier token.
    const code = `${txnId} ${otp}`;
    if (accepted.current?.code !== code) {
      const answer = await checkCode(client, { mobileNumber: phoneNo, otp, txnId });
      // A refusal is returned, not thrown, so that it reaches goOn and gets its own message.
      if ('refusal' in answer) return answer;
      // Stored before the list is fetched. If that fetch fails, the next submit with the same code
      // skips the check and asks for the list alone.
      accepted.current = { code, ...answer };
    }
    // A missing list counts as an empty one and null entries are dropped, so goOn can go by the
    // length.
    const people = (await getBeneficiaries(client, phoneNo)) ?? [];
    return { token: accepted.current.token, people: people.filter((person) => person !== null) };
  }

  function goOn(answer: Signed) {
    if ('refusal' in answer) {
      if (answer.refusal === 'expired') askToSignInAgain(navigation);
      else showAlert('oops!', 'Invalid OTP');
    } else if (!answer.people.length) showAlert('OOPS', 'it seems that you dont have any beneficiaries');
    else
      navigation.navigate(AppRoutes.CowinProfileSelection, {
        beneficiaryIDData: answer.people,
        cowinToken: answer.token,
      } satisfies SelectionParams);
  }

  return {
    otp,
    setOtp,
    secondsLeft,
    isBusy,
    submit() {
      if (otp) ask('CowinCertificateGetOTP_GET_OTP_COWIN_PHR', signIn, goOn);
      else showAlert('Warning', 'Please enter your OTP to proceed');
    },
    resend() {
      // The countdown starts at once and does not wait for the answer.
      setSecondsLeft(SECONDS);
      if (!phoneNo) return;
      ask(
        'CowinCertificateGetOTP_RESEND_OTP_PHR',
        (client) => requestCode(client, phoneNo),
        (id) => {
          // From here on the typed code is checked against the new id.
          setTxnId(id);
          showAlert('OK', 'OTP has been sent to your mobile');
        },
      );
    },
  };
}
