/*
 * Fetches a certificate by reference id and token, saves it, makes sure that it is a PDF, reports
 * the download and then opens the file or tells of it, depending on the platform. All of this runs
 * inside useSaving, which supplies isBusy and passes failures to tellFailure. An answer that was
 * refused and a file that is no PDF both become FileRefused, so they share one way of being told.
 */
import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { certificateRequest } from '@/api/vaccinationRegistry';
import { common } from '@/config/strings/common';
import { CleverTapEventName } from '@/helpers/analytics/names';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { useSaving } from '@/helpers/useSaving';
import { showAlert } from '@/platform/alerts';
import { openFile, readBase64, saveFile } from '@/platform/files';
import { FileRefused } from '@/platform/files/types';
import { osName, target } from '@/platform/os';
import { aboutProfile, useWhose } from '../whose';
import { askToSignInAgain } from './registry';

const NAME = 'COWIN_CERTIFICATE.pdf';
/** How a PDF document begins, in base64. */
const PDF_START = 'JVBERi';
const NOT_FOUND = 404;
const SIGNED_OUT = 401;

/** Fetches a certificate from the government's registry and hands it to the user. */
export function useCertificate(token: string) {
  const navigation = useNavigation<Navigation>();
  const whose = useWhose();
  // A certificate that is not there yet is no failure.
  const { isBusy, run } = useSaving(tellFailure, (failure) => !(failure instanceof FileRefused));

  // Failures other than FileRefused go to the general handler. Status 401 sends the user to sign
  // in again, and any other status, be it 404 or 500, is told as a certificate that is not ready.
  function tellFailure(failure: unknown) {
    if (!(failure instanceof FileRefused)) return handleGraphQlError(failure);
    if (failure.status === SIGNED_OUT) return askToSignInAgain(navigation);
    return showAlert('Oh Sorry... :(', 'Your certificate is not ready yet..!!', [
      { text: 'OK', onPress: () => navigation.navigate(AppRoutes.HealthRecordsHome) },
    ]);
  }

  async function fetchAndOpen(referenceId: string) {
    const { url, headers } = certificateRequest(referenceId, token);
    // The type is written after the spread, so it replaces whatever saveFile reported.
    const file = { ...(await saveFile(url, NAME, headers)), type: 'application/pdf' };
    // Comes before the event and the opening, so a page saved under the PDF's name is neither
    // counted as a download nor shown. With 404 it is told as not ready yet.
    if (!(await readBase64(file.uri)).startsWith(PDF_START)) throw new FileRefused(NOT_FOUND);
    const owner = aboutProfile(whose, {}, 'Vaccination', common.year_format);
    postCleverTapEvent(CleverTapEventName.PHR_DOWNLOAD_RECORD, owner);
    // Android tells of the download by a notification, which opens it.
    if (target !== 'android') await openFile(file);
    if (osName === 'android') showAlert('Hello!', 'Your vaccination certificate is downloaded');
  }

  return {
    isBusy,
    // The promise is dropped, so a caller learns of the progress from isBusy alone.
    download: (referenceId: string) =>
      void run('Cowin_Certificate_Download_PHR', () => fetchAndOpen(referenceId)),
  };
}
