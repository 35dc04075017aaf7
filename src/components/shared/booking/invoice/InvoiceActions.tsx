/*
 * Keeps the state behind the two invoice buttons: whether the e-mail entry is open, what is typed
 * there and whether it was sent. The row opens and closes the entry; the entry's send button hands
 * the typed address to useInvoice, which calls back once the request has succeeded.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useCurrentPatient } from '@/providers/patients';
import { InvoiceEmailInput } from './InvoiceEmailInput';
import { InvoiceRow } from './InvoiceRow';
import { useInvoice, type Invoice, type InvoiceHost } from './useInvoice';

type InvoiceActionsProps = InvoiceHost & { invoice: Invoice; isEmailFaded?: boolean };

/** The two ways to the invoice of a consultation that is paid for. */
export function InvoiceActions({ invoice, isEmailFaded, ...host }: InvoiceActionsProps) {
  const patient = useCurrentPatient();
  const { downloadConsultInvoice, isViewing, emailConsultInvoice, isSending } = useInvoice(invoice, host);
  const [isEntryShown, setEntryShown] = useState(false);
  // Read on the first render only: a patient who changes later does not replace what is in the
  // field.
  const [emailAddress, setEmailAddress] = useState(patient?.emailAddress ?? '');
  // Kept here and not in the entry, so closing and reopening the entry still shows the notice.
  const [isSent, setIsSent] = useState(false);
  return (
    <View style={{ gap: 8 }}>
      <InvoiceRow
        isViewing={isViewing}
        onView={downloadConsultInvoice}
        isEntryShown={isEntryShown}
        isEmailFaded={isEmailFaded}
        onEmail={() => setEntryShown(!isEntryShown)}
      />
      {isEntryShown && (
        <InvoiceEmailInput
          text={emailAddress}
          onChangeText={setEmailAddress}
          isSent={isSent}
          isSending={isSending}
          onPressSend={() => emailConsultInvoice(emailAddress, () => setIsSent(true))}
        />
      )}
    </View>
  );
}
