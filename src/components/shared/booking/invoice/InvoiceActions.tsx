import { useState } from 'react';
import { View } from 'react-native';
import { useCurrentPatient } from '@/providers/patients';
import { InvoiceEmailInput } from './InvoiceEmailInput';
import { InvoiceRow } from './InvoiceRow';
import { useInvoice, type Invoice } from './useInvoice';

/** The two ways to the invoice of a consultation that is paid for. */
export function InvoiceActions({ invoice, tellsCode }: { invoice: Invoice; tellsCode?: boolean }) {
  const patient = useCurrentPatient();
  const { view, isViewing, send, isSending } = useInvoice(invoice, tellsCode);
  const [isEntryShown, setEntryShown] = useState(false);
  const [emailAddress, setEmailAddress] = useState(patient?.emailAddress ?? '');
  const [isSent, setIsSent] = useState(false);
  return (
    <View style={{ gap: 8 }}>
      <InvoiceRow
        isViewing={isViewing}
        onView={view}
        isEntryShown={isEntryShown}
        onEmail={() => setEntryShown(!isEntryShown)}
      />
      {isEntryShown && (
        <InvoiceEmailInput
          text={emailAddress}
          onChangeText={setEmailAddress}
          isSent={isSent}
          isSending={isSending}
          onPressSend={() => send(emailAddress, () => setIsSent(true))}
        />
      )}
    </View>
  );
}
