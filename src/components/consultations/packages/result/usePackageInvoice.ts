/*
 * Offers the invoice of a bought package in two ways: as a download and as an email to an address
 * that the user can edit. Both need the address of the invoice, and while that is empty the user
 * is offered to have the order looked up again instead. The two actions keep separate busy states,
 * which together drive one waiting sign.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import { sendSubscriptionInvoiceEmail } from '@/api/payments';
import { downloadInvoice } from '@/components/shared/booking/invoice/useInvoice';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { useWaiting } from '@/components/ui/useWaiting';
import { common } from '@/config/strings/common';
import { postCTConsultAPIError } from '@/helpers/analytics/consultEvents';
import { requestReadSmsPermission } from '@/helpers/permissions';
import { useSaving } from '@/helpers/useSaving';
import { useCurrentPatient } from '@/providers/patients';
import { SCREEN } from './usePaidOrder';

/**
 * Milliseconds from the end of a sending to the closing of the email entry.
 */
const SHOWN = 5000;

const missing = {
  view: 'Seems like the invoice is not generated and avialable to download.Press okay to recheck and download.',
  send: 'Seems like the invoice is not generated and avialable to send.Press okay to recheck.',
};

/** Downloads and sends the invoice of a package. While there is none it is looked for anew. */
export function usePackageInvoice(address: string | null | undefined, lookAgain: () => void) {
  const patient = useCurrentPatient();
  const { showVelAlert, hideVelAlert } = useUIElements();
  const [isEntryShown, setEntryShown] = useState(false);
  // Filled from the patient on the first render; a patient that changes later does not overwrite
  // what was typed.
  const [emailAddress, setEmailAddress] = useState(patient?.emailAddress ?? '');
  const [isSent, setIsSent] = useState(false);

  const tellFailure = () => showVelAlert({ title: common.uhOh, description: common.somethingWentWrong });
  const viewing = useSaving(tellFailure);
  const sending = useSaving((error) => {
    postCTConsultAPIError(patient, SCREEN, 'TriggerSubscriptionInvoiceEmail', error);
    tellFailure();
  });

  useWaiting(viewing.isBusy || sending.isBusy);
  // Resets the sent mark too, so that the next opening starts with an entry that can be sent.
  const closeEntry = () => {
    setIsSent(false);
    setEntryShown(false);
  };

  function offerToLook(description: string) {
    // The notice is closed before the new look, so that a notice raised by that look is not hidden
    // with it.
    const onPressOk = () => {
      hideVelAlert();
      lookAgain();
    };
    showVelAlert({ title: common.uhOh, description, onPressOk });
  }

  return {
    isEntryShown,
    emailAddress,
    setEmailAddress,
    isSent,
    isSending: sending.isBusy,
    view() {
      if (!address) return offerToLook(missing.view);
      return void viewing.run('ConsultView_downloadInvoice', async () => {
        // Newer phones save files without this permission: a refusal is an answer, too, and the download goes on.
        if (!(await requestReadSmsPermission('PaymentStatusScreen_requestReadSmsPermission_try'))) return;
        // The name ends with month, day, year, hour and minute, so two downloads within one minute
        // ask for the same name.
        await downloadInvoice(
          address,
          `Velora_Package_Consult_Invoice${dayjs().format('MMM_D_YYYY_HH_mm')}.pdf`,
        );
      });
    },
    toggleEntry() {
      // Without an invoice the entry stays closed, so an email address is not asked for in vain.
      if (!address) offerToLook(missing.send);
      else setEntryShown(!isEntryShown);
    },
    send: () =>
      void sending
        .run('Error while sending invoice on mail', async () => {
          await sendSubscriptionInvoiceEmail(patient?.mobileNumber ?? '', emailAddress, address ?? '');
          // Reached after the request has resolved; a rejected one leaves the mark as it was.
          setIsSent(true);
        })
        .then(() => setTimeout(closeEntry, SHOWN)),
  };
}
