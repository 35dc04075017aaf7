/*
 * Fetches a page about a booking, turns it into a PDF and offers to open it. The two download
 * methods first check the status and answer with an explanation if the document cannot be had yet.
 * Otherwise download passes the work through storagePermissions to run, which carries out make.
 * The table of documents holds what differs between the two kinds.
 */
import { readBookingPage, readInvoicePage } from '@/api/vaccinationPages';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { vaccineBooking } from '@/config/strings/vaccination';
import { storagePermissions } from '@/helpers/permissions';
import { useSaving } from '@/helpers/useSaving';
import { htmlToPdf } from '@/platform/files';
import { CommonBugFender } from '@/platform/logging';
import { hasCode, standingOf } from '../status';
import { hasInvoice, type Booking } from './model';

const documents = {
  booking: {
    name: 'velora_vaccine_booking_',
    readPage: readBookingPage,
    done: vaccineBooking.success_generate_pdf,
    failed: vaccineBooking.unable_to_generate_pdf,
  },
  invoice: {
    name: 'velora_vaccine_booking_invoice_',
    readPage: readInvoicePage,
    done: vaccineBooking.success_generate_invoice_pdf,
    failed: vaccineBooking.unable_to_generate_invoice_pdf,
  },
};

/** Makes PDF documents of the operator's pages about a booking. */
export function useDocuments() {
  const { showVelAlert, hideVelAlert } = useUIElements();
  const { isBusy, run } = useSaving();
  const tellFailure = (description: string) =>
    showVelAlert({ title: vaccineBooking.error_title, description });

  async function make({ id, display_id }: Booking, kind: keyof typeof documents) {
    const { name, readPage, done, failed } = documents[kind];
    try {
      // The display number completes the file name: 4711 gives 'velora_vaccine_booking_4711', and
      // a missing one gives 'velora_vaccine_booking_0'. What comes back is a function that opens
      // the file.
      const open = await htmlToPdf(await readPage(id), `${name}${display_id ?? 0}`);
      // The button is pressed after make has ended, when its try block no longer catches anything,
      // so opening handles its own failure.
      const openOrTell = () =>
        open().catch((error: unknown) => {
          void CommonBugFender('VaccineBookingConfirmationScreen_openFile', error);
          tellFailure("Can't open file .");
        });
      showVelAlert({
        title: 'Great !',
        description: done,
        showCloseIcon: true,
        onCloseIconPress: hideVelAlert,
        CTAs: [
          {
            text: 'OPEN',
            // The alert is hidden before the file is opened. The other way round, hiding could
            // take away the message that opening failed.
            onPress() {
              hideVelAlert();
              void openOrTell();
            },
          },
        ],
      });
    } catch (error) {
      tellFailure(failed);
      // Thrown again so that run learns of the failure too; the user has already been told here.
      throw error;
    }
  }
  const download = (booking: Booking, kind: keyof typeof documents) =>
    void storagePermissions(
      () => void run(`VaccineBookingConfirmationScreen_${kind}`, () => make(booking, kind)),
    );

  return {
    isProducing: isBusy,
    downloadBooking(booking: Booking) {
      if (hasCode(booking.status)) return download(booking, 'booking');
      return showVelAlert({
        title: 'Oops! ',
        description:
          'Download booking PDF option will only be available once your booking has been confirmed.',
        unDismissable: true,
      });
    },
    downloadInvoice(booking: Booking) {
      if (hasInvoice(booking.status)) return download(booking, 'invoice');
      // The screen may ask for an invoice in any status. A cancelled booking gets its own text,
      // since waiting for the vaccination would not help there.
      const description =
        standingOf(booking.status) === 'cancelled'
          ? 'Invoice for the cancelled booking cannot be generated.'
          : "You'll be able to download the invoice only after your vaccination is complete.";
      return showVelAlert({ title: 'Hi !', description });
    },
  };
}
