/*
 * Keeps a voucher's number and PIN as typed and the state of their check, and derives all else
 * from these on each render. Each change goes through verify, which drops the running request and
 * starts a new one if both parts are whole. The answer, or its absence, then decides the balance,
 * the faults and whether the voucher can be redeemed.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { useClient } from '@/graphql/client/context';
import { GET_VOUCHER_DETAILS } from '@/graphql/documents/payments/instruments';
import { postCTConsultAPIError } from '@/helpers/analytics/consultEvents';
import { useNewestWins } from '@/helpers/newestWins';
import { useCurrentPatient } from '@/providers/patients';
import { isWhole, numberFault, numberOf, voucherState, writtenVoucher, type VoucherAnswer } from './voucher';

/**
 * An object means that the request was answered. Its answer is undefined when the back end
 * returned no voucher, and isReady stays false then.
 */
type Verification = 'none' | 'running' | 'failed' | { answer?: VoucherAnswer };

/** A voucher as it is typed. Once its number and PIN are whole the back end is asked about it. */
export function useVoucher(doctorId?: string) {
  const client = useClient();
  const patient = useCurrentPatient();
  const loads = useNewestWins();
  const [written, setWritten] = useState('');
  const [pin, setPin] = useState('');
  const [verification, setVerification] = useState<Verification>('none');

  // Takes both values as arguments, since the state set just before is not readable until the next
  // render.
  function verify(number: string, PIN: string) {
    // Comes before the check for wholeness, so that shortening the number or PIN also discards an
    // answer still on its way.
    loads.stop();
    if (!isWhole(number, PIN)) {
      setVerification('none');
      return;
    }
    Keyboard.dismiss();
    setVerification('running');
    loads.run(
      () =>
        client.query({
          query: GET_VOUCHER_DETAILS,
          variables: { PIN, cardNo: numberOf(number) },
        }),
      {
        onAnswer: ({ data }) => setVerification({ answer: data.voucherDetails?.[0] }),
        onFailure: (error) => {
          setVerification('failed');
          postCTConsultAPIError(patient, 'payment_methods', 'voucherDetails', error, doctorId);
        },
      },
    );
  }

  const answer = typeof verification === 'object' ? verification.answer : undefined;
  const state = voucherState(answer);
  const fault = numberFault(written, state, verification === 'failed');
  // Each part matters: the back end can answer for a voucher that is expired, has a wrong PIN or
  // is used up, and such an answer must not lead to a redemption.
  const isReady = !!answer && isWhole(written, pin) && !fault && state.isPinValid && state.balance > 0;

  return {
    written,
    pin,
    state,
    fault,
    isReady,
    isVerifying: verification === 'running',
    voucher: { cardNumber: numberOf(written), cardPin: pin, balance: state.balance },
    typeNumber(text: string) {
      const next = writtenVoucher(text);
      setWritten(next);
      verify(next, pin);
    },
    typePin(text: string) {
      setPin(text);
      verify(written, text);
    },
  };
}

export type TypedVoucher = ReturnType<typeof useVoucher>;
