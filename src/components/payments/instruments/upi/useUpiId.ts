/*
 * Keeps the typed UPI ID together with its verification. Each edit, typed or by handle, goes
 * through one function that abandons a running check and clears the fault. Verifying asks the back
 * end and either pays with the id or records why not, and the caller gets a message and flags
 * derived from that.
 */
import { useState } from 'react';
import { inTime } from '@/common/inTime';
import { AppConfig } from '@/config/AppConfig';
import { payment } from '@/config/strings/payments';
import { useClient } from '@/graphql/client/context';
import { VERIFY_VPA } from '@/graphql/documents/payments/instruments';
import { postCTConsultAPIError } from '@/helpers/analytics/consultEvents';
import { useNewestWins } from '@/helpers/newestWins';
import { useCurrentPatient } from '@/providers/patients';
import type { UPICollectPopupProps } from '../../sections';
import { postWrongDetailsErrorEvent } from '../instrumentEvents';
import { isUpiId, withHandle } from './upiId';

/** `unchecked`: the back end could not be asked. */
type Fault = 'invalid' | 'unknown' | 'unchecked';

/** A UPI id as it is typed; only one that the back end knows is paid with. */
export function useUpiId({ doctorId, onPressPay }: Omit<UPICollectPopupProps, 'amount'>) {
  const client = useClient();
  const patient = useCurrentPatient();
  const checks = useNewestWins();
  const [id, setId] = useState('');
  const [fault, setFault] = useState<Fault>();
  // Unlike the fault, this is not reset by an edit, so it holds until the form is closed.
  const [wasUnclear, setWasUnclear] = useState(false);
  const [isVerifying, setVerifying] = useState(false);

  /** An answer about the id as it was before counts no longer. */
  function change(next: string) {
    // Stopping comes first: the answer to a check of the old text would otherwise pay with that
    // text or put a fault on the new one.
    checks.stop();
    setVerifying(false);
    setFault(undefined);
    setId(next);
  }

  async function statusOf(vpa: string) {
    const variables = { verifyVPA: { vpa, merchant_id: AppConfig.Configuration.merchantId } };
    const { data } = await client.mutate({ mutation: VERIFY_VPA, variables });
    return data.verifyVPA?.status;
  }

  function refuse(reason: Fault) {
    // Refusing the same unedited id again posts no second event, while a refusal after a failed
    // request still does.
    if (!fault || fault === 'unchecked') postWrongDetailsErrorEvent();
    setFault(reason);
    if (reason === 'unknown') setWasUnclear(true);
  }

  function verify() {
    // The submit key gets here even when the button is disabled or replaced, so both conditions
    // are tested again.
    if (!isUpiId(id) || isVerifying) return;
    setVerifying(true);
    checks.run(() => inTime(statusOf(id), 'Verifying the UPI id'), {
      onAnswer: (status) => {
        setVerifying(false);
        if (status === payment.Valid) onPressPay(id);
        else refuse(status === payment.Invalid ? 'invalid' : 'unknown');
      },
      onFailure: (error) => {
        setVerifying(false);
        setFault('unchecked');
        postCTConsultAPIError(patient, 'payment_methods', 'verifyVPA', error, doctorId);
      },
    });
  }

  return {
    id,
    isVerifying,
    isReady: isUpiId(id),
    /** The field stays red once the back end has given no clear answer. */
    isMarked: Boolean(fault) || wasUnclear,
    problem: fault && (fault === 'invalid' ? payment.InvalidUPIid : payment.UnknownError),
    type: (text: string) => change(text.replace(/\s/g, '')),
    choose: (handle: string) => change(withHandle(id, handle)),
    verify,
  };
}
