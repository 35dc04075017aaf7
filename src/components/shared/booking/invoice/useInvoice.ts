import type { Maybe } from '@/common/maybe';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import type { VeloraClient } from '@/graphql/client/client';
import { useClient } from '@/graphql/client/context';
import { CONSULT_ORDER_INVOICE } from '@/graphql/documents/consultations/booking';
import { postCTConsultAPIError } from '@/helpers/analytics/consultEvents';
import { getConsultInvoiceDownloadPath } from '@/helpers/files';
import { mimeType } from '@/helpers/mimeType';
import { requestReadSmsPermission } from '@/helpers/permissions';
import { useSaving } from '@/helpers/useSaving';
import { showAlert } from '@/platform/alerts';
import { openFile, saveFile } from '@/platform/files';
import { target } from '@/platform/os';
import { useCurrentPatient } from '@/providers/patients';

export type Invoice = {
  appointmentId: string;
  /** Whose appointment it is. Nobody else is given the invoice. */
  patientId: string;
  /** A membership plan brings the address of its invoice along, or has none. */
  planInvoice?: { url?: string | null };
};

export type InvoiceHost = {
  /** Tells the user which step has failed, too. */
  tellsCode?: boolean;
  /** How events name the page. Without it no failure is reported. */
  screen?: string;
  /** How the error log names the page where the permission to save files cannot be asked for. */
  logName?: string;
  doctorId?: Maybe<string>;
};

const SHORTEST = 4;

/** Gives the address of the invoice. If an e-mail address is given, the back end also sends it there. */
async function ask(client: VeloraClient, { appointmentId, patientId }: Invoice, emailId?: string) {
  const { data } = await client.query({
    query: CONSULT_ORDER_INVOICE,
    variables: { patientId, appointmentId, ...(emailId && { emailId }) },
  });
  return data.getOrderInvoice;
}

export async function downloadInvoice(address: string, name: string) {
  const file = await saveFile(address, name);
  if (target === 'android') showAlert('Download Complete');
  await openFile({ ...file, type: mimeType(name) });
}

/** Downloads and sends the invoice of a consultation. Whatever goes wrong is told. */
export function useInvoice(invoice: Invoice, host: InvoiceHost = {}) {
  const { tellsCode, screen, logName = 'PaymentStatusScreen', doctorId } = host;
  const client = useClient();
  const patient = useCurrentPatient();
  const { showVelAlert } = useUIElements();
  const tell = (code: string) =>
    showVelAlert({
      title: common.uhOh,
      description: common.tryAgainLater + (tellsCode ? `, Error Code: ${code}` : ''),
    });
  const findAddress = () =>
    ask(client, invoice).catch((error: unknown) => {
      if (screen) postCTConsultAPIError(patient, screen, 'getOrderInvoice', error, doctorId);
      throw error;
    });
  const viewing = useSaving(() => tell('C1'));
  const sending = useSaving(() => tell('C1'));

  async function view() {
    let address = '';
    await viewing.run('fetchingConsultInvoice', async () => {
      // Newer phones save files without this permission: a refusal is an answer, too, and the download goes on.
      if (!(await requestReadSmsPermission(`${logName}_requestReadSmsPermission_try`))) return;
      const { planInvoice } = invoice;
      const found = planInvoice ? planInvoice.url : await findAddress();
      if (found && found.length >= SHORTEST) address = found;
      else tell('NoUrl');
    });
    if (!address) return;
    await viewing.run('ConsultView_downloadInvoice', () =>
      downloadInvoice(address, getConsultInvoiceDownloadPath()),
    );
  }

  return {
    isViewing: viewing.isBusy,
    isSending: sending.isBusy,
    downloadConsultInvoice: () => void view(),
    emailConsultInvoice: (emailAddress: string, onSent: () => void) =>
      void sending.run('Error while sending invoice on mail', async () => {
        await ask(client, invoice, emailAddress.trim());
        onSent();
      }),
  };
}
