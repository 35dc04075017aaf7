/*
 * Turns the choice of a bank, a UPI application, a UPI id or CRED into a call of pay. Each call
 * hands over an announcement that describes the choice and a transact that passes the attempt on
 * to the platform. A bank payment also brings a simulate, and a UPI id brings a check that asks
 * the back end about the id. State about the payment is kept outside, in kit, attempts and
 * outcome.
 */
import { inTime } from '@/common/inTime';
import { AppConfig } from '@/config/AppConfig';
import { useClient } from '@/graphql/client/context';
import { VERIFY_VPA } from '@/graphql/documents/payments/instruments';
import { getIOSPackageName } from '@/helpers/deviceFacts';
import { osName } from '@/platform/os';
import {
  InitiateCredTxn,
  InitiateNetBankingTxn,
  InitiateUPIIntentTxn,
  InitiateUPISDKTxn,
  InitiateVPATxn,
} from '@/platform/payments';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { postUPIIntentAppMinimizeEvent } from '../../instruments/instrumentEvents';
import type { Kit } from '../page/usePaymentKit';
import type { Payment } from '../page/usePayment';
import type { Outcome } from '../outcome/useOutcome';
import type { PayByUpiApp } from '../../sections';
import type { Attempts } from './attempts';
import type { Online } from './useOnlinePayment';
import type { useSimulatedPayments } from './useSimulatedPayments';

const PHONEPE = 'com.phonepe.app';

/** Payments by UPI, net banking and CRED. */
export function useUpiAndNetBanking(
  { patient, tellFailure }: Payment,
  kit: Kit,
  { pay }: Online,
  attempts: Attempts,
  outcome: Outcome,
  simulated: ReturnType<typeof useSimulatedPayments>,
) {
  const client = useClient();
  const { setLoading } = useUIElements();

  const payByBank = (code: string) =>
    void pay({
      announcement: {
        initiated: { instrument: `NetBanking-${code}`, type: 'NB', mode: 'Net banking' },
        type: 'NB',
        method: code,
      },
      simulate: simulated.byBank(code),
      transact: (attempt) => InitiateNetBankingTxn(attempt, code),
    });

  const payByUpiApp: PayByUpiApp = (app, isPreferred) => {
    const name = app.payment_method_name ?? '';
    const code = app.payment_method_code ?? '';
    // On iOS the code is swapped for a package name and stays as it is where the lookup has none.
    // Elsewhere the code is the address already.
    const address = osName === 'ios' ? (getIOSPackageName(code) ?? code) : code;
    // Compares the address, not the code, so on iOS the looked-up name has to match as well.
    const takesOver =
      address === PHONEPE && kit.isPhonePeReady && AppConfig.Configuration.ALLOW_PHONEPE_QCLITE;
    void pay({
      announcement: {
        initiated: { instrument: `UPIApp-${name}`, type: 'UPI', mode: name },
        type: 'UPI',
        method: name,
        app: name,
        transaction: 'Intent',
        isPreferred,
      },
      transact: (attempt) => {
        // Returning here keeps the minimize event and the intent from following once the SDK has
        // the payment.
        if (takesOver) return InitiateUPISDKTxn(attempt, 'PHONEPE', 'ANDROID_PHONEPE');
        postUPIIntentAppMinimizeEvent(name);
        InitiateUPIIntentTxn(attempt, address);
      },
    });
  };

  /** The id's owner is asked for the money, so it must have one. */
  async function isUpiId(vpa: string) {
    try {
      const request = client.mutate({
        mutation: VERIFY_VPA,
        variables: { verifyVPA: { vpa, merchant_id: AppConfig.Configuration.merchantId } },
      });
      const { data } = await inTime(request, 'Verifying the UPI id');
      // An answer without verifyVPA counts as an id that is not valid, not as an error.
      const isValid = data.verifyVPA?.status === 'VALID';
      kit.setUpiIdValid(isValid);
      if (isValid) return true;
      // A refused id ends the attempt and takes the loader away, but the outcome is not failed.
      // Only a thrown error goes to tellFailure and outcome.fail, and it leaves the validity in
      // kit as it was.
      attempts.end();
      setLoading(false);
    } catch (error) {
      tellFailure('verifyVPA', error);
      outcome.fail();
    }
    return false;
  }

  const payByUpiId = (vpa: string) =>
    void pay({
      announcement: {
        initiated: { instrument: 'UPI Collect', type: 'UPI', mode: 'VPA-UPI' },
        type: 'UPI',
        method: 'Upi Collect',
        transaction: 'Collect',
      },
      check: () => isUpiId(vpa),
      transact: (attempt) => InitiateVPATxn(attempt, vpa),
    });

  const payByCred = () =>
    void pay({
      announcement: { type: 'CRED', method: 'Cred Pay' },
      // Drops the first three characters: +91 and ten digits leaves the ten digits. Without a
      // patient or a number an empty string is sent.
      transact: (attempt) => InitiateCredTxn(attempt, patient?.mobileNumber?.slice(3) ?? ''),
    });

  return { payByBank, payByUpiApp, payByUpiId, payByCred };
}
