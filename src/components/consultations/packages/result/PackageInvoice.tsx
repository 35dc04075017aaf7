/*
 * Joins the row for viewing or mailing an invoice with the field for the mail address, which
 * appears below it while open. The state and the actions all come from usePackageInvoice.
 */
import { InvoiceEmailInput } from '@/components/shared/booking/invoice/InvoiceEmailInput';
import { InvoiceRow } from '@/components/shared/booking/invoice/InvoiceRow';
import { consultPackages } from '@/config/strings/consultPackages';
import { usePackageInvoice } from './usePackageInvoice';

/**
 * The address is that of the invoice itself, not a mail address. Without one the mail title gains
 * "(Not Available)", but the row still gets both handlers.
 */
type PackageInvoiceProps = { address?: string | null; onLookAgain: () => void };

/** The two ways to the invoice of a package. */
export function PackageInvoice({ address, onLookAgain }: PackageInvoiceProps) {
  const invoice = usePackageInvoice(address, onLookAgain);
  const { isEntryShown } = invoice;
  return (
    <>
      <InvoiceRow
        onView={invoice.view}
        emailTitle={
          address ? consultPackages.emailInvoice : `${consultPackages.emailInvoice} (Not Available)`
        }
        isEntryShown={isEntryShown}
        onEmail={invoice.toggleEntry}
      />
      {isEntryShown && (
        <InvoiceEmailInput
          text={invoice.emailAddress}
          onChangeText={invoice.setEmailAddress}
          isSent={invoice.isSent}
          isSending={invoice.isSending}
          onPressSend={invoice.send}
        />
      )}
    </>
  );
}
